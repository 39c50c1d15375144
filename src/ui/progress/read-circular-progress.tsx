import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { COMMON_STRINGS } from '@/texts/common-strings';
import { commonColor } from '@/theme/common-color';

import { CorvaneText } from '../corvane-text';
import { useStyles } from '../use-styles';
import { AnimatedDot } from './animated-dot';
import { CircularProgress, type CircularProgressHandle } from './circular-progress';

type ReadCircularProgressProps = {
  size?: number;
  /** Before the arc first moves, in milliseconds. */
  delay?: number;
  readTodayOverride?: number;
  /** A positive number. */
  dailyReadingGoalOverride?: number;
  textStyle?: StyleProp<TextStyle>;
};

const HIGHEST_COUNT = 99;

/** Fills up to the share of the day's goal that has been read, with the count in its middle. */
export function ReadCircularProgress({
  size = 20,
  delay,
  readTodayOverride: count = 0,
  dailyReadingGoalOverride: goal = 1,
  textStyle,
}: ReadCircularProgressProps) {
  const { colorScheme } = useStyles();
  const { text } = commonColor[colorScheme];
  const ring = useRef<CircularProgressHandle>(null);
  const [isActive, setIsActive] = useState(false);

  const fill = useEffectEvent(() => {
    if (count <= 0) return;
    const onAnimationFinished = () => setIsActive(count >= goal);
    ring.current?.startAnimation({ percentage: count / goal, delay, onAnimationFinished });
  });
  useEffect(() => fill(), [count, goal]);

  const isTooHigh = count > HIGHEST_COUNT;
  const countStyle = {
    fontSize: size / 3 + (isTooHigh ? 3 : 4),
    color: isActive ? text.inverted : text.primary,
  };
  return (
    <View style={[styles.ring, { width: size, height: size }]}>
      <AnimatedDot
        isActive={isActive}
        inactiveColor={commonColor.transparent}
        containerStyle={[StyleSheet.absoluteFill, { borderRadius: size / 2 }]}
      />
      <CircularProgress
        ref={ring}
        size={size}
        strokeWidth={size * 0.075}
        outCircleColor={text.disabled}
        inCircleColor={text.primary}
      />
      <View style={styles.label}>
        <CorvaneText disableFontScale allowFontScaling={false} style={[styles.count, countStyle, textStyle]}>
          {isTooHigh ? COMMON_STRINGS.ninetyNinePlus : count}
        </CorvaneText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  label: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  count: { textAlign: 'center', fontFamily: 'OpenSans-Bold' },
});
