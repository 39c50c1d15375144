import type { Chapter } from '@corvane/contract/story';
import { createContext, type RefObject, use } from 'react';

import type { SoundSettingsHudHandle } from '@/audio/settings/sound-settings-hud';
import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';
import { EMPTY_FLOW, type SceneFlow } from '@/scenes/shared/scene-flow';
import type { CurrentScene, StoryScene } from '@/scenes/shared/story-scene';
import type { RequestStatus } from '@/store/request-status';

export type ChapterChange = { index: number; scene?: StoryScene; slide?: number };

/**
 * Its flow, and what only the story's own scenes need. After the last scene comes the story info. There, too, the run
 * of a chapter ends; from there, and from a few other scenes, the page leaves.
 */
export type StoryContextValue = SceneFlow & {
  fetchError: boolean;
  /** The server doesn't know the story. */
  isMissing: boolean;
  refetchStory: () => void;
  requestStatus: RequestStatus;
  currentScene: CurrentScene;
  soundSettingsHudRef: RefObject<SoundSettingsHudHandle | null>;
  /** Only to a scene of the chapter's list. */
  changeCurrentScene: (scene: StoryScene) => void;
  /** Enters a chapter at its beginning, or at the given scene. */
  changeChapter: (change: ChapterChange) => void;
  moveToNextChapter: () => void;
  /** Enters a chapter where the reader left it. */
  continueChapter: (chapterId: number, chapters?: Chapter[]) => void;
  shouldRateStoryRef: RefObject<boolean>;
  isFromOnboarding: boolean;
};

export const StoryContext = createContext<StoryContextValue>({
  ...EMPTY_FLOW,
  fetchError: false,
  isMissing: false,
  refetchStory: EMPTY_FUNCTION,
  requestStatus: 'initial-loading',
  currentScene: { index: 0, scene: 'story-info' },
  soundSettingsHudRef: { current: null },
  changeCurrentScene: EMPTY_FUNCTION,
  changeChapter: EMPTY_FUNCTION,
  moveToNextChapter: EMPTY_FUNCTION,
  continueChapter: EMPTY_FUNCTION,
  shouldRateStoryRef: { current: false },
  isFromOnboarding: false,
});

/** What the story page shares with its scenes. */
export const useStoryContext = () => use(StoryContext);
