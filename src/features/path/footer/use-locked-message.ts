import { useEffect, useState } from 'react';
import {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { useTimers } from '@/ui/use-timers';

import { BASE_FOOTER_HEIGHT, COMING_SOON_EXTRA_HEIGHT, LOCKED_MESSAGE_HEIGHT } from './path-footer-heights';

const MESSAGE_TIME = 3000;
const SHAKE = 4;
const OUT = { duration: 250, easing: Easing.out(Easing.ease) };
const IN = { duration: 250, easing: Easing.in(Easing.ease) };
const LEG = { duration: 50 };

type LockedMessageOptions = {
  nodeId?: string;
  isComingSoon: boolean;
  /** The height of the footer, for what floats above it. */
  footerHeightValue: SharedValue<number>;
};

/** Shakes the button of a locked node, and says for a while why it doesn't open. */
export function useLockedMessage({ nodeId, isComingSoon, footerHeightValue }: LockedMessageOptions) {
  const { later, cancelAll } = useTimers();
  const [isShown, setIsShown] = useState(false);
  const shake = useSharedValue(0);
  const height = useSharedValue(0);
  const opacity = useSharedValue(0);

  // Another node never inherits the message.
  useEffect(() => {
    footerHeightValue.set(withTiming(BASE_FOOTER_HEIGHT + (isComingSoon ? COMING_SOON_EXTRA_HEIGHT : 0), OUT));
    return () => {
      cancelAll();
      setIsShown(false);
      for (const value of [shake, height, opacity]) value.set(0);
    };
  }, [cancelAll, footerHeightValue, height, isComingSoon, nodeId, opacity, shake]);

  function hide() {
    setIsShown(false);
    opacity.set(withTiming(0, IN));
    height.set(withDelay(100, withTiming(0, IN)));
    footerHeightValue.set(withDelay(100, withTiming(BASE_FOOTER_HEIGHT, IN)));
  }

  return {
    isShown,
    show() {
      cancelAll();
      setIsShown(true);
      const thereAndBack = withSequence(withTiming(SHAKE, LEG), withTiming(-SHAKE, LEG));
      shake.set(withSequence(withTiming(-SHAKE, LEG), withRepeat(thereAndBack, 3), withTiming(0, LEG)));
      height.set(withTiming(LOCKED_MESSAGE_HEIGHT, OUT));
      opacity.set(withTiming(1, OUT));
      footerHeightValue.set(withTiming(BASE_FOOTER_HEIGHT + LOCKED_MESSAGE_HEIGHT, OUT));
      later(hide, MESSAGE_TIME);
    },
    messageStyle: useAnimatedStyle(() => ({ height: height.get(), opacity: opacity.get() })),
    shakeStyle: useAnimatedStyle(() => ({ transform: [{ translateX: shake.get() }] })),
  };
}
