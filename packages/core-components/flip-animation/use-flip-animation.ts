import { useCallback } from 'react';
import {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { whenFinished } from '../animation/when-finished';
import { FLIP_DURATION, FLIP_EASING, FLIP_PERSPECTIVE, FLIP_SCALE } from './flip-constants';

type FlipAnimationOptions = {
  duration?: number;
  scale?: number;
  perspective?: number;
  /** 0 changes the faces at once, while the card stands edge-on. */
  crossfadeDuration?: number;
};

/** A card that turns about its vertical axis between a front and a back face, both stacked on one spot. */
export function useFlipAnimation({
  duration = FLIP_DURATION,
  scale = FLIP_SCALE,
  perspective = FLIP_PERSPECTIVE,
  crossfadeDuration = 0,
}: FlipAnimationOptions = {}) {
  const rotateY = useSharedValue(0);
  const flipScale = useSharedValue(1);
  const frontOpacity = useSharedValue(1);
  const backOpacity = useSharedValue(0);

  const flip = useCallback(
    (side: 'front' | 'back', onDone?: () => void) => {
      const half = duration / 2;
      const [angle, front, back] = side === 'back' ? [180, 0, 1] : [0, 1, 0];
      const fade = { duration: crossfadeDuration };
      rotateY.set(withTiming(angle, { duration, easing: FLIP_EASING }, onDone && whenFinished(onDone)));
      flipScale.set(
        withSequence(
          withTiming(scale, { duration: half, easing: FLIP_EASING }),
          withTiming(1, { duration: half, easing: FLIP_EASING }),
        ),
      );
      // While a delay runs, the animation that it replaces goes on: a turn taken back early would still change faces.
      [frontOpacity, backOpacity].forEach(cancelAnimation);
      frontOpacity.set(withDelay(half, withTiming(front, fade)));
      backOpacity.set(withDelay(half, withTiming(back, fade)));
      return duration;
    },
    [duration, scale, crossfadeDuration, rotateY, flipScale, frontOpacity, backOpacity],
  );
  const flipToBack = useCallback((onDone?: () => void) => flip('back', onDone), [flip]);
  const flipToFront = useCallback((onDone?: () => void) => flip('front', onDone), [flip]);

  const reset = useCallback(() => {
    rotateY.set(0);
    flipScale.set(1);
    frontOpacity.set(1);
    backOpacity.set(0);
  }, [rotateY, flipScale, frontOpacity, backOpacity]);

  const frontAnimatedStyle = useAnimatedStyle(() => ({
    transform: [{ perspective }, { rotateY: `${rotateY.get()}deg` }],
    opacity: frontOpacity.get(),
    backfaceVisibility: 'hidden',
  }));
  const backAnimatedStyle = useAnimatedStyle(() => ({
    transform: [{ perspective }, { rotateY: `${rotateY.get() + 180}deg` }],
    opacity: backOpacity.get(),
    backfaceVisibility: 'hidden',
  }));
  const containerAnimatedStyle = useAnimatedStyle(() => ({ transform: [{ scale: flipScale.get() }] }));

  return {
    rotateY,
    flipScale,
    frontOpacity,
    backOpacity,
    flipToBack,
    flipToFront,
    reset,
    frontAnimatedStyle,
    backAnimatedStyle,
    containerAnimatedStyle,
    flipDuration: duration,
  };
}
