/*
 * Renders one tab's button and ties it to the bar through the context. With a shared indicator the
 * item reports its frame and focus state, on layout and again when it gains focus. Without one it
 * draws a background of its own that fades and grows in.
 */
import type { BottomTabBarButtonProps } from 'expo-router/js-tabs';
import { PlatformPressable } from 'expo-router/react-navigation';
import { memo, useEffect, useRef } from 'react';
import {
  type ColorValue,
  type LayoutChangeEvent,
  type LayoutRectangle,
  Platform,
  StyleSheet,
  View,
} from 'react-native';
import Animated, { Easing, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';

import { radius, spacing } from '../../tokens/spacing';
import { useCoreFloatingTabBarContext } from './core-floating-tab-bar-context';

type CoreFloatingTabBarItemProps = BottomTabBarButtonProps & {
  /** For a bar whose tabs have marks of their own. */
  activeBackgroundColor?: ColorValue;
};

/** The button of a tab: what its option `tabBarButton` returns. */
export const CoreFloatingTabBarItem = memo(function CoreFloatingTabBarItem({
  activeBackgroundColor = 'transparent',
  children,
  style: _navigatorStyle,
  onLayout,
  onPress,
  ...buttonProps
}: CoreFloatingTabBarItemProps) {
  const { isSharedIndicatorEnabled, reportItemLayout, isDragging } = useCoreFloatingTabBarContext();
  const isFocused = !!buttonProps['aria-selected'];
  // A ref is enough, as a new frame changes nothing that this item draws. It stays undefined until
  // the first layout.
  const frame = useRef<LayoutRectangle>(undefined);

  // A tab that becomes the focused one keeps its place, and so has no new layout to report.
  useEffect(() => {
    // Before the first layout there is no frame to send; handleLayout then makes the report
    // itself.
    if (isSharedIndicatorEnabled && isFocused && frame.current) reportItemLayout({ layout: frame.current, isFocused });
  }, [isSharedIndicatorEnabled, isFocused, reportItemLayout]);

  function handleLayout(event: LayoutChangeEvent) {
    frame.current = event.nativeEvent.layout;
    // Unfocused items report too; the flag lets the receiver pick the frame it needs.
    if (isSharedIndicatorEnabled) reportItemLayout({ layout: frame.current, isFocused });
    onLayout?.(event);
  }

  return (
    <PlatformPressable
      {...buttonProps}
      onLayout={handleLayout}
      onPress={(event) => {
        // The flag is missing from the context's default value, so without a provider each press
        // goes through.
        if (!isDragging?.get()) onPress?.(event);
      }}
      style={[styles.item, stayInPlace]}
    >
      {!isSharedIndicatorEnabled && <OwnBackground isFocused={isFocused} color={activeBackgroundColor} />}
      <View style={styles.content}>{children}</View>
    </PlatformPressable>
  );
});
CoreFloatingTabBarItem.displayName = 'CoreFloatingTabBarItem';

function OwnBackground({ isFocused, color }: { isFocused: boolean; color: ColorValue }) {
  const progress = useDerivedValue(() => withTiming(isFocused ? 1 : 0, { duration: 200, easing: Easing.linear }));
  // Halfway, at progress 0.5, the background has half its opacity and a scale of 0.75. At 0 it is
  // still mounted but can't be seen.
  const animatedStyle = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ scale: 0.5 + 0.5 * progress.get() }],
  }));
  return <Animated.View style={[styles.ownBackground, { backgroundColor: color }, animatedStyle]} />;
}

/** A browser would drag the tab's link away, and the indicator couldn't follow the mouse. */
const stayInPlace: object | undefined = Platform.OS === 'web' ? { WebkitUserDrag: 'none' } : undefined;

/**
 * The margins of two neighbouring items make up the gap that measureSlots adds to an item's width,
 * so both have to change together. The content's zIndex keeps icon and label above the item's own
 * background.
 */
const styles = StyleSheet.create({
  item: {
    flex: 1,
    margin: spacing['spacing-2'],
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: radius['radius-extra-rounded'],
    overflow: 'hidden',
  },
  ownBackground: { ...StyleSheet.absoluteFill, borderRadius: radius['radius-extra-rounded'] },
  content: { zIndex: 1, justifyContent: 'center', alignItems: 'center' },
});
