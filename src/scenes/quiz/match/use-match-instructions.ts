import { useEffect, useRef, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateOnboardingTooltip } from '@/store/profile/profile-map-thunks';
import { selectOnboardingTooltips } from '@/store/profile/profile-selectors';
import { useIsPageCovered } from '@/ui/use-is-page-covered';

import type { Match } from './match-engine';

const SHEET_CLOSING_TIME = 300;

/** Holds a user's first match back until the rules have been read, and any match while a full page covers it. */
export function useMatchInstructions(match: Match, questionCount: number) {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(selectOnboardingTooltips).bossBattleOnboarding === true;
  const instructionsBottomSheetRef = useRef<{ close: () => void }>(null);
  const [step, setStep] = useState<'unread' | 'shown' | 'read'>('unread');
  const closingTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(closingTimer.current), []);

  const showInstructions = step === 'shown' || (isDue && step === 'unread');
  if (showInstructions && step === 'unread') setStep('shown');
  const showQuizContent = !showInstructions;

  const isHeld = useIsPageCovered() || showInstructions;
  useEffect(() => {
    if (isHeld) match.hold();
    else if (questionCount) match.startQuestion();
  }, [match, isHeld, questionCount]);

  function handleInstructionsClose() {
    void dispatch(updateOnboardingTooltip({ key: 'boss_battle_onboarding', value: false }));
    instructionsBottomSheetRef.current?.close();
    clearTimeout(closingTimer.current);
    closingTimer.current = setTimeout(() => setStep('read'), SHEET_CLOSING_TIME);
  }

  return { showInstructions, showQuizContent, instructionsBottomSheetRef, handleInstructionsClose };
}
