import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import type { ChapterProgress, Collection, Story, StoryProgress } from '@corvane/contract/story';

import { createEmptyStoryProgress } from '@/foundation/constants';
import { addArrayToDictByProp } from '@/foundation/utilities';

import { postLogoutAction } from '../profile/profile-actions';
import type { AnnouncedStory } from './home-sections';

/** Content as the API sent it, by id. */
export type StoriesState = {
  stories: Record<number, Story>;
  collections: Record<number, Collection>;
  upcomingStories: Record<number, AnnouncedStory>;
};

export const initialStoriesState: StoriesState = { stories: {}, collections: {}, upcomingStories: {} };

type InChapter = { storyId: number; chapterId: number };

export const fetchStoryAction = createAction<{ story: Story }>('stories/fetchStoryAction');
export const fetchHomeAction = createAction<{
  stories: Story[];
  collections: Collection[];
  upcomingStories: AnnouncedStory[];
}>('stories/fetchHomeAction');
export const fetchAllStoriesAction = createAction<{ stories: Story[] }>('stories/fetchAllStories');
export const completeChapterSlideAction = createAction<InChapter & { slideIndex: number }>(
  'stories/completeChapterSlide',
);
export const completeChapterQuizAction = createAction<InChapter>('stories/completeChapterQuiz');
export const completeStoryAction = createAction<{ storyId: number }>('stories/completeStory');
export const rateStoryAction = createAction<{ storyId: number; rating: number }>('stories/rateStory');

// Not made with the toolkit's helper: it would walk and freeze hundreds of whole stories whenever a feed arrives.
export function storiesReducer(state = initialStoriesState, action: UnknownAction): StoriesState {
  if (fetchStoryAction.match(action)) return mergeStories(state, [action.payload.story]);
  if (fetchAllStoriesAction.match(action)) return mergeStories(state, action.payload.stories);
  if (fetchHomeAction.match(action)) {
    const { stories, collections, upcomingStories } = action.payload;
    return {
      ...mergeStories(state, stories),
      collections: addArrayToDictByProp({ ...state.collections }, collections),
      upcomingStories: addArrayToDictByProp({ ...state.upcomingStories }, upcomingStories),
    };
  }
  if (completeChapterSlideAction.match(action)) return completeSlide(state, action.payload);
  if (completeChapterQuizAction.match(action)) return completeQuiz(state, action.payload);
  if (completeStoryAction.match(action)) {
    return changeStory(state, action.payload.storyId, ({ my_progress }) =>
      my_progress ? { my_progress: { ...my_progress, completed: true, completed_at: now() } } : {},
    );
  }
  if (rateStoryAction.match(action)) {
    const { storyId, rating } = action.payload;
    return changeStory(state, storyId, () => ({ my_rating: { rating } }));
  }
  return postLogoutAction.match(action) ? initialStoriesState : state;
}

const now = () => new Date().toISOString();

/**
 * Fields that a reply lacks keep their values, as the slides that the feed leaves out. Not so the progress: there the
 * server always has the last word.
 */
function mergeStories(state: StoriesState, received: Story[]): StoriesState {
  const items = received.map((story) => {
    const stored = state.stories[story.id]?.chapters ?? [];
    const chapters = story.chapters.map((chapter) => ({ ...stored.find(({ id }) => id === chapter.id), ...chapter }));
    return { ...story, chapters, my_progress: story.my_progress };
  });
  return { ...state, stories: addArrayToDictByProp({ ...state.stories }, items) };
}

function changeStory(state: StoriesState, storyId: number, change: (story: Story) => Partial<Story>): StoriesState {
  const story = state.stories[storyId];
  return story ? { ...state, stories: { ...state.stories, [storyId]: { ...story, ...change(story) } } } : state;
}

const completeSlide = (state: StoriesState, { storyId, chapterId, slideIndex }: InChapter & { slideIndex: number }) =>
  changeChapterProgress(state, { storyId, chapterId }, (stored, lastSlide) => ({
    completed: stored?.completed ?? false,
    completed_at: stored?.completed_at ?? '',
    completed_slides: stored?.completed_slides || slideIndex === lastSlide,
    last_slide: slideIndex,
    last_read: now(),
  }));

const completeQuiz = (state: StoriesState, chapter: InChapter) =>
  changeChapterProgress(state, chapter, (stored, lastSlide) => {
    const completedAt = now();
    return {
      completed: true,
      completed_at: completedAt,
      completed_slides: stored?.completed_slides ?? true,
      last_slide: stored?.last_slide ?? lastSlide,
      last_read: completedAt,
    };
  });

function changeChapterProgress(
  state: StoriesState,
  { storyId, chapterId }: InChapter,
  change: (stored: ChapterProgress | undefined, lastSlide: number) => ChapterProgress,
): StoriesState {
  const chapter = state.stories[storyId]?.chapters.find(({ id }) => id === chapterId);
  if (!chapter) return state;
  return changeStory(state, storyId, ({ my_progress }) => {
    const progress: StoryProgress = my_progress ?? createEmptyStoryProgress();
    const stored = progress.chapters?.[chapterId];
    const changed = { ...stored, ...change(stored, chapter.total_slides - 1) };
    return {
      my_progress: {
        ...progress,
        last_read: changed.last_read,
        chapters: { ...progress.chapters, [chapterId]: changed },
      },
    };
  });
}
