import { screen } from '@testing-library/react';

import { setExperimentRealVariant } from '@/foundation/experiments/experiments';
import { SETUP_STORY_PICK_CONTROLLER } from '@/store/onboarding/setup-story-pick-controller';
import { pass } from '@/testing/clock-and-chance';
import { fakeServer } from '@/testing/fake-server';
import { renderWithStore } from '@/testing/with-store';

import { ChooseCorvaneScene } from './choose-corvane-scene';

const BUILT_IN = ['Zheng Yi Sao', 'Cleopatra', 'Marie Curie', 'Mansa Musa', 'Joan of Arc'];
const hypatia = { story_id: 19, character: { id: 19, name: 'Hypatia' } };
const useless = [{ story_id: 20, character: {} }, { story_id: 21 }, { character: { id: 22, name: 'Nobody' } }];

const shownGuides = () =>
  screen
    .getAllByRole('button')
    .flatMap((button) => button.getAttribute('aria-label') ?? [])
    .filter((name) => name !== 'CHOOSE');

async function openScene(answer: () => Promise<{ status?: number; body?: object }>) {
  setExperimentRealVariant('ab_all_stories_setup_picks', 2);
  fakeServer({ 'POST /v1/user/recommend_onboarding_characters/': answer });
  renderWithStore(<ChooseCorvaneScene onMoveToNextScene={jest.fn()} />);
  await pass(0);
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['refused', async () => ({ status: 500 })],
  ['without usable people', async () => ({ body: { recommended_characters: useless, user_profile_title: 'Nobody' } })],
  ['without a list', async () => ({ body: { recommended_characters: 'none', user_profile_title: 'Nobody' } })],
])('a recommendation %s leaves the built-in guides', async (_what, answer) => {
  await openScene(answer);
  expect(shownGuides()).toEqual(BUILT_IN);
  expect(screen.getByRole('heading').textContent).toBe('The Explorer');
});

test('a late recommendation changes nothing any more', async () => {
  const body = { recommended_characters: [hypatia], user_profile_title: 'The Late' };
  await openScene(() => new Promise((resolve) => setTimeout(() => resolve({ body }), 6000)));
  expect(screen.queryByRole('heading')).toBeNull();
  await pass(5000);
  expect(shownGuides()).toEqual(BUILT_IN);
  await pass(2000);
  expect(shownGuides()).toEqual(BUILT_IN);
  expect(SETUP_STORY_PICK_CONTROLLER.getSetupChosenCharacter()).toBeUndefined();
});

test('recommended guides come under their own title, and the first of them counts as chosen', async () => {
  const body = { recommended_characters: [...useless, hypatia], user_profile_title: 'The Thinker' };
  await openScene(async () => ({ body }));
  expect(shownGuides()).toEqual(['Hypatia']);
  expect(screen.getByRole('heading').textContent).toBe('The Thinker');
  expect(SETUP_STORY_PICK_CONTROLLER.getSetupChosenCharacter()?.story_id).toBe(19);
});
