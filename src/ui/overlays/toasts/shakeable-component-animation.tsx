import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';

import { AppVibrations } from '@/foundation/device/app-vibrations';

export type ShakeHandle = { shake: () => void };

type ShakeableComponentAnimationProps = {
  ref?: Ref<ShakeHandle>;
  /** Gives a haptic pulse with each shake. */
  vibration: boolean;
  children?: ReactNode;
  /** The swing, in points. */
  shakeValue?: number;
};

const STEP = { duration: 70, easing: Easing.linear };

export function ShakeableComponentAnimation({
  ref,
  vibration,
  children,
  shakeValue = 10,
}: ShakeableComponentAnimationProps) {
  const offset = useSharedValue(0);
  const offsetStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));

  useImperativeHandle(ref, () => ({
    shake() {
      if (vibration) AppVibrations.triggerMediumVibration();
      offset.set(
        withSequence(
          withTiming(-shakeValue, STEP),
          withTiming(shakeValue, STEP),
          withTiming(-shakeValue, STEP),
          withTiming(0, STEP),
        ),
      );
    },
  }));

  return <Animated.View style={offsetStyle}>{children}</Animated.View>;
}
