import { act, screen, waitFor } from '@testing-library/react';

import { fakeServer } from '@/testing/fake-server';
import { createQuiz, createStory } from '@/testing/stories';
import { renderWithStore } from '@/testing/with-store';

import { useStoryContext } from '../story-context';
import { StoryProvider } from '../story-provider';
import { useStoryEntries } from './use-story-entries';

test('a finished chapter opens again, at its beginning', async () => {
  const story = createStory(3, { finished: [1] });
  const chapters = story.chapters.map((chapter) => ({
    ...chapter,
    slides: [{ id: 1, type: 'video' }],
    quizzes: [createQuiz(1, 'Who?')],
  }));
  fakeServer({ 'GET /v1/story/3/': () => ({ body: { story: { ...story, chapters } } }) });
  let entries: ReturnType<typeof useStoryEntries>;
  const StoryInfo = () => {
    entries = useStoryEntries();
    const { currentChapter, currentScene } = useStoryContext();
    return `${currentChapter.title}: ${currentScene.scene}`;
  };
  renderWithStore(
    <StoryProvider storyId={3}>
      <StoryInfo />
    </StoryProvider>,
  );
  await waitFor(() => expect(screen.getByText('Chapter title 2: story-info')).toBeTruthy());

  act(() => entries.onPressChapter({ chapter: story.chapters[0], index: 0 }));
  expect(screen.getByText('Chapter title 1: slides')).toBeTruthy();
});
