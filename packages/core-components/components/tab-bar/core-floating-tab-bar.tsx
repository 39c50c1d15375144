/*
 * Wraps the navigator's standard bar with a moving indicator, a drag gesture and an optional fade.
 * The indicator hook receives the focused tab's place among the visible ones and returns shared
 * values, which the gesture drives too. Items send their frames up through the context, while the
 * bar's width comes from the layout of the background that holds the indicator.
 */
import { BottomTabBar, type BottomTabBarProps } from 'expo-router/js-tabs';
import { useCallback, useMemo } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { SlideInDown } from 'react-native-reanimated';

import { useStyles } from '../../hooks/use-styles';
import { palettes } from '../../tokens/palettes';
import { radius, spacing } from '../../tokens/spacing';
import { ScrollEdgeFade } from '../scroll-edge-fade';
import { CoreFloatingTabBarContext } from './core-floating-tab-bar-context';
import { useCoreFloatingTabBarDragGesture } from './use-core-floating-tab-bar-drag-gesture';
import { useCoreFloatingTabIndicator } from './use-core-floating-tab-indicator';

type CoreFloatingTabBarProps = BottomTabBarProps & {
  /** A fade above the bar. */
  showGradient?: boolean;
  /**
   * If left out, the fade is as high as the bottom inset plus three times spacing-24.
   */
  gradientHeight?: number;
  gradientFromColor?: ColorValue;
  gradientToColor?: ColorValue;
  /** One mark for all tabs, which moves; else each tab has its own. */
  enableMovingActiveIndicator?: boolean;
  /**
   * Has an effect only together with `enableMovingActiveIndicator`.
   */
  enableDragIndicator?: boolean;
};

/** Takes the place of a tab navigator's bar. Place, size and colours come from the navigator's options. */
export function CoreFloatingTabBar({
  showGradient = false,
  gradientHeight,
  gradientFromColor = 'transparent',
  gradientToColor = palettes.white,
  enableMovingActiveIndicator = true,
  enableDragIndicator = true,
  ...tabBar
}: CoreFloatingTabBarProps) {
  const { styles, insets } = useStyles(createCoreFloatingTabBarStyles);
  const { state, descriptors, emitter, navigateToTab } = tabBar;
  const focusedKey = state.routes[state.index].key;
  const focusedOptions = descriptors[focusedKey].options;
  // Slots count only these routes, so a slot number can differ from the index in `state.routes`.
  const visibleRoutes = getVisibleRoutes({ state, descriptors });

  // While a hidden tab is focused, findIndex gives -1 and the indicator stays where it was.
  const indicator = useCoreFloatingTabIndicator({
    enableMovingActiveIndicator,
    enableDragIndicator,
    focusedSlot: visibleRoutes.findIndex(({ key }) => key === focusedKey),
    slotCount: visibleRoutes.length,
  });
  const dragGesture = useCoreFloatingTabBarDragGesture({ indicator, visibleRoutes, emitter, navigateToTab });

  const { animatedIndicatorStyle, handleTabBarBackgroundLayout, shouldShowMovingIndicator } = indicator;
  const { tabBarBackground: ownBackground, tabBarActiveBackgroundColor: backgroundColor = 'transparent' } =
    focusedOptions;
  // The navigator's own background is drawn first, so the indicator lies over it. The callback is
  // memoized because ownDescriptors depends on it: a new function on each render would also mean
  // new descriptors on each render.
  const tabBarBackground = useCallback(
    () => (
      <View style={styles.background} onLayout={handleTabBarBackgroundLayout}>
        {ownBackground?.()}
        {shouldShowMovingIndicator && (
          <Animated.View style={[styles.indicator, { backgroundColor }, animatedIndicatorStyle]} />
        )}
      </View>
    ),
    [
      styles,
      handleTabBarBackgroundLayout,
      ownBackground,
      shouldShowMovingIndicator,
      backgroundColor,
      animatedIndicatorStyle,
    ],
  );
  // The standard bar draws the background of the focused tab behind its buttons.
  const ownDescriptors = useMemo(() => {
    // Without the moving indicator the descriptors pass through untouched. Otherwise only the
    // focused tab's entry is copied, and the rest keep their identity.
    if (!enableMovingActiveIndicator) return descriptors;
    const focused = descriptors[focusedKey];
    return { ...descriptors, [focusedKey]: { ...focused, options: { ...focused.options, tabBarBackground } } };
  }, [enableMovingActiveIndicator, descriptors, focusedKey, tabBarBackground]);

  // The inner Animated.View gives the gesture detector a native view to attach to, and the
  // finger's x is relative to that view.
  return (
    <Animated.View entering={slideIn}>
      {showGradient && (
        <View style={[styles.fade, { height: gradientHeight ?? insets.bottom + 3 * spacing['spacing-24'] }]}>
          <ScrollEdgeFade fadeDirection="down" firstColor={gradientFromColor} secondColor={gradientToColor} />
        </View>
      )}
      <CoreFloatingTabBarContext value={indicator.sharedIndicatorContextValue}>
        <GestureDetector gesture={dragGesture}>
          <Animated.View>
            <BottomTabBar {...tabBar} descriptors={ownDescriptors} />
          </Animated.View>
        </GestureDetector>
      </CoreFloatingTabBarContext>
    </Animated.View>
  );
}
CoreFloatingTabBar.displayName = 'CoreFloatingTabBar';

/**
 * Flattening turns a style array into one object, so `display` is found wherever it was set; a tab
 * without an item style counts as visible. If the second of four tabs is hidden, the others take
 * slots 0, 1 and 2.
 */
export const getVisibleRoutes = ({ state, descriptors }: Pick<BottomTabBarProps, 'state' | 'descriptors'>) =>
  state.routes.filter(({ key }) => StyleSheet.flatten(descriptors[key].options.tabBarItemStyle)?.display !== 'none');

const slideIn = SlideInDown.duration(400);

/**
 * The background lets touches through to the buttons. The indicator starts at the top left corner
 * because its animated style moves it by transforms, and the fade's bottom of 100% puts it right
 * above the bar.
 */
export const createCoreFloatingTabBarStyles = () =>
  StyleSheet.create({
    background: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
    indicator: { position: 'absolute', left: 0, top: 0, zIndex: 0, borderRadius: radius['radius-extra-rounded'] },
    fade: { position: 'absolute', left: 0, right: 0, bottom: '100%' },
  });
