import { type ReactNode, useEffect, useMemo } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

const SHAKE_OFFSETS = [10, -10, 10, 0];
const SHAKE_STEP_MS = 100;

/** Every shakable view reads the same offset, so one shake moves every wrapped page at once. */
export const SHAKABLE_NAVIGATION_CONTROLLER: { reference: Animated.Value; shake?: () => void } = {
  reference: new Animated.Value(0),
};

export function ShakableNavigationComponent({ children }: { children: ReactNode }) {
  const { shakeStyle } = useShakableNavigationComponent();
  return <Animated.View style={[styles.fill, shakeStyle]}>{children}</Animated.View>;
}

export function useShakableNavigationComponent() {
  const { reference } = SHAKABLE_NAVIGATION_CONTROLLER;
  useEffect(() => {
    SHAKABLE_NAVIGATION_CONTROLLER.shake = shake;
  }, []);
  return { shakeStyle: useMemo(() => ({ transform: [{ translateX: reference }] }), [reference]) };
}

function shake() {
  const steps = SHAKE_OFFSETS.map((toValue) =>
    Animated.timing(SHAKABLE_NAVIGATION_CONTROLLER.reference, {
      toValue,
      duration: SHAKE_STEP_MS,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    }),
  );
  Animated.sequence(steps).start();
}

const styles = StyleSheet.create({ fill: { flex: 1, pointerEvents: 'box-none' } });
