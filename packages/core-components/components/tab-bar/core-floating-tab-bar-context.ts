import { createContext, useContext } from 'react';
import type { LayoutRectangle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

export type TabItemReport = { layout: LayoutRectangle; isFocused: boolean };

type TabBarContext = {
  /** The bar draws one moving indicator; its items draw none of their own. */
  isSharedIndicatorEnabled: boolean;
  reportItemLayout: (report: TabItemReport) => void;
  /** A browser ends a drag with a press on the item where it began. */
  isDragging?: SharedValue<boolean>;
};

export const CoreFloatingTabBarContext = createContext<TabBarContext>({
  isSharedIndicatorEnabled: false,
  reportItemLayout: () => {},
});

export const useCoreFloatingTabBarContext = () => useContext(CoreFloatingTabBarContext);
