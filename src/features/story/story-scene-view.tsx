import { SceneView } from '@/scenes/scene-view';
import { isStoryCompleted } from '@/store/stories/story-progress';

import { BossNextScene } from './boss-next-scene';
import { ContinueNextChapterScene } from './continue/continue-next-chapter-scene';
import { ChapterFinishScene } from './finish/chapter-finish-scene';
import { StoryInfoScene } from './info/story-info-scene';
import { useStoryContext } from './story-context';

/** The scenes that only a story has read its context by themselves. */
export function StorySceneView() {
  const context = useStoryContext();
  const { story, isCurrentChapterTheLastOne, currentScene } = context;

  switch (currentScene.scene) {
    case 'story-info':
      return <StoryInfoScene />;
    case 'chapter-finish':
      return <ChapterFinishScene />;
    case 'continue-next-chapter':
      return isStoryCompleted(story) || !isCurrentChapterTheLastOne ? <ContinueNextChapterScene /> : <BossNextScene />;
    default:
      return <SceneView scene={currentScene} flow={context} />;
  }
}
