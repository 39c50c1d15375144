import { PixelRatio, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedProps, useDerivedValue } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

import { ReanimatedText } from '@/ui/reanimated-text';

type AnimatedLoadingCircleTextProps = {
  /** From 0 to 100. */
  progress: SharedValue<number>;
  size: number;
  strokeWidth: number;
  borderColor: string;
  textColor: string;
};

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** A ring that closes while the number in it counts up. */
export function AnimatedLoadingCircleText({
  progress,
  size,
  strokeWidth,
  borderColor,
  textColor,
}: AnimatedLoadingCircleTextProps) {
  const number = useDerivedValue(() => String(Math.round(progress.value)));
  const radius = PixelRatio.roundToNearestPixel(size / 2) - strokeWidth / 2;
  const circumference = 2 * Math.PI * radius;
  const arcProps = useAnimatedProps(() => ({
    strokeDasharray: [5 * progress.value, circumference],
    // The rounded cap would leave a dot on an empty ring.
    strokeWidth: progress.value > 0 ? strokeWidth : 0,
  }));
  return (
    <View aria-hidden style={[styles.box, { width: size, height: size }]}>
      <Svg width={size} height={size}>
        <AnimatedCircle
          animatedProps={arcProps}
          cx={size / 2}
          cy={size / 2}
          r={radius}
          stroke={borderColor}
          strokeLinecap="round"
          fill="none"
          transform={`rotate(-90 ${size / 2} ${size / 2})`}
        />
      </Svg>
      <ReanimatedText text={number} allowFontScaling={false} style={[styles.number, { color: textColor }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { justifyContent: 'center', alignItems: 'center' },
  number: { position: 'absolute', width: '100%', fontFamily: 'Rubik-SemiBold', fontSize: 55, textAlign: 'center' },
});
