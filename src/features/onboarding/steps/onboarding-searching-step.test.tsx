import { screen } from '@testing-library/react';

import { setExperimentRealVariant } from '@/foundation/experiments/experiments';
import { SETUP_STORY_PICK_CONTROLLER } from '@/store/onboarding/setup-story-pick-controller';
import { pass } from '@/testing/clock-and-chance';
import { fakeServer } from '@/testing/fake-server';
import { renderWithStore } from '@/testing/with-store';

import { OnboardingProvider } from '../state/onboarding-provider';
import { OnboardingSearchingStep } from './onboarding-searching-step';

const RECOMMENDATION = 'POST /v1/user/recommend_onboarding_characters/';
const reply = {
  recommended_characters: [{ story_id: 14, character: { id: 14, name: 'Cleopatra' } }],
  user_profile_title: 'The Thinker',
};

const onNextPress = jest.fn();
const onMountCallback = jest.fn();
const openStep = () =>
  renderWithStore(
    <OnboardingProvider>
      <OnboardingSearchingStep subtitle="Looking around" {...{ onNextPress, onMountCallback }} />
    </OnboardingProvider>,
  );

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  setExperimentRealVariant('ab_all_stories_setup_picks', 2);
});
afterEach(() => jest.useRealTimers());

test('the search asks for guides, and leads on once, whatever the server does', async () => {
  const server = fakeServer({ [RECOMMENDATION]: () => ({ status: 500 }) });
  openStep();
  expect(screen.getByText('Looking around')).toBeTruthy();
  await pass(10_700);
  expect(onNextPress).not.toHaveBeenCalled();
  await pass(10_000);
  expect([onMountCallback, onNextPress].map((call) => call.mock.calls.length)).toEqual([1, 1]);
  expect(JSON.parse(server.requests[0].body ?? '').answers).toContainEqual({
    question: 'What motivates you most?',
    answer: '',
  });
});

test('nothing comes of a search whose page has gone', async () => {
  let answer = () => {};
  fakeServer({ [RECOMMENDATION]: () => new Promise((resolve) => (answer = () => resolve({ body: reply }))) });
  const { unmount } = openStep();
  await pass(5000);
  unmount();
  answer();
  await pass(20_000);
  expect(onNextPress).not.toHaveBeenCalled();
  expect(SETUP_STORY_PICK_CONTROLLER.getSetupHistoricalFigures()).toBeUndefined();
});
