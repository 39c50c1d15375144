import { useRef, useState } from 'react';
import { Easing, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';

import type { LottieHandle } from '@/artwork/lottie-player';
import { AppVibrations } from '@/foundation/device/app-vibrations';

import { useSlidesSceneContext } from '../slides-scene-context';

const TURN = { mass: 1, damping: 12, stiffness: 120, overshootClamping: false };
const easing = Easing.bezier(0.34, 1.56, 0.64, 1);

/** The longer text behind a content, and the button that opens and closes it. */
export function useDeepDive() {
  const { silenceNarration } = useSlidesSceneContext();
  const [isOpen, setIsOpen] = useState(false);
  const rotation = useSharedValue(0);
  const rippleRef = useRef<LottieHandle>(null);

  return {
    isOpen,
    /** Of the button, in degrees. */
    rotation,
    rippleRef,

    toggle() {
      silenceNarration();
      if (!isOpen) {
        AppVibrations.triggerMediumVibration();
        rippleRef.current?.reset();
        rippleRef.current?.play();
      }
      rotation.set(withSpring(isOpen ? 0 : 180, TURN));
      setIsOpen(!isOpen);
    },

    onDeepDiveBottomSheetClose() {
      if (!isOpen) return;
      silenceNarration();
      rotation.set(withTiming(0, { duration: 400, easing }));
      setIsOpen(false);
    },

    /** It belongs to the content that is left, also where the next one has a deep dive of its own. */
    closeForMove() {
      if (!isOpen) return;
      rotation.set(withTiming(0, { duration: 300, easing }));
      setIsOpen(false);
    },
  };
}
