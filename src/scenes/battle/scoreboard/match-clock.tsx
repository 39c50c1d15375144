/*
 * Shows the seconds left as a number and as a wedge around it. The number follows timeRemaining
 * from the context, while the wedge runs on its own animation of the same length, started and
 * stopped by effects. Both halt once the reader has answered.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { cancelAnimation, Easing, ReduceMotion, useSharedValue, withTiming } from 'react-native-reanimated';

import { useBossBattleQuizzesSceneContext } from '@/scenes/quiz/match/boss-battle-quizzes-scene-context';
import { SECONDS_PER_QUESTION } from '@/scenes/quiz/match/match-state';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { CorvaneText, LIMITED_GROWTH } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { CircularProgress } from './circular-progress';
import { createStyleSheet } from './scoreboard-layout';

const { secondsLeft } = PAGES_STRINGS['bv.StoryPage'].bossBattle;

/**
 * Linear, so the wedge keeps step with the seconds: at half time progress is 0.5 and half the disc
 * is covered.
 */
const RUNNING_OUT = {
  duration: SECONDS_PER_QUESTION * 1000,
  easing: Easing.linear,
  reduceMotion: ReduceMotion.Never, // it tells the time
};

/** The time left for a question. It stands still from the reader's answer to the next question. */
export function MatchClock() {
  const { styles } = useStyles(createStyleSheet);
  const { currentQuizIndex, timeRemaining, isTimerRunning, userAnswered } = useBossBattleQuizzesSceneContext();
  const [shownTime, setShownTime] = useState(timeRemaining);
  // Setting state while rendering makes React render again at once, and the comparison ends that
  // after one round. If the reader answers at 12, the number stays 12 though timeRemaining may
  // fall.
  if (!userAnswered && shownTime !== timeRemaining) setShownTime(timeRemaining);

  const progress = useSharedValue(1);
  // Must stand before the effect that starts the countdown: when both run after the same render,
  // the reverse order would cancel the animation just begun.
  useEffect(() => {
    cancelAnimation(progress);
    progress.set(1);
  }, [progress, currentQuizIndex]);
  const isRunning = isTimerRunning && !userAnswered;
  useEffect(() => {
    if (!isRunning) return undefined;
    progress.set(1);
    progress.set(withTiming(0, RUNNING_OUT));
    // Cancelling leaves progress where it was, so the wedge freezes at the moment of the answer.
    return () => cancelAnimation(progress);
  }, [progress, isRunning]);

  return (
    <View style={styles.centerCircle}>
      <View style={styles.centerCircleInner}>
        <CircularProgress progress={progress} />
        <CorvaneText
          type="heading-24-extra-bold"
          {...LIMITED_GROWTH}
          role="timer"
          aria-label={secondsLeft(shownTime)}
          testID="match-clock"
          style={styles.centerCircleText}
        >
          {shownTime}
        </CorvaneText>
      </View>
    </View>
  );
}
