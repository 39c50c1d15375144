import { useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { whenFinished } from '../animation/when-finished';
import { markSplashAnimationComplete } from './splash-completion';

const EXIT_DELAY = 1000;
const POP_DURATION = 300;
const LEAVE_DURATION = 400;

/** The logo fades in at once; with `isReady` the icon pops and everything leaves. */
export function useSplashAnimation(isReady: boolean, onAnimationComplete: () => void) {
  const opacity = useSharedValue(1);
  const scale = useSharedValue(1);
  const logoOpacity = useSharedValue(0);
  const logoTranslateY = useSharedValue(0);

  useEffect(() => {
    logoOpacity.set(withDelay(550, withTiming(1, { duration: 400 })));
  }, [logoOpacity]);

  useEffect(() => {
    if (!isReady) return;
    const complete = () => {
      markSplashAnimationComplete();
      onAnimationComplete();
    };
    const easeIn = Easing.in(Easing.quad);
    // While a delay runs, the animation that it replaces goes on: an exit that starts anew would also end twice.
    [scale, opacity, logoTranslateY].forEach(cancelAnimation);
    scale.set(
      withDelay(
        EXIT_DELAY,
        withSequence(
          withTiming(1.3, { duration: POP_DURATION, easing: Easing.out(Easing.quad) }),
          withTiming(0, { duration: LEAVE_DURATION, easing: easeIn }, whenFinished(complete)),
        ),
      ),
    );
    opacity.set(
      withDelay(
        EXIT_DELAY,
        withSequence(
          withTiming(1, { duration: POP_DURATION }),
          withTiming(0, { duration: LEAVE_DURATION, easing: Easing.in(Easing.cubic) }),
        ),
      ),
    );
    logoTranslateY.set(
      withDelay(EXIT_DELAY + POP_DURATION, withTiming(200, { duration: LEAVE_DURATION, easing: easeIn })),
    );
  }, [isReady, onAnimationComplete, opacity, scale, logoTranslateY]);

  return {
    containerStyle: useAnimatedStyle(() => ({ opacity: opacity.get() })),
    iconStyle: useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] })),
    logoStyle: useAnimatedStyle(() => ({
      opacity: logoOpacity.get(),
      transform: [{ translateY: logoTranslateY.get() }],
    })),
  };
}
