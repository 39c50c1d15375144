import { useEffect } from 'react';
import {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { flashVerdict } from '@/scenes/quiz/flash';
import { commonColor } from '@/theme/common-color';
import { getPercentageFromValueWithinRange } from '@/theme/value-range';
import { useStyles } from '@/ui/use-styles';

const REST_COLOR = commonColor.dark.warning.primary;
const FILLING = { duration: 400, easing: Easing.bezier(0.25, 0.1, 0.25, 1) };
const GROWING = { duration: 200 };

/** The bar and the figure of one side, which answer to its answers. */
export function useScoreSide({ score, maxPossibleScore }: { score: number; maxPossibleScore: number }) {
  const { colorScheme } = useStyles();
  const { error, success } = commonColor[colorScheme];
  const colors = [error.primary, REST_COLOR, success.primary];
  const fill = useSharedValue(0);
  const tint = useSharedValue(0);
  const scale = useSharedValue(1);

  useEffect(() => {
    const fraction = getPercentageFromValueWithinRange({ input: score, min: 0, max: maxPossibleScore });
    fill.set(withTiming(fraction, FILLING));
  }, [fill, score, maxPossibleScore]);

  const fillStyle = useAnimatedStyle(() => ({
    width: `${fill.value * 100}%`,
    backgroundColor: interpolateColor(tint.value, [-1, 0, 1], colors),
  }));
  const scoreStyle = useAnimatedStyle(() => ({
    color: interpolateColor(tint.value, [-1, 0, 1], colors),
    transform: [{ scale: scale.value }],
  }));

  function flashScore(isCorrect: boolean, size: number) {
    tint.set(flashVerdict(isCorrect));
    scale.set(withSequence(withTiming(size, GROWING), withTiming(1, GROWING)));
  }

  return { fillStyle, scoreStyle, flashScore };
}
