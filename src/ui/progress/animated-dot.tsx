import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { commonColor } from '@/theme/common-color';

import { useStyles } from '../use-styles';

type AnimatedDotProps = {
  isActive: boolean;
  activeColor?: string;
  inactiveColor?: string;
  /** Takes the place of the small disc. */
  containerStyle?: StyleProp<ViewStyle>;
};

const FADE = { duration: 300, easing: Easing.linear };

/** A disc that fades from one colour to another. */
export function AnimatedDot({ isActive, activeColor, inactiveColor, containerStyle = styles.dot }: AnimatedDotProps) {
  const { colorScheme } = useStyles();
  const { text, surfaces } = commonColor[colorScheme];
  const from = inactiveColor ?? surfaces.underground;
  const to = activeColor ?? text.primary;
  const activity = useSharedValue(isActive ? 1 : 0);
  useEffect(() => activity.set(withTiming(isActive ? 1 : 0, FADE)), [isActive, activity]);
  const colorStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(activity.value, [0, 1], [from, to]),
  }));
  return <Animated.View style={[containerStyle, colorStyle]} />;
}

const styles = StyleSheet.create({ dot: { width: 8, height: 8, borderRadius: 4 } });
