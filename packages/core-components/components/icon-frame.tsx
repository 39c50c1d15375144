import { memo, type ReactNode } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';

import { useStyles } from '../hooks/use-styles';
import type { ThemeName } from '../tokens/palettes';
import { withIconProps } from './with-icon-props';

export type IconFrameProps = { children?: ReactNode; size?: number; color?: ColorValue; theme?: ThemeName };

/** Gives the icon that it holds its own size and colour. */
export const IconFrame = memo(function IconFrame({ children, size = 24, color, theme }: IconFrameProps) {
  const { styles, colors } = useStyles(createIconFrameStyles, theme);
  return (
    <View style={[styles.frame, { width: size, height: size }]}>
      {withIconProps(children, { size, color: color || colors.text.primary })}
    </View>
  );
});
IconFrame.displayName = 'IconFrame';

export const createIconFrameStyles = () =>
  StyleSheet.create({ frame: { justifyContent: 'center', alignItems: 'center' } });
