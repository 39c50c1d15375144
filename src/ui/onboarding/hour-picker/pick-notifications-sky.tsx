import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { Cloud1Illustration, Cloud2Illustration } from '@/artwork/drawings';
import { screenWidth } from '@/foundation/constants';
import { ImageWrapper } from '@/ui/images/image-wrapper';

import {
  type IllustrationHandle,
  type IllustrationProps,
  type IllustrationsVariant,
  OnboardingPickNotificationsIllustration,
} from './pick-notifications-illustration';

type ArcSliderProps = IllustrationProps & {
  thumbRadius?: number;
  trackRadius?: number;
  minValue?: number;
  maxValue?: number;
  /** The way from one end of the half-circle to the other is 50 long. */
  selectedValue: SharedValue<number>;
  illustrationRef: Ref<IllustrationHandle>;
  /** A hidden sky goes on moving, and still tells the tint of each hour. */
  isArcActivated: boolean;
};

/** Carries the sun or the moon over the sky, from the left horizon to the right one. */
export function OnboardingPickNotificationsArcSlider({
  thumbRadius = 12,
  trackRadius = screenWidth / 2.5,
  minValue = 0,
  maxValue = 100,
  selectedValue,
  illustrationRef,
  isArcActivated,
  ...illustrationProps
}: ArcSliderProps) {
  const placeStyle = useAnimatedStyle(() => {
    const percentage = ((selectedValue.value - minValue) * 100) / maxValue;
    const { x, y } = polarToCartesian(percentage * 3.6, trackRadius, thumbRadius);
    return { transform: [{ translateX: x }, { translateY: y }] };
  });
  return (
    <View style={[styles.arc, !isArcActivated && styles.hidden]}>
      <Animated.View style={[styles.holder, placeStyle]}>
        <OnboardingPickNotificationsIllustration ref={illustrationRef} {...illustrationProps} />
      </Animated.View>
    </View>
  );
}

function polarToCartesian(angle: number, trackRadius: number, thumbRadius: number) {
  'worklet';
  const center = trackRadius + thumbRadius;
  const radians = ((angle - 90) * Math.PI) / 180;
  return { x: center + trackRadius * Math.cos(radians), y: center + trackRadius * Math.sin(radians) };
}

type CloudsProps = {
  isArcActivated: boolean;
  /** How far the cursor is from the bar's left end. */
  cloudsXValue: SharedValue<number>;
  illustrationsVariant?: IllustrationsVariant;
};

/** They drift with the cursor, the nearer ones faster. */
export function OnboardingPickNotificationsClouds({ isArcActivated, ...props }: CloudsProps) {
  return isArcActivated && CLOUDS.map((cloud) => <Cloud key={cloud.top} {...cloud} {...props} />);
}

type CloudProps = (typeof CLOUDS)[number] & Omit<CloudsProps, 'isArcActivated'>;

function Cloud({ top, xStart, xFactor, source, Drawing, cloudsXValue, illustrationsVariant = 'v2' }: CloudProps) {
  const driftStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: xStart + cloudsXValue.value * xFactor }],
  }));
  return (
    <Animated.View style={[styles.cloud, { top }, driftStyle]}>
      {illustrationsVariant === 'v1' ? <Drawing /> : <ImageWrapper source={source} style={styles.cloudPicture} />}
    </Animated.View>
  );
}

const CLOUD_1: number = require('../../../../assets/assets/onboarding/cloud_1.webp');
const CLOUD_2: number = require('../../../../assets/assets/onboarding/cloud_2.webp');

const CLOUDS = [
  { top: -225, xStart: 80, xFactor: 1.1, source: CLOUD_1, Drawing: Cloud1Illustration },
  { top: -190, xStart: -150, xFactor: 0.7, source: CLOUD_2, Drawing: Cloud2Illustration },
  { top: -150, xStart: 150, xFactor: 0.325, source: CLOUD_2, Drawing: Cloud2Illustration },
];

const styles = StyleSheet.create({
  // The way runs from top to bottom, and a quarter turn lays it over the bar.
  arc: {
    position: 'absolute',
    left: 0,
    bottom: -20,
    marginTop: 200,
    alignItems: 'flex-start',
    transform: [{ rotate: '270deg' }],
  },
  hidden: { opacity: 0, zIndex: -1 },
  holder: { width: 50, height: 50, borderRadius: 50, marginBottom: -120 },
  cloud: { position: 'absolute', width: 50, height: 50 },
  cloudPicture: { width: 114, height: 52 },
});
