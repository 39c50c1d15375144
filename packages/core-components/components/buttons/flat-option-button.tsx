import { playImpact } from '@corvane/platform/haptics';
import { type ComponentProps, memo, type ReactNode, useCallback } from 'react';
import { type GestureResponderEvent, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useSinglePress } from '../../hooks/use-single-press';
import { useStyles } from '../../hooks/use-styles';
import type { ThemeName } from '../../tokens/palettes';
import { radius, spacing } from '../../tokens/spacing';
import { PaddedIcon } from '../padded-icon';
import { HeaderTextGroup, type HeaderTextGroupProps } from '../text/header-text-group';
import { RoundedTextButton, type RoundedTextButtonProps } from './rounded-text-button';

export type FlatOptionButtonIconSlot = {
  icon?: ReactNode;
  /** Diameter of the circle behind the icon. */
  size?: number;
  /** Places the icon bare, without the circle. */
  noPadding?: boolean;
};

export type FlatOptionButtonProps = Omit<ComponentProps<typeof Pressable>, 'children' | 'style'> & {
  left?: FlatOptionButtonIconSlot;
  title?: string;
  subtitle?: string;
  middleProps?: HeaderTextGroupProps;
  showMiddle?: boolean;
  /** Only without a `rightButton`. */
  rightIcon?: FlatOptionButtonIconSlot;
  /** Does what the row does, unless it has an `onPress` of its own. */
  rightButton?: RoundedTextButtonProps;
  variant?: 'filled' | 'outlined';
  active?: boolean;
  theme?: ThemeName;
  style?: StyleProp<ViewStyle>;
  enableHaptics?: boolean;
  /** Ignores repeated presses. */
  enableSinglePress?: boolean;
};

/** An option as a row: an icon, two texts, and a pill or another icon. */
export const FlatOptionButton = memo(function FlatOptionButton({
  left,
  title,
  subtitle,
  middleProps,
  showMiddle = true,
  rightIcon,
  rightButton,
  variant = 'filled',
  active = true,
  theme,
  style,
  disabled,
  enableHaptics = true,
  enableSinglePress = true,
  onPress,
  ...pressableProps
}: FlatOptionButtonProps) {
  const { styles, colors } = useStyles(createFlatOptionButtonStyles, theme);
  const isActive = active && !disabled;
  const look =
    variant === 'filled'
      ? {
          backgroundColor: isActive ? colors.surface.background : colors.surface.underground,
          borderColor: 'transparent',
        }
      : { backgroundColor: 'transparent', borderColor: isActive ? colors.cta.primary : colors.text.disabled };

  const press = useCallback(
    (event: GestureResponderEvent) => {
      if (enableHaptics && !disabled) void playImpact('light');
      onPress?.(event);
    },
    [enableHaptics, disabled, onPress],
  );
  const pressOnce = useSinglePress(press);
  const handlePress = enableSinglePress ? pressOnce : press;

  const getRowStyle = (isPressed: boolean) => [
    styles.row,
    look,
    { opacity: isPressed ? 0.8 : disabled ? 0.5 : 1 },
    style,
  ];
  const content = (
    <>
      {left && (
        <View style={styles.left}>
          <IconSlot {...left} defaultSize={40} />
        </View>
      )}
      {showMiddle && !!(title || subtitle) && (
        <View style={styles.middle}>
          <HeaderTextGroup title={title} subtitle={subtitle} theme={theme} {...middleProps} />
        </View>
      )}
    </>
  );
  const pressable = { role: 'button', ...pressableProps, disabled, onPress: handlePress } as const;

  if (!rightButton) {
    return (
      <Pressable {...pressable} style={({ pressed }) => getRowStyle(pressed)}>
        {content}
        {rightIcon && <IconSlot {...rightIcon} defaultSize={32} />}
      </Pressable>
    );
  }
  // Side by side: a screen reader finds no button inside another one.
  return (
    <View style={getRowStyle(false)}>
      <Pressable {...pressable} style={({ pressed }) => [styles.besideButton, { opacity: pressed ? 0.8 : 1 }]}>
        {content}
      </Pressable>
      <View style={styles.right}>
        <RoundedTextButton onPress={handlePress} {...rightButton} theme={theme} disabled={!isActive} />
      </View>
    </View>
  );
});
FlatOptionButton.displayName = 'FlatOptionButton';

function IconSlot({ icon, size, noPadding, defaultSize }: FlatOptionButtonIconSlot & { defaultSize: number }) {
  return noPadding ? icon : <PaddedIcon size={size ?? defaultSize}>{icon}</PaddedIcon>;
}

export const createFlatOptionButtonStyles = () =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      padding: spacing['spacing-8'],
      borderRadius: radius['radius-extra-rounded'],
      borderWidth: 1.5,
    },
    // Takes the room around it too, up to the edge of the row.
    besideButton: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'stretch',
      margin: -spacing['spacing-8'],
      marginRight: 0,
      padding: spacing['spacing-8'],
      paddingRight: 0,
    },
    left: { marginRight: spacing['spacing-8'] },
    middle: { flex: 1 },
    right: { marginLeft: spacing['spacing-8'] },
  });
