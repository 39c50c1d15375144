import { useState } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { AppVibrations } from '@/foundation/device/app-vibrations';
import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';

const INPUT_COEFFICIENT = 0.35;
/** Of the full swing; a card dragged further has chosen. */
const INITIAL_THRESHOLD = 0.7;
const FULL_TURN = 30;
const SETTLE = { mass: 1, damping: 18, stiffness: 140 };

/** A card that follows the finger. Its position is 0 at rest, 1 at the full swing to the right and -1 to the left. */
export function useSwipeCard({ disabled }: { disabled: boolean }) {
  const [answer, setAnswer] = useState<boolean>();
  const position = useSharedValue(0);
  const isChosen = useSharedValue(false);
  const swing = SCREEN_DIMENSIONS_CONTROLLER.width * INPUT_COEFFICIENT;

  function takeAnswer(isTrue: boolean) {
    AppVibrations.triggerMediumVibration();
    setAnswer((taken) => taken ?? isTrue);
  }

  const gesture = usePanGesture({
    enabled: !disabled,
    onUpdate({ translationX }) {
      if (isChosen.value) return;
      position.value = translationX / swing;
      if (Math.abs(position.value) <= INITIAL_THRESHOLD) return;
      isChosen.value = true;
      const isTrue = translationX > 0;
      position.value = withSpring(isTrue ? 1 : -1, SETTLE);
      scheduleOnRN(takeAnswer, isTrue);
    },
    onDeactivate() {
      if (!isChosen.value) position.value = withSpring(0, SETTLE);
    },
  });

  function choose(isTrue: boolean) {
    if (isChosen.get()) return;
    isChosen.set(true);
    position.set(withSpring(isTrue ? 1 : -1, SETTLE));
    takeAnswer(isTrue);
  }

  const cardStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: position.value * swing }, { rotate: `${position.value * FULL_TURN}deg` }],
  }));

  return { answer, choose, gesture, cardStyle };
}
