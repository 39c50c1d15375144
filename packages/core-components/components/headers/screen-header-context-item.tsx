import { memo } from 'react';
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import type { ThemeName } from '../../tokens/palettes';
import { radius, spacing } from '../../tokens/spacing';
import { HeaderTextGroup, type HeaderTextGroupProps } from '../text/header-text-group';

export type ScreenHeaderContextItemProps = {
  textGroup: HeaderTextGroupProps;
  image?: ImageSourcePropType;
  background?: 'background' | 'underground';
  style?: StyleProp<ViewStyle>;
  theme?: ThemeName;
};

/** A capsule that says what a page is about. */
export const ScreenHeaderContextItem = memo(function ScreenHeaderContextItem({
  textGroup,
  image,
  background = 'background',
  style,
  theme,
}: ScreenHeaderContextItemProps) {
  const { styles } = useStyles(createScreenHeaderContextItemStyles, theme);
  return (
    <View style={[styles.capsule, styles[background], style]}>
      {!!image && <Image source={image} style={styles.image} />}
      <View style={styles.texts}>
        <HeaderTextGroup {...textGroup} theme={textGroup.theme ?? theme} />
      </View>
    </View>
  );
});
ScreenHeaderContextItem.displayName = 'ScreenHeaderContextItem';

export const createScreenHeaderContextItemStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    capsule: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing['spacing-4'],
      padding: spacing['spacing-4'],
      borderRadius: radius['radius-extra-rounded'],
    },
    background: { backgroundColor: colors.surface.background },
    underground: { backgroundColor: colors.surface.underground },
    image: { width: 32, height: 32, borderRadius: radius['radius-rounded'] },
    texts: { flex: 1 },
  });
