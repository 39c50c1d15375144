import { StyleSheet } from 'react-native';

import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';

import { RiveWrapper } from '../rive/rive-wrapper';

type OnboardingRiveAnimationProps = {
  /** A name of `LOCAL_RIVE_ASSETS`. */
  resourceName: string;
  /** The state machine, which loops by itself. */
  animationName: string;
};

/** The mascot in motion. */
export const OnboardingRiveAnimation = (props: OnboardingRiveAnimationProps) => (
  <RiveWrapper {...props} backgroundColorHex="none" containerStyle={styles.box} riveStyle={styles.animation} />
);

const { width } = SCREEN_DIMENSIONS_CONTROLLER;
/** Of an animation below a bubble. */
export const MASCOT_ANIMATION_SIZE = { width: 0.85 * width, height: 0.8 * width };

const styles = StyleSheet.create({
  box: { ...MASCOT_ANIMATION_SIZE, alignSelf: 'center', marginTop: 30 },
  animation: MASCOT_ANIMATION_SIZE,
});
