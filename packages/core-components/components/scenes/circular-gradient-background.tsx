import { type ReactNode, useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Defs, FeGaussianBlur, Filter, RadialGradient, Rect, Stop } from 'react-native-svg';

type CircularGradientBackgroundProps = {
  style?: StyleProp<ViewStyle>;
  innerColor: string;
  outerColor: string;
  /** Standard deviation. */
  blurRadius?: number;
  children?: ReactNode;
};

/** A glow behind its content, which fades out at the edges of the box. */
export function CircularGradientBackground({
  style,
  innerColor,
  outerColor,
  blurRadius = 0,
  children,
}: CircularGradientBackgroundProps) {
  const id = useId().replace(/\W/g, '');
  return (
    <View style={[styles.container, style]}>
      <View style={styles.glow}>
        <Svg width="100%" height="100%">
          <Defs>
            <RadialGradient id={`glow${id}`} cx="50%" cy="50%" r="50%">
              <Stop offset="33%" stopColor={innerColor} stopOpacity={0.4} />
              <Stop offset="100%" stopColor={outerColor} stopOpacity={0} />
            </RadialGradient>
            {blurRadius > 0 && (
              <Filter id={`blur${id}`}>
                <FeGaussianBlur stdDeviation={blurRadius} />
              </Filter>
            )}
          </Defs>
          <Rect
            width="100%"
            height="100%"
            fill={`url(#glow${id})`}
            filter={blurRadius > 0 ? `url(#blur${id})` : undefined}
          />
        </Svg>
      </View>
      {children}
    </View>
  );
}
CircularGradientBackground.displayName = 'CircularGradientBackground';

const styles = StyleSheet.create({
  container: { overflow: 'visible' },
  glow: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
