/*
 * Draws the head of a match from the scene context: portraits, score bars, clock, question
 * segments and names. Scores arrive through the context and redraw it, while the flashes are
 * started from outside through the ref handle. Each side has its own useScoreSide, which supplies
 * the styles for its bar and figure and the function that makes the figure flash. A transparent
 * button lies over the whole and opens the exit question.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated from 'react-native-reanimated';

import {
  type ScoreboardHandle,
  useBossBattleQuizzesSceneContext,
} from '@/scenes/quiz/match/boss-battle-quizzes-scene-context';
import { STREAK_BONUS_MIN_STREAK } from '@/scenes/quiz/match/match-rules';
import { useAppSelector } from '@/store/hooks';
import { selectChosenCharacter } from '@/store/profile/profile-selectors';
import { isDevAccount } from '@/store/session/is-dev-account';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { CorvaneText } from '@/ui/corvane-text';
import { OUT_OF_REACH } from '@/ui/out-of-reach';
import { useStyles } from '@/ui/use-styles';

import { BattlePortrait } from '../battle-portrait';
import { getOpponent } from '../battle-sides';
import { askToExitBattle } from './ask-to-exit-battle';
import { MatchClock } from './match-clock';
import { createStyleSheet } from './scoreboard-layout';
import { SegmentedBattleProgressBar, type SegmentedBattleProgressBarHandle } from './segmented-battle-progress-bar';
import { SkipButtons } from './skip-buttons';
import { StreakBadge } from './streak-badge';
import { useScoreSide } from './use-score-side';

const { menu, scores } = PAGES_STRINGS['bv.StoryPage'].bossBattle;
const { you, opponent: unnamed } = COMMON_STRINGS.bossBattle;

/** How much a figure grows: most for the reader's own success. */
const SUCCESS_SIZE = 1.4;
/**
 * For the reader's mistakes and for whatever the rival does.
 */
const OTHER_SIZE = 1.3;

/** The head of a match. A tap anywhere on it offers the way out. */
export function BossBattleScoreboard({ ref }: { ref: Ref<ScoreboardHandle> }) {
  const { styles } = useStyles(createStyleSheet);
  const match = useBossBattleQuizzesSceneContext();
  const { playerScore, opponentScore, maxPossibleScore, currentStreak, isFromBattleScene } = match;
  const { questionResults, currentQuizIndex } = match;
  // Undefined while no character is chosen; the portrait then gets the placeholder style, a
  // smaller square.
  const ownPicture = useAppSelector(selectChosenCharacter)?.no_background_image_url;
  // The visible label needs both a character name and a name of the opponent; if either is absent,
  // the label is left out. The spoken score doesn't depend on the character and falls back to a
  // general word when the name is null or undefined.
  const opponent = getOpponent(match);
  // A rival is introduced by the character, whatever the user name.
  const opponentName = opponent.character?.name && opponent.name;

  // Both sides are measured against the same maximum, so the lengths of the two bars can be
  // compared.
  const player = useScoreSide({ score: playerScore, maxPossibleScore });
  const rival = useScoreSide({ score: opponentScore, maxPossibleScore });
  const segments = useRef<SegmentedBattleProgressBarHandle>(null);

  // Marks the segment of the question that is current in this render, so it has to be called
  // before the match moves on to the next one.
  function flashPlayer(isCorrect: boolean) {
    player.flashScore(isCorrect, isCorrect ? SUCCESS_SIZE : OTHER_SIZE);
    segments.current?.triggerSegmentAnimation(currentQuizIndex);
  }
  // There is no dependency list, so the handle is renewed after each render and flashPlayer sees
  // the latest currentQuizIndex. With an empty list it would go on animating the segment of the
  // first render. The rival's flash leaves the segments alone, as they show the reader's results.
  useImperativeHandle(ref, () => ({
    startProgressSuccessAnimation: () => flashPlayer(true),
    startProgressErrorAnimation: () => flashPlayer(false),
    startOpponentProgressAnimation: (isCorrect = true) => rival.flashScore(isCorrect, OTHER_SIZE),
  }));

  // When showInstructions is false, the spread adds no props. Boolean() around the opponent's name
  // makes an empty one render nothing instead of a bare string outside a text. The exit button
  // comes after the pictures and bars and has zIndex 20, above the names with 5, so it takes the
  // taps on them. The two figures are hidden behind one spoken label, since the container is
  // accessible as a whole.
  return (
    <View {...(match.showInstructions && OUT_OF_REACH)} style={styles.container}>
      <BattlePortrait imageUrl={ownPicture} style={ownPicture ? styles.userImage : styles.userPlaceholder} />
      <BattlePortrait imageUrl={opponent.imageUrl} style={styles.opponentImage} />

      <View style={styles.progressBarContainer}>
        <View style={[styles.progressBar, styles.playerProgressBar]}>
          <Animated.View style={[styles.playerProgressFill, player.fillStyle]} />
        </View>
        <View style={[styles.progressBar, styles.opponentProgressBar]}>
          <Animated.View style={[styles.opponentProgressFill, rival.fillStyle]} />
        </View>
        <View style={styles.scoreBackground} />
        <View
          accessible
          role="img"
          aria-label={scores({ player: playerScore, opponent: opponentScore, name: opponent.name ?? unnamed })}
          style={styles.scoreContainer}
        >
          <Animated.Text allowFontScaling={false} style={[styles.scoreText, player.scoreStyle]}>
            {playerScore}
          </Animated.Text>
          <Animated.Text allowFontScaling={false} style={[styles.scoreText, rival.scoreStyle]}>
            {opponentScore}
          </Animated.Text>
        </View>
        <MatchClock />
      </View>
      <SegmentedBattleProgressBar
        ref={segments}
        segments={questionResults}
        currentIndex={currentQuizIndex}
        containerStyle={styles.questionProgressContainer}
      />

      <View style={styles.userLabelContainer}>
        <CorvaneText type="body-16-semi-bold" style={styles.labelText}>
          {you}
        </CorvaneText>
        {currentStreak >= STREAK_BONUS_MIN_STREAK && <StreakBadge streak={currentStreak} />}
      </View>
      {Boolean(opponentName) && (
        <View style={isFromBattleScene ? styles.multiplayerOpponentNameContainer : styles.opponentNameContainer}>
          <CorvaneText type="body-16-semi-bold" style={[styles.labelText, styles.opponentLabelText]}>
            {opponentName?.toUpperCase()}
          </CorvaneText>
        </View>
      )}

      {/* Over the scoreboard, not around it: a screen reader couldn't read what is inside a button. */}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={menu}
        onPress={() => askToExitBattle(match)}
        style={[StyleSheet.absoluteFill, styles.button]}
      />
      {isDevAccount() && <SkipButtons />}
    </View>
  );
}
