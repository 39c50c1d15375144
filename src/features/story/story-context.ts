import type { Chapter, Story } from '@corvane/contract/story';
import { createContext, type RefObject, use } from 'react';

import type { SoundSettingsHudHandle } from '@/audio/settings/sound-settings-hud';
import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';
import { EMPTY_BOSS_BATTLE_RESULTS, EMPTY_CHAPTER } from '@/foundation/placeholder-content';
import type { RequestStatus } from '@/store/request-status';
import { EMPTY_STORY } from '@/store/stories/story-selectors';

import type { BossBattleData, CheckedRiveResources, SceneChange } from '@/scenes/shared/scene-props';
import type { CurrentScene, StoryScene } from '@/scenes/shared/story-scene';

export type ChapterChange = { index: number; scene?: StoryScene; slide?: number };

export type StoryContextValue = BossBattleData & {
  story: Story;
  /** In their order, which is also each chapter's index. */
  chapters: Chapter[];
  currentChapter: Chapter;
  isCurrentChapterTheLastOne: boolean;
  nextChapter?: Chapter;
  fetchError: boolean;
  requestStatus: RequestStatus;
  currentScene: CurrentScene;
  soundSettingsHudRef: RefObject<SoundSettingsHudHandle | null>;
  /** Only to a scene of the chapter's list. */
  changeCurrentScene: (scene: StoryScene) => void;
  /** After the last one comes the story info. */
  moveToNextScene: () => void;
  changeScene: (change: SceneChange) => void;
  /** Enters a chapter at its beginning, or at the given scene. */
  changeChapter: (change: ChapterChange) => void;
  moveToNextChapter: () => void;
  /** Enters a chapter where the reader left it. */
  continueChapter: (chapterId: number, chapters?: Chapter[]) => void;
  showSoundSettings: () => void;
  /** Ends the run of a chapter on the story info; from there, and from a few other scenes, the page leaves. */
  closePage: () => void;
  /** The same, but the page stays open for its opener. */
  goBack: () => void;
  goBackToPreviousPage: () => void;
  checkedRiveResourcesRef: RefObject<CheckedRiveResources>;
  prefetchQuizPhotos: () => void;
  markStoryReadyForRating: () => void;
  shouldRateStoryRef: RefObject<boolean>;
  isFromOnboarding: boolean;
};

export const StoryContext = createContext<StoryContextValue>({
  story: EMPTY_STORY,
  chapters: [],
  currentChapter: EMPTY_CHAPTER,
  isCurrentChapterTheLastOne: false,
  fetchError: false,
  requestStatus: 'initial-loading',
  currentScene: { index: 0, scene: 'story-info' },
  soundSettingsHudRef: { current: null },
  changeCurrentScene: EMPTY_FUNCTION,
  moveToNextScene: EMPTY_FUNCTION,
  changeScene: EMPTY_FUNCTION,
  changeChapter: EMPTY_FUNCTION,
  moveToNextChapter: EMPTY_FUNCTION,
  continueChapter: EMPTY_FUNCTION,
  showSoundSettings: EMPTY_FUNCTION,
  closePage: EMPTY_FUNCTION,
  goBack: EMPTY_FUNCTION,
  goBackToPreviousPage: EMPTY_FUNCTION,
  checkedRiveResourcesRef: { current: new Map() },
  prefetchQuizPhotos: EMPTY_FUNCTION,
  markStoryReadyForRating: EMPTY_FUNCTION,
  shouldRateStoryRef: { current: false },
  bossBattleQuizzes: [],
  updateBossBattleResults: EMPTY_FUNCTION,
  bossBattleResults: EMPTY_BOSS_BATTLE_RESULTS,
  resetBossBattleResults: EMPTY_FUNCTION,
  isFromOnboarding: false,
});

/** What the story page shares with its scenes. */
export const useStoryContext = () => use(StoryContext);
