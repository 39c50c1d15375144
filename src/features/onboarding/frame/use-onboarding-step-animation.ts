import { Keyframe } from 'react-native-reanimated';

const IN_PLACE = { opacity: 1, transform: [{ translateY: 0 }] };
const BELOW = { opacity: 0, transform: [{ translateY: 200 }] };
const ABOVE = { opacity: 0, transform: [{ translateY: -200 }] };
const DELAY_MS = 200;

const STEP_ANIMATION = {
  entering: new Keyframe({ 0: BELOW, 100: IN_PLACE }).duration(300).delay(DELAY_MS),
  exiting: new Keyframe({ 0: IN_PLACE, 100: ABOVE }).duration(300).delay(DELAY_MS),
};

/** One step leaves upwards while the next one comes from below. */
export const useOnboardingStepAnimation = () => STEP_ANIMATION;
