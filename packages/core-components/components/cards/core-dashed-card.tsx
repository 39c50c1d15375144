import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { palettes } from '../../tokens/palettes';
import { spacing } from '../../tokens/spacing';
import { CoreText } from '../core-text';

type CoreDashedCardProps = {
  title?: string;
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

/** A white card with a dashed border. */
export const CoreDashedCard = memo(function CoreDashedCard({
  title,
  children,
  containerStyle,
  titleStyle,
}: CoreDashedCardProps) {
  const { styles } = useStyles(createCoreDashedCardStyles);
  return (
    <View style={[styles.card, containerStyle]}>
      {title !== undefined && (
        <CoreText variant="body/16-bold" style={[styles.title, titleStyle]}>
          {title}
        </CoreText>
      )}
      {children}
    </View>
  );
});
CoreDashedCard.displayName = 'CoreDashedCard';

export const createCoreDashedCardStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    card: {
      alignSelf: 'stretch',
      backgroundColor: palettes.white,
      borderRadius: 12,
      borderWidth: 2,
      borderStyle: 'dashed',
      borderColor: palettes.Gray[200],
      padding: spacing['spacing-16'],
      gap: spacing['spacing-12'],
    },
    title: { color: colors.text.secondary },
  });
