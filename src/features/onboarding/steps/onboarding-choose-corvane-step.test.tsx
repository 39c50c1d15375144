import { act, screen } from '@testing-library/react';

import { setExperimentRealVariant } from '@/foundation/experiments/experiments';
import { HISTORICAL_FIGURES } from '@/store/onboarding/historical-figures';
import { SETUP_STORY_PICK_CONTROLLER } from '@/store/onboarding/setup-story-pick-controller';
import { keepOrder, pass } from '@/testing/clock-and-chance';
import { renderWithStore } from '@/testing/with-store';

import { chooseCorvaneContinueHandlerRef, OnboardingChooseCorvaneStep } from './onboarding-choose-corvane-step';

const ANSWERS = {
  firstQuestionAnswer: 'helping-others',
  secondQuestionAnswer: 'leading-team',
  thirdQuestionAnswer: 'making-world-better',
};

function openStep(answers: Partial<Record<keyof typeof ANSWERS, string>> = ANSWERS) {
  const onMoveToNextStep = jest.fn();
  const onChooseCharacterCallback = jest.fn();
  renderWithStore(<OnboardingChooseCorvaneStep {...answers} {...{ onMoveToNextStep, onChooseCharacterCallback }} />);
  return { onMoveToNextStep, onChooseCharacterCallback };
}
const shownGuides = () => screen.queryAllByRole('button').map((button) => button.getAttribute('aria-label'));

beforeEach(() => {
  jest.useFakeTimers();
  setExperimentRealVariant('ab_demo_story', 0);
  setExperimentRealVariant('ab_all_stories_setup_picks', 0);
});
afterEach(() => jest.useRealTimers());

test('the page’s button reveals the guide in front, who then counts as chosen, and goes on', async () => {
  const { onMoveToNextStep, onChooseCharacterCallback } = openStep();
  expect(screen.getByRole('heading').textContent).toBe('The Inspiring Guide');
  expect(shownGuides()).toEqual(['Zheng Yi Sao', 'Tupaia', 'Ibn al-Haytham']);
  expect(SETUP_STORY_PICK_CONTROLLER.getSetupChosenCharacter()?.story_id).toBe(25);
  expect(onChooseCharacterCallback).not.toHaveBeenCalled();

  act(() => chooseCorvaneContinueHandlerRef.current?.());
  expect(onChooseCharacterCallback.mock.calls).toEqual([[HISTORICAL_FIGURES[0]]]);
  await pass(3100);
  expect(onMoveToNextStep).toHaveBeenCalledTimes(1);
});

test.each([
  ['an answer is missing', { ...ANSWERS, secondQuestionAnswer: undefined }, 0],
  ['an answer isn’t offered any more', { ...ANSWERS, thirdQuestionAnswer: 'winning-wars' }, 0],
  ['the server has recommended nobody', ANSWERS, 2],
])('where %s, the onboarding goes on', (_what, answers, picksVariant) => {
  setExperimentRealVariant('ab_all_stories_setup_picks', picksVariant);
  const { onMoveToNextStep } = openStep(answers);
  expect(onMoveToNextStep).toHaveBeenCalledTimes(1);
  expect(shownGuides()).toEqual([]);
});

test('with the demo on, its three guides are offered, under the title that the server gave', () => {
  keepOrder();
  setExperimentRealVariant('ab_demo_story', 2);
  setExperimentRealVariant('ab_all_stories_setup_picks', 2);
  SETUP_STORY_PICK_CONTROLLER.setSetupUserProfileTitle('The Thinker');
  openStep({});
  expect(shownGuides()).toEqual(['Bessie Coleman', 'Harriet Tubman', 'Diogenes']);
  expect(screen.getByRole('heading').textContent).toBe('The Thinker');
});
