import { type ReactNode, useEffect, useEffectEvent, useMemo } from 'react';

import { SceneAudioContext } from '@/audio/scene/scene-audio-context';
import { EMPTY_CHAPTER } from '@/foundation/placeholder-content';
import { showFailureToast } from '@/foundation/show-failure-toast';
import { useBossBattleQuizzes } from '@/scenes/shared/use-boss-battle-quizzes';
import { useFetchStory } from '@/scenes/shared/use-fetch-story';
import { useSceneClosing } from '@/scenes/shared/use-scene-closing';
import { useSceneFlow } from '@/scenes/shared/use-scene-flow';
import { whileWanted } from '@/scenes/shared/while-wanted';
import { useAppSelector } from '@/store/hooks';
import { selectStoryById } from '@/store/stories/story-selectors';

import { PathFlowContext } from './path-flow-context';
import { type PathNodePageProps, useNodeRun } from './use-node-run';

const FAILSAFE_MS = 5000;

/** Leads through the scenes of one node. What is done there reaches the path through the store. */
export function PathFlowProvider({ children, ...props }: PathNodePageProps & { children: ReactNode }) {
  const { nodeType, storyId, path } = props;
  const pathStory = path.stories.find(({ id }) => id === storyId);
  const storedStory = useAppSelector(selectStoryById(storyId));
  const story = storedStory.id === storyId ? storedStory : (pathStory ?? storedStory);
  const { requestStatus } = useFetchStory({ initialStory: story, storyId });

  const run = useNodeRun({ ...props, story, pathStory, requestStatus });
  const { currentScene, currentChapter } = run;
  const pathData = useMemo(() => ({ isFromPath: true, path }), [path]);
  const { controller, ...sceneFlow } = useSceneFlow({ story, currentChapter, currentScene, pathData });
  const closing = useSceneClosing({ controller, story, onPageClose: props.onPageClose, isReadThrough: true });
  const { closePage, goBackToPreviousPage, markStoryReadyForRating } = closing;
  const { scene } = currentScene;
  const bossBattleQuizzes = useBossBattleQuizzes({ storyId, scene, isAskedOnce: true, goBack: closePage });

  const giveUpWaiting = useEffectEvent(() => {
    // The introduction has a clock of its own.
    if (nodeType === 'crown' || currentChapter !== EMPTY_CHAPTER || scene === 'chapter-introduction') return;
    showFailureToast();
    closePage();
  });
  useEffect(() => {
    const timer = setTimeout(() => giveUpWaiting(), FAILSAFE_MS);
    return () => clearTimeout(timer);
  }, []);

  const moves = {
    moveToNextScene: () => run.moveToNextScene() || closePage(),
    changeScene: run.changeScene,
    closePage,
    goBack: closePage,
    goBackToPreviousPage,
    markStoryReadyForRating,
  };
  const value = {
    ...sceneFlow,
    ...whileWanted(moves, () => run.isShown(currentScene)),
    story,
    chapters: story.chapters,
    currentChapter,
    isCurrentChapterTheLastOne: false,
    currentScene,
    bossBattleQuizzes,
    pathData,
  };
  return (
    <SceneAudioContext value={controller}>
      <PathFlowContext value={value}>{children}</PathFlowContext>
    </SceneAudioContext>
  );
}
