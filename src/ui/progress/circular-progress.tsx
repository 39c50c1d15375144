import { type ComponentProps, type ReactNode, type Ref, useEffect, useImperativeHandle } from 'react';
import type { ColorValue } from 'react-native';
import Animated, { Easing, useAnimatedProps, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';

import { commonColor } from '@/theme/common-color';

type AnimationRequest = {
  /** The fraction of the ring to fill, from 0 to 1. */
  percentage: number;
  /** One second for the whole ring when absent. */
  duration?: number;
  delay?: number;
  /** Runs also when another animation takes over. */
  onAnimationFinished?: () => void;
};

export type CircularProgressHandle = {
  startAnimation: (request: AnimationRequest) => void;
  resetAnimation: () => void;
};

type CircularProgressProps = Omit<ComponentProps<typeof Svg>, 'ref' | 'strokeWidth' | 'children'> & {
  ref?: Ref<CircularProgressHandle>;
  size?: number;
  strokeWidth?: number;
  outCircleColor?: ColorValue;
  inCircleColor?: ColorValue;
  animationEnabled?: boolean;
  counterclockwise?: boolean;
  initialAnimatedValue?: number;
  progress?: number;
  target?: number;
  children?: ReactNode;
};

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** A ring that fills from twelve o'clock, driven by `progress` of `target` or through its handle. */
export function CircularProgress({
  ref,
  size = 24,
  strokeWidth = 1.5,
  outCircleColor = commonColor.light.text.disabled,
  inCircleColor = commonColor.light.text.primary,
  animationEnabled = true,
  counterclockwise = false,
  initialAnimatedValue = 0,
  progress,
  target,
  children,
  ...svgProps
}: CircularProgressProps) {
  const fraction = useSharedValue(initialAnimatedValue);
  const center = size / 2;
  const radius = (size - strokeWidth) / 2;
  const circumference = 2 * Math.PI * radius;

  function startAnimation({ percentage, duration, delay, onAnimationFinished }: AnimationRequest) {
    if (!animationEnabled) {
      fraction.set(percentage);
      return;
    }
    const timing = { duration: duration || 1000 * percentage, easing: Easing.linear };
    const animation = withTiming(percentage, timing, () => {
      'worklet';
      if (onAnimationFinished) scheduleOnRN(onAnimationFinished);
    });
    fraction.set(delay ? withDelay(delay, animation) : animation);
  }

  useImperativeHandle(ref, () => ({
    startAnimation,
    resetAnimation() {
      fraction.set(withTiming(initialAnimatedValue, { duration: 1000, easing: Easing.linear }));
    },
  }));

  useEffect(() => {
    if (progress && target) startAnimation({ percentage: Math.min(1, progress / target) });
    // oxlint-disable-next-line react/exhaustive-deps -- only new numbers start the ring
  }, [progress, target]);

  const arcProps = useAnimatedProps(() => ({
    strokeDasharray: [fraction.value * circumference, circumference],
    // The rounded cap would leave a dot on an empty ring.
    strokeWidth: fraction.value > 0 ? strokeWidth : 0,
  }));

  const circle = { cx: center, cy: center, r: radius };
  const clockwise = `rotate(-90 ${center} ${center})`;
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} {...svgProps}>
      <Circle {...circle} stroke={outCircleColor} strokeWidth={strokeWidth} fill={svgProps.fill ?? 'none'} />
      <AnimatedCircle
        {...circle}
        animatedProps={arcProps}
        stroke={inCircleColor}
        strokeLinecap="round"
        fill="none"
        transform={counterclockwise ? `${clockwise} scale(1 -1) translate(0 ${-size})` : clockwise}
      />
      {children}
    </Svg>
  );
}
