import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { AppVibrations } from '@/foundation/device/app-vibrations';
import type { PathColorName } from '@/theme/palettes';
import { useIsPageCovered } from '@/ui/use-is-page-covered';

import type { PathGridNodeType } from '../grid/path-grid-nodes';
import { DrawnOnce } from './drawn-once';
import {
  FADE_OUT_DURATION,
  getMarkerBottomOffset,
  getMarkerScaleForNodeType,
  MARKER_HEIGHT,
  PULSATE_DURATION,
  PULSATE_MAX_SCALE,
  PULSATE_MIN_SCALE,
} from './node-constants';
import { VisualMarkerSvg } from './visual-marker-svg';

type FocusedMarkerProps = {
  colorName: PathColorName;
  nodeType: PathGridNodeType;
  /** Without it the marker fades, and then asks to be removed. */
  isFocused: boolean;
  onFaded: () => void;
};

/**
 * The ring around the foot of the node in the middle of the screen. It fades by itself: an `exiting` animation makes a
 * browser lay out the whole page with every node that is scrolled past.
 */
export const FocusedMarker = memo(function FocusedMarker({
  colorName,
  nodeType,
  isFocused,
  onFaded,
}: FocusedMarkerProps) {
  const fullScale = getMarkerScaleForNodeType(nodeType);
  const isCovered = useIsPageCovered();
  const opacity = useSharedValue(0);
  const scale = useSharedValue(0.8 * fullScale);
  const pulse = useSharedValue(PULSATE_MIN_SCALE);

  useEffect(() => {
    if (!isFocused) {
      opacity.set(
        withTiming(0, { duration: FADE_OUT_DURATION }, (isDone) => {
          if (isDone) scheduleOnRN(onFaded);
        }),
      );
      return;
    }
    AppVibrations.triggerLightVibration();
    opacity.set(withSpring(1, { ...LIGHT, damping: 20, stiffness: 300 }));
    scale.set(withSpring(fullScale, { ...LIGHT, damping: 15, stiffness: 150 }));
  }, [fullScale, isFocused, onFaded, opacity, scale]);

  // A page above would pay for it.
  useEffect(() => {
    if (isCovered) return;
    const half = { duration: PULSATE_DURATION / 2, easing: Easing.inOut(Easing.ease) };
    pulse.set(withRepeat(withSequence(withTiming(PULSATE_MAX_SCALE, half), withTiming(PULSATE_MIN_SCALE, half)), -1));
    return () => cancelAnimation(pulse);
  }, [isCovered, pulse]);

  const markerStyle = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ scale: scale.get() * pulse.get() }],
  }));
  return (
    <View style={[styles.wrapper, { bottom: getMarkerBottomOffset(nodeType) }]}>
      <Animated.View style={markerStyle}>
        <DrawnOnce name={`marker ${colorName}`}>
          <VisualMarkerSvg colorName={colorName} />
        </DrawnOnce>
      </Animated.View>
    </View>
  );
});

/** At rest within half a second: a reader who scrolls on leaves a marker behind with every node. */
const LIGHT = { mass: 1, overshootClamping: true };

const styles = StyleSheet.create({
  wrapper: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: MARKER_HEIGHT,
    alignItems: 'center',
    pointerEvents: 'none',
  },
});
