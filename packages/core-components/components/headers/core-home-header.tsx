import { memo } from 'react';
import {
  type ColorValue,
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { SlideInUp } from 'react-native-reanimated';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import type { ThemeName } from '../../tokens/palettes';
import { spacing } from '../../tokens/spacing';

type CoreHomeHeaderProps = {
  logo?: ImageSourcePropType;
  backgroundColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
  theme?: ThemeName;
};

/** The top of a home page, where the logo slides in. */
export const CoreHomeHeader = memo(function CoreHomeHeader({
  logo,
  backgroundColor = 'transparent',
  style,
  theme,
}: CoreHomeHeaderProps) {
  const { styles } = useStyles(createCoreHomeHeaderStyles, theme);
  return (
    <View style={[styles.row, { backgroundColor }, style]}>
      <Animated.View entering={slideIn}>
        <Image source={logo} resizeMode="contain" style={styles.logo} />
      </Animated.View>
    </View>
  );
});
CoreHomeHeader.displayName = 'CoreHomeHeader';

const slideIn = SlideInUp.duration(400);

export const createCoreHomeHeaderStyles = ({ insets }: StyleContext) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: spacing['spacing-16'],
      paddingTop: insets.top,
      paddingBottom: spacing['spacing-12'],
    },
    logo: { width: 128, height: 32 },
  });
