import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { router } from 'expo-router';

import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { setOverlayController } from '@/foundation/controller-slots';
import { navigateToPathPage, navigateToRateStoryDrawer } from '@/navigation/navigation';
import {
  incrementPathChapterProgress,
  incrementPathStoryProgress,
  markPathChapterSlidesCompleted,
} from '@/store/paths/paths-slice';
import { store } from '@/store/store';
import { finishBossBattle } from '@/store/stories/story-thunks';
import { pass } from '@/testing/clock-and-chance';
import { fakeServer } from '@/testing/fake-server';
import { getPlainPages, go, openHome, wait } from '@/testing/open-pages';
import { createStory } from '@/testing/stories';
import { WithStore } from '@/testing/with-store';

import { MOCK_PATH } from './data/mock-path';
import { PathPage } from './path-page';

jest.mock('@corvane/platform/lottie', () => ({ LottieView: () => null }));

// The path scrolls only once it knows how high its overview is.
beforeAll(() => void jest.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(600));
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  cleanup();
  jest.useRealTimers();
});

const done = { completed: true, completed_slides: true, last_slide: 8 };
const first = createStory(3, { chapters: 1 });
const second = { ...createStory(4, { chapters: 1 }), chapters: [{ ...first.chapters[0], id: 9, title: 'Next' }] };
const path = {
  ...MOCK_PATH,
  id: 1,
  stories: [first, second],
  cutscenes: [{ id: 5, title: 'Between', video_url: 'film.mp4' }],
  nodes: [
    { id: 1, type: 'story', order: 0, story_id: 3, cutscene_id: null },
    { id: 2, type: 'cutscene', order: 1, story_id: null, cutscene_id: 5 },
    { id: 3, type: 'story', order: 2, story_id: 4, cutscene_id: null },
  ],
  my_progress: {
    ...MOCK_PATH.my_progress,
    started: true,
    completed: false,
    stories: { 3: { completed: false, completed_chapters: true, chapters: { 1: done } } },
  },
};

/** Fills with the sounds of the path as they are played. */
function listenToPath() {
  const heard: string[] = [];
  const sounds = SoundsAndSoundtracks.getInstance();
  jest.spyOn(sounds, 'playPathNodeCompletedSound').mockImplementation(async () => void heard.push('pop'));
  jest.spyOn(sounds, 'playPathAutoscrollWooshSound').mockImplementation(async () => void heard.push('whoosh'));
  return heard;
}

const PathScreen = (props: { pathId: number }) => (
  <WithStore>
    <PathPage {...props} />
  </WithStore>
);
const getStates = () =>
  screen
    .queryAllByLabelText(/^(Chapter|Quiz|Story Review|Cutscene), /)
    .map((node) => node.getAttribute('aria-label')?.split(', ').at(-1));

/** Passes over the many frames of what moves, for each of which `wait` would stop. */
async function watch(milliseconds: number) {
  for (let left = milliseconds; left > 0; left -= 100) await pass(100);
}

/** Takes a story's only chapter, or its battle, as done, while its page is open. */
const finish = (action: Parameters<typeof store.dispatch>[0]) => act(() => void store.dispatch(action));

test('what is done on a path pops in sight of the reader, and leads on to what opens then', async () => {
  let answerAfter = 0;
  fakeServer({
    'GET /v1/path/1/': async () => {
      await new Promise((resolve) => setTimeout(resolve, answerAfter));
      return {
        body: { path: { ...path, my_progress: store.getState().paths.paths[1]?.my_progress ?? path.my_progress } },
      };
    },
  });
  const sounds = listenToPath();
  await openHome({
    'bv.PathPage': PathScreen,
    'bv.PathNodePage': () => <p>Node</p>,
    'bv.RateStoryDrawer': () => <p>Rate</p>,
  });
  await go(() => navigateToPathPage({ props: { pathId: 1 } }));
  const before = ['completed', 'completed', 'open', 'locked', 'locked', 'locked', 'locked'];
  expect(getStates()).toEqual(before);

  await go(() => fireEvent.click(screen.getByLabelText(/^Story Review, Story 3/)));
  finish(incrementPathStoryProgress({ pathId: 1, storyId: 3 }));
  await watch(3000);
  // The reader is asked to rate the story before the path can be seen.
  await act(async () => router.back());
  await go(() => navigateToRateStoryDrawer({ props: { story: first } }));
  await watch(3000);
  expect(getStates()).toEqual(before);
  expect(sounds).toEqual([]);

  answerAfter = 1600; // between the pop and the scroll
  await go(() => router.back());
  await watch(3000);
  expect(sounds.splice(0)).toEqual(['pop', 'whoosh']);
  expect(getStates()).toEqual(['completed', 'completed', 'completed', 'open', 'open', 'locked', 'locked']);

  for (const [name, action, opened] of [
    [/^Chapter, Next/, markPathChapterSlidesCompleted, ['completed', 'open', 'locked']],
    [/^Quiz, Next/, incrementPathChapterProgress, ['completed', 'completed', 'open']],
  ] as const) {
    await go(() => fireEvent.click(screen.getByLabelText(name)));
    finish(action({ pathId: 1, storyId: 4, chapterId: 9 }));
    await go(() => router.back());
    await watch(3000);
    expect(sounds.splice(0)).toEqual(['pop', 'whoosh']);
    expect(getStates().slice(4)).toEqual(opened);
  }
});

test('a win that the server takes late is marked as any other', async () => {
  fakeServer({
    'GET /v1/path/1/': () => ({ body: { path } }),
    'POST /v1/story/3/boss_battle/result/': () => new Promise((answer) => setTimeout(() => answer({}), 8000)),
  });
  const sounds = listenToPath();
  await openHome({ 'bv.PathPage': PathScreen, 'bv.PathNodePage': () => <p>Battle</p> });
  await go(() => navigateToPathPage({ props: { pathId: 1 } }));
  await go(() => fireEvent.click(screen.getByLabelText(/^Story Review, Story 3/)));
  act(() => void store.dispatch(finishBossBattle({ pathId: 1, storyId: 3, hasWon: true })));
  await go(() => router.back());
  await watch(4000);
  expect(sounds).toEqual([]);
  await watch(6000);
  expect(sounds).toEqual(['pop', 'whoosh']);
  expect(getStates()).toEqual(['completed', 'completed', 'completed', 'open', 'open', 'locked', 'locked']);
});

test('a path that never came shows no other one, says so once, and can be left', async () => {
  const showToast = jest.fn();
  setOverlayController({ showToast } as never);
  fakeServer({ 'GET /v1/path/2/': () => ({ status: 503 }) });
  await openHome({ 'bv.PathPage': PathScreen });
  await go(() => navigateToPathPage({ props: { pathId: 2 } }));
  await wait(3000);
  expect(screen.getByTestId('path-placeholder')).toBeTruthy();
  expect(getStates()).toEqual([]);
  expect(showToast).toHaveBeenCalledTimes(1);

  await go(() => fireEvent.click(screen.getByLabelText('Back')));
  expect(screen.queryByTestId('bv.PathPage')).toBeNull();
  expect(getPlainPages()).toEqual(['Home']);
});
