import { useState } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { AppVibrations } from '@/foundation/device/app-vibrations';
import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';

/** The card's value while nobody holds it. */
const INITIAL_SWIPE_OFFSET = 0;
/** The drag for a value of 1. */
const INPUT_LIMIT = SCREEN_DIMENSIONS_CONTROLLER.width / 2;
/** A card dragged further has chosen, with the finger still on it. */
const INITIAL_THRESHOLD = 0.7;
const FULL_TURN = 30;

/** A card that follows the finger: to the left for the first answer, to the right for the second. */
export function useChoiceCard({ onDrag, onChoice }: { onDrag: () => void; onChoice: () => void }) {
  const [answerIndex, setAnswerIndex] = useState<number>();
  const animationValueSv = useSharedValue(INITIAL_SWIPE_OFFSET);
  const hasChosenSv = useSharedValue(false);

  function takeAnswer(index: number) {
    AppVibrations.triggerMediumVibration();
    setAnswerIndex(index);
    onChoice();
  }

  const gesture = usePanGesture({
    onActivate() {
      scheduleOnRN(onDrag);
    },
    onUpdate({ translationX }) {
      if (hasChosenSv.value) return;
      animationValueSv.value = translationX / INPUT_LIMIT;
      if (Math.abs(animationValueSv.value) <= INITIAL_THRESHOLD) return;
      hasChosenSv.value = true;
      scheduleOnRN(takeAnswer, translationX > 0 ? 1 : 0);
      animationValueSv.value = withTiming(INITIAL_SWIPE_OFFSET, { easing: Easing.linear });
    },
    onDeactivate() {
      if (!hasChosenSv.value) animationValueSv.value = withTiming(INITIAL_SWIPE_OFFSET, { easing: Easing.linear });
    },
  });

  const cardStyle = useAnimatedStyle(() => ({
    transform: [
      { translateX: animationValueSv.value * INPUT_LIMIT },
      { rotate: `${animationValueSv.value * FULL_TURN}deg` },
    ],
  }));

  return {
    answerIndex,
    animationValueSv,
    hasChosenSv,
    gesture,
    cardStyle,
    /** For those who can't drag: shows an answer as a short drag would. */
    lean(value: number) {
      onDrag();
      if (!hasChosenSv.get()) animationValueSv.set(withTiming(value));
    },
    choose(index: number) {
      if (hasChosenSv.get()) return;
      hasChosenSv.set(true);
      animationValueSv.set(withTiming(INITIAL_SWIPE_OFFSET, { easing: Easing.linear }));
      takeAnswer(index);
    },
  };
}
