import { type ComponentProps, memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useStyles } from '../../hooks/use-styles';
import type { ThemeName } from '../../tokens/palettes';
import { spacing } from '../../tokens/spacing';

type CardLayoutProps = ComponentProps<typeof View> & { theme?: ThemeName; containerStyle?: StyleProp<ViewStyle> };

/** Cards one below the other. */
export const CardGrid = memo(function CardGrid({ theme, containerStyle, style, ...viewProps }: CardLayoutProps) {
  const { styles } = useStyles(createCardGridStyles, theme);
  return <View {...viewProps} style={[styles.container, containerStyle, style]} />;
});
CardGrid.displayName = 'CardGrid';

/** Cards side by side, however many. */
export const CardRow = memo(function CardRow({ theme, containerStyle, style, ...viewProps }: CardLayoutProps) {
  const { styles } = useStyles(createCardRowStyles, theme);
  return <View {...viewProps} style={[styles.container, containerStyle, style]} />;
});
CardRow.displayName = 'CardRow';

/** Rows and columns of cards that belong together. */
export const Section = memo(function Section({ theme, containerStyle, style, ...viewProps }: CardLayoutProps) {
  const { styles } = useStyles(createSectionStyles, theme);
  return <View {...viewProps} style={[styles.container, containerStyle, style]} />;
});
Section.displayName = 'Section';

export const createCardGridStyles = () =>
  StyleSheet.create({ container: { flexDirection: 'column', gap: spacing['spacing-12'] } });

export const createCardRowStyles = () =>
  StyleSheet.create({
    container: { flex: 1, flexDirection: 'row', justifyContent: 'space-between', gap: spacing['spacing-12'] },
  });

export const createSectionStyles = () => StyleSheet.create({ container: {} });
