import { act, screen, waitFor } from '@testing-library/react';

import { fetchStoryAction } from '@/store/stories/stories-slice';
import { fakeServer } from '@/testing/fake-server';
import { createQuiz, createStory } from '@/testing/stories';
import { renderWithStore } from '@/testing/with-store';

import { useStoryContext } from '../story-context';
import { StoryProvider } from '../story-provider';
import { useStoryEntries } from './use-story-entries';

function openStory(finished: number[], answer: () => Promise<void> = async () => {}) {
  const story = createStory(3, { finished });
  const chapters = story.chapters.map((chapter) => ({
    ...chapter,
    slides: [{ id: 1, type: 'video' }],
    quizzes: [createQuiz(1, 'Who?')],
  }));
  fakeServer({
    'GET /v1/story/3/': () => answer().then(() => ({ body: { story: { ...story, chapters } } })),
  });
  const shown = {} as { entries: ReturnType<typeof useStoryEntries> };
  const StoryInfo = () => {
    shown.entries = useStoryEntries();
    const { currentChapter, currentScene } = useStoryContext();
    return `${currentChapter.title}: ${currentScene.scene}`;
  };
  const { store } = renderWithStore(
    <StoryProvider storyId={3}>
      <StoryInfo />
    </StoryProvider>,
  );
  return { story, shown, store };
}

test('a finished chapter opens again, at its beginning', async () => {
  const { story, shown } = openStory([1]);
  await waitFor(() => expect(screen.getByText('Chapter title 2: story-info')).toBeTruthy());

  act(() => shown.entries.onPressChapter({ chapter: story.chapters[0], index: 0 }));
  expect(screen.getByText('Chapter title 1: slides')).toBeTruthy();
});

test('a story that is started before its slides have come begins with them', async () => {
  let answer = () => {};
  const { story, shown, store } = openStory([], () => new Promise((resolve) => (answer = resolve)));
  act(() => void store.dispatch(fetchStoryAction({ story }))); // as the feed knows it
  act(() => shown.entries.onCtaPress());
  expect(screen.getByText(': story-info')).toBeTruthy();
  await act(async () => answer());
  expect(await screen.findByText('Chapter title 1: slides')).toBeTruthy();
});
