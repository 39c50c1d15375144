import { playImpact } from '@corvane/platform/haptics';
import { type ComponentProps, type ComponentType, memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { useStyles } from '../../hooks/use-styles';
import { PaddedIcon, type PaddedIconProps } from '../padded-icon';

export type IconButtonProps = Omit<ComponentProps<typeof Pressable>, 'children' | 'style' | 'onPress'> &
  Pick<PaddedIconProps, 'variant' | 'size' | 'theme'> & {
    icon: ComponentType<{ size: number; color: string }>;
    iconSize?: number;
    iconColor?: string;
    /** For the circle. */
    style?: StyleProp<ViewStyle>;
    onPress?: () => void;
    enableHaptics?: boolean;
  };

/** A drawing in a circle. Without a text of its own it needs an `aria-label`. */
export const IconButton = memo(function IconButton({
  icon: Icon,
  variant,
  size,
  iconSize = 24,
  iconColor,
  disabled = false,
  style,
  onPress,
  enableHaptics = true,
  theme,
  ...pressableProps
}: IconButtonProps) {
  const { styles, colors } = useStyles(createIconButtonStyles, theme);
  return (
    <Pressable
      role="button"
      {...pressableProps}
      disabled={disabled}
      style={({ pressed }) => [styles.button, { opacity: pressed ? 0.7 : disabled ? 0.5 : 1 }]}
      onPress={() => {
        if (enableHaptics) void playImpact('light');
        onPress?.();
      }}
    >
      <PaddedIcon variant={variant} size={size} theme={theme} style={style}>
        <Icon size={iconSize} color={iconColor || colors.text.primary} />
      </PaddedIcon>
    </Pressable>
  );
});
IconButton.displayName = 'IconButton';

export const createIconButtonStyles = () => StyleSheet.create({ button: { alignSelf: 'flex-start' } });
