import { fireEvent, render, screen } from '@testing-library/react';

import { setOverlayController } from '@/foundation/controller-slots';
import { EMPTY_BOSS_BATTLE_RESULTS } from '@/foundation/placeholder-content';
import { fetchCurrentProfileInfo } from '@/store/profile/fetch-current-profile-info';
import { postLogoutAction } from '@/store/profile/profile-actions';
import { store } from '@/store/store';
import { pass } from '@/testing/clock-and-chance';
import { CURRENT_USER, fakeServer, READER, type Routes } from '@/testing/fake-server';
import { STORY } from '@/testing/stories';
import { WithStore } from '@/testing/with-store';

import { BossBattleResultsScene } from './boss-battle-results-scene';

jest.mock('@/ui/rive/rive-wrapper', () => ({ RiveWrapper: () => null }));

const FINISH = 'POST /v1/mp/finish_battle/';
const SAVE_WINS = 'PATCH /v1/user/7/';
const RESULT = 'POST /v1/story/3/boss_battle/result/';
const PROFILE = 'GET /v1/current/';

const showToast = jest.fn();
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Math, 'random').mockReturnValue(0);
  showToast.mockClear();
  setOverlayController({ showToast } as never);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

type Battle = {
  scores: [number, number];
  /** On the topic of the battle, which belongs to a story when absent. */
  wins?: number;
  isFromPath?: boolean;
  routes?: Routes;
  isLoggedIn?: boolean;
};

async function finish({ scores, wins, isFromPath = false, routes, isLoggedIn = true }: Battle) {
  const multiplayer_data = { ancient_rome: wins ?? 0, britain: 0, colonial_america: 0, united_states: 0 };
  const reader = { ...CURRENT_USER, multiplayer_data, language: 'en-US', country_code: 'US' };
  const accepted = () => ({});
  const server = fakeServer({
    ...READER,
    [PROFILE]: () => ({ body: reader }),
    [FINISH]: accepted,
    [RESULT]: accepted,
    ...routes,
  });
  if (isLoggedIn) await store.dispatch(fetchCurrentProfileInfo());
  else store.dispatch(postLogoutAction());
  await pass(0);
  server.requests.length = 0;

  const [playerScore, opponentScore] = scores;
  const moves = {
    closePage: jest.fn(),
    goBackToPreviousPage: jest.fn(),
    changeScene: jest.fn(),
    goBackToSearchOpponent: jest.fn(),
  };
  const isTopicBattle = wins !== undefined;
  render(
    <BossBattleResultsScene
      navigation={moves}
      storyData={{ story: STORY }}
      bossBattleData={{
        bossBattleQuizzes: [],
        bossBattleResults: { ...EMPTY_BOSS_BATTLE_RESULTS, playerScore, opponentScore },
        resetBossBattleResults: () => {},
      }}
      multiplayerData={isTopicBattle ? { ...moves, isFromBattleScene: true, selectedTopic: 'ancient-rome' } : undefined}
      pathData={{ isFromPath, path: isFromPath ? { id: 5, title: 'Egypt' } : undefined }}
      completionCallbacks={{ markStoryReadyForRating: () => {} }}
      changeScene={moves.changeScene}
      pauseStorySoundtrack={() => {}}
    />,
    { wrapper: WithStore },
  );
  await pass(50);
  const sent = server.requests.flatMap(({ name, body }) => (body ? [[name, JSON.parse(body)]] : []));
  return { server, moves, sent };
}

const countWins = (ancient_rome: number) => [
  SAVE_WINS,
  { multiplayer_data: expect.objectContaining({ ancient_rome }) },
];

test.each<[string, Battle, unknown[], string]>([
  ['a story, won', { scores: [2, 1] }, [[RESULT, { has_won: true }]], 'Continue'],
  [
    'a story in a path, won',
    { scores: [2, 1], isFromPath: true },
    [[RESULT, { has_won: true, path_id: 5 }]],
    'Continue',
  ],
  ['a story, lost', { scores: [1, 2] }, [], 'RETRY BATTLE'],
  ['a story, with a tie', { scores: [0, 0] }, [], 'RETRY BATTLE'],
  ['a topic, lost', { scores: [1, 2], wins: 4 }, [[FINISH, { has_won: false }]], 'Try Again'],
  ['a topic, won', { scores: [2, 1], wins: 1 }, [countWins(2), [FINISH, { has_won: true }]], 'Play Again'],
])('the result of %s is reported once', async (_case, battle, expected, button) => {
  const { sent } = await finish(battle);
  expect(sent).toHaveLength(expected.length);
  expect(sent).toEqual(expect.arrayContaining(expected));
  expect(screen.getByText(button)).toBeTruthy();
});

test.each([
  [0, 'First win on Ancient Rome! 🥉'],
  [1, undefined],
  [4, '5th victory on Ancient Rome! 🥈'],
  [9, 'Conquered Ancient Rome 10 times! 🥇'],
])('after %s wins on a topic, the next one is called: %s', async (wins, milestone) => {
  await finish({ scores: [2, 1], wins });
  expect(screen.queryByText(/Ancient Rome/)?.textContent).toBe(milestone);
});

test('the profile is loaded anew only when the win count is stored, or it would bring the old one back', async () => {
  const { server } = await finish({
    scores: [2, 1],
    wins: 3,
    routes: { [SAVE_WINS]: () => new Promise((resolve) => setTimeout(() => resolve({}), 1000)) },
  });
  expect([server.count(FINISH), server.count(PROFILE)]).toEqual([1, 1]); // once for the wins to count on from
  await pass(1000);
  expect(server.count(PROFILE)).toBe(2);
});

const refused = () => ({ status: 500 });

test.each<[string, Battle, number]>([
  ['a reader hears once of a result', { scores: [2, 1], routes: { [RESULT]: refused } }, 1],
  ['nobody else hears of a result', { scores: [2, 1], routes: { [RESULT]: refused }, isLoggedIn: false }, 0],
  ['a reader hears once of a win', { scores: [2, 1], wins: 0, routes: { [SAVE_WINS]: refused } }, 1],
  [
    'a reader hears once of a win and the battle',
    { scores: [2, 1], wins: 0, routes: { [SAVE_WINS]: refused, [FINISH]: refused } },
    1,
  ],
])('%s that the server refuses', async (_case, battle, toasts) => {
  await finish(battle);
  expect(showToast).toHaveBeenCalledTimes(toasts);
});

test('of several quick presses, only the first one leads on', async () => {
  const { moves } = await finish({ scores: [2, 1], wins: 1 });
  const again = screen.getByText('Play Again');
  fireEvent.click(again);
  fireEvent.click(again);
  fireEvent.click(screen.getByLabelText('Close'));
  await pass(500);
  expect(moves.closePage).toHaveBeenCalledTimes(1);
});
