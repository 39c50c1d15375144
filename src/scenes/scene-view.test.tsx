import { fireEvent, screen } from '@testing-library/react';

import { LegacyChapterAudioController } from '@/audio/scene/legacy-chapter-audio-controller';
import { SceneAudioContext } from '@/audio/scene/scene-audio-context';
import { EMPTY_BOSS_BATTLE_RESULTS } from '@/foundation/placeholder-content';
import { pass } from '@/testing/clock-and-chance';
import { STORY } from '@/testing/stories';
import { renderWithStore } from '@/testing/with-store';

import { SceneView } from './scene-view';
import { EMPTY_FLOW } from './shared/scene-flow';

jest.mock('@corvane/platform/lottie', () => ({ LottieView: () => null }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

type Moves = { changeScene: () => void; closePage: () => void };

const won = { ...EMPTY_FLOW, story: STORY, bossBattleResults: { ...EMPTY_BOSS_BATTLE_RESULTS, playerScore: 100 } };

const BattleResults = (moves: Moves) => (
  <SceneAudioContext value={new LegacyChapterAudioController()}>
    <SceneView scene={{ index: 2, scene: 'boss-battle-results' }} flow={{ ...won, ...moves }} />
  </SceneAudioContext>
);

test.each([
  ['wins the character', true, 'changeScene'],
  ['leaves without an account', false, 'closePage'],
] as const)('after a battle, a reader %s', async (_case, isLoggedIn, expected) => {
  const moves = { changeScene: jest.fn(), closePage: jest.fn() };
  renderWithStore(<BattleResults {...moves} />, { isLoggedIn });
  fireEvent.click(screen.getByText('Continue'));
  await pass(150);
  expect(Object.entries(moves).flatMap(([name, { mock }]) => (mock.calls.length ? name : []))).toEqual([expected]);
});
