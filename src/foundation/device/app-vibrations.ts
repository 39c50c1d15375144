import {
  type HapticImpact,
  type HapticNotification,
  playImpact,
  playNotification,
  playSelection,
} from '@corvane/platform/haptics';

import { isUnderAndroid9 } from './device';
import { VIEW_OBJECT_CONTROLLER } from '../storage/view-object';

let vibrationsOn = VIEW_OBJECT_CONTROLLER.getObject().vibrationsOn;
VIEW_OBJECT_CONTROLLER.addListener((view) => {
  vibrationsOn = view.vibrationsOn;
});

const impact = (style: HapticImpact) => vibrationsOn && void playImpact(style);
const notification = (type: HapticNotification) => vibrationsOn && void playNotification(type);

/** Each step with the milliseconds after which it plays. */
const playPattern = (...steps: [delay: number, step: () => void][]) =>
  steps.forEach(([delay, step]) => setTimeout(step, delay));

/** Silent while the user has switched vibrations off. */
export const AppVibrations = {
  // Older devices can't play a light one.
  triggerLightVibration: () => void impact(isUnderAndroid9() ? 'medium' : 'light'),
  triggerMediumVibration: () => void impact('medium'),
  triggerHeavyVibration: () => void impact('heavy'),
  triggerNotificationSuccessVibration: () => void notification('success'),
  triggerNotificationErrorVibration: () => void notification('error'),
  triggerVictoryPattern: () =>
    playPattern(
      [0, () => impact('light')],
      [120, () => impact('medium')],
      [240, () => impact('heavy')],
      [450, () => notification('success')],
    ),
  triggerSuccessPattern: () => playPattern([0, () => impact('medium')], [150, () => notification('success')]),
  triggerFailurePattern: () => playPattern([0, () => impact('heavy')], [150, () => notification('error')]),
};

const HAPTICS = {
  selection: playSelection,
  impactLight: () => playImpact('light'),
  impactMedium: () => playImpact('medium'),
  impactHeavy: () => playImpact('heavy'),
  rigid: () => playImpact('rigid'),
  soft: () => playImpact('soft'),
  notificationSuccess: () => playNotification('success'),
  notificationWarning: () => playNotification('warning'),
  notificationError: () => playNotification('error'),
  clockTick: playSelection,
  contextClick: playSelection,
  longPress: playSelection,
  virtualKey: playSelection,
  virtualKeyRelease: playSelection,
  keyboardPress: playSelection,
  keyboardRelease: playSelection,
  textHandleMove: playSelection,
  keyboardTap: playSelection,
  effectClick: playSelection,
  effectDoubleClick: playSelection,
  effectHeavyClick: playSelection,
  effectTick: playSelection,
};

export type HapticType = keyof typeof HAPTICS;

/** Plays whatever the user's setting. */
export const triggerHaptic = (type: HapticType) => HAPTICS[type]();
