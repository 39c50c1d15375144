/*
 * Draws the rings of the galaxy and the dots that travel along them. Hooks provide the changing
 * opacities and angles as shared values, and the animated styles here turn them into a fade or a
 * position.
 */
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { GALAXY_LAYOUT, type Ring, RING_INDEX } from './galaxy-layout';
import { useOrbitDotFadeIn, useOrbitDotOpacityPulse, useOrbitDotSpin, useOrbitRingFadeIn } from './use-orbit-motion';

const { orbitSize, dotSize } = GALAXY_LAYOUT;

type GalaxyOrbitRingProps = { size: number; ringIndex: number; skipIntroAnimation: boolean };

export function GalaxyOrbitRing({ size, ringIndex, skipIntroAnimation }: GalaxyOrbitRingProps) {
  const opacity = useOrbitRingFadeIn(ringIndex, skipIntroAnimation);
  const fadeStyle = useAnimatedStyle(() => ({ opacity: opacity.value }));
  // Centres the ring in the area: the outer one, 330 of 350, starts at 10.
  const offset = (orbitSize - size) / 2;
  const circle = { left: offset, top: offset, width: size, height: size, borderRadius: size / 2 };
  return <Animated.View style={[styles.ring, circle, fadeStyle]} />;
}

type OrbitDotProps = {
  index: number;
  ringRadius: number;
  /**
   * In radians, unlike the angles of the icons, and counted from the right.
   */
  startAngle: number;
  ring: Ring;
  clockwise: boolean;
  skipIntroAnimation: boolean;
};

export function OrbitDot({ index, ringRadius, startAngle, ring, clockwise, skipIntroAnimation }: OrbitDotProps) {
  const reveal = useOrbitDotFadeIn(RING_INDEX[ring], skipIntroAnimation);
  const pulse = useOrbitDotOpacityPulse(index, skipIntroAnimation);
  const angle = useOrbitDotSpin(startAngle, ring, clockwise, skipIntroAnimation);
  // Multiplying keeps a dot hidden while its reveal is 0, whatever the pulse does. The offsets
  // start from the centre: at -π/2 with radius 165 they are 0 and -165, the top of the ring.
  const placeStyle = useAnimatedStyle(() => ({
    opacity: reveal.value * pulse.value,
    transform: [{ translateX: ringRadius * Math.cos(angle.value) }, { translateY: ringRadius * Math.sin(angle.value) }],
  }));
  return <Animated.View style={[styles.dot, placeStyle]} />;
}

/**
 * A dot rests with its middle on the centre of the area, at 172 from left and top, and is moved by
 * its transform alone.
 */
const styles = StyleSheet.create({
  ring: { position: 'absolute', borderWidth: 1, borderColor: 'rgba(255, 255, 255, 0.12)' },
  dot: {
    position: 'absolute',
    left: (orbitSize - dotSize) / 2,
    top: (orbitSize - dotSize) / 2,
    width: dotSize,
    height: dotSize,
    borderRadius: dotSize / 2,
    backgroundColor: '#FFFFFF',
  },
});
