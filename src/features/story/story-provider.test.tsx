import { act, waitFor } from '@testing-library/react';

import { setExperimentMockVariant } from '@/foundation/experiments/experiments';
import { setStorageValue } from '@/foundation/storage/storage';
import { timeout } from '@/foundation/timeout';
import { fakeServer } from '@/testing/fake-server';
import { createChapter, createQuiz, STORY } from '@/testing/stories';
import { renderWithStore } from '@/testing/with-store';

import { type StoryContextValue, useStoryContext } from './story-context';
import { StoryProvider } from './story-provider';

const mockLeavePage = jest.fn();
jest.mock('@/ui/use-close-page', () => ({ useClosePage: () => ({ closePage: mockLeavePage }) }));

const chapters = [0, 1, 2].map((order) => ({
  ...createChapter([createQuiz(1, 'Who?')]),
  id: 10 + order,
  order,
  slides: [{ id: 1, type: 'video' }],
}));

test('of two quick presses, the second one comes from a scene that has gone, and changes nothing', async () => {
  fakeServer({ 'GET /v1/story/3/': () => ({ body: { story: { ...STORY, chapters } } }) });
  const renders: StoryContextValue[] = [];
  const Scene = () => {
    renders.push(useStoryContext());
    return null;
  };
  const pressTwice = (press: (context: StoryContextValue) => void) => {
    const [shown] = renders.slice(-1);
    for (let count = 0; count < 2; count++) act(() => press(shown));
    return renders[renders.length - 1];
  };
  renderWithStore(
    <StoryProvider storyId={3} chapterId={10}>
      <Scene />
    </StoryProvider>,
  );
  await waitFor(() => expect(renders.at(-1)?.currentChapter.order).toBe(0));

  expect(pressTwice(({ moveToNextChapter }) => moveToNextChapter()).currentChapter.order).toBe(1);
  expect(pressTwice(({ closePage }) => closePage()).currentScene.scene).toBe('story-info');
  expect(mockLeavePage).not.toHaveBeenCalled();
  pressTwice(({ closePage }) => closePage());
  expect(mockLeavePage).toHaveBeenCalled();
});

test.each([
  ['once', true, [{ finish_quiz: true }]],
  ['not without an account', false, []],
])('without quizzes, the end of the slides completes a chapter: %s', async (_case, isLoggedIn, expected) => {
  setStorageValue('did_signup_on_current_version', true);
  setExperimentMockVariant('ab_hide_chapter_quizzes', 2);
  const times = { completed_at: '', last_read: '' };
  const read = { ...times, completed: false, completed_slides: true, last_slide: 0 };
  const my_progress = { ...times, completed: false, chapters: { 10: read } };
  const { requests } = fakeServer({
    'GET /v1/story/3/': () => ({ body: { story: { ...STORY, chapters, my_progress } } }),
    'POST /v1/chapter/10/progress/': () => ({}),
  });
  const Scene = () => useStoryContext().currentScene.scene;
  const page = renderWithStore(
    <StoryProvider storyId={3} chapterId={10}>
      <Scene />
    </StoryProvider>,
    { isLoggedIn },
  );
  await page.findByText('continue-next-chapter');
  await act(() => timeout(20));
  const reports = requests.flatMap(({ method, body }) => (method === 'POST' && body ? [JSON.parse(body)] : []));
  expect(reports).toEqual(expected);
});
