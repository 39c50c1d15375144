import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useStyles } from '../../hooks/use-styles';
import type { ThemeName } from '../../tokens/palettes';
import { spacing } from '../../tokens/spacing';
import { SectionTitleGroup, type SectionTitleGroupProps } from '../section-title/section-title-group';
import { HeaderTextGroup, type HeaderTextGroupProps } from '../text/header-text-group';
import { ScreenHeaderContextItem, type ScreenHeaderContextItemProps } from './screen-header-context-item';

export type NavigationHeaderMiddle =
  | { type: 'section-title'; props: SectionTitleGroupProps }
  | { type: 'header-text'; props: HeaderTextGroupProps }
  | { type: 'context-item'; props: ScreenHeaderContextItemProps };

type NavigationHeaderProps = {
  left?: ReactNode;
  middle?: NavigationHeaderMiddle;
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Also for the middle, whatever its own props say. */
  theme?: ThemeName;
};

/** The top row of a page. Its middle stays in the middle when a side is empty. */
export const NavigationHeader = memo(function NavigationHeader({
  left,
  middle,
  right,
  style,
  theme,
}: NavigationHeaderProps) {
  const { styles } = useStyles(createNavigationHeaderStyles, theme);
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.side, styles.left]}>{left}</View>
      <View style={styles.middle}>
        {middle?.type === 'section-title' && <SectionTitleGroup {...middle.props} theme={theme} />}
        {middle?.type === 'header-text' && <HeaderTextGroup {...middle.props} theme={theme} />}
        {middle?.type === 'context-item' && <ScreenHeaderContextItem {...middle.props} theme={theme} />}
      </View>
      <View style={[styles.side, styles.right]}>{right}</View>
    </View>
  );
});
NavigationHeader.displayName = 'NavigationHeader';

export const createNavigationHeaderStyles = () =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing['spacing-8'] },
    side: { minWidth: 40 },
    left: { alignItems: 'flex-start' },
    right: { alignItems: 'flex-end' },
    middle: { flex: 1 },
  });
