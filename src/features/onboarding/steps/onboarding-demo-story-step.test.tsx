import { screen } from '@testing-library/react';

import { saveOnboardingStateToMMKV } from '@/store/onboarding/stored-funnel';
import { pass } from '@/testing/clock-and-chance';
import { renderWithStore } from '@/testing/with-store';

import { initialState } from '../state/onboarding-reducer';
import { OnboardingProvider } from '../state/onboarding-provider';
import { OnboardingDemoStoryStep } from './onboarding-demo-story-step';

jest.mock('@/features/onboarding-demo/demo-story-page', () => ({
  DemoStoryPageWrapper: ({ story }: { story: { id: number } }) => `Story ${story.id}`,
}));

afterEach(() => jest.useRealTimers());

test.each([
  [54, 'Story 32', 0],
  [72, 'Story 45', 0],
  [65, 'Story 44', 0],
  [14, 'Loading demo story...', 1],
  [undefined, 'Loading demo story...', 1],
])('with guide %s it shows "%s"', async (id, text, movesOn) => {
  jest.useFakeTimers();
  const state = initialState();
  const corvaneCharacter = id === undefined ? null : { id, name: 'Guide' };
  saveOnboardingStateToMMKV({ ...state, selectedValues: { ...state.selectedValues, corvaneCharacter } });
  const onMoveToNextStep = jest.fn();
  renderWithStore(
    <OnboardingProvider>
      <OnboardingDemoStoryStep onMoveToNextStep={onMoveToNextStep} />
    </OnboardingProvider>,
  );
  await pass(900);
  expect(screen.getByText(text)).toBeTruthy();
  expect(onMoveToNextStep).not.toHaveBeenCalled();
  await pass(200);
  expect(onMoveToNextStep).toHaveBeenCalledTimes(movesOn);
});
