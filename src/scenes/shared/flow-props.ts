import type { Path } from '@corvane/contract/path';
import type { Chapter, Story } from '@corvane/contract/story';

/** The prop groups that a flow of scenes (a story, a path's node, a battle) hands to its scenes. */
export type SceneNavigation = { moveToNextScene: () => void; closePage: () => void };

export type ScenePathData = { isFromPath: boolean; path?: Pick<Path, 'id' | 'title'> | null };

export const FROM_HOME: ScenePathData = { isFromPath: false };

export type ChapterSceneProps = {
  navigation: SceneNavigation;
  storyData: {
    story: Story;
    currentChapter: Chapter;
    chapters: Chapter[];
    isCurrentChapterTheLastOne: boolean;
    nextChapter?: Chapter;
  };
  soundControls: { showSoundSettings: () => void };
  pathData: ScenePathData;
};
