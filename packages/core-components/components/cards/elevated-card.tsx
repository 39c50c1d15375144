import { playImpact } from '@corvane/platform/haptics';
import { type ComponentProps, memo, type ReactNode, useEffect, useRef } from 'react';
import { type GestureResponderEvent, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { useAnimatedElevation } from '../../hooks/use-animated-elevation';
import { usePressValue } from '../../hooks/use-press-value';
import { type StyleContext, useStyles } from '../../hooks/use-styles';
import type { ElevationLevel } from '../../tokens/elevation';
import { radius, spacing } from '../../tokens/spacing';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** A run of taps is felt once, when it is over. */
const HAPTIC_DELAY = 100;

type ElevatedCardProps = Omit<ComponentProps<typeof Pressable>, 'children' | 'style' | 'disabled'> & {
  children?: ReactNode;
  isFullWidth?: boolean;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Colour of the raised edge. */
  shadowColor?: string;
  /** Thickness of the raised edge. */
  shadowHeight?: ElevationLevel;
  pressableStyle?: StyleProp<ViewStyle>;
  disabledStyle?: StyleProp<ViewStyle>;
};

/** A card that stands on a thick edge, and sinks as a whole while it is pressed. */
export const ElevatedCard = memo(function ElevatedCard({
  children,
  isFullWidth = true,
  disabled = false,
  containerStyle,
  shadowColor,
  shadowHeight = 4,
  pressableStyle,
  disabledStyle,
  onPress,
  onPressIn,
  onPressOut,
  ...pressableProps
}: ElevatedCardProps) {
  const { styles, colors } = useStyles(createElevatedCardStyles);
  const { isPressed, pressIn, pressOut } = usePressValue(disabled);
  const { elevationStyle, pressStyle } = useAnimatedElevation(isPressed, {
    restLevel: shadowHeight,
    pressedLevel: 2,
    shadowColor: shadowColor || colors.shadow.flat,
    disabled,
  });
  const haptic = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(haptic.current), []);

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
      clearTimeout(haptic.current);
      haptic.current = setTimeout(() => void playImpact('medium'), HAPTIC_DELAY);
      onPress?.(event);
    },
  };
  const width = isFullWidth ? styles.fullWidth : styles.ownWidth;

  return (
    <Animated.View style={[pressStyle, width]}>
      <AnimatedPressable
        role="button"
        {...pressableProps}
        {...(disabled ? undefined : handlers)}
        disabled={disabled}
        style={[styles.fullWidth, pressableStyle]}
      >
        <Animated.View
          style={[
            styles.card,
            width,
            !!shadowColor && { borderColor: shadowColor },
            containerStyle,
            elevationStyle,
            disabled && [styles.disabled, disabledStyle],
          ]}
        >
          {children}
        </Animated.View>
      </AnimatedPressable>
    </Animated.View>
  );
});
ElevatedCard.displayName = 'ElevatedCard';

export const createElevatedCardStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      justifyContent: 'center',
      alignItems: 'center',
      gap: spacing['spacing-8'],
      padding: spacing['spacing-16'],
      borderRadius: radius['radius-extra-rounded'],
      borderWidth: spacing['spacing-2'],
      borderTopWidth: 0,
      borderColor: colors.shadow.flat,
    },
    fullWidth: { alignSelf: 'stretch' },
    ownWidth: { alignSelf: 'flex-start' },
    disabled: { opacity: 0.5 },
  });
