import { useEffect, useEffectEvent, useState } from 'react';
import { Easing, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { AppVibrations } from '@/foundation/device/app-vibrations';
import { getStorageValue } from '@/foundation/storage/storage';
import { useMountedState } from '@/foundation/value-hooks';
import { navigateToInAppFeedbackSurveyDrawer } from '@/navigation/page-openers';

import { useTotalCompletedChapters } from '@/scenes/shared/use-total-completed-chapters';

const TURN_DELAY_MS = 300;
const FULL_TURN_MS = 4000;
const HALF_TURN_MS = 2500;
const SOUND_DELAY_MS = 1500;
const SURVEY_DELAY_MS = 2500;

const triggerFinishSound = () => void SoundsAndSoundtracks.getInstance().playQuizDoneSound();

/** Turns the background once, then moves on. After every second chapter it halts half-way and asks for an opinion. */
export function useFinishTurn({ moveToNextScene }: { moveToNextScene: () => void }) {
  const { isHalted, surveyClosed } = useSurvey();
  const angleSv = useSharedValue(0);

  const handleNavigateAfterAnimation = useEffectEvent(() => {
    AppVibrations.triggerMediumVibration();
    moveToNextScene();
  });
  useEffect(() => {
    const turn = { duration: isHalted ? HALF_TURN_MS : FULL_TURN_MS, easing: Easing.linear };
    angleSv.set(withDelay(TURN_DELAY_MS, withTiming(isHalted ? 180 : 360, turn)));
    if (isHalted) return undefined;
    // Not at the end of the animation: there is none where the system has switched motion off.
    const timer = setTimeout(() => handleNavigateAfterAnimation(), TURN_DELAY_MS + FULL_TURN_MS);
    return () => clearTimeout(timer);
  }, [isHalted, angleSv]);

  useEffect(() => {
    if (isHalted || surveyClosed) return undefined; // after a survey it has been heard
    const timer = setTimeout(triggerFinishSound, SOUND_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isHalted, surveyClosed]);

  return angleSv;
}

function useSurvey() {
  const { state } = useMountedState();
  const completedChapters = useTotalCompletedChapters();
  const [step, setStep] = useState<'open' | 'closed'>();
  const isWanted = !step && completedChapters > 0 && completedChapters % 2 === 0;
  const showSurvey = isWanted && !getStorageValue('is_in_app_feedback_survey_completed');

  const openSurvey = useEffectEvent(() => {
    const onDrawerClose = () => {
      if (state.current === 'unmounted') return;
      setStep('closed');
      triggerFinishSound();
    };
    setStep('open');
    // The scene goes on as well when the drawer may not open now.
    navigateToInAppFeedbackSurveyDrawer({ props: { onDrawerClose } }).catch(onDrawerClose);
  });
  useEffect(() => {
    if (!showSurvey) return undefined;
    const timer = setTimeout(() => openSurvey(), SURVEY_DELAY_MS);
    return () => clearTimeout(timer);
  }, [showSurvey]);

  return { isHalted: showSurvey || step === 'open', surveyClosed: step === 'closed' };
}
