/*
 * Turns the calls made on the progress bar's handle into motion. Three shared values hold the
 * fill's colour position and the streak label's opacity and offset; the handle starts animations
 * on them, and the animated styles follow without a React render.
 */
import { useState } from 'react';
import {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { commonColor } from '@/theme/common-color';
import { useStyles } from '@/ui/use-styles';

import { flash, flashVerdict, SUCCESS_ANIMATIONS_DURATION } from '../flash';
import type { QuizzesProgressBarHandle } from './quizzes-scene-context';

const HIDDEN_STREAK_OFFSET = -48;

/** How the bar above a chapter's quizzes answers to an answer. */
export function useProgressAnimations() {
  const progressColorSv = useSharedValue(0);
  const streakOpacitySv = useSharedValue(0);
  const streakTranslateXSv = useSharedValue(HIDDEN_STREAK_OFFSET);

  // Kept in state so that the handle stays the same object. Shared values keep their identity too,
  // so these closures do not go stale.
  const [handle] = useState<QuizzesProgressBarHandle>(() => ({
    startProgressSuccessAnimation: () => progressColorSv.set(flashVerdict(true)),
    startProgressErrorAnimation: () => progressColorSv.set(flashVerdict(false)),
    startStreakAnimation() {
      // Opacity and offset run side by side: the label glides in over 400 ms, waits for the
      // success duration, then slides back out in 200 ms.
      streakOpacitySv.set(flash({ to: 1, hold: SUCCESS_ANIMATIONS_DURATION, rampDuration: 200 }));
      streakTranslateXSv.set(
        withSequence(
          withTiming(0, { duration: 400, easing: Easing.out(Easing.exp) }),
          withDelay(SUCCESS_ANIMATIONS_DURATION, withTiming(HIDDEN_STREAK_OFFSET, { duration: 200 })),
        ),
      );
    },
  }));

  const { colorScheme } = useStyles();
  const { error, pro, success } = commonColor[colorScheme];
  const animatedProgressColor = pro.primary;
  // The order must match the input range below: -1 is the error colour, 0 the resting one, 1
  // success.
  const colors = [error.primary, animatedProgressColor, success.primary];
  const fillStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progressColorSv.value, [-1, 0, 1], colors),
  }));
  const streakStyle = useAnimatedStyle(() => ({
    opacity: streakOpacitySv.value,
    transform: [{ translateX: streakTranslateXSv.value }],
  }));

  return { handle, fillStyle, streakStyle };
}
