import type { Path, PathChapterProgress, PathProgress, PathStoryProgress } from '@corvane/contract/path';
import { createAction, createReducer } from '@reduxjs/toolkit';

import { postLogoutAction } from '../profile/profile-actions';

/** A path may first be known by its progress alone. */
export type StoredPath = Partial<Path> & { subtitle?: string; cardColor?: [string, string] };

export type PathsState = { paths: Record<number, StoredPath> };

export const initialPathsState: PathsState = { paths: {} };

type InPath = { pathId: number; storyId?: number };
type InPathChapter = InPath & { chapterId?: number };

export const updatePath = createAction<{ pathId: number; path: StoredPath }>('paths/updatePath');
export const incrementPathChapterProgress = createAction<InPathChapter>('paths/incrementChapterProgress');
export const incrementPathStoryProgress = createAction<InPath>('paths/incrementStoryProgress');
export const markPathChapterSlidesCompleted = createAction<InPathChapter>('paths/markChapterSlidesCompleted');

export const pathsReducer = createReducer(initialPathsState, (builder) => {
  builder
    .addCase(updatePath, ({ paths }, { payload: { pathId, path } }) => {
      paths[pathId] = { ...paths[pathId], ...path };
    })
    .addCase(incrementPathChapterProgress, ({ paths }, { payload: { pathId, storyId, chapterId } }) => {
      const progress = paths[pathId]?.my_progress;
      if (!progress) return;
      progress.completed_chapters = (progress.completed_chapters ?? 0) + 1;
      if (!storyId || !chapterId) return;
      const story = storyIn(progress, storyId);
      Object.assign(chapterIn(story, chapterId), { completed: true, completed_slides: true });
      if (Object.values(story.chapters).every(({ completed }) => completed)) story.completed_chapters = true;
    })
    .addCase(incrementPathStoryProgress, ({ paths }, { payload: { pathId, storyId } }) => {
      const progress = paths[pathId]?.my_progress;
      if (!progress) return;
      progress.completed_stories = (progress.completed_stories ?? 0) + 1;
      if (storyId) Object.assign(storyIn(progress, storyId), { completed: true, completed_chapters: true });
    })
    .addCase(markPathChapterSlidesCompleted, ({ paths }, { payload: { pathId, storyId, chapterId } }) => {
      const progress = paths[pathId]?.my_progress;
      if (progress && storyId && chapterId) chapterIn(storyIn(progress, storyId), chapterId).completed_slides = true;
    })
    .addCase(postLogoutAction, () => initialPathsState);
});

// Both put a new entry in place when there is none.

const storyIn = ({ stories }: PathProgress, storyId: number): PathStoryProgress =>
  (stories[storyId] ??= { chapters: {}, completed: false, completed_chapters: false });

const chapterIn = ({ chapters }: PathStoryProgress, chapterId: number): PathChapterProgress =>
  (chapters[chapterId] ??= { completed: false, completed_slides: false, last_slide: 0 });
