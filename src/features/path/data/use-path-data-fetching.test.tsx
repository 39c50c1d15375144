import type { PathProgress, PathReply } from '@corvane/contract/path';
import { act, renderHook } from '@testing-library/react';

import { setOverlayController } from '@/foundation/controller-slots';
import { updateIsInternetConnectionAction } from '@/foundation/storage/view-object-actions';
import { incrementPathChapterProgress, updatePath } from '@/store/paths/paths-slice';
import { markPath } from '@/store/paths/path-thunks';
import { store } from '@/store/store';
import { fakeServer } from '@/testing/fake-server';
import { setPageFocus } from '@/testing/page-focus';
import { createStory } from '@/testing/stories';
import { WithStore } from '@/testing/with-store';

import { generateGridNodesFromPath } from '../grid/path-grid-nodes';
import { MOCK_PATH } from './mock-path';
import { usePathDataFetching } from './use-path-data-fetching';

jest.mock('expo-router', () => jest.requireActual('@/testing/page-focus'));

const showToast = jest.fn();
setOverlayController({ showToast } as never);

const slidesRead = { completed: false, completed_slides: true, last_slide: 8 };
const PROGRESS: PathProgress = {
  ...MOCK_PATH.my_progress,
  stories: { 3: { completed: false, completed_chapters: false, chapters: { 1: slidesRead } } },
};

/** One story of three chapters. */
const createPath = (id: number, my_progress = PROGRESS): PathReply['path'] => ({
  ...MOCK_PATH,
  id,
  nodes: [{ id: 1, type: 'story', order: 0, story_id: 3, cutscene_id: null }],
  stories: [createStory(3)],
  my_progress,
});

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 10)));

async function openPath(pathId: number) {
  setPageFocus(true);
  const { result } = renderHook(() => usePathDataFetching({ pathId }), { wrapper: WithStore });
  await settle();
  return result;
}

test.each([
  ['fails', () => ({ status: 503 }), []],
  // The page has judged the quiz before this reply came.
  ['was answered too early', () => ({ body: { path: createPath(1) } }), ['story-3-chapter-1-quiz']],
])('one passed quiz opens the next chapter and no more, when the next request %s', async (_case, reply, completed) => {
  let answer: () => object = () => ({ body: { path: createPath(1) } });
  fakeServer({ 'GET /v1/path/1/': () => answer() });
  const path = await openPath(1);
  setPageFocus(false);
  act(() => void store.dispatch(incrementPathChapterProgress({ pathId: 1, storyId: 3, chapterId: 1 })));
  answer = reply;
  setPageFocus(true);
  await settle();

  const { currentPath } = path.current;
  const grid = generateGridNodesFromPath(currentPath, currentPath.my_progress, new Set(), new Set(completed));
  expect(grid.map(({ state }) => state[0]).join('')).toBe('cccullll');
});

test.each([[['start', 'end']], [['end', 'start']]])('a path that %s at once loses nothing', async (order) => {
  const answers: Record<string, () => void> = {};
  const answerLater = (name: string) => () => new Promise<object>((answer) => (answers[name] = () => answer({})));
  const untouched = { ...PROGRESS, started: false };
  fakeServer({
    'GET /v1/path/2/': () => ({ body: { path: createPath(2, untouched) } }),
    'POST /v1/path/2/start/': answerLater('start'),
    'POST /v1/path/2/end/': answerLater('end'),
  });
  const path = await openPath(2);
  const progress = path.current.currentPath.my_progress;
  void store.dispatch(markPath({ pathId: 2, mark: 'started', progress }));
  void store.dispatch(markPath({ pathId: 2, mark: 'completed', progress }));
  await settle();
  act(() => void store.dispatch(incrementPathChapterProgress({ pathId: 2, storyId: 3, chapterId: 1 })));
  for (const name of order) {
    answers[name]();
    await settle();
  }
  const reached = { started: true, completed: true, completed_chapters: 1 };
  expect(path.current.currentPath.my_progress).toMatchObject(reached);
  expect(path.current.currentPath.my_progress.stories[3].chapters[1].completed).toBe(true);

  // A store that knows less must not keep the page drawing.
  const { my_progress } = path.current.currentPath;
  act(() => void store.dispatch(updatePath({ pathId: 2, path: { my_progress: { ...my_progress, stories: {} } } })));
  expect(path.current.currentPath.my_progress).toBe(my_progress);
});

const visitAgain = () => [false, true].forEach((isFocused) => setPageFocus(isFocused));
const comeBackOnline = () => [false, true].forEach((value) => act(() => updateIsInternetConnectionAction({ value })));

test.each([
  ['the next visit', visitAgain],
  ['the connection', comeBackOnline],
])('a path that fails to load says so once, and comes with %s', async (_what, tryAgain) => {
  showToast.mockClear();
  let status = 503;
  const server = fakeServer({ 'GET /v1/path/3/': () => ({ status, body: { path: createPath(3) } }) });
  const path = await openPath(3);
  expect(path.current).toMatchObject({ pathData: null, isLoading: false });
  for (status of [503, 200]) {
    tryAgain();
    await settle();
  }
  expect(path.current.pathData).toMatchObject({ id: 3 });
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(server.requests).toHaveLength(3);
});

test('a late reply does not replace a newer one', async () => {
  const answers: ((reply: object) => void)[] = [];
  fakeServer({ 'GET /v1/path/4/': () => new Promise<object>((answer) => answers.push(answer)) });
  const path = await openPath(4);
  setPageFocus(false);
  setPageFocus(true);
  await settle();
  for (const [index, title] of [
    ['1', 'new'],
    ['0', 'old'],
  ]) {
    answers[Number(index)]({ body: { path: { ...createPath(4), title } } });
    await settle();
  }
  expect(path.current.currentPath.title).toBe('new');
  expect(store.getState().paths.paths[4].title).toBe('new');
});
