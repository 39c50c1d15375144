import type { Story } from '@corvane/contract/story';
import { useState } from 'react';

import { EMPTY_CHAPTER } from '@/foundation/placeholder-content';
import { getNextScene, placeScene } from '@/scenes/shared/scene-list';
import type { SceneChange } from '@/scenes/shared/scene-props';
import type { CurrentScene } from '@/scenes/shared/story-scene';
import { useAppDispatch } from '@/store/hooks';
import { markPathChapterSlidesCompleted } from '@/store/paths/paths-slice';
import type { RequestStatus } from '@/store/request-status';
import { useLatest } from '@/ui/use-latest';

import type { PathPageData } from '../data/path-page-data';
import { listNodeScenes, type PlayedNodeType } from './node-scenes';

export type PathNodePageProps = {
  nodeType: PlayedNodeType;
  storyId: number;
  /** A crown belongs to the whole story. */
  chapterId?: number;
  path: PathPageData;
  onPageClose?: () => void;
};

type NodeRunOptions = PathNodePageProps & {
  story: Story;
  /** As it came with the path. */
  pathStory?: Story;
  requestStatus: RequestStatus;
};

/** Where the reader is in a node, and the ways on. */
export function useNodeRun(options: NodeRunOptions) {
  const { nodeType, chapterId, story, pathStory, requestStatus, path } = options;
  const dispatch = useAppDispatch();
  const findChapter = (source?: Story) =>
    source?.chapters.find(({ id, slides }) => id === chapterId && slides?.length) ?? EMPTY_CHAPTER;
  const listScenes = (chapter = currentChapter) =>
    listNodeScenes({ nodeType, chapter, hasMainCharacter: Boolean(story.main_character) });

  const [currentChapter, setChapter] = useState(() => findChapter(pathStory));
  const [currentScene, setScene] = useState((): CurrentScene => ({ index: 0, scene: listScenes()[0] }));

  if (currentChapter === EMPTY_CHAPTER && requestStatus === 'success') {
    const chapter = findChapter(story);
    const [first] = listScenes(chapter);
    if (chapter !== EMPTY_CHAPTER) {
      setChapter(chapter);
      if (currentScene.scene !== first) setScene({ index: 0, scene: first });
    }
  }

  const latestScene = useLatest(currentScene);
  return {
    currentScene,
    currentChapter,
    isShown: (scene: CurrentScene) => latestScene.current === scene,

    /** False after the last one. */
    moveToNextScene() {
      if (currentScene.scene === 'slides') {
        dispatch(markPathChapterSlidesCompleted({ pathId: path.id, storyId: story.id, chapterId: currentChapter.id }));
      }
      const next = getNextScene(listScenes(), currentScene);
      if (next) setScene(next);
      return Boolean(next);
    },

    changeScene({ scene, slide }: SceneChange) {
      const scenes = listScenes();
      if (scenes.includes(scene)) setScene(placeScene(scenes, scene, slide));
    },
  };
}
