import { type ComponentProps, type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming, type WithTimingConfig } from 'react-native-reanimated';

import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';

type ProgressTrackProps = {
  accessibilityLabel: string;
  /** The step that a screen reader tells, of how many. */
  step: number;
  stepCount: number;
  /** How much of the track is filled, from 0 to 1. */
  progress: number;
  /** Gives the filled part its colour. */
  fillStyle: ComponentProps<typeof Animated.View>['style'];
  timing?: WithTimingConfig;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The bar at the top of a chapter's scenes. It takes the width that its neighbours leave. */
export function ProgressTrack({
  accessibilityLabel,
  step,
  stepCount,
  progress,
  fillStyle,
  timing,
  style,
  children,
}: ProgressTrackProps) {
  const fill = useSharedValue(0);
  useEffect(() => {
    fill.set(withTiming(progress, timing));
  }, [progress, fill, timing]);
  const widthStyle = useAnimatedStyle(() => ({ width: `${fill.value * 100}%` }));

  return (
    <View
      role="progressbar"
      accessible
      aria-label={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={stepCount}
      aria-valuenow={step}
      style={[styles.track, style]}
    >
      <Animated.View style={[styles.fill, fillStyle, widthStyle]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    flex: 1,
    height: 20,
    marginHorizontal: spacing.xs,
    padding: 3,
    borderRadius: 6,
    backgroundColor: commonColor.white,
    shadowColor: commonColor.black,
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.2,
    shadowRadius: 4,
    elevation: 2,
  },
  fill: { height: '100%', borderRadius: 4 },
});
