import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { palettes } from '../../tokens/palettes';
import { spacing } from '../../tokens/spacing';
import { CoreText } from '../core-text';

type CoreCornerCardProps = {
  title?: string;
  /** Only without children. */
  content?: string;
  icon?: ReactNode;
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<TextStyle>;
};

/** A white card with an icon in its corner. */
export const CoreCornerCard = memo(function CoreCornerCard({
  title,
  content,
  icon,
  children,
  containerStyle,
  titleStyle,
  contentStyle,
}: CoreCornerCardProps) {
  const { styles } = useStyles(createCoreCornerCardStyles);
  return (
    <View style={[styles.card, containerStyle]}>
      {!!icon && <View style={styles.corner}>{icon}</View>}
      <CoreText variant="heading/16-bold" style={[styles.title, titleStyle]}>
        {title}
      </CoreText>
      {children ??
        (!!content && (
          <CoreText variant="body/16-regular" style={contentStyle}>
            {content}
          </CoreText>
        ))}
    </View>
  );
});
CoreCornerCard.displayName = 'CoreCornerCard';

export const createCoreCornerCardStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    card: {
      backgroundColor: palettes.white,
      borderRadius: 12,
      borderWidth: 1,
      borderColor: palettes.Gray[200],
      padding: spacing['spacing-16'],
      paddingTop: spacing['spacing-20'],
      gap: spacing['spacing-8'],
    },
    corner: {
      position: 'absolute',
      top: spacing['spacing-16'],
      right: spacing['spacing-16'],
      zIndex: 1,
      justifyContent: 'center',
      alignItems: 'center',
      padding: 10,
      borderRadius: 20,
      backgroundColor: palettes.Gray[200],
    },
    title: { color: colors.text.primary, paddingRight: spacing['spacing-32'] },
  });
