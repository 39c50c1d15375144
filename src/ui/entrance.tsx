import { type ComponentProps, useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
  type WithTimingConfig,
} from 'react-native-reanimated';

type EntranceProps = ComponentProps<typeof Animated.View> & {
  /** How it differs at the start from how it stays. */
  from: { opacity?: number; translateX?: number; translateY?: number; scale?: number };
  delay?: number;
  duration?: number;
  easing?: WithTimingConfig['easing'];
};

const STANDARD = Easing.inOut(Easing.quad);

/**
 * Comes in once. In a browser, the toolkit's own entrances would start again when the part around them leaves.
 */
export function Entrance({ from, delay = 0, duration = 300, easing = STANDARD, style, ...props }: EntranceProps) {
  const { opacity = 1, translateX = 0, translateY = 0, scale = 1 } = from;
  const remainingSv = useSharedValue(1);
  useEffect(() => {
    remainingSv.set(withDelay(delay, withTiming(0, { duration, easing })));
    // oxlint-disable-next-line react/exhaustive-deps -- it enters once
  }, []);

  const entranceStyle = useAnimatedStyle(() => {
    const remaining = remainingSv.value;
    return {
      opacity: 1 - remaining * (1 - opacity),
      transform: [
        { translateX: remaining * translateX },
        { translateY: remaining * translateY },
        { scale: 1 - remaining * (1 - scale) },
      ],
    };
  });
  return <Animated.View {...props} style={[style, entranceStyle]} />;
}
