import { type ComponentProps, createContext, use, useMemo } from 'react';
import type Animated from 'react-native-reanimated';

import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';
import type { OnboardingSelectedValues } from '@/store/onboarding/stored-funnel';
import type { BackgroundColorChange } from '@/ui/onboarding/use-background-colour';

import {
  type ContinueButtonVisibility,
  type FooterSecondaryButton,
  initialState,
  type OnboardingAction,
  type OnboardingState,
} from './onboarding-reducer';

export type OnboardingContextValue = {
  dispatch: (action: OnboardingAction) => void;
  state: OnboardingState;
  backgroundAnimatedStyle: ComponentProps<typeof Animated.View>['style'];
  updateBackgroundAnimatedColor: (change: BackgroundColorChange) => void;
  /** With what was answered since the last render. */
  getLatestAnswers: () => OnboardingSelectedValues;
  /** Ends the onboarding in the given way, unless it has ended or its page has gone. */
  endOnce: (end: () => void) => void;
  hasEnded: () => boolean;
};

export const OnboardingContext = createContext<OnboardingContextValue>({
  dispatch: EMPTY_FUNCTION,
  state: initialState(),
  backgroundAnimatedStyle: {},
  updateBackgroundAnimatedColor: EMPTY_FUNCTION,
  getLatestAnswers: () => initialState().selectedValues,
  endOnce: EMPTY_FUNCTION,
  hasEnded: () => false,
});

export function useOnboardingContext() {
  const { state, dispatch, ...others } = use(OnboardingContext);
  return { ...state, ...others, onboardingDispatch: dispatch };
}

/** What a step reads and changes. The functions stay the same while the step is shown. */
export function useOnboardingStepHelpers() {
  const { state, dispatch, backgroundAnimatedStyle, updateBackgroundAnimatedColor } = use(OnboardingContext);
  const { currentStepIndex, selectedValues } = state;

  const moves = useMemo(() => {
    const goToIndexStep = (index: number) => dispatch({ type: 'set-step', payload: { currentStepIndex: index } });
    const setSelectedValue = <Key extends keyof OnboardingSelectedValues>(
      key: Key,
      value: OnboardingSelectedValues[Key],
    ) => dispatch({ type: 'set-selected-value', payload: { key, value } } as OnboardingAction);

    return {
      /** Called twice, or late, it leads to the same step. */
      goToNextStep: () => goToIndexStep(currentStepIndex + 1),
      goToIndexStep,
      setSelectedValue,
      setDemoStorySkipped: (isSkipped: boolean) => setSelectedValue('demoStorySkipped', isSkipped),
      setContinueButtonVisibility: (value: ContinueButtonVisibility) =>
        dispatch({ type: 'set-continue-button-visibility', payload: { value } }),
      setContinueButtonDisabled: (value: boolean) =>
        dispatch({ type: 'set-continue-button-disabled', payload: { value } }),
      setContinueButtonText: (value: string) => dispatch({ type: 'set-continue-button-text', payload: { value } }),
      setContinueCallback: (value: () => void) => dispatch({ type: 'set-continue-callback', payload: { value } }),
      setFooterSecondaryButton: (value: FooterSecondaryButton | null) =>
        dispatch({ type: 'set-footer-secondary-button', payload: { value } }),
      updateFooterState(value: string) {
        if (value) dispatch({ type: 'set-footer-pulsating-state', payload: { value } });
      },
      setHeaderVisibility: (value: boolean) => dispatch({ type: 'set-header-visibility', payload: { value } }),
      setIsHeaderOverPicture: (value: boolean) => dispatch({ type: 'set-is-header-over-picture', payload: { value } }),
      setTopPaddingVisibility: (value: boolean) => dispatch({ type: 'set-is-top-padding-enabled', payload: { value } }),
      updateBackgroundAnimation: updateBackgroundAnimatedColor,
      clearState: () => dispatch({ type: 'clear-state' }),
    };
  }, [dispatch, currentStepIndex, updateBackgroundAnimatedColor]);

  return { ...moves, onboardingSelectedValues: selectedValues, currentStepIndex, backgroundAnimatedStyle };
}
