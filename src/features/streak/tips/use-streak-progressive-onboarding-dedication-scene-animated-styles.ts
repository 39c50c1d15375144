import {
  Extrapolation,
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import { type ColorScheme, commonColor } from '@/theme/common-color';

type AnimatedStylesOptions = { animationValue: SharedValue<number>; colorScheme: ColorScheme };

/** From when to when, on the way of the shared value, a part changes from its dim look to its lit one. */
type Span = [from: number, to: number];

/** The first row lights on the way to 1, each later one after its number less one. */
export function useStreakProgressiveOnboardingDedicationSceneAnimatedStyles({
  animationValue,
  colorScheme,
}: AnimatedStylesOptions) {
  const { disabled, primary } = commonColor[colorScheme].text;
  const useTitle = (span: Span) =>
    useAnimatedStyle(() => ({ color: interpolateColor(animationValue.value, span, [disabled, primary]) }));
  const useIcon = (span: Span) =>
    useAnimatedStyle(() => ({
      transform: [{ scale: interpolate(animationValue.value, span, [0.75, 1], Extrapolation.CLAMP) }],
    }));
  const useFade = (span: Span) =>
    useAnimatedStyle(() => ({ opacity: interpolate(animationValue.value, span, [0, 1], Extrapolation.CLAMP) }));

  return {
    row1TitleAnimatedStyle: useTitle([0.3, 0.45]),
    row1IconAnimatedStyle: useIcon([0.3, 0.45]),
    row1LineAnimatedStyle: useFade([0.55, 0.75]),
    row2TitleAnimatedStyle: useTitle([1, 1.25]),
    row2IconAnimatedStyle: useIcon([1, 1.25]),
    row2LineAnimatedStyle: useFade([1.35, 1.55]),
    row2SubtitleAnimatedStyle: useFade([1.45, 1.75]),
    row3TitleAnimatedStyle: useTitle([2, 2.25]),
    row3IconAnimatedStyle: useIcon([2, 2.25]),
    row3LineAnimatedStyle: useFade([2.35, 2.55]),
    row3SubtitleAnimatedStyle: useFade([2.45, 2.75]),
    row4TitleAnimatedStyle: useTitle([3, 3.25]),
    row4IconAnimatedStyle: useIcon([3, 3.25]),
    row4SubtitleAnimatedStyle: useFade([3.45, 3.75]),
  };
}
