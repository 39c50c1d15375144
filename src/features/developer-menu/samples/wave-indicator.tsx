/*
 * Draws a pulsing dot in the middle of spreading rings and lets a parent pause and resume both
 * through a ref. The dot's size lives in one shared value, which the mount effect, the two handle
 * methods and the animated style all use. The rings run in a child component, reached through a
 * second ref. Each handle method therefore acts twice: once on the shared value and once on the
 * rings.
 */
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { WAVE_INDICATOR_CONSTANTS } from '@/foundation/constants';
import { PulsatingComponent } from '@/ui/pulse/pulsating-component';
import type { WaveHandle } from '@/ui/pulse/wave-layer';

type WaveIndicatorHandle = { pauseAnimation: () => void; startAnimationWorklet: () => void };

type WaveIndicatorProps = {
  wavesStyle?: StyleProp<ViewStyle>;
  circleStyle?: StyleProp<ViewStyle>;
  wavesNumber?: number;
  ref?: Ref<WaveIndicatorHandle>;
};

const TIMING_CONFIG = { duration: 1000, easing: Easing.bezier(0.7, 0.3, 0, 1) };

/**
 * The -1 repeats without end and `true` turns each second run around: from 1 the scale takes a
 * second to reach 1.2 and another to come back.
 */
const pulse = () => withRepeat(withTiming(1.2, TIMING_CONFIG), -1, true);

/** A breathing dot inside rings that grow and fade. */
export function WaveIndicator({ wavesStyle, circleStyle, wavesNumber = 4, ref }: WaveIndicatorProps) {
  const scale = useSharedValue(1);
  const waves = useRef<WaveHandle>(null);
  // This style comes after `circleStyle` on the dot, so its transform replaces one given by the
  // caller.
  const dotStyle = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));

  useEffect(() => {
    scale.set(pulse());
    // The repeat has no end of its own, so it is cancelled on unmount.
    return () => cancelAnimation(scale);
  }, [scale]);

  useImperativeHandle(
    ref,
    () => ({
      pauseAnimation() {
        // Setting a new animation replaces the endless one, so the dot shrinks to 0.8 and rests
        // there instead of freezing midway.
        scale.set(withTiming(0.8));
        waves.current?.stopAnimation();
      },
      // After a pause the dot stands at 0.8. Going to 1 first keeps the swing between 1 and 1.2;
      // without that step it would run between 0.8 and 1.2.
      startAnimationWorklet() {
        scale.set(withSequence(withTiming(1), pulse())); // which swings from where it begins
        waves.current?.startAnimation();
      },
    }),
    [scale],
  );

  return (
    <View style={styles.holder}>
      <PulsatingComponent
        ref={waves}
        wavesNumber={wavesNumber}
        delayBetweenWaves={300}
        opacityStartValue={0.75}
        pulsatingValue={4}
        waveStyle={[styles.wave, wavesStyle]}
      >
        <Animated.View style={[styles.dot, circleStyle, dotStyle]} />
      </PulsatingComponent>
    </View>
  );
}

/**
 * Has to stand above the style sheet, which reads both values while the module loads.
 */
const { color, size } = WAVE_INDICATOR_CONSTANTS;

const styles = StyleSheet.create({
  holder: { alignItems: 'center', justifyContent: 'center' },
  wave: { borderRadius: size, backgroundColor: color },
  dot: { width: size, height: size, borderRadius: size, backgroundColor: color },
});
