import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  FadeIn,
  FadeOut,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPercentageFromValueWithinRange } from '@/theme/value-range';
import { useStyles } from '@/ui/use-styles';

import type { OnboardingStep } from '../lists/onboarding-step';
import { useOnboardingContext } from '../state/onboarding-context';

/** How far the onboarding has come; some steps do without. */
export function OnboardingProgressHeader({ steps }: { steps: OnboardingStep[] }) {
  const { isHeaderVisible } = useOnboardingContext();
  return isHeaderVisible && <ProgressBar steps={steps} />;
}

function ProgressBar({ steps }: { steps: OnboardingStep[] }) {
  const { styles } = useStyles(createStyleSheet);
  const { currentStepIndex } = useOnboardingContext();
  const { animatedProgressStyle } = useOnboardingProgress({ currentScene: steps[currentStepIndex], scenes: steps });
  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.header}>
      <View
        role="progressbar"
        accessible
        aria-label="Onboarding progress"
        aria-valuemin={0}
        aria-valuemax={steps.length}
        aria-valuenow={currentStepIndex}
        style={styles.track}
      >
        <Animated.View style={[styles.bar, animatedProgressStyle]} />
      </View>
    </Animated.View>
  );
}

function useOnboardingProgress<Scene>({ currentScene, scenes }: { currentScene: Scene; scenes: Scene[] }) {
  const input = scenes.indexOf(currentScene);
  const progress = getPercentageFromValueWithinRange({ input, min: 0, max: scenes.length });
  const progressSv = useSharedValue(progress);
  useEffect(() => {
    progressSv.set(withTiming(progress, { duration: 240, easing: Easing.linear }));
  }, [progress, progressSv]);
  const animatedProgressStyle = useAnimatedStyle(() => ({ width: `${Math.max(progressSv.value, 0) * 100}%` }));
  return { animatedProgressStyle };
}

const HEIGHT = 4;

const createStyleSheet = (colorScheme: ColorScheme, { top }: EdgeInsets) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    header: {
      position: 'absolute',
      top: top + spacing.m,
      left: 0,
      right: 0,
      height: HEIGHT,
      paddingHorizontal: spacing.xl,
      zIndex: 1,
    },
    track: { height: HEIGHT, borderRadius: HEIGHT, backgroundColor: surfaces.underground },
    bar: { height: HEIGHT, borderRadius: HEIGHT, backgroundColor: text.primary },
  });
};
