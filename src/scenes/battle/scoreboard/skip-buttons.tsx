import { View } from 'react-native';

import { useBossBattleQuizzesSceneContext } from '@/scenes/quiz/match/boss-battle-quizzes-scene-context';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { createStyleSheet } from './scoreboard-layout';

const LEAD = 100;
const LEAST_SCORE = 1000;

const beat = (score: number) => Math.max(score + LEAD, LEAST_SCORE);

/** For developers: ends the match at once, in favour of either side. */
export function SkipButtons() {
  const { styles } = useStyles(createStyleSheet);
  const match = useBossBattleQuizzesSceneContext();
  const { playerScore, opponentScore, updateBossBattleResults, forceQuizCompletion } = match;

  function handleDevUserWin() {
    const score = beat(opponentScore);
    updateBossBattleResults({
      playerScore: score,
      correctAnswerPoints: 0.6 * score,
      speedPoints: 0.3 * score,
      streakPoints: 0.1 * score,
    });
    forceQuizCompletion();
  }

  function handleDevOpponentWin() {
    const score = beat(playerScore);
    updateBossBattleResults({
      opponentScore: score,
      opponentCorrectAnswerPoints: 0.6 * score,
      opponentSpeedPoints: 0.3 * score,
      opponentStreakPoints: 0.1 * score,
    });
    forceQuizCompletion();
  }

  const buttons = [
    { icon: '⏭ 👑', name: 'Skip and win', onPress: handleDevUserWin },
    { icon: '⏭ 🏳️', name: 'Skip and lose', onPress: handleDevOpponentWin },
  ];
  return (
    <View style={styles.devButtonsContainer}>
      {buttons.map(({ icon, name, onPress }) => (
        <PressableScale key={name} accessibilityLabel={name} onPress={onPress} style={styles.devButton}>
          <CorvaneText type="subtext-14-semi-bold" style={styles.devButtonText}>
            {icon}
          </CorvaneText>
        </PressableScale>
      ))}
    </View>
  );
}
