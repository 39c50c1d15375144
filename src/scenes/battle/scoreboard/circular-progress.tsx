import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

import { commonColor } from '@/theme/common-color';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

type CircularProgressProps = {
  /** The time left, from 1 to 0. */
  progress: SharedValue<number>;
  size?: number;
};

/** The time that has passed, as a wedge that grows clockwise from the top. */
export function CircularProgress({ progress, size = 56 }: CircularProgressProps) {
  // A line as thick as the disc's radius, along a circle half as large, covers the disc from its centre to its edge.
  const radius = size / 4;
  const length = 2 * Math.PI * radius;
  const wedgeProps = useAnimatedProps(() => ({
    strokeDasharray: [(1 - Math.min(1, Math.max(0, progress.value))) * length, length],
  }));
  return (
    <View style={styles.pie}>
      <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`}>
        <AnimatedCircle
          animatedProps={wedgeProps}
          cx={size / 2}
          cy={size / 2}
          r={radius}
          fill="none"
          stroke="#8E6192"
          strokeWidth={2 * radius}
          transform={`rotate(-90 ${size / 2} ${size / 2})`}
        />
      </Svg>
      <View style={[styles.frame, { borderRadius: size / 2 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  pie: { position: 'absolute' },
  frame: { ...StyleSheet.absoluteFill, borderWidth: 4, borderColor: commonColor.white },
});
