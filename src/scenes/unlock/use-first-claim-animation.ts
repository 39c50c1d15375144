import { Extrapolation, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';

const { height } = SCREEN_DIMENSIONS_CONTROLLER;
const TRANSLATION_Y_VALUE = height / 1.3;
/** From its place above the buttons, which is the same on every screen, to the chest of the smaller character. */
const NAME_RISE = 0.6 * height - 120;

/** Makes room for the sheet: the character shrinks and rises. */
export function useFirstClaimAnimation() {
  const firstClaimAnimationSv = useSharedValue(0);

  const letteringStyle = useAnimatedStyle(() => ({
    opacity: interpolate(firstClaimAnimationSv.value, [0, 0.5], [1, 0], Extrapolation.CLAMP),
    transform: [{ translateY: -200 * firstClaimAnimationSv.value }],
  }));
  const portraitStyle = useAnimatedStyle(() => ({
    transform: [
      { scale: 1 - 0.55 * firstClaimAnimationSv.value },
      { translateY: -0.88 * TRANSLATION_Y_VALUE * firstClaimAnimationSv.value },
    ],
  }));
  const nameStyle = useAnimatedStyle(() => ({
    transform: [
      { translateY: -NAME_RISE * firstClaimAnimationSv.value },
      { scale: 1 - 0.3 * firstClaimAnimationSv.value },
    ],
  }));
  const backgroundStyle = useAnimatedStyle(() => ({
    transform: [
      { scale: 1 - 0.4 * firstClaimAnimationSv.value },
      { translateY: -0.6 * TRANSLATION_Y_VALUE * firstClaimAnimationSv.value },
    ],
  }));

  return {
    letteringStyle,
    portraitStyle,
    nameStyle,
    backgroundStyle,
    start: () => firstClaimAnimationSv.set(withTiming(1, { duration: 600 })),
  };
}
