import type { Chapter, Story } from '@corvane/contract/story';

import type { ScenePathData } from './flow-props';

export type ChapterPlace = {
  story: Partial<Story>;
  /** Left out by events about a whole story. */
  currentChapter?: Partial<Chapter>;
  /** Named by events that tell where the reader came from. */
  pathData?: ScenePathData;
};

/** What analytics events say about the place where they happen. */
export const describeChapter = ({ story, currentChapter, pathData }: ChapterPlace) => ({
  storyId: story.id,
  storyTitle: story.title,
  ...(currentChapter && { chapterId: currentChapter.id, chapterOrder: currentChapter.order }),
  ...(pathData && describeOrigin(pathData)),
});

const describeOrigin = ({ isFromPath, path }: ScenePathData) => ({
  origin: isFromPath ? 'path' : 'home',
  ...(isFromPath && path && { pathTitle: path.title, pathId: path.id }),
});
