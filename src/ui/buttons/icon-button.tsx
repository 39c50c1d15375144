import type { ReactNode } from 'react';
import {
  type ColorValue,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

import { commonColor, type ColorScheme } from '@/theme/common-color';

import { useStyles } from '../use-styles';
import { HitArea } from './hit-area';

export type IconButtonProps = Omit<PressableProps, 'children' | 'style'> & {
  children?: ReactNode;
  colorScheme?: ColorScheme;
  rippleColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
};

const TOUCH_MARGIN = 8;

/** A round touch target for an icon. It has no text, so give it an `accessibilityLabel`. */
export function IconButton({
  children,
  colorScheme: forcedColorScheme,
  rippleColor,
  style,
  hitSlop = TOUCH_MARGIN,
  ...props
}: IconButtonProps) {
  const { colorScheme } = useStyles(undefined, forcedColorScheme);
  return (
    <Pressable
      role="button"
      android_ripple={{ color: rippleColor ?? commonColor[colorScheme].text.disabled, borderless: true }}
      hitSlop={hitSlop}
      {...props}
      style={[styles.button, style]}
    >
      <HitArea slop={hitSlop} />
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 32, height: 32, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
});
