import { StyleSheet } from 'react-native';

import { RiveWrapper } from '../rive/rive-wrapper';
import { PICTURE_SIZE } from './picture-size';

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

/** Of an animation below a bubble. */
export const MASCOT_ANIMATION_SIZE = { width: 0.85 * PICTURE_SIZE, height: 0.8 * PICTURE_SIZE };

const styles = StyleSheet.create({
  box: { ...MASCOT_ANIMATION_SIZE, alignSelf: 'center', marginTop: 30 },
  animation: MASCOT_ANIMATION_SIZE,
});
