import { useExclusiveGestures, useLongPressGesture, usePanGesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { AppVibrations } from '@/foundation/device/app-vibrations';

import { limitDrag } from './text-places';
import type { IntroductionReading } from './use-introduction-reading';

/** The share of the finger's movement that the texts follow. */
const PAN_GESTURE_TRANSLATION_MULTIPLIER = 0.8;

/** A hold stops the time, and a drag turns to the neighbouring text, however short it is. */
export function useIntroductionGestures(reading: IntroductionReading) {
  const { isInteractionEnabled: enabled, textListTranslateYSv, textListSnapPointsSv, currIndexSv } = reading;
  const { pause, resume, moveToNext, moveToPrevious } = reading;
  const prevTextListTranslateYSv = useSharedValue(0);

  function turn(isDownward: boolean) {
    AppVibrations.triggerLightVibration();
    if (isDownward) moveToPrevious();
    else moveToNext();
  }

  const hold = useLongPressGesture({
    enabled,
    minDuration: 500,
    onActivate: () => scheduleOnRN(pause),
    onDeactivate: () => scheduleOnRN(resume),
  });
  const pan = usePanGesture({
    enabled,
    onActivate() {
      prevTextListTranslateYSv.value = textListTranslateYSv.value;
      scheduleOnRN(pause);
    },
    onUpdate({ translationY }) {
      const offset = prevTextListTranslateYSv.value + translationY * PAN_GESTURE_TRANSLATION_MULTIPLIER;
      const snapPoints = textListSnapPointsSv.value;
      textListTranslateYSv.set(limitDrag(offset, snapPoints, currIndexSv.value, translationY > 0));
    },
    onDeactivate({ translationY }) {
      scheduleOnRN(turn, translationY > 0);
    },
  });
  return useExclusiveGestures(hold, pan);
}
