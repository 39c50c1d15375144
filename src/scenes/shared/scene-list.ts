import type { Chapter } from '@corvane/contract/story';

import type { CurrentScene, StoryScene } from './story-scene';

/** Finds a scene's place in a list; −1 for one that the list lacks. */
export const placeScene = (
  scenesOrder: readonly StoryScene[],
  scene: StoryScene,
  initialSlide?: number,
): CurrentScene => ({ index: scenesOrder.indexOf(scene), scene, initialSlide });

/** Nothing after the last scene. One outside the list is followed by the first. */
export function getNextScene(scenesOrder: readonly StoryScene[], { index }: CurrentScene): CurrentScene | undefined {
  const scene = scenesOrder[index + 1];
  return scene && { index: index + 1, scene };
}

type ChapterRun = {
  chapter: Chapter;
  isFinal: boolean;
  isStoryDone: boolean;
  hasMainCharacter: boolean;
  isLoggedIn: boolean;
  shouldHideChapterQuizzes: boolean;
};

/** The scenes of one chapter on the story page. The last chapter leads on to the boss battle until that is won. */
export function buildScenesOrder({
  chapter,
  isFinal,
  isStoryDone,
  hasMainCharacter,
  isLoggedIn,
  shouldHideChapterQuizzes,
}: ChapterRun): StoryScene[] {
  const { introduction, introduction_video_url } = chapter;
  const hasIntroduction = Boolean(introduction?.texts.length) && !introduction_video_url;
  const hasBattle = isFinal && !isStoryDone;
  const scenes: [StoryScene, boolean][] = [
    ['story-info', true],
    ['chapter-introduction', hasIntroduction],
    ['slides', true],
    ['quizzes-intro', !shouldHideChapterQuizzes],
    ['quizzes', !shouldHideChapterQuizzes],
    ['chapter-finish', !shouldHideChapterQuizzes],
    ['continue-next-chapter', !isFinal || hasBattle],
    ['boss-battle-intro', hasBattle],
    ['boss-battle', hasBattle],
    ['boss-battle-results', hasBattle],
    ['unlock-character', hasBattle && hasMainCharacter && isLoggedIn],
  ];
  return scenes.flatMap(([scene, isShown]) => (isShown ? [scene] : []));
}
