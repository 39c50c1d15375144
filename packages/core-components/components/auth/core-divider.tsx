/*
 * Draws a horizontal rule one unit high, either unbroken or split around a label. Whether the
 * label is truthy decides between the two shapes, and both build on the shared `line` style, with
 * a caller's colour laid over the theme's.
 */
import { memo } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { spacing } from '../../tokens/spacing';
import type { CoreTextVariant } from '../../tokens/typography';
import { CoreText } from '../core-text';

type CoreDividerProps = {
  label?: string;
  lineColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  labelVariant?: CoreTextVariant;
};

/** A line, with its label in the middle when it has one. */
export const CoreDivider = memo(function CoreDivider({
  label,
  lineColor,
  style,
  labelStyle,
  labelVariant = 'label/14-allcaps',
}: CoreDividerProps) {
  const { styles } = useStyles(createCoreDividerStyles);
  // False when no colour is given; React Native skips false in a style array, so the background
  // from `line` stays.
  const color = !!lineColor && { backgroundColor: lineColor };
  // An empty label counts as none. Here `style` lands on the line itself, with a label it lands on
  // the row around it.
  if (!label) return <View style={[styles.line, styles.plainLine, color, style]} />;
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.line, styles.sideLine, color]} />
      <CoreText variant={labelVariant} style={[styles.label, labelStyle]}>
        {label}
      </CoreText>
      <View style={[styles.line, styles.sideLine, color]} />
    </View>
  );
});
CoreDivider.displayName = 'CoreDivider';

/**
 * Both side lines have flex 1, so they share equally what the label and the gaps leave of the row,
 * and the label stays centred.
 */
export const createCoreDividerStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing['spacing-12'] },
    line: { height: 1, backgroundColor: colors.surface.underground },
    plainLine: { alignSelf: 'stretch' },
    sideLine: { flex: 1 },
    label: { color: colors.text.secondary },
  });
