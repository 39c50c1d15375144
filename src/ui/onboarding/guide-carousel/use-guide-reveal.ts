import { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

import { spacing } from '@/theme/spacing';

/** The chosen card grows into a close-up. */
export function useGuideReveal({ hidesOthers }: { hidesOthers: boolean }) {
  const shownSv = useSharedValue(0);
  const othersOpacitySv = useSharedValue(1);
  const closeUpSv = useSharedValue(0);

  return {
    overlayStyle: useAnimatedStyle(() => ({ opacity: shownSv.value })),
    othersStyle: useAnimatedStyle(() => ({ opacity: othersOpacitySv.value })),
    backgroundStyle: useAnimatedStyle(() => ({
      transform: [{ translateY: -24 * closeUpSv.value }, { scale: 1 + 1.6 * closeUpSv.value }],
    })),
    figureStyle: useAnimatedStyle(() => ({
      transform: [{ translateX: spacing.s * closeUpSv.value }, { scale: 1 + 0.5 * closeUpSv.value }],
    })),
    nameStyle: useAnimatedStyle(() => ({
      transform: [{ translateX: spacing.s * closeUpSv.value }, { scale: 1 + 0.2 * closeUpSv.value }],
    })),
    groundStyle: useAnimatedStyle(() => ({ opacity: closeUpSv.value })),
    reveal() {
      shownSv.set(withTiming(1, { duration: 100 }));
      if (hidesOthers) othersOpacitySv.set(withTiming(0, { duration: 200 }));
      closeUpSv.set(withDelay(CLOSE_UP_DELAY_MS, withTiming(1, CLOSE_UP)));
    },
  };
}

export const CLOSE_UP_DELAY_MS = 300;
const CLOSE_UP = { duration: 1200, easing: Easing.bezier(0.33, 0.1, 0, 1) };
