import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

import { ThreeDotsVerticalSvg } from '@/artwork/drawings';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { commonColor } from '@/theme/common-color';

import { useStyles } from '../use-styles';
import { IconButton, type IconButtonProps } from './icon-button';

type ThreeDotsIconProps = Pick<IconButtonProps, 'onPress' | 'onLongPress' | 'hitSlop' | 'testID' | 'disabled'> & {
  /** Of the button around the dots. */
  iconStyle?: StyleProp<ViewStyle>;
  /** Such as a shadow, over a picture. */
  dotsStyle?: StyleProp<ViewStyle>;
  width?: number;
  height?: number;
  fill?: ColorValue;
};

/** Opens a menu of what else can be done. */
export function ThreeDotsIcon({
  iconStyle,
  dotsStyle,
  hitSlop = 0,
  width = 24,
  height = 24,
  fill,
  disabled = false,
  ...buttonProps
}: ThreeDotsIconProps) {
  const { colorScheme } = useStyles();
  return (
    <IconButton
      colorScheme={colorScheme}
      accessibilityLabel={COMMON_STRINGS.options}
      hitSlop={hitSlop}
      disabled={disabled}
      style={iconStyle}
      {...buttonProps}
    >
      <ThreeDotsVerticalSvg
        {...{ width, height }}
        fill={fill ?? commonColor[colorScheme].text.secondary}
        style={dotsStyle}
      />
    </IconButton>
  );
}
