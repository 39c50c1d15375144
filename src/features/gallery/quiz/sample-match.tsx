import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeOut } from 'react-native-reanimated';

import { EMPTY_CHAPTER } from '@/foundation/placeholder-content';
import { EMPTY_STORY } from '@/store/stories/story-selectors';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';

import { useBossBattleQuizzesSceneContext } from '@/scenes/quiz/match/boss-battle-quizzes-scene-context';
import { BossBattleQuizzesSceneProvider } from '@/scenes/quiz/match/boss-battle-quizzes-scene-provider';
import { SAMPLE_QUIZZES } from './sample-quizzes';

const ignore = () => {};

/** A match of ten questions with its numbers in plain view. It counts nowhere. */
export function SampleMatch({ onClose }: { onClose: () => void }) {
  const [resetBattleSceneToTopics] = useState(() => ignore);
  return (
    <BossBattleQuizzesSceneProvider
      navigation={{ moveToNextScene: onClose, closePage: onClose }}
      storyData={{ story: EMPTY_STORY, currentChapter: EMPTY_CHAPTER }}
      bossBattleData={{ bossBattleQuizzes: SAMPLE_QUIZZES, updateBossBattleResults: ignore }}
      // Only a multiplayer match can be left without a report to the server.
      multiplayerData={{ isFromBattleScene: true, resetBattleSceneToTopics }}
    >
      <MatchScene />
    </BossBattleQuizzesSceneProvider>
  );
}

function MatchScene() {
  const match = useBossBattleQuizzesSceneContext();
  return (
    <LinearGradient colors={['#2C514D', '#193330']} style={styles.scene}>
      <View style={styles.header}>
        <CorvaneText type="heading-16-semi-bold" style={styles.text}>
          You {match.playerScore}
        </CorvaneText>
        <CorvaneText type="heading-32-semi-bold" style={styles.text} testID="match-clock">
          {match.timeRemaining}
        </CorvaneText>
        <CorvaneText type="heading-16-semi-bold" style={styles.text}>
          {match.opponentScore} Rival
        </CorvaneText>
      </View>
      {match.isQuizCompleted && (
        <View style={styles.button}>
          <PrimaryButton text="Close" onPress={match.closePage} />
        </View>
      )}
      {/* Stands in for the rules, which a signed-in reader's first match waits for. */}
      {match.showInstructions && (
        <View style={styles.button}>
          <PrimaryButton text="Start" onPress={match.handleInstructionsClose} />
        </View>
      )}
      {match.showQuizContent && !match.isQuizCompleted && (
        <Animated.View
          key={match.currentQuizIndex}
          entering={FadeInDown}
          exiting={FadeOut}
          style={StyleSheet.absoluteFill}
        >
          {match.componentsArray[match.currentQuizIndex]}
        </Animated.View>
      )}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  scene: { flex: 1, overflow: 'hidden' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 60,
    paddingHorizontal: spacing.l,
  },
  text: { color: commonColor.white },
  button: { flex: 1, justifyContent: 'center' },
});
