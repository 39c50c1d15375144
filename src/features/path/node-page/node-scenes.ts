import type { Chapter } from '@corvane/contract/story';

import { EMPTY_CHAPTER } from '@/foundation/placeholder-content';
import type { StoryScene } from '@/scenes/shared/story-scene';

/** What a node of a path plays. */
export type PlayedNodeType = 'tower' | 'quiz' | 'crown';

type NodeRun = { nodeType: PlayedNodeType; chapter: Chapter; hasMainCharacter: boolean };

export function listNodeScenes({ nodeType, chapter, hasMainCharacter }: NodeRun): StoryScene[] {
  if (nodeType === 'quiz') return ['quizzes-intro', 'quizzes'];
  if (nodeType === 'tower') return hasIntroduction(chapter) ? ['chapter-introduction', 'slides'] : ['slides'];
  const battle: StoryScene[] = ['boss-battle-intro', 'boss-battle', 'boss-battle-results'];
  return hasMainCharacter ? [...battle, 'unlock-character'] : battle;
}

/** A chapter that is still on its way is awaited there. */
const hasIntroduction = (chapter: Chapter) =>
  chapter === EMPTY_CHAPTER || Boolean(chapter.introduction?.texts.length && !chapter.introduction_video_url);
