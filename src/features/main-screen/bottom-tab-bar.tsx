import { useEffect, useRef } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { BOTTOM_BAR_HEIGHT, ROOT_TABS } from '@/foundation/constants';
import type { RootTab } from '@/foundation/controller-slots';
import { setStorageValue } from '@/foundation/storage/storage';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { useStyles } from '@/ui/use-styles';

import { BOTTOM_TAB_BAR_CONTROLLER } from './bottom-tab-bar-controller';
import { BottomTabItem } from './bottom-tab-item';

type BottomTabBarProps = { currentTab: RootTab; onTabPressCallback: (tab: RootTab) => void };

/** Floats over the lower edge of the scenes, which keep their content clear of it. */
export function BottomTabBar({ currentTab, onTabPressCallback }: BottomTabBarProps) {
  const { styles } = useStyles(createStyleSheet);
  const { slideStyle, blockerStyle } = useBarControls();
  const isHeightKept = useRef(false);

  function keepHeight({ nativeEvent }: LayoutChangeEvent) {
    if (isHeightKept.current) return;
    isHeightKept.current = true;
    setStorageValue('bottom_bar_height', nativeEvent.layout.height);
  }

  return (
    <Animated.View style={[styles.layer, slideStyle]}>
      <Animated.View style={[styles.blocker, blockerStyle]} />
      <View testID="bottom-tab-bar" role="tablist" style={styles.bar} onLayout={keepHeight}>
        <View style={styles.row}>
          {ROOT_TABS.map((tab) => (
            <BottomTabItem
              key={tab}
              tab={tab}
              isSelected={tab === currentTab}
              onPress={() => onTabPressCallback(tab)}
            />
          ))}
        </View>
      </View>
    </Animated.View>
  );
}

const SLIDE_DISTANCE = BOTTOM_BAR_HEIGHT + 46;
const SLIDE = { duration: 600, easing: Easing.inOut(Easing.ease) };

function useBarControls() {
  const hidden = useSharedValue(0);
  const disabled = useSharedValue(0);
  useEffect(() => {
    Object.assign(BOTTOM_TAB_BAR_CONTROLLER, {
      show: () => hidden.set(withTiming(0, SLIDE)),
      hide: () => hidden.set(withTiming(1, SLIDE)),
      disable: () => disabled.set(1),
      enable: () => disabled.set(0),
    });
  }, [hidden, disabled]);

  return {
    slideStyle: useAnimatedStyle(() => ({ transform: [{ translateY: hidden.value * SLIDE_DISTANCE }] })),
    // In front of the bar it swallows every press.
    blockerStyle: useAnimatedStyle(() => ({ zIndex: disabled.value === 1 ? 20 : -1 })),
  };
}

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { surfaces } = commonColor[colorScheme];
  const bottomInset = insets.bottom > 5 ? insets.bottom : spacing.s;
  return StyleSheet.create({
    layer: { position: 'absolute', zIndex: 1, left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
    blocker: { position: 'absolute', left: 0, right: 0, bottom: 0, height: BOTTOM_BAR_HEIGHT },
    bar: {
      zIndex: 0,
      alignItems: 'center',
      paddingBottom: bottomInset,
      borderTopWidth: 1,
      borderTopColor: surfaces.underground,
      backgroundColor: surfaces.background,
    },
    row: {
      height: BOTTOM_BAR_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'stretch',
      marginHorizontal: spacing.xl,
      paddingBottom: bottomInset / 2,
    },
  });
};
