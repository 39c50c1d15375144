import type { Chapter, Story } from '@corvane/contract/story';
import type { RefObject } from 'react';

import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';
import { EMPTY_BOSS_BATTLE_RESULTS, EMPTY_CHAPTER } from '@/foundation/placeholder-content';
import { EMPTY_STORY } from '@/store/stories/story-selectors';

import type { MultiplayerData } from '../quiz/match/boss-battle-quizzes-scene-context';
import type { ScenePathData } from './flow-props';
import type { BossBattleData, CheckedRiveResources, SceneChange } from './scene-props';

/** What a page that plays scenes (a story, a path's node, a battle) has for all of them. Each scene takes its part. */
export type SceneFlow = BossBattleData & {
  story: Story;
  /** In their order. */
  chapters: Chapter[];
  currentChapter: Chapter;
  isCurrentChapterTheLastOne: boolean;
  nextChapter?: Chapter;
  moveToNextScene: () => void;
  changeScene: (change: SceneChange) => void;
  /** Ends what is played, and with it the page, unless that has a scene to return to. */
  closePage: () => void;
  /** The same, but the page's opener isn't told. */
  goBack: () => void;
  goBackToPreviousPage: () => void;
  showSoundSettings: () => void;
  checkedRiveResourcesRef: RefObject<CheckedRiveResources>;
  prefetchQuizPhotos: () => void;
  markStoryReadyForRating: () => void;
  /** Only in a path. */
  pathData?: ScenePathData;
  /** Only in a battle that belongs to no story. */
  multiplayerData?: MultiplayerData;
};

/** Plays nothing, and leads nowhere. */
export const EMPTY_FLOW: SceneFlow = {
  story: EMPTY_STORY,
  chapters: [],
  currentChapter: EMPTY_CHAPTER,
  isCurrentChapterTheLastOne: false,
  moveToNextScene: EMPTY_FUNCTION,
  changeScene: EMPTY_FUNCTION,
  closePage: EMPTY_FUNCTION,
  goBack: EMPTY_FUNCTION,
  goBackToPreviousPage: EMPTY_FUNCTION,
  showSoundSettings: EMPTY_FUNCTION,
  checkedRiveResourcesRef: { current: new Map() },
  prefetchQuizPhotos: EMPTY_FUNCTION,
  markStoryReadyForRating: EMPTY_FUNCTION,
  bossBattleQuizzes: [],
  bossBattleResults: EMPTY_BOSS_BATTLE_RESULTS,
  updateBossBattleResults: EMPTY_FUNCTION,
  resetBossBattleResults: EMPTY_FUNCTION,
};
