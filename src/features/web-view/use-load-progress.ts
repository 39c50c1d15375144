import { useMemo } from 'react';
import { Easing, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';

const STEP = { duration: 200, easing: Easing.ease };

/** From 0, before a page loads, over 1, when it has, to 2, when nothing tells of it any more. */
export function useLoadProgress() {
  const progress = useSharedValue(0);
  const listeners = useMemo(() => {
    let isLoading = false;
    return {
      onLoadStart() {
        isLoading = true;
        progress.set(withTiming(0.2, STEP));
      },
      onLoadProgress() {
        if (isLoading) progress.set(withTiming(0.5, STEP));
      },
      onLoadEnd() {
        if (!isLoading) return;
        isLoading = false;
        const fadeOut = withTiming(2, STEP, (isFinished) => {
          'worklet';
          if (isFinished) progress.set(0);
        });
        progress.set(withSequence(withTiming(1, STEP), fadeOut));
      },
    };
  }, [progress]);
  return { progress, ...listeners };
}
