import { memo, type ReactNode } from 'react';
import { type ColorValue, Platform, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { useStyles } from '../../hooks/use-styles';
import { CONTROL_LABELS } from '../../strings/control-labels';
import { IconFrame } from '../icon-frame';
import { PaddedIcon, type PaddedIconProps } from '../padded-icon';

export type OptionsButtonProps = Pick<PaddedIconProps, 'variant' | 'size' | 'theme'> & {
  iosIcon?: ReactNode;
  /** For every platform but iOS. */
  androidIcon?: ReactNode;
  onPress?: () => void;
  iconSize?: number;
  iconColor?: ColorValue;
  disabled?: boolean;
  /** For the circle. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  'aria-label'?: string;
};

/** A round button for further options, with the drawing that people know from their platform. */
export const OptionsButton = memo(function OptionsButton({
  iosIcon,
  androidIcon,
  onPress,
  variant = 'flat',
  size = 40,
  iconSize = 24,
  iconColor,
  disabled = false,
  style,
  testID,
  theme,
  'aria-label': label = CONTROL_LABELS.OPTIONS,
}: OptionsButtonProps) {
  const { styles } = useStyles(createOptionsButtonStyles, theme);
  return (
    <Pressable
      role="button"
      aria-label={label}
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.button, { opacity: pressed ? 0.7 : disabled ? 0.5 : 1 }]}
    >
      <PaddedIcon variant={variant} size={size} theme={theme} style={style}>
        <IconFrame size={iconSize} color={iconColor} theme={theme}>
          {Platform.OS === 'ios' ? iosIcon : androidIcon}
        </IconFrame>
      </PaddedIcon>
    </Pressable>
  );
});
OptionsButton.displayName = 'OptionsButton';

export const createOptionsButtonStyles = () => StyleSheet.create({ button: { alignSelf: 'flex-start' } });
