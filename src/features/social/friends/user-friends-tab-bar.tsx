import { StyleSheet } from 'react-native';
import { type Route, TabBar, type TabBarProps, type TabDescriptor } from 'react-native-tab-view';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { CorvaneText, LIMITED_GROWTH } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

/** `props` come from the tab view. */
export function UserFriendsTabBar<Tab extends Route>({ props }: { props: TabBarProps<Tab> }) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { text } = commonColor[colorScheme];
  return (
    <TabBar
      {...props}
      activeColor={text.primary}
      inactiveColor={text.disabled}
      style={styles.bar}
      tabStyle={styles.tab}
      indicatorStyle={styles.indicator}
    />
  );
}

/** For the tab view, which hands it on to the bar. */
export const TAB_OPTIONS: TabDescriptor<Route> = {
  label: ({ labelText, color }) => (
    <CorvaneText
      type="subtext-14-semi-bold"
      numberOfLines={1}
      {...LIMITED_GROWTH}
      style={{ color, textTransform: 'uppercase' }}
    >
      {labelText}
    </CorvaneText>
  ),
};

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    bar: { height: 40, elevation: 0, shadowOpacity: 0, backgroundColor: surfaces.background },
    tab: { minHeight: 40, padding: 0 },
    indicator: { height: 2, borderRadius: 20, backgroundColor: text.primary },
  });
};
