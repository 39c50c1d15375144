import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { router } from 'expo-router';

import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { setOverlayController } from '@/foundation/controller-slots';
import { navigateToPathPage } from '@/navigation/navigation';
import { incrementPathStoryProgress } from '@/store/paths/paths-slice';
import { store } from '@/store/store';
import { fakeServer } from '@/testing/fake-server';
import { getPlainPages, go, openHome, wait } from '@/testing/open-pages';
import { createStory } from '@/testing/stories';
import { WithStore } from '@/testing/with-store';

import { MOCK_PATH } from './data/mock-path';
import { PathPage } from './path-page';

jest.mock('@corvane/platform/lottie', () => ({ LottieView: () => null }));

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

const PathScreen = (props: { pathId: number }) => (
  <WithStore>
    <PathPage {...props} />
  </WithStore>
);
const getStates = () =>
  screen
    .queryAllByLabelText(/^(Chapter|Quiz|Story Review|Cutscene), /)
    .map((node) => node.getAttribute('aria-label')?.split(', ').at(-1));

test('a won crown pops once the reader is back, and then the film and the next story open', async () => {
  fakeServer({ 'GET /v1/path/1/': () => ({ body: { path } }) });
  const pop = jest.spyOn(SoundsAndSoundtracks.getInstance(), 'playPathNodeCompletedSound').mockResolvedValue();
  await openHome({ 'bv.PathPage': PathScreen, 'bv.PathNodePage': () => <p>Battle</p> });
  await go(() => navigateToPathPage({ props: { pathId: 1 } }));
  const before = ['completed', 'completed', 'open', 'locked', 'locked', 'locked', 'locked'];
  expect(getStates()).toEqual(before);

  await go(() => fireEvent.click(screen.getByLabelText(/^Story Review, Story 3/)));
  act(() => void store.dispatch(incrementPathStoryProgress({ pathId: 1, storyId: 3 })));
  await wait(3000);
  expect(getStates()).toEqual(before);
  expect(pop).not.toHaveBeenCalled();

  await go(() => router.back());
  await wait(2000);
  expect(pop).toHaveBeenCalledTimes(1);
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
