import type { Character } from '@corvane/contract/character';
import type { Chapter, Quiz, Story, StoryProgress } from '@corvane/contract/story';

import { EMPTY_CHAPTER } from '@/foundation/placeholder-content';
import { EMPTY_STORY } from '@/store/stories/story-selectors';

export const STORY: Story = { ...EMPTY_STORY, id: 3, title: 'Cleopatra' };

export const createChapter = (quizzes: Quiz[]): Chapter => ({ ...EMPTY_CHAPTER, id: 5, order: 0, title: 'I', quizzes });

export const createQuiz = (id: number, title: string): Quiz => ({
  id,
  title,
  type: 'binary-choice',
  data: { answers: [{ title: 'right' }, { title: 'wrong' }], correct_answer: 0 },
});

export const createCharacter = (id: number, name: string): Character => ({
  id,
  name,
  short_description: '',
  image_url: '',
  card_image_url: '',
  background_image_url: '',
  no_background_image_url: '',
  name_image_url: 'name.webp',
});

/** A story with so many chapters, numbered from 1, some of them finished and one begun. */
export function createStory(
  id: number,
  { chapters = 3, finished = [], begun }: { chapters?: number; finished?: number[]; begun?: number } = {},
): Story {
  const progress: StoryProgress['chapters'] = {};
  const entry = { completed_at: '', last_read: '' };
  for (const number of finished) {
    progress[number] = { ...entry, completed: true, completed_slides: true, last_slide: 8 };
  }
  if (begun) progress[begun] = { ...entry, completed: false, completed_slides: false, last_slide: 4 };
  return {
    id,
    title: `Story ${id}`,
    subtitle: '',
    image_url: '',
    time_period: '',
    location: '',
    description_html: '',
    chapters: Array.from({ length: chapters }, (_, order) => ({
      id: order + 1,
      order,
      title: `Chapter title ${order + 1}`,
      image_url: '',
      total_slides: 9,
    })),
    my_progress:
      finished.length > 0 || begun
        ? { completed: false, completed_at: '', last_read: '', chapters: progress }
        : undefined,
  };
}

export const finishStory = (story: Story): Story => ({
  ...story,
  my_progress: { completed: true, completed_at: '', last_read: '', chapters: {} },
});
