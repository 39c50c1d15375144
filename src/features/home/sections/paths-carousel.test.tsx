import type { PathProgress } from '@corvane/contract/path';
import { act, fireEvent, screen } from '@testing-library/react';

import { updatePath } from '@/store/paths/paths-slice';
import { pass } from '@/testing/clock-and-chance';
import { setPageFocus } from '@/testing/page-focus';
import { renderWithStore } from '@/testing/with-store';

import { PathsCarousel } from './paths-carousel';

const mockOpenPath = jest.fn();
const mockOpenSignIn = jest.fn();
jest.mock('expo-router', () => jest.requireActual('@/testing/page-focus'));
jest.mock('@/navigation/navigation', () => ({
  navigateToPathPage: (options: unknown) => mockOpenPath(options),
  navigateToAuthPage: (options: unknown) => mockOpenSignIn(options),
}));

const JUST_STARTED: PathProgress = {
  started: true,
  completed: false,
  completed_chapters: 0,
  completed_stories: 0,
  total_chapters: 190,
  total_stories: 10,
  next_path_task: { title: 'Cleopatra', type: 'quiz' },
  stories: {},
};
const PATH = { id: 7, title: 'Queens', location: 'Egypt', time_period: '', my_progress: JUST_STARTED };

function showPath(progress: Partial<PathProgress> | undefined, has_upcoming_stories = false, isLoggedIn = true) {
  const my_progress = progress && { ...JUST_STARTED, ...progress };
  const path = { ...PATH, has_upcoming_stories, my_progress };
  return renderWithStore(<PathsCarousel section={{ objects: [path] }} />, { isLoggedIn });
}

const almostAll = { completed_chapters: 170, completed_stories: 9 };
const all = { completed_chapters: 190, completed_stories: 10 };

test.each<[string, Partial<PathProgress> | undefined, boolean, string]>([
  ['that is new', { started: false }, false, 'EGYPTQueens10stories190chaptersView'],
  ['of which nothing is known', undefined, false, 'EGYPTQueensView'],
  ['that was just started', {}, false, 'EGYPTQueensNext upCleopatra1%Continue'],
  ['under way', almostAll, false, 'QueensNext upCleopatra90%Continue'],
  ['under way, with stories announced', almostAll, true, 'QueensNext upCleopatra75%Continue'],
  ['that waits for new stories', all, true, 'QueensStatusStory coming soon75%View'],
  ['that is done', all, false, 'QueensStatusCOMPLETED100%View'],
  ['whose chapters were counted twice', { completed_chapters: 250 }, false, 'QueensNext upCleopatra95%Continue'],
])('the card of a path %s', (_case, progress, hasUpcomingStories, text) => {
  showPath(progress, hasUpcomingStories);
  expect(screen.getByRole('button').textContent).toBe(text);
});

test.each([
  ['a reader to the path', true, mockOpenPath, { pathId: 7 }],
  [
    'anyone else to the sign-in',
    false,
    mockOpenSignIn,
    { enableCloseButton: true, locationAnalytics: 'paths-carousel' },
  ],
])('a card leads %s', async (_case, isLoggedIn, open, props) => {
  jest.useFakeTimers();
  showPath({}, false, isLoggedIn);
  fireEvent.click(screen.getByRole('button'));
  await pass(200);
  expect(open.mock.calls).toEqual([[{ props }]]);
  jest.useRealTimers();
});

test('a path that was finished since the feed came goes to the end, once the reader is back', () => {
  const paths = [PATH, { ...PATH, id: 8, title: 'Kings' }];
  const { store } = renderWithStore(<PathsCarousel section={{ objects: paths }} />);
  const getTitles = () => screen.getAllByRole('button').map(({ textContent }) => /Queens|Kings/.exec(textContent)?.[0]);
  setPageFocus(false);
  act(() => void store.dispatch(updatePath({ pathId: 7, path: { id: 7, my_progress: { ...JUST_STARTED, ...all } } })));
  expect(getTitles()).toEqual(['Queens', 'Kings']);
  setPageFocus(true);
  expect(getTitles()).toEqual(['Kings', 'Queens']);
  expect(screen.getByText('COMPLETED')).toBeTruthy();
});
