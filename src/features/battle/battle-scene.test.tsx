import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { router } from 'expo-router';
import { createRef, useEffect } from 'react';

import { navigateToPage } from '@/navigation/page-navigation';
import { markTopicForAnimation } from '@/store/battle-slice';
import { fetchCurrentProfileInfo } from '@/store/profile/fetch-current-profile-info';
import { updateOnboardingTooltipAction } from '@/store/profile/profile-actions';
import { store } from '@/store/store';
import { MOCK_BATTLE_RESPONSE } from '@/testing/battles';
import { CURRENT_USER, fakeServer, READER, type Routes } from '@/testing/fake-server';
import { go, openHome, wait } from '@/testing/open-pages';
import { soundCard } from '@/testing/sound-card';
import { WithStore } from '@/testing/with-store';
import type { RootSceneHandle } from '@/ui/root-tabs/root-scene-handle';

import { BattleScene } from './battle-scene';
import type { MultiplayerBattlePageProps } from './page/multiplayer-battle-flow-provider';
import { MultiplayerBattlePageWrapper } from './page/multiplayer-battle-page';

jest.mock('@corvane/platform/lottie', () => ({ LottieView: () => null }));
jest.mock('@/ui/rive/rive-wrapper', () => ({ RiveWrapper: () => null }));
jest.mock('@/ui/sheet/scene-sheet', () => ({ SceneSheet: () => null }));

const START = 'POST /v1/mp/start_battle/';
const LONGEST_WAIT = 5000;

const tab = createRef<RootSceneHandle>();
const MainScreen = () => (
  <WithStore>
    <BattleScene ref={tab} isTabFocused />
  </WithStore>
);

const battle = {} as MultiplayerBattlePageProps;
function BattlePage(props: MultiplayerBattlePageProps) {
  useEffect(() => void Object.assign(battle, props), [props]);
  return <p data-testid="battle">{props.selectedTopic}</p>;
}

async function openTab(routes: Routes = {}, Page: typeof BattlePage = BattlePage) {
  const server = fakeServer({ ...READER, [START]: () => ({ body: MOCK_BATTLE_RESPONSE }), ...routes });
  await store.dispatch(fetchCurrentProfileInfo());
  await openHome({ 'bv.RootPage': MainScreen, 'bv.MultiplayerBattlePage': Page });
  await go(() => navigateToPage({ pageName: 'bv.RootPage' }));
  return server;
}

const press = (name: string | RegExp) => act(async () => void fireEvent.click(screen.getByLabelText(name)));
const pick = async (name: RegExp) => {
  await press(name);
  await wait(200);
};
const getBattles = () => screen.queryAllByTestId('battle').map(({ textContent }) => textContent);
const getTab = () => {
  if (screen.queryByText('SEARCHING...')) return 'searching';
  return screen.queryByText('Failed to find opponent') ? 'failed' : 'topics';
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Math, 'random').mockReturnValue(0.999);
});
afterEach(() => {
  cleanup();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const slowly = (seconds: number) => async () => {
  await new Promise((resolve) => setTimeout(resolve, 1000 * seconds));
  return { body: MOCK_BATTLE_RESPONSE };
};

type Case = { routes?: Routes; steps: () => Promise<void>; requests: number; battles: string[]; shows: string };

test.each<[name: string, expected: Case]>([
  ['undisturbed', { steps: async () => {}, requests: 1, battles: ['britain'], shows: 'searching' }],
  [
    'ended with the back button',
    {
      steps: async () => act(() => void fireEvent.keyDown(document, { key: 'Escape' })),
      requests: 0,
      battles: [],
      shows: 'topics',
    },
  ],
  ['closed in the wait', { steps: () => press('Close'), requests: 0, battles: [], shows: 'topics' }],
  [
    'closed during the request, and followed by another',
    {
      routes: { [START]: slowly(4) },
      async steps() {
        await wait(LONGEST_WAIT);
        await press('Close');
        await pick(/Ancient Rome/);
        await wait(LONGEST_WAIT);
      },
      requests: 2,
      battles: ['ancient-rome'],
      shows: 'searching',
    },
  ],
  [
    'left for another tab',
    { steps: async () => act(() => tab.current?.onSceneExited?.()), requests: 0, battles: [], shows: 'topics' },
  ],
  [
    'covered by another page',
    { steps: () => go(() => router.push('/user-page')), requests: 0, battles: [], shows: 'topics' },
  ],
  [
    'refused',
    { routes: { [START]: () => ({ status: 503 }) }, steps: async () => {}, requests: 1, battles: [], shows: 'failed' },
  ],
  [
    'answered without a question that the app knows',
    {
      routes: {
        [START]: () => ({ body: { ...MOCK_BATTLE_RESPONSE, quizzes: [{ id: 1, type: 'crossword', title: '' }] } }),
      },
      steps: async () => {},
      requests: 1,
      battles: [],
      shows: 'failed',
    },
  ],
])('a search that is %s', async (_name, { routes, steps, requests, battles, shows }) => {
  const server = await openTab(routes);
  await pick(/Britain/);
  expect(getTab()).toBe('searching');
  await steps();
  await wait(LONGEST_WAIT);
  expect([server.count(START), getBattles(), getTab()]).toEqual([requests, battles, shows]);
});

test('two cards that are pressed at once start one search', async () => {
  const server = await openTab();
  await act(async () => {
    for (const name of [/Britain/, /Ancient Rome/]) fireEvent.click(screen.getByLabelText(name));
  });
  await wait(2 * LONGEST_WAIT);
  expect([server.count(START), getBattles()]).toEqual([1, ['britain']]);
});

test('another battle on the same topic is looked for once, and only while somebody waits for it', async () => {
  const server = await openTab();
  await pick(/Britain/);
  await wait(LONGEST_WAIT);
  const playAgain = () =>
    go(() => {
      battle.goBackToSearchOpponent?.();
      router.back();
    });
  await playAgain();
  expect([getBattles(), getTab()]).toEqual([[], 'searching']);
  await wait(LONGEST_WAIT);
  expect([server.count(START), getBattles()]).toEqual([2, ['britain']]);

  act(() => battle.goBackToSearchOpponent?.());
  act(() => router.back());
  await press('Close');
  await wait(2 * LONGEST_WAIT);
  expect([server.count(START), getBattles(), getTab()]).toEqual([2, [], 'topics']);
});

test.each([
  ['the introduction', 2, '', 0],
  ['the match', 12, 'A?', 0],
  ['the results', 70, 'Review answers', 1],
])('the system’s back button leads from %s to the topics, and to silence', async (_scene, seconds, text, reports) => {
  soundCard.durations = { 1: 1 }; // packaged sounds, which all have this name here, are short
  const server = await openTab({}, (props) => (
    <WithStore>
      <MultiplayerBattlePageWrapper {...props} />
    </WithStore>
  ));
  store.dispatch(updateOnboardingTooltipAction({ onboardingTooltips: { bossBattleOnboarding: false } }));
  await pick(/Britain/);
  await wait(LONGEST_WAIT + 1000 * seconds);
  expect(screen.getByTestId('bv.MultiplayerBattlePage').textContent).toContain(text);
  expect(soundCard.listen()).not.toEqual([]);

  await go(() => router.back());
  soundCard.listen();
  expect([screen.queryByTestId('bv.MultiplayerBattlePage'), getTab()]).toEqual([null, 'topics']);
  await wait(2 * LONGEST_WAIT);
  expect(soundCard.listen()).toEqual([]);
  expect([server.count(START), server.count('POST /v1/mp/finish_battle/')]).toEqual([1, reports]);
});

test('wins in a row count up once, from the number before the first; one that wasn’t stored does nothing', async () => {
  const multiplayer_data = { ancient_rome: 3, britain: 4, colonial_america: 0, united_states: 0 };
  store.dispatch(markTopicForAnimation({ topicId: 'ancient-rome', previousWinsCount: 1 }));
  store.dispatch(markTopicForAnimation({ topicId: 'ancient-rome', previousWinsCount: 2 }));
  store.dispatch(markTopicForAnimation({ topicId: 'britain', previousWinsCount: 4 }));
  await openTab({ 'GET /v1/current/': () => ({ body: { ...CURRENT_USER, multiplayer_data } }) });
  const getWins = () => ['Ancient Rome', 'Britain'].map((topic) => screen.getByLabelText(RegExp(topic)).textContent);
  expect(getWins()).toEqual(['Ancient Rome1', 'Britain4']);
  await wait(1600);
  expect(getWins()).toEqual(['Ancient Rome3', 'Britain4']);
  await wait(8000);
  expect(store.getState().battle.topicsPendingAnimation).toEqual({ britain: true });
});
