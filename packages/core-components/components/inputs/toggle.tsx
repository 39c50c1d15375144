import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { radius, spacing } from '../../tokens/spacing';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

const WIDTH = 60;
const KNOB_SIZE = 24;
const TRAVEL = WIDTH - 2 * spacing['spacing-4'] - KNOB_SIZE;

type ToggleProps = {
  value: boolean;
  /** A wish: the switch moves once `value` changes. */
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
};

export const Toggle = memo(function Toggle({ value, onValueChange, disabled = false, style, ...props }: ToggleProps) {
  const { styles, colors } = useStyles(createToggleStyles);
  const progress = useDerivedValue(() => withTiming(value ? 1 : 0, { duration: 200 }));
  const { underground } = colors.surface;
  const { primary } = colors.cta;
  const trackStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [underground, primary]),
  }));
  const knobStyle = useAnimatedStyle(() => ({ transform: [{ translateX: progress.get() * TRAVEL }] }));

  return (
    <AnimatedPressable
      {...props}
      role="switch"
      aria-checked={value}
      disabled={disabled}
      onPress={() => onValueChange?.(!value)}
      style={[styles.track, trackStyle, { opacity: disabled ? 0.5 : 1 }, style]}
    >
      <Animated.View style={[styles.knob, knobStyle]} />
    </AnimatedPressable>
  );
});
Toggle.displayName = 'Toggle';

export const createToggleStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    track: {
      width: WIDTH,
      height: 32,
      justifyContent: 'center',
      padding: spacing['spacing-4'],
      borderRadius: radius['radius-rounded'],
    },
    knob: {
      width: KNOB_SIZE,
      height: KNOB_SIZE,
      borderRadius: KNOB_SIZE / 2,
      backgroundColor: colors.surface.top,
    },
  });
