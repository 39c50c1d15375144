import type { Slide } from '@corvane/contract/slide';
import type { Story } from '@corvane/contract/story';
import { act, fireEvent, renderHook, screen } from '@testing-library/react';

import { useTrackPlayerProgressTracking } from '@/audio/narration/use-track-player-progress-tracking';
import { TRACK_PLAYER_SOUND_SESSION_STATE_CONTROLLER as session } from '@/audio/narration/narration-session';
import { EMPTY_CHAPTER } from '@/foundation/placeholder-content';
import * as openers from '@/navigation/page-openers';
import { pass } from '@/testing/clock-and-chance';
import { fakeAnimation } from '@/testing/fake-animation';
import { soundCard } from '@/testing/sound-card';
import { STORY } from '@/testing/stories';
import { renderWithStore } from '@/testing/with-store';

import { DemoStoryPageWrapper } from './demo-story-page';

jest.mock('@corvane/platform/window-size', () => {
  const getSize = () => ({ width: 390, height: 844 });
  return { getWindowSize: getSize, getScreenSize: getSize };
});
jest.mock('@corvane/platform/lottie', () => ({ LottieView: () => null }));
jest.mock('@corvane/platform/rive', () => jest.requireActual('@/testing/fake-animation'));

const illustrate = (id: number, ...titles: string[]): Slide => ({
  id,
  type: 'illustration',
  animation_url: `${id}.riv`,
  data: { contents: titles.map((title) => ({ title, description_html: `<p>${title}</p>` })) },
});
const answer = { title: 'Walk out', post_description: 'So did she.' };
const SLIDES: Slide[] = [
  illustrate(1, 'A1', 'A2'),
  illustrate(2, 'B1', 'B2'),
  { id: 3, type: 'binary-choice', data: { title: 'C', answers: [answer, { ...answer, title: 'Stay' }] } },
  illustrate(4, 'D1', 'D2'),
];
const DEMO: Story = {
  ...STORY,
  id: 45,
  soundtrack_url: 'music',
  chapters: [{ ...EMPTY_CHAPTER, id: 5, slides: SLIDES }],
};

/** Two seconds each. */
const MARKS = ['slide_1_0', 'slide_1_1', 'slide_2_0', 'slide_2_1', 'slide_3', 'slide_4_0', 'slide_4_1'];
const marks = MARKS.map((value, index) => ({ value, time: index * 2000 }));
let sendNarration: () => void;
let stopWatch: () => void;

beforeEach(() => {
  jest.useFakeTimers();
  fakeAnimation.triggerInput.mockClear();
  soundCard.heard = [];
  soundCard.durations = { 'voice.m4a': 14 };
  globalThis.fetch = () =>
    new Promise((resolve) => {
      sendNarration = () => resolve({ ok: true, json: async () => ({ url: 'voice.m4a', marks }) } as Response);
    });
  stopWatch = renderHook(useTrackPlayerProgressTracking).unmount;
});
afterEach(() => {
  stopWatch();
  session.resetPlayer();
  jest.useRealTimers();
});

/** In small steps, each with its renders, as on a real clock. */
async function wait(milliseconds: number) {
  for (let left = milliseconds; left > 0; left -= 50) await pass(50);
}

async function start({ withVoice = false } = {}) {
  const onPageClose = jest.fn();
  renderWithStore(<DemoStoryPageWrapper story={DEMO} onPageClose={onPageClose} />);
  if (withVoice) sendNarration();
  await wait(100);
  return { onPageClose };
}

async function press(label: string) {
  fireEvent.click(screen.getAllByLabelText(label).slice(-1)[0]);
  await wait(700);
}

const getHeading = () =>
  screen.getAllByRole('heading', { hidden: true }).find((heading) => !heading.closest('[aria-hidden="true"]'))
    ?.textContent;
const getStep = () => Number(screen.getByRole('progressbar', { hidden: true }).getAttribute('aria-valuenow')) - 1;
const listenToVoice = () => soundCard.listen().filter((sound) => sound.startsWith('voice'));

test('each step counts once on the way forward, and is taken back on the way home', async () => {
  await start();
  const places = [[getHeading(), getStep()]];
  const note = () => void places.push([getHeading(), getStep()]);
  for (const button of ['CONTINUE', 'CONTINUE', 'CONTINUE', 'CONTINUE', 'Stay', 'CONTINUE', 'CONTINUE']) {
    await press(button);
    note();
  }
  expect(places).toEqual([
    ['A1', 0],
    ['A2', 1],
    ['B1', 2],
    ['B2', 3],
    ['C', 4],
    ['C', 5],
    ['D1', 5],
    ['D2', 6],
  ]);
  places.length = 0;
  for (let left = 6; left > 0 && getStep() > 0; left--) {
    await press('Back');
    note();
  }
  expect(places).toEqual([
    ['D1', 5],
    ['C', 4],
    ['B1', 2],
    ['A1', 0],
  ]);
});

describe('the last picture', () => {
  async function goToLastStep() {
    await start();
    for (const button of ['CONTINUE', 'CONTINUE', 'CONTINUE', 'CONTINUE', 'Stay', 'CONTINUE', 'CONTINUE'])
      await press(button);
    fakeAnimation.triggerInput.mockClear();
  }

  test('plays its end before the slides end, whether or not a countdown was about to do so', async () => {
    await goToLastStep();
    fakeAnimation.report('content_1');
    sendNarration();
    await wait(2000 + 2500);
    expect(screen.getByText('IN 1')).toBeTruthy();
    await press('CONTINUE');
    await wait(3000);
    expect([getHeading(), fakeAnimation.triggerInput.mock.calls]).toEqual(['D2', [['trigger_next']]]);
    fakeAnimation.report('exit_animation');
    fakeAnimation.report('ExitState');
    fakeAnimation.report('ExitState');
    await wait(1500);
    expect(screen.getByText('You did it!')).toBeTruthy();
    expect(soundCard.held().filter((source) => typeof source === 'string')).toEqual([]); // of voice and music
  });

  test('counts nothing down while it plays its end, though the voice ends meanwhile', async () => {
    await goToLastStep();
    fakeAnimation.report('content_1');
    sendNarration();
    await wait(1000);
    await press('CONTINUE');
    fakeAnimation.report('exit_animation');
    await wait(2000);
    expect(screen.queryByText(/^IN/)).toBeNull();
  });

  test('holds nobody up when it can say nothing, and a second tap leaves no scene unseen', async () => {
    await goToLastStep();
    await press('CONTINUE');
    await wait(1500);
    expect(screen.getByText('You did it!')).toBeTruthy();
    await press('CONTINUE');
    expect(screen.queryByLabelText('CONTINUE')).toBeNull();
    await wait(1500);
    expect(screen.getByLabelText('CONTINUE')).toBeTruthy();
  });
});

describe('the voice', () => {
  /** What the question whether to skip tells the page. */
  function getQuestion() {
    const { props, onPageClose } = askToSkip.mock.calls[0][0] ?? {};
    return { appear: () => act(() => props?.onComponentAppear?.()), close: () => act(() => onPageClose?.()) };
  }
  const askToSkip = jest.spyOn(openers, 'navigateToAlertPage').mockResolvedValue(undefined);
  beforeEach(() => askToSkip.mockClear());

  test('of the newest step is heard when the narration comes late', async () => {
    await start();
    await press('CONTINUE');
    await press('CONTINUE');
    expect(listenToVoice()).toEqual([]);
    sendNarration();
    await wait(1500);
    expect(listenToVoice()[0]).toMatch(/^voice.m4a 4.0-/);
  });

  test('turns the pages by itself, and waits at a choice', async () => {
    await start({ withVoice: true });
    await wait(25_000);
    expect(getHeading()).toBe('C');
  });

  test('waits beneath the question whether to skip, also while it loads; the music plays on', async () => {
    await start();
    await press('Skip');
    getQuestion().appear();
    sendNarration();
    await wait(3000);
    expect(soundCard.listen()).toEqual([expect.stringMatching(/^music/)]);
    getQuestion().close();
    await wait(1000);
    expect(listenToVoice()[0]).toMatch(/^voice.m4a 0.0-/);
  });

  test.each([
    ['a question', () => getQuestion().appear(), () => getQuestion().close()],
    [
      'the app was away',
      () => act(() => session.changePlayerPlaybackLocation('background')),
      () => act(() => session.changePlayerPlaybackLocation('foreground')),
    ],
  ])('that has ended says nothing more after %s, and a countdown has stopped', async (_case, leave, comeBack) => {
    await start({ withVoice: true });
    await press('CONTINUE');
    await press('Skip');
    await wait(2500); // the last content of its slide counts down
    expect(screen.getByText(/^IN/)).toBeTruthy();
    soundCard.listen();
    leave();
    await wait(5000);
    comeBack();
    await wait(3000);
    expect([getHeading(), listenToVoice()]).toEqual(['A2', []]);
  });
});
