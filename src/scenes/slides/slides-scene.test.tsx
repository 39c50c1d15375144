import type { Slide } from '@corvane/contract/slide';
import { fireEvent, screen } from '@testing-library/react';

import { SceneAudioContext } from '@/audio/scene/scene-audio-context';
import { buildAudioMap } from '@/audio/scene/modern-narration';
import { ModernSlideAudioController } from '@/audio/scene/modern-slide-audio-controller';
import { EMPTY_CHAPTER } from '@/foundation/placeholder-content';
import { pass } from '@/testing/clock-and-chance';
import { fakeAnimation } from '@/testing/fake-animation';
import { fakeServer } from '@/testing/fake-server';
import { soundCard } from '@/testing/sound-card';
import { STORY } from '@/testing/stories';
import { renderWithStore } from '@/testing/with-store';

import { SlidesSceneWrapper } from './slides-scene-wrapper';

jest.mock('@corvane/platform/window-size', () => {
  const getSize = () => ({ width: 390, height: 844 });
  return { getWindowSize: getSize, getScreenSize: getSize };
});

jest.mock('@corvane/platform/lottie', () => ({ LottieView: () => null }));

jest.mock('@corvane/platform/rive', () => jest.requireActual('@/testing/fake-animation'));

const content = (title: string) => ({ title, description_html: `<p>${title}</p>` });
const deep_dive = { title: 'Her nose', description_html: '<p>It was longer.</p>', narration_url: 'voice.m4a' };
const SLIDES: Slide[] = [
  {
    id: 1,
    type: 'illustration',
    narration_url: 'voice.m4a',
    data: {
      contents: [{ ...content('A Girl'), deep_dive }, { ...content('A Queen'), deep_dive }, content('A Legend')],
    },
  },
  { id: 2, type: 'poll', data: { title: 'Was she right?', answers: [{ title: 'Yes', vote_percentage: 60 }] } },
  { id: 3, type: 'recap', data: { items: [{ description_html: 'She ruled.' }] } },
];
const VOICE = 3000;
const VOICE_DELAY = 1000;

let audio: ModernSlideAudioController;

beforeEach(() => {
  jest.useFakeTimers();
  soundCard.durations = { 'voice.m4a': VOICE / 1000 };
  audio = new ModernSlideAudioController();
  const metadata = { title: '', artist: '', artworkUrl: '' };
  audio.loadNarration({ type: 'modern', audioMap: buildAudioMap(SLIDES), metadata, trackKey: '5' });
});
afterEach(() => {
  audio.resetNarration(); // its player would stand still on the clock of the next test
  audio.dispose();
  jest.useRealTimers();
});

type Start = { slides?: Slide[]; initialSlide?: number; isFromPath?: boolean };

function start({ slides = SLIDES, initialSlide, isFromPath = false }: Start = {}) {
  const server = fakeServer({ 'POST /v1/chapter/5/progress/': () => ({}) });
  const moveToNextScene = jest.fn();
  const goBack = jest.fn();
  renderWithStore(
    <SceneAudioContext value={audio}>
      <SlidesSceneWrapper
        navigation={{ moveToNextScene, goBack, closePage: () => {} }}
        storyData={{ story: STORY, currentChapter: { ...EMPTY_CHAPTER, id: 5, title: 'Cleopatra', slides } }}
        soundControls={{ showSoundSettings: () => {} }}
        mediaRefs={{ checkedRiveResourcesRef: { current: new Map() } }}
        sceneState={{ currentScene: { index: 2, scene: 'slides', initialSlide } }}
        pathData={{ isFromPath, path: isFromPath ? { id: 7, title: 'Rome' } : undefined }}
        completionCallbacks={{ prefetchQuizPhotos: () => {} }}
      />
    </SceneAudioContext>,
    { isLoggedIn: true },
  );
  return { moveToNextScene, goBack, reports: () => server.requests.map(({ body }) => body && JSON.parse(body)) };
}

/** In small steps, each with its renders, as on a real clock. */
async function wait(milliseconds: number) {
  for (let left = milliseconds; left > 0; left -= 50) await pass(50);
}

async function press(...labels: string[]) {
  for (const label of labels) fireEvent.click(screen.getAllByLabelText(label).slice(-1)[0]);
  await wait(150);
}

/** Of the slide on screen; one that is leaving, and a closed deep dive, are there as well. */
const getHeading = () =>
  screen.getAllByRole('heading', { hidden: true }).find((heading) => !heading.closest('[aria-hidden="true"]'))
    ?.textContent;

test('each slide is reported once, when it is left', async () => {
  const { moveToNextScene, reports } = start();
  await wait(100);
  for (const title of ['A Girl', 'A Queen', 'A Legend']) {
    expect([getHeading(), reports()]).toEqual([title, []]);
    await press('CONTINUE', 'CONTINUE'); // an impatient reader
    await wait(700);
  }
  expect(reports()).toEqual([{ slide: 0 }]);
  await press('Yes');
  await wait(1000);
  await press('CONTINUE');
  await wait(700);
  expect(moveToNextScene).not.toHaveBeenCalled();
  await press('GO TO QUIZ');
  expect(moveToNextScene).toHaveBeenCalledTimes(1);
  expect(reports()).toEqual([{ slide: 0 }, { slide: 1 }, { slide: 2 }]);
});

test('from a path, the last slide is reported when it shows, and leads back', async () => {
  const { moveToNextScene, goBack, reports } = start({ initialSlide: 1, isFromPath: true });
  await wait(100);
  await press('Yes');
  await wait(1000);
  await press('CONTINUE');
  await wait(700);
  const expected = [
    { slide: 1, path_id: 7 },
    { slide: 2, path_id: 7 },
  ];
  expect(reports()).toEqual(expected);
  expect(screen.queryByLabelText('Close')).toBeNull();
  await press('RETURN TO PATH');
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(moveToNextScene).not.toHaveBeenCalled();
  expect(reports()).toEqual(expected);
});

test('an animation that plays its end holds the reader until it is over', async () => {
  const contents = [content('A Girl'), content('A Queen')];
  start({ slides: [{ id: 1, type: 'illustration', animation_url: 'girl.riv', data: { contents } }, SLIDES[2]] });
  await wait(100);
  await press('CONTINUE');
  await wait(700);
  fakeAnimation.report('exit_animation');
  await press('CONTINUE', 'Back');
  await wait(700);
  expect(getHeading()).toBe('A Queen');
  fakeAnimation.report('ExitState');
  await wait(100);
  expect(getHeading()).toBe('Cleopatra');
});

test('a video that cannot play lets the reader pass', async () => {
  start({ slides: [{ id: 1, type: 'video' }, SLIDES[2]] });
  await press('Continue');
  expect(getHeading()).toBe('Cleopatra');
});

describe('when the voice has ended', () => {
  test('the next content follows after two seconds, and the last one counts down first', async () => {
    start();
    await wait(VOICE_DELAY + VOICE + 1900);
    expect(getHeading()).toBe('A Girl');
    await wait(400);
    expect(getHeading()).toBe('A Queen');

    await wait(700);
    await press('CONTINUE');
    await wait(VOICE_DELAY + VOICE + 3500);
    expect(screen.getByText('IN 3')).toBeTruthy();
    await wait(3000);
    expect(getHeading()).toBe('Was she right?');
  });

  test('a reader who goes back in the meantime stays there', async () => {
    start();
    await press('CONTINUE');
    await wait(VOICE_DELAY + VOICE + 1000);
    await press('Back');
    await wait(2500);
    expect(getHeading()).toBe('A Girl');
  });

  test('nothing moves on behind the question whether to leave', async () => {
    const { moveToNextScene } = start({
      slides: [{ id: 1, type: 'illustration', data: { contents: [content('A Girl')] } }],
    });
    await wait(VOICE_DELAY + 500);
    await press('Close');
    await wait(VOICE + 10_000);
    expect(moveToNextScene).not.toHaveBeenCalled();
  });

  test('a stopped countdown stays stopped', async () => {
    start();
    await press('CONTINUE');
    await wait(700);
    await press('CONTINUE');
    await wait(VOICE_DELAY + VOICE + 3500);
    await press('Stay here');
    await wait(10_000);
    expect(getHeading()).toBe('A Legend');
    expect(screen.queryByText(/^IN/)).toBeNull();
  });
});

test('a deep dive that is open when its voice ends closes with its content', async () => {
  start();
  await press('Deep dive');
  await wait(500);
  expect(screen.getByLabelText('Close the deep dive')).toBeTruthy();
  await wait(VOICE + 2500);
  expect(getHeading()).toBe('A Queen');
  expect(screen.getByLabelText('Deep dive')).toBeTruthy();
});

test('a deep dive that was closed stays silent when the reader comes back to the app', async () => {
  start();
  await press('Deep dive');
  await wait(500);
  expect(audio.isNarrationPlaying()).toBe(true);
  await press('Close the deep dive');
  audio.onAppPlaybackLocationChanged('background');
  audio.onAppPlaybackLocationChanged('foreground');
  await wait(300);
  expect(audio.isNarrationPlaying()).toBe(false);
});

test.each([
  [undefined, 'A Girl'],
  [1, 'Was she right?'],
  [3, 'Cleopatra'], // read to the end already
  [99, 'Cleopatra'],
])('starting at slide %s shows "%s"', async (initialSlide, heading) => {
  start({ initialSlide });
  await wait(100);
  expect(getHeading()).toBe(heading);
});
