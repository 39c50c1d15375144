import type { UpcomingStoryVote } from '@corvane/contract/vote';
import { cleanup, fireEvent, screen } from '@testing-library/react';
import 'react-native-reanimated'; // before the clock is a fake: it brings frames of its own

import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { setOverlayController } from '@/foundation/controller-slots';
import { keepOrder, pass } from '@/testing/clock-and-chance';
import { fakeAnimation } from '@/testing/fake-animation';
import { fakeServer } from '@/testing/fake-server';
import { createCharacter } from '@/testing/stories';
import { renderWithStore } from '@/testing/with-store';

import { VoteNextStoryPage } from './vote-next-story-page';

jest.mock('expo-router', () => jest.requireActual('@/testing/page-focus'));
jest.mock('@/ui/use-close-page', () => ({ useClosePage: () => ({}) }));
jest.mock('@corvane/platform/window-size', () => {
  const getSize = () => ({ width: 390, height: 844 });
  return { getWindowSize: getSize, getScreenSize: getSize };
});
jest.mock('@corvane/platform/lottie', () => ({ LottieView: () => null }));
jest.mock('@corvane/platform/rive', () => jest.requireActual('@/testing/fake-animation'));
jest.mock('./character-info-bottom-sheet', () => ({ CharacterInfoBottomSheet: () => null })); // needs a layout

const createVote = (...names: (string | undefined)[]): UpcomingStoryVote => ({
  upcoming_story_vote: {
    label: 'Who is next?',
    end_date: '2027-01-31',
    choices: names.map((name, index) => ({
      id: index + 1,
      votes: 2,
      upcoming_story: { title: `Story ${index + 1}`, main_character: name ? createCharacter(index, name) : undefined },
    })),
  },
});

const heard: string[] = [];
const showToast = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  keepOrder();
  heard.length = 0;
  showToast.mockClear();
  setOverlayController({ showToast, dismissOverlay() {} } as never);
  const sounds = SoundsAndSoundtracks.getInstance();
  for (const name of ['InkStamp', 'CastVote', 'CurtainClose', 'CurtainOpen'] as const) {
    jest.spyOn(sounds, `play${name}Sound`).mockImplementation(async () => void heard.push(name));
  }
});
afterEach(() => {
  cleanup();
  jest.useRealTimers();
});

async function openVote(vote: UpcomingStoryVote, { status = 200 } = {}) {
  const { requests } = fakeServer({
    'GET /v1/upcoming_story_vote/5/': () => ({ body: vote }),
    'POST /v1/upcoming_story_vote/vote/': () => ({ status }),
  });
  renderWithStore(<VoteNextStoryPage voteId={5} />);
  await pass(1000);
  return {
    getVotes: () =>
      requests.flatMap(({ method, body }) =>
        method === 'POST' && body ? JSON.parse(body).upcoming_story_vote_choice_id : [],
      ),
  };
}

/** Passes over the many frames of what moves. */
async function watch(milliseconds: number) {
  for (let left = milliseconds; left > 0; left -= 100) await pass(100);
}

async function press(element: HTMLElement) {
  fireEvent.click(element);
  await watch(100);
}
const pressEntry = (name: string) => press(screen.getByRole('radio', { name: new RegExp(name) }));
const pressButton = (name: string) => press(screen.getByRole('button', { name }));

test.each<[string, () => unknown]>([
  ['taps another name', () => pressEntry('Bede')],
  ['taps another figure', () => press(screen.getByTestId('vote-column-3'))],
  ['asks who they are', () => pressButton('Who are they?')],
  ['taps the box again', () => pressButton('SUBMIT VOTE')],
  ['leaves the page', cleanup],
])('the vote goes once to the name on the ballot, though the reader then %s', async (_case, disturb) => {
  const { getVotes } = await openVote(createVote('Ada', 'Bede', 'Cato'));
  await pressEntry('Bede');
  await pressEntry('Cato'); // too soon after the first
  await watch(1000);
  await pressEntry('Ada');
  await pressButton('SUBMIT VOTE');
  expect([getVotes(), heard.splice(0)]).toEqual([[], ['InkStamp', 'InkStamp', 'CastVote']]);

  await disturb();
  await watch(3000);
  expect([getVotes(), heard]).toEqual([[1], disturb === cleanup ? [] : ['CurtainClose']]);
});

async function castFor(name: string) {
  await pressEntry(name);
  await pressButton('SUBMIT VOTE');
  await watch(2500);
}

test('the curtains fall, and rise on the standings', async () => {
  await openVote(createVote('Ada', 'Bede', 'Cato'));
  await castFor('Cato');
  expect(screen.queryByText('Current standings')).toBeNull();
  fakeAnimation.report('curtains_closed');
  screen.getByText('Current standings');
  screen.getByText(/Your vote has been counted. We'll announce the winner on January 31./);
  expect(screen.getAllByRole('listitem').map(({ textContent }) => textContent)).toEqual([
    '1Cato43%',
    '2Ada28%',
    '3Bede29%',
  ]);
  screen.getByAltText('your choice');
  await watch(500);
  expect(heard).toEqual(['InkStamp', 'CastVote', 'CurtainClose', 'CurtainOpen']);
});

test.each([
  ['without an animation', []],
  ['with one that stops halfway', ['curtains_closed']],
])('the standings show %s, too', async (_case, events) => {
  await openVote(createVote('Ada', 'Bede'));
  await castFor('Ada');
  events.forEach((event) => fakeAnimation.report(event));
  await watch(4500);
  screen.getByText('Current standings');
  expect(screen.queryByTestId('animation')).toBeNull();
});

test('a refused vote is not called counted', async () => {
  const { getVotes } = await openVote(createVote('Ada', 'Bede'), { status: 400 });
  await castFor('Ada');
  await watch(4500);
  screen.getByText(/^We'll announce/);
  expect([screen.queryByText(/counted/), screen.queryByAltText('your choice')]).toEqual([null, null]);
  expect([getVotes(), showToast.mock.calls.length]).toEqual([[1], 1]);
});

test.each([
  [['Ada', 'Bede'], { 1: 0, 2: 1 }],
  [['Ada', 'Bede', 'Cato', 'Dido'], { 1: 0, 2: 1, 3: 2, 4: 2 }],
  [['Ada', undefined, 'Cato'], { 1: 0, 3: 2 }],
])('a tap on a figure is a tap on the name: %p', async (names, thirds) => {
  await openVote(createVote(...names));
  const columns = screen.getAllByTestId(/^vote-column-/).map((column) => {
    const left = Number.parseFloat(column.parentElement?.style.left ?? '');
    return [column.dataset.testid?.split('-').at(-1), left / 130];
  });
  expect(Object.fromEntries(columns)).toEqual(thirds);
  await press(screen.getByTestId(`vote-column-${Object.keys(thirds).at(-1)}`));
  expect(screen.getAllByRole('radio').at(-1)?.getAttribute('aria-checked')).toBe('true');
});
