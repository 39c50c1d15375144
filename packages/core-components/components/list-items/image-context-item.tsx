import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useStyles } from '../../hooks/use-styles';
import { spacing } from '../../tokens/spacing';
import { HeaderTextGroup, type HeaderTextGroupProps } from '../text/header-text-group';
import { withIconProps } from '../with-icon-props';

export type ImageContextItemProps = Pick<
  HeaderTextGroupProps,
  | 'subtitleIcon'
  | 'subtitleIconPosition'
  | 'subtitleIconSize'
  | 'titlePosition'
  | 'titleVariant'
  | 'subtitleVariant'
  | 'theme'
> & {
  leftComponent?: ReactNode;
  title?: string;
  subtitle?: string;
  leftComponentSize?: number;
  gap?: number;
  style?: StyleProp<ViewStyle>;
};

/** A small drawing in the theme's text colour, and what it stands for. */
export const ImageContextItem = memo(function ImageContextItem({
  leftComponent,
  leftComponentSize = 32,
  gap,
  style,
  ...textGroup
}: ImageContextItemProps) {
  const { styles, colors } = useStyles(createImageContextItemStyles, textGroup.theme);
  return (
    <View style={[styles.row, gap !== undefined && { gap }, style]}>
      {withIconProps(leftComponent, {
        color: colors.text.primary,
        width: leftComponentSize,
        height: leftComponentSize,
      })}
      <HeaderTextGroup {...textGroup} />
    </View>
  );
});
ImageContextItem.displayName = 'ImageContextItem';

export const createImageContextItemStyles = () =>
  StyleSheet.create({ row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing['spacing-8'] } });
