import type { ComponentType } from 'react';

import { useSceneAudio } from '@/audio/scene/scene-audio-context';
import { useAppSelector } from '@/store/hooks';
import { selectLoggedState } from '@/store/profile/profile-selectors';

import { BossBattleIntroScene } from './battle/boss-battle-intro-scene';
import { BossBattleQuizzesSceneWrapper } from './battle/boss-battle-quizzes-scene';
import { BossBattleResultsScene } from './battle/results/boss-battle-results-scene';
import { ChapterIntroductionScene } from './introduction/chapter-introduction-scene';
import { QuizzesSceneWrapper } from './quiz/chapter/quizzes-scene-wrapper';
import { QuizzesIntroScene } from './quiz/intro/quizzes-intro-scene';
import { FROM_HOME } from './shared/flow-props';
import type { SceneFlow } from './shared/scene-flow';
import type { SceneChange } from './shared/scene-props';
import type { CurrentScene, StoryScene } from './shared/story-scene';
import { SlidesSceneWrapper } from './slides/slides-scene-wrapper';
import { UnlockCharacterScene } from './unlock/unlock-character-scene';

type SceneViewProps = { scene: CurrentScene; flow: SceneFlow };

const SCENES: Partial<Record<StoryScene, ComponentType<ReturnType<typeof useSceneProps>>>> = {
  'chapter-introduction': ChapterIntroductionScene,
  slides: SlidesSceneWrapper,
  'quizzes-intro': QuizzesIntroScene,
  quizzes: QuizzesSceneWrapper,
  'boss-battle-intro': BossBattleIntroScene,
  'boss-battle': BossBattleQuizzesSceneWrapper,
  'boss-battle-results': BossBattleResultsScene,
  'unlock-character': UnlockCharacterScene,
};

/** Plays a scene that stories, paths and battles have in common. Of any other it shows nothing. */
export function SceneView({ scene, flow }: SceneViewProps) {
  const props = useSceneProps({ scene, flow });
  const Scene = SCENES[scene.scene];
  return Scene && <Scene {...props} />;
}

/** All that a flow has, in the groups of which each scene takes some. */
function useSceneProps({ scene: currentScene, flow }: SceneViewProps) {
  const { story, chapters, currentChapter, isCurrentChapterTheLastOne, nextChapter } = flow;
  const { moveToNextScene, closePage, goBack, goBackToPreviousPage } = flow;
  const { bossBattleQuizzes, bossBattleResults, updateBossBattleResults, resetBossBattleResults } = flow;
  const { prefetchQuizPhotos, markStoryReadyForRating, showSoundSettings, checkedRiveResourcesRef } = flow;
  const controller = useSceneAudio();
  const isLoggedIn = useAppSelector(selectLoggedState);

  return {
    navigation: { moveToNextScene, closePage, goBack, goBackToPreviousPage },
    storyData: { story, chapters, currentChapter, isCurrentChapterTheLastOne, nextChapter },
    bossBattleData: { bossBattleQuizzes, bossBattleResults, updateBossBattleResults, resetBossBattleResults },
    completionCallbacks: { prefetchQuizPhotos, markStoryReadyForRating },
    soundControls: { showSoundSettings },
    mediaRefs: { checkedRiveResourcesRef },
    sceneState: { currentScene },
    pathData: flow.pathData ?? FROM_HOME,
    multiplayerData: flow.multiplayerData,
    changeScene(change: SceneChange) {
      // Only an account can keep a character.
      if (change.scene === 'unlock-character' && !isLoggedIn) closePage();
      else flow.changeScene(change);
    },
    pauseStorySoundtrack: () => controller.stopSoundtrack(),
  };
}
