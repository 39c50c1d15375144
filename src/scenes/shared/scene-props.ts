import type { Quiz } from '@corvane/contract/quiz';
import type { Chapter, Story } from '@corvane/contract/story';
import type { RefObject } from 'react';

import type { BossBattleResults } from '@/foundation/placeholder-content';

import type { BossBattleResultsChange } from '../quiz/match/boss-battle-quizzes-scene-context';
import type { SceneNavigation, ScenePathData } from './flow-props';
import type { CurrentScene, StoryScene } from './story-scene';

/** By slide id: whether the slide's animation file answered. A slide that is missing wasn't asked for. */
export type CheckedRiveResources = ReadonlyMap<number, boolean>;

export type ChapterIntroductionSceneProps = {
  navigation: { moveToNextScene: () => void; goBack: () => void };
  storyData: { currentChapter: Chapter };
};

export type SlidesSceneProps = {
  navigation: SceneNavigation & { goBack: () => void };
  storyData: { story: Story; currentChapter: Chapter };
  soundControls: { showSoundSettings: () => void };
  mediaRefs: { checkedRiveResourcesRef: RefObject<CheckedRiveResources> };
  sceneState: { currentScene: CurrentScene };
  pathData: ScenePathData;
  completionCallbacks: { prefetchQuizPhotos: () => void };
};

export type BossBattleData = {
  bossBattleQuizzes: Quiz[];
  bossBattleResults: BossBattleResults;
  updateBossBattleResults: (change: BossBattleResultsChange) => void;
  resetBossBattleResults: () => void;
};

export type SceneChange = { scene: StoryScene; slide?: number };

export type UnlockCharacterSceneProps = {
  navigation: SceneNavigation & { goBackToPreviousPage: () => void };
  storyData: { story: Story; isCurrentChapterTheLastOne: boolean };
  pathData?: ScenePathData;
  completionCallbacks: { markStoryReadyForRating: () => void };
};
