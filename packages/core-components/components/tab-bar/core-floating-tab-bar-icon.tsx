/*
 * Draws a tab's icon in a box that grows a little, by a spring, while the tab is focused. The
 * focus flag drives one progress value between 0 and 1, which the animated style turns into a
 * scale. The same flag decides, without animation, whether the icon is filled.
 */
import { type ComponentType, memo } from 'react';
import { type ColorValue, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withSpring } from 'react-native-reanimated';

type CoreFloatingTabBarIconProps = {
  focused: boolean;
  color: ColorValue;
  size: number;
  icon: ComponentType<{ size: number; color: ColorValue; fill: ColorValue }>;
  fillWhenFocused?: boolean;
};

/** What a tab's option `tabBarIcon` returns. */
export const CoreFloatingTabBarIcon = memo(function CoreFloatingTabBarIcon({
  focused,
  color,
  size,
  icon: Icon,
  fillWhenFocused = true,
}: CoreFloatingTabBarIconProps) {
  const progress = useDerivedValue(() => withSpring(focused ? 1 : 0, { damping: 15, stiffness: 150 }));
  // Progress 0 gives scale 1 and progress 1 gives 1.05; the spring may briefly swing past either
  // end.
  const animatedStyle = useAnimatedStyle(() => ({ transform: [{ scale: 1 + 0.05 * progress.get() }] }));
  return (
    <Animated.View style={[styles.box, animatedStyle]}>
      <Icon size={size} color={color} fill={fillWhenFocused && focused ? color : 'transparent'} />
    </Animated.View>
  );
});
CoreFloatingTabBarIcon.displayName = 'CoreFloatingTabBarIcon';

const styles = StyleSheet.create({ box: { justifyContent: 'center', alignItems: 'center' } });
