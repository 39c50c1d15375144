import { useEffect } from 'react';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

/** How far the layer that hops must reach below its page. */
export const BOUNCE_HEIGHT = 30;

/** A short hop as something appears. */
export function useBounceAnimation() {
  const offset = useSharedValue(0);
  useEffect(() => {
    const up = withTiming(-BOUNCE_HEIGHT, { duration: 200, easing: Easing.out(Easing.ease) });
    offset.set(withDelay(50, withSequence(up, withSpring(0, { damping: 10, stiffness: 120, mass: 1 }))));
  }, [offset]);
  return useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }));
}
