import { type ComponentProps, memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import type { ThemeName } from '../../tokens/palettes';
import { radius, spacing } from '../../tokens/spacing';
import type { CoreTextVariant } from '../../tokens/typography';
import { CoreText } from '../core-text';

type NumberedDataCardProps = Omit<ComponentProps<typeof View>, 'children' | 'style'> & {
  label?: string;
  /** The figure. A text stays on one line; anything else is shown as it is. */
  description?: ReactNode;
  icon?: ReactNode;
  theme?: ThemeName;
  labelVariant?: CoreTextVariant;
  descriptionVariant?: CoreTextVariant;
  containerStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
};

/** A pill with one figure and what it counts. */
export const NumberedDataCard = memo(function NumberedDataCard({
  label,
  description,
  icon,
  theme,
  labelVariant = 'heading/14-regular',
  descriptionVariant = 'heading/20-extrabold',
  containerStyle,
  textContainerStyle,
  labelStyle,
  descriptionStyle,
  iconContainerStyle,
  ...viewProps
}: NumberedDataCardProps) {
  const { styles } = useStyles(createNumberedDataCardStyles, theme);
  return (
    <View {...viewProps} style={[styles.card, containerStyle]}>
      <View style={[styles.texts, textContainerStyle]}>
        <CoreText variant={labelVariant} theme={theme} style={[styles.label, labelStyle]}>
          {label}
        </CoreText>
        {typeof description === 'string' || typeof description === 'number' ? (
          <CoreText
            variant={descriptionVariant}
            theme={theme}
            numberOfLines={1}
            adjustsFontSizeToFit
            style={descriptionStyle}
          >
            {description}
          </CoreText>
        ) : (
          <View style={descriptionStyle}>{description}</View>
        )}
      </View>
      {!!icon && <View style={[styles.icon, iconContainerStyle]}>{icon}</View>}
    </View>
  );
});
NumberedDataCard.displayName = 'NumberedDataCard';

export const createNumberedDataCardStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    card: {
      flex: 1,
      minHeight: 66,
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'center',
      overflow: 'hidden',
      borderRadius: radius['radius-extra-rounded'],
      backgroundColor: colors.surface.top,
    },
    texts: {
      flexShrink: 1,
      justifyContent: 'center',
      gap: spacing['spacing-4'],
      paddingLeft: spacing['spacing-16'],
      paddingVertical: spacing['spacing-12'],
    },
    label: { color: colors.text.secondary },
    icon: { width: 60, height: 60, justifyContent: 'center', alignItems: 'center' },
  });
