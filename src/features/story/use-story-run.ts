import { useEffect, useEffectEvent, useLayoutEffect, useMemo, useState, useSyncExternalStore } from 'react';

import { isStoryCompleted } from '@/store/stories/story-progress';

import { createStoryRun, listScenes, type RunConditions, type StoryPosition } from './story-run';
import type { StoryScene } from '@/scenes/shared/story-scene';

type RunOptions = RunConditions & {
  /** Shown first, and again whenever the list of scenes changes. */
  scene?: StoryScene;
};

/** Where the reader is in a story, and all ways to move on. */
export function useStoryRun({ scene, ...conditions }: RunOptions) {
  const [run] = useState(() => createStoryRun(conditions, scene));
  useLayoutEffect(() => run.setConditions(conditions));
  const position = useSyncExternalStore(run.subscribe, run.getPosition);

  const returnToScene = useEffectEvent((scenesOrder: StoryScene[]) => {
    const { currentScene } = run.getPosition();
    const isThere = scene === currentScene.scene && scenesOrder[currentScene.index] === scene;
    if (scene && !isThere) run.moves.changeCurrentScene(scene);
  });
  const scenesOrder = useScenesOrder(position, conditions);
  useEffect(() => returnToScene(scenesOrder), [scene, scenesOrder]);

  return { run, position };
}

function useScenesOrder({ currentChapter, chapters }: StoryPosition, conditions: RunConditions) {
  const { story, isLoggedIn, shouldHideChapterQuizzes } = conditions;
  const isDone = isStoryCompleted(story);
  const hasMainCharacter = Boolean(story.main_character);
  return useMemo(
    () => listScenes({ currentChapter, chapters }, conditions),
    // oxlint-disable-next-line react/exhaustive-deps -- a story that was loaded again has the same scenes
    [currentChapter, chapters.length, isLoggedIn, shouldHideChapterQuizzes, isDone, hasMainCharacter],
  );
}
