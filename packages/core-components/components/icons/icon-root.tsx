import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg from 'react-native-svg';

type RootProps = Omit<ComponentProps<typeof Svg>, 'style'> & { style?: StyleProp<ViewStyle> };

/** What a drawing doesn't take for itself goes to its root, where it replaces the drawing's own settings. */
export type CoreIconProps<Own> = Omit<RootProps, 'children' | keyof Own> & Own & { size?: number };

export const IconRoot = ({ size, style, ...props }: RootProps & { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" {...props} style={[style]} />
);
