import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { OUT_OF_REACH } from '../out-of-reach';

type Visibility = 'show' | 'hide';

export type AnimatedHideHandle = {
  startAnimation: (target: { state: Visibility }) => void;
  /** "hide" until it is fully there. */
  getState: () => Visibility;
};

type AnimatedHideComponentProps = {
  ref?: Ref<AnimatedHideHandle>;
  children?: ReactNode;
  /** What changes when it hides and shows. */
  animationsType: ('translateY' | 'opacity')[];
  /** How far down it goes. */
  translateDistance?: number;
  translateAnimationDuration?: number;
  opacityAnimationDuration?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** Keeps it in sight. */
  disableHide?: boolean;
  initialState?: Visibility;
};

/** Moves and fades its content out of sight, and out of reach with it. */
export function AnimatedHideComponent({
  ref,
  children,
  animationsType,
  translateDistance = 0,
  translateAnimationDuration = 600,
  opacityAnimationDuration = 400,
  containerStyle,
  disableHide = false,
  initialState = 'show',
}: AnimatedHideComponentProps) {
  const [target, setTarget] = useState(initialState);
  const isHidden = target === 'hide' && !disableHide;
  const opacitySv = useSharedValue(isHidden ? 0 : 1);
  const translateYSv = useSharedValue(isHidden ? translateDistance : 0);
  useImperativeHandle(ref, () => ({
    startAnimation: ({ state }) => setTarget(state),
    getState: () => (opacitySv.value === 1 ? 'show' : 'hide'),
  }));

  const move = useEffectEvent(() => {
    if (animationsType.includes('opacity')) {
      opacitySv.set(withTiming(isHidden ? 0 : 1, { duration: opacityAnimationDuration, easing: Easing.linear }));
    }
    if (animationsType.includes('translateY')) {
      const timing = { duration: translateAnimationDuration, easing: Easing.bezier(0.33, 0.1, 0, 1) };
      translateYSv.set(withTiming(isHidden ? translateDistance : 0, timing));
    }
  });
  useEffect(() => move(), [isHidden]);

  const animatedStyle = useAnimatedStyle(() => ({
    opacity: opacitySv.value,
    transform: [{ translateY: translateYSv.value }],
  }));
  return (
    <Animated.View
      {...(isHidden && OUT_OF_REACH)}
      style={[styles.above, containerStyle, animatedStyle, isHidden && styles.untouchable]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  above: { zIndex: 1 },
  // In a browser, what is out of reach can't be touched anyway, and "none" would stay after a container's "box-none".
  untouchable: Platform.OS === 'web' ? {} : { pointerEvents: 'none' },
});
