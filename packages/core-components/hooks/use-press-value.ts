import { useEffect } from 'react';
import { useSharedValue, withTiming, type WithTimingConfig } from 'react-native-reanimated';

/** Runs to 1 while a control is held, and back to 0 when it is let go or turns inactive. */
export function usePressValue(
  isInactive: boolean,
  timingIn: WithTimingConfig = { duration: 100 },
  timingOut: WithTimingConfig = { duration: 150 },
) {
  const isPressed = useSharedValue(0);
  // A press that turns the control inactive never reports its end.
  useEffect(() => {
    if (isInactive) isPressed.set(0);
  }, [isInactive, isPressed]);

  return {
    isPressed,
    pressIn: () => isPressed.set(withTiming(1, timingIn)),
    pressOut: () => isPressed.set(withTiming(0, timingOut)),
  };
}
