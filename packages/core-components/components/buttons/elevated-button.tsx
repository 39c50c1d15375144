import { playImpact } from '@corvane/platform/haptics';
import { type ComponentProps, memo, type ReactNode } from 'react';
import {
  type ColorValue,
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';

import { usePressValue } from '../../hooks/use-press-value';
import { useStyles } from '../../hooks/use-styles';
import type { ThemeName } from '../../tokens/palettes';
import type { CoreTextVariant } from '../../tokens/typography';
import { ElevatedButtonContent } from './elevated-button-content';
import { createElevatedButtonStyles, ICON_ONLY_SIZE } from './elevated-button-styles';
import { PRESS_TIMING_IN, PRESS_TIMING_OUT, useElevatedButtonPress } from './use-elevated-button-press';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

type AnimatedViewStyle = ComponentProps<typeof Animated.View>['style'];

export type ElevatedButtonProps = Omit<ComponentProps<typeof Pressable>, 'children' | 'style' | 'disabled'> & {
  children?: ReactNode;
  /** Before the label, or alone in a round button. */
  icon?: ReactNode;
  variant?: 'primary' | 'secondary' | 'destructive' | 'tertiary' | 'flat';
  isFullWidth?: boolean;
  isLoading?: boolean;
  disabled?: boolean;
  enableHaptics?: boolean;
  textVariant?: CoreTextVariant;
  theme?: ThemeName;
  iconColor?: ColorValue;
  containerStyle?: AnimatedViewStyle;
  textStyle?: StyleProp<TextStyle>;
  /** Colour of the raised edge. */
  shadowColor?: ColorValue;
  pressableStyle?: AnimatedViewStyle;
  disabledStyle?: StyleProp<ViewStyle>;
};

/** The main button: a raised pill whose face sinks while it is pressed. */
export const ElevatedButton = memo(function ElevatedButton({
  children,
  icon,
  variant = 'primary',
  isFullWidth = false,
  isLoading = false,
  disabled = false,
  enableHaptics = true,
  textVariant,
  theme,
  iconColor,
  containerStyle,
  textStyle,
  shadowColor,
  pressableStyle,
  disabledStyle,
  onPress,
  onPressIn,
  onPressOut,
  ...pressableProps
}: ElevatedButtonProps) {
  const { styles } = useStyles(createElevatedButtonStyles, theme);
  const isIconOnly = !!icon && !children;
  const isInactive = disabled || isLoading;
  const { isPressed, pressIn, pressOut } = usePressValue(isInactive, PRESS_TIMING_IN, PRESS_TIMING_OUT);

  const stretches = isFullWidth && !isIconOnly;
  const look = {
    primary: { face: styles.primary, label: styles.textPrimary },
    secondary: { face: styles.secondary, label: styles.textSecondary },
    destructive: { face: styles.destructive, label: styles.textDestructive },
    tertiary: { face: styles.flat, label: styles.textFlat },
    flat: { face: styles.flat, label: styles.textFlat },
  }[variant] ?? { face: styles.primary, label: styles.textPrimary };

  const { containerPressStyle, pressStyle } = useElevatedButtonPress(isPressed, {
    disabled: isInactive,
    fixedRestHeight: isIconOnly ? ICON_ONLY_SIZE : undefined,
    restBorderWidth: look.face.borderWidth,
  });

  const handlers = {
    onPressIn(event: GestureResponderEvent) {
      pressIn();
      onPressIn?.(event);
    },
    onPressOut(event: GestureResponderEvent) {
      pressOut();
      onPressOut?.(event);
    },
    onPress(event: GestureResponderEvent) {
      if (enableHaptics) void playImpact('medium');
      onPress?.(event);
    },
  };

  return (
    <Animated.View style={[pressStyle, stretches ? styles.outerWrapperFullWidth : styles.outerWrapper]}>
      <AnimatedPressable
        role="button"
        aria-busy={isLoading}
        {...pressableProps}
        {...(isInactive ? undefined : handlers)}
        disabled={isInactive}
        style={[styles.pressable, pressableStyle]}
      >
        <Animated.View
          style={[
            styles.base,
            isIconOnly && styles.iconOnly,
            stretches && styles.fullWidth,
            look.face,
            containerStyle,
            !!shadowColor && { borderColor: shadowColor },
            containerPressStyle,
            disabled && [styles.disabledButton, disabledStyle],
          ]}
        >
          <ElevatedButtonContent
            styles={styles}
            icon={icon}
            iconColor={iconColor ?? look.label.color}
            isLoading={isLoading}
            textVariant={textVariant}
            textStyle={[look.label, textStyle]}
          >
            {children}
          </ElevatedButtonContent>
        </Animated.View>
      </AnimatedPressable>
    </Animated.View>
  );
});
ElevatedButton.displayName = 'ElevatedButton';
