import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { palettes, type ThemeName } from '../../tokens/palettes';
import { radius, spacing } from '../../tokens/spacing';
import { CoreText } from '../core-text';

type SmallTextLabelProps = { label: string; theme?: ThemeName; style?: StyleProp<ViewStyle> };

/** One word on a solid tag. */
export const SmallTextLabel = memo(function SmallTextLabel({ label, theme, style }: SmallTextLabelProps) {
  const { styles } = useStyles(createSmallTextLabelStyles, theme);
  return (
    <View style={[styles.container, style]}>
      <CoreText variant="label/14-allcaps" style={styles.label}>
        {label}
      </CoreText>
    </View>
  );
});
SmallTextLabel.displayName = 'SmallTextLabel';

export const createSmallTextLabelStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    container: {
      height: 24,
      alignSelf: 'flex-start',
      justifyContent: 'center',
      alignItems: 'center',
      paddingHorizontal: spacing['spacing-12'],
      paddingVertical: spacing['spacing-2'],
      borderRadius: radius['radius-minimal'],
      backgroundColor: colors.cta.primary,
    },
    label: { color: palettes.white },
  });
