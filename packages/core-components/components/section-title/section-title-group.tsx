import { memo } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useStyles } from '../../hooks/use-styles';
import type { ThemeName } from '../../tokens/palettes';
import { spacing } from '../../tokens/spacing';
import { CoreText } from '../core-text';

export type SectionTitleGroupProps = {
  title?: string;
  /** Above the title. */
  label?: string;
  subtitle?: string;
  theme?: ThemeName;
  style?: StyleProp<ViewStyle>;
  customTitleColor?: ColorValue;
  customLabelColor?: ColorValue;
  customSubtitleColor?: ColorValue;
};

/** The head of a card or of a part of a page. */
export const SectionTitleGroup = memo(function SectionTitleGroup({
  title,
  label,
  subtitle,
  theme,
  style,
  customTitleColor,
  customLabelColor,
  customSubtitleColor,
}: SectionTitleGroupProps) {
  const { styles, colors } = useStyles(createSectionTitleGroupStyles, theme);
  return (
    <View style={[styles.column, style]}>
      {!!label && (
        <CoreText variant="heading/14-semibold" style={{ color: customLabelColor || colors.text.secondary }}>
          {label}
        </CoreText>
      )}
      <CoreText variant="heading/20-bold" style={{ color: customTitleColor || colors.text.primary }}>
        {title}
      </CoreText>
      {!!subtitle && (
        <CoreText variant="heading/16-semibold" style={{ color: customSubtitleColor || colors.text.secondary }}>
          {subtitle}
        </CoreText>
      )}
    </View>
  );
});
SectionTitleGroup.displayName = 'SectionTitleGroup';

export const createSectionTitleGroupStyles = () => StyleSheet.create({ column: { gap: spacing['spacing-4'] } });
