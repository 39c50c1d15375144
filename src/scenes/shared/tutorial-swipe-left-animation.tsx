import { useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { SwipeLeftTutorialLottie } from '@/artwork/animations';
import { type LottieHandle, LottiePlayer } from '@/artwork/lottie-player';

type TutorialSwipeLeftAnimationProps = {
  /** In milliseconds. */
  delay?: number;
  illustrationSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the card under the hint, which the hint moves and brings back. */
  animationValueSv?: SharedValue<number>;
  toValue?: number;
};

/** A hand that shows how to swipe a card. */
export function TutorialSwipeLeftAnimation({
  delay = 300,
  illustrationSize = 90,
  containerStyle,
  animationValueSv,
  toValue = -0.5,
}: TutorialSwipeLeftAnimationProps) {
  const player = useRef<LottieHandle>(null);
  const fadeSv = useSharedValue(0);
  const fadeStyle = useAnimatedStyle(() => ({ opacity: 1 - fadeSv.value }));

  const start = useEffectEvent(() => {
    player.current?.play();
    animationValueSv?.set(
      withSequence(
        withTiming(toValue, { duration: 1000 }),
        withDelay(
          870,
          withTiming(0, { duration: 1000 }, (isFinished) => {
            if (isFinished) fadeSv.set(withTiming(1, { duration: 500 }));
          }),
        ),
      ),
    );
  });
  useEffect(() => {
    const timer = setTimeout(() => start(), delay);
    return () => clearTimeout(timer);
  }, [delay]);

  const containerSize = illustrationSize * 1.8;
  const playerSize = illustrationSize * 2.2;
  const overflow = (containerSize - playerSize) / 2;
  return (
    <Animated.View style={[{ width: containerSize, height: containerSize }, containerStyle, fadeStyle]}>
      <LottiePlayer
        ref={player}
        source={SwipeLeftTutorialLottie}
        speed={0.75}
        style={[styles.hand, { left: overflow, top: overflow, width: playerSize, height: playerSize }]}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ hand: { position: 'absolute', zIndex: 1 } });
