import { type ReactNode, useRef } from 'react';
import { Platform, Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { Touchable } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { HitArea } from './hit-area';
import { type PressFeedbackOptions, usePressFeedback } from './use-press-feedback';

export { DEFAULT_ACTIVE_SCALE, type PressWeight } from './use-press-feedback';

export const DEFAULT_DELAY_PRESS_IN = 100;

export type PressableScaleProps = Omit<PressableProps, 'children' | 'style' | 'onPress' | 'disabled'> &
  PressFeedbackOptions & {
    children?: ReactNode;
    /** Of the inner view, which holds the content. */
    style?: StyleProp<ViewStyle>;
    /** Of the pressable around it, which shrinks. */
    containerStyle?: StyleProp<ViewStyle>;
    /** Lets the gesture runtime take the touches, inside a sheet for example. */
    useGestureHandler?: boolean;
    /** With `useGestureHandler`: a touch that turns into a scroll within this time shows no feedback. */
    delayOnPressIn?: number;
    testID?: string;
  };

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);
const GesturePressable = Animated.createAnimatedComponent(Touchable) as unknown as typeof AnimatedPressable;
const isWeb = Platform.OS === 'web';

/** Shrinks a little while it is pressed, and acts a moment after the finger has lifted. */
export function PressableScale({
  children,
  style,
  containerStyle,
  useGestureHandler = false,
  delayOnPressIn = DEFAULT_DELAY_PRESS_IN,
  testID,
  onPress,
  disabled = false,
  activeScale,
  weight,
  damping,
  stiffness,
  overshootClamping,
  pressInDuration,
  pressOutDuration,
  delayOnPressOut,
  onPressCallback,
  ...pressableProps
}: PressableScaleProps) {
  const { scaleStyle, pressIn, pressOut, finishPress } = usePressFeedback({
    onPress,
    disabled,
    onPressCallback,
    activeScale,
    pressInDuration,
    pressOutDuration,
    delayOnPressOut,
    weight,
    damping,
    stiffness,
    overshootClamping,
  });
  const pressInTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isPressable = Boolean(onPress || pressableProps.onLongPress);
  // In a browser the toolkit's own pressable works inside gesture hosts too, and knows the keyboard.
  const isGestureDriven = useGestureHandler && !isWeb;
  const Button = isGestureDriven ? GesturePressable : AnimatedPressable;
  const isUnusable = isPressable ? disabled : undefined;

  return (
    <Button
      role={isPressable ? 'button' : undefined}
      tabIndex={isPressable ? undefined : -1}
      // A phone's disabled pressable would let the touch through to whatever lies beneath it, and one with
      // `disabled={false}` would be announced as usable whatever `aria-disabled` says.
      disabled={isWeb ? disabled : undefined}
      aria-disabled={isUnusable}
      onPressIn={() => {
        clearTimeout(pressInTimer.current);
        if (isGestureDriven) pressInTimer.current = setTimeout(pressIn, delayOnPressIn);
        else pressIn();
      }}
      onPressOut={() => {
        clearTimeout(pressInTimer.current);
        pressOut();
      }}
      onPress={() => {
        pressIn();
        finishPress();
      }}
      {...pressableProps}
      {...(isGestureDriven && getNativeAccessibility({ 'aria-disabled': isUnusable, ...pressableProps }))}
      style={[containerStyle, scaleStyle]}
    >
      <HitArea slop={pressableProps.hitSlop} />
      <View testID={testID} style={style}>
        {children}
      </View>
    </Button>
  );
}

/** The gesture library's button is a bare native view: it knows no `aria-` props, and no reader finds it by itself. */
const getNativeAccessibility = ({ accessible = true, accessibilityState, ...props }: PressableProps) => ({
  accessible,
  accessibilityLabel: props['aria-label'] ?? props.accessibilityLabel,
  accessibilityState: {
    busy: props['aria-busy'],
    checked: props['aria-checked'],
    disabled: props['aria-disabled'],
    expanded: props['aria-expanded'],
    selected: props['aria-selected'],
    ...accessibilityState,
  },
});
