import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  FadeOut,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import { AppVibrations } from '@/foundation/device/app-vibrations';
import type { PathColorName } from '@/theme/palettes';
import { useIsPageCovered } from '@/ui/use-is-page-covered';

import type { PathGridNodeType } from '../grid/path-grid-nodes';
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

type FocusedMarkerProps = { colorName: PathColorName; nodeType: PathGridNodeType };

/** The ring around the foot of the node in the middle of the screen. */
export const FocusedMarker = memo(function FocusedMarker({ colorName, nodeType }: FocusedMarkerProps) {
  const fullScale = getMarkerScaleForNodeType(nodeType);
  const isCovered = useIsPageCovered();
  const opacity = useSharedValue(0);
  const scale = useSharedValue(0.8 * fullScale);
  const pulse = useSharedValue(PULSATE_MIN_SCALE);

  useEffect(() => {
    AppVibrations.triggerLightVibration();
    opacity.set(withSpring(1, { damping: 20, stiffness: 300 }));
    scale.set(withSpring(fullScale, { damping: 15, stiffness: 150 }));
  }, [fullScale, opacity, scale]);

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
      <Animated.View exiting={FadeOut.duration(FADE_OUT_DURATION)}>
        <Animated.View style={markerStyle}>
          <VisualMarkerSvg colorName={colorName} />
        </Animated.View>
      </Animated.View>
    </View>
  );
});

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
