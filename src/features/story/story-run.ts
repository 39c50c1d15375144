import type { Chapter, Story } from '@corvane/contract/story';

import { EMPTY_CHAPTER } from '@/foundation/placeholder-content';
import { sortChapters } from '@/store/stories/sort-chapters';
import { getChapterSceneAndSlide, isStoryCompleted } from '@/store/stories/story-progress';

import { calculateCurrentChapter, findNextChapter } from './current-chapter';
import { buildScenesOrder, getNextScene, placeScene } from '@/scenes/shared/scene-list';
import { clampSlideIndex } from '@/scenes/slides/slide-steps';
import type { SceneChange } from '@/scenes/shared/scene-props';
import type { ChapterChange } from './story-context';
import type { CurrentScene, StoryScene } from '@/scenes/shared/story-scene';

/** Where the reader is in a story. */
export type StoryPosition = {
  currentScene: CurrentScene;
  previousScene?: StoryScene;
  currentChapter: Chapter;
  /** In their order. */
  chapters: Chapter[];
  /** Raised by every entry into a chapter, so that its narration loads anew. */
  narrationReloadNonce: number;
};

export type RunConditions = {
  story: Story;
  isLoggedIn: boolean;
  shouldHideChapterQuizzes: boolean;
  /** Where the slides start whenever a chapter is continued. */
  initialSlideIndex?: number;
};

export const listScenes = (
  { currentChapter, chapters }: Pick<StoryPosition, 'currentChapter' | 'chapters'>,
  { story, ...conditions }: RunConditions,
) =>
  buildScenesOrder({
    ...conditions,
    chapter: currentChapter,
    isFinal: !findNextChapter(chapters, currentChapter),
    isStoryDone: isStoryCompleted(story),
    hasMainCharacter: Boolean(story.main_character),
  });

/** All ways through a story. They act on the newest position, since drawers and timers keep them. */
export function createStoryRun(conditions: RunConditions, firstScene: StoryScene = 'story-info') {
  const listeners = new Set<() => void>();
  let position: StoryPosition = {
    currentScene: { index: 1, scene: firstScene },
    currentChapter: EMPTY_CHAPTER,
    chapters: [],
    narrationReloadNonce: 0,
  };

  function change(changes: Partial<StoryPosition>) {
    position = { ...position, ...changes };
    listeners.forEach((listener) => listener());
  }

  const show = (currentScene: CurrentScene) => change({ currentScene, previousScene: position.currentScene.scene });
  const getScenesOrder = () => listScenes(position, conditions);

  /** Shows the scene even when the chapter's list lacks it. */
  function changeScene({ scene, slide }: SceneChange) {
    const initialSlide = slide === undefined ? undefined : clampSlideIndex(slide, position.currentChapter.slides);
    show(placeScene(getScenesOrder(), scene, initialSlide));
  }

  function changeCurrentScene(scene: StoryScene) {
    if (getScenesOrder().includes(scene)) changeScene({ scene });
  }

  const moveToNextScene = () =>
    show(getNextScene(getScenesOrder(), position.currentScene) ?? { index: 0, scene: 'story-info' });

  const enterChapter = (currentChapter: Chapter) =>
    change({ currentChapter, narrationReloadNonce: position.narrationReloadNonce + 1 });

  /** Not every chapter has an introduction. */
  function startAt({ scene, slide }: SceneChange) {
    const isMissing = scene === 'chapter-introduction' && !getScenesOrder().includes(scene);
    changeScene({ scene: isMissing ? 'slides' : scene, slide });
  }

  function changeChapter({ index, scene = 'chapter-introduction', slide }: ChapterChange) {
    const chapter = position.chapters[index];
    if (!chapter?.slides?.length) return; // they are still on their way
    enterChapter(chapter);
    startAt({ scene, slide });
  }

  function moveToNextChapter() {
    const { chapters, currentChapter } = position;
    const next = findNextChapter(chapters, currentChapter);
    if (next) changeChapter({ index: chapters.indexOf(next) });
  }

  function continueChapter(chapterId: number, chapters = position.chapters) {
    const chapter = chapters.find(({ id }) => id === chapterId) ?? chapters[0];
    if (!chapter?.slides?.length) return;
    const { story, initialSlideIndex, shouldHideChapterQuizzes } = conditions;
    const { scene, slide }: SceneChange = initialSlideIndex
      ? { scene: 'slides', slide: initialSlideIndex }
      : getChapterSceneAndSlide({ story, chapter });
    // The battle belongs to the last chapter, and only its list leads on from there.
    enterChapter(scene === 'boss-battle-intro' ? (chapters.at(-1) ?? chapter) : chapter);
    if (scene === 'quizzes-intro' && shouldHideChapterQuizzes) changeScene({ scene: 'continue-next-chapter' });
    else startAt({ scene, slide });
  }

  /** Decides what the page opens with, once the story has come with its slides and quizzes. */
  function openStory(chapterId?: number) {
    const { story } = conditions;
    const chapters = sortChapters(story.chapters).filter(isReadable);
    change({ chapters });
    if (position.currentChapter !== EMPTY_CHAPTER || !chapters.every(isComplete)) return;
    if (chapterId) continueChapter(chapterId);
    else change({ currentChapter: calculateCurrentChapter({ story, chaptersProp: chapters }) });
  }

  /** The chapter's run is over. False in a scene from which the page leaves. */
  function goBackToStoryInfo() {
    const { chapters, currentScene } = position;
    if (SCENES_THAT_LEAVE.includes(currentScene.scene)) return false;
    change({ currentChapter: calculateCurrentChapter({ story: conditions.story, chaptersProp: chapters }) });
    changeScene({ scene: 'story-info' });
    return true;
  }

  return {
    getPosition: () => position,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    setConditions(next: RunConditions) {
      conditions = next;
    },
    openStory,
    goBackToStoryInfo,
    /** What the scenes may use. */
    moves: {
      changeScene,
      changeCurrentScene,
      moveToNextScene,
      changeChapter,
      moveToNextChapter,
      continueChapter,
    },
  };
}

const SCENES_THAT_LEAVE: StoryScene[] = ['story-info', 'quizzes', 'unlock-character', 'boss-battle-results'];

/** What the app can't read was left out of the lists. Those that are missing are still on their way. */
const isReadable = ({ slides, quizzes }: Chapter) => slides?.length !== 0 && quizzes?.length !== 0;

const isComplete = ({ slides, quizzes }: Chapter) => Boolean(slides?.length && quizzes?.length);
