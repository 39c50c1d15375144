import { whenFinished } from '@corvane/core-components/animation/when-finished';
import { useEffect, useState } from 'react';
import { cancelAnimation, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { QUIZ_ANSWER_FADE_IN_DELAY, QUIZ_ANSWER_FADE_IN_DURATION } from './match/match-rules';
import type { QuizContextKind } from './quiz-types';

/** In a match the answers stay out of sight and reach while the question is read. */
export function useAnswerFadeIn(quizContext: QuizContextKind) {
  const isDelayed = quizContext === 'bossBattle';
  const answersOpacity = useSharedValue(isDelayed ? 0 : 1);
  const [isTouchable, setIsTouchable] = useState(!isDelayed);

  useEffect(() => {
    if (!isDelayed) return undefined;
    const timer = setTimeout(() => {
      const onEnd = whenFinished(() => setIsTouchable(true));
      answersOpacity.set(withTiming(1, { duration: QUIZ_ANSWER_FADE_IN_DURATION }, onEnd));
    }, QUIZ_ANSWER_FADE_IN_DELAY);
    return () => {
      clearTimeout(timer);
      cancelAnimation(answersOpacity);
    };
  }, [isDelayed, answersOpacity]);

  const fadeStyle = useAnimatedStyle(() => ({ opacity: answersOpacity.value }));
  return { fadeStyle, isTouchable };
}
