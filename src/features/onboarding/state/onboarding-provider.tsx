import { type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { loadOnboardingStateFromMMKV } from '@/store/onboarding/stored-funnel';
import { useAnimatedBackground } from '@/ui/onboarding/use-background-colour';

import { OnboardingContext } from './onboarding-context';
import { initialState, type OnboardingAction, onboardingInitialReducer } from './onboarding-reducer';

const createInitialStateWithPersistence = () => ({ ...initialState(), ...loadOnboardingStateFromMMKV() });

/** Keeps the state of one onboarding, which begins where an earlier one was left. */
export function OnboardingProvider({ children }: { children: ReactNode }) {
  const [state, setState] = useState(createInitialStateWithPersistence);
  const latest = useRef(state);
  const dispatch = useCallback((action: OnboardingAction) => {
    latest.current = onboardingInitialReducer(latest.current, action);
    setState(latest.current);
  }, []);
  const ending = useEnding();
  const { backgroundAnimatedStyle, updateBackgroundAnimatedColor } = useAnimatedBackground();

  const value = useMemo(
    () => ({
      dispatch,
      state,
      backgroundAnimatedStyle,
      updateBackgroundAnimatedColor,
      getLatestAnswers: () => latest.current.selectedValues,
      ...ending,
    }),
    [dispatch, state, backgroundAnimatedStyle, updateBackgroundAnimatedColor, ending],
  );
  return <OnboardingContext value={value}>{children}</OnboardingContext>;
}

function useEnding() {
  const hasEnded = useRef(false);
  useEffect(() => {
    hasEnded.current = false;
    return () => void (hasEnded.current = true);
  }, []);
  return useMemo(
    () => ({
      hasEnded: () => hasEnded.current,
      endOnce(end: () => void) {
        if (hasEnded.current) return;
        hasEnded.current = true;
        end();
      },
    }),
    [],
  );
}
