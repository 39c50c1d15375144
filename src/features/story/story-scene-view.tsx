import { useSceneAudio } from '@/audio/scene/scene-audio-context';
import { useAppSelector } from '@/store/hooks';
import { selectLoggedState } from '@/store/profile/profile-selectors';
import { isStoryCompleted } from '@/store/stories/story-progress';

import { QuizzesSceneWrapper } from '@/scenes/quiz/chapter/quizzes-scene-wrapper';
import { QuizzesIntroScene } from '@/scenes/quiz/intro/quizzes-intro-scene';
import { SlidesSceneWrapper } from '@/scenes/slides/slides-scene-wrapper';
import { ContinueNextChapterScene } from './continue/continue-next-chapter-scene';
import { ChapterFinishScene } from './finish/chapter-finish-scene';
import { StoryInfoScene } from './info/story-info-scene';
import { ChapterIntroductionScene } from '@/scenes/introduction/chapter-introduction-scene';
import type { SceneChange } from '@/scenes/shared/scene-props';
import {
  BossBattleIntroScene,
  BossBattleQuizzesSceneWrapper,
  BossBattleResultsScene,
  BossNextScene,
} from './stand-ins/boss-battle-scenes';
import { useStoryContext } from './story-context';
import type { StoryScene } from '@/scenes/shared/story-scene';
import { UnlockCharacterScene } from '@/scenes/unlock/unlock-character-scene';

/** A scene with what it needs. The first two and the last of a chapter read the story's context by themselves. */
export function StorySceneView({ scene }: { scene: StoryScene }) {
  const context = useStoryContext();
  const { story, currentChapter, chapters, isCurrentChapterTheLastOne, nextChapter, currentScene } = context;
  const { moveToNextScene, closePage, goBack, goBackToPreviousPage, markStoryReadyForRating } = context;
  const controller = useSceneAudio();
  const isLoggedIn = useAppSelector(selectLoggedState);
  const navigation = { moveToNextScene, closePage, goBack, goBackToPreviousPage };
  const completionCallbacks = { markStoryReadyForRating };
  const soundControls = { showSoundSettings: context.showSoundSettings };
  const pathData = { isFromPath: false };

  switch (scene) {
    case 'story-info':
      return <StoryInfoScene />;
    case 'chapter-introduction':
      return <ChapterIntroductionScene navigation={navigation} storyData={{ currentChapter }} />;
    case 'slides':
      return (
        <SlidesSceneWrapper
          navigation={navigation}
          storyData={{ story, currentChapter }}
          mediaRefs={{ checkedRiveResourcesRef: context.checkedRiveResourcesRef }}
          sceneState={{ currentScene }}
          completionCallbacks={{ prefetchQuizPhotos: context.prefetchQuizPhotos }}
          {...{ soundControls, pathData }}
        />
      );
    case 'quizzes-intro':
      return <QuizzesIntroScene navigation={navigation} />;
    case 'quizzes':
      return (
        <QuizzesSceneWrapper
          storyData={{ story, currentChapter, chapters, isCurrentChapterTheLastOne, nextChapter }}
          {...{ navigation, soundControls, pathData }}
        />
      );
    case 'chapter-finish':
      return <ChapterFinishScene />;
    case 'continue-next-chapter':
      return isStoryCompleted(story) || currentChapter.order !== story.chapters.length - 1 ? (
        <ContinueNextChapterScene />
      ) : (
        <BossNextScene />
      );
    case 'boss-battle-intro':
      return <BossBattleIntroScene navigation={navigation} storyData={{ story }} />;
    case 'boss-battle':
      return (
        <BossBattleQuizzesSceneWrapper
          navigation={navigation}
          storyData={{ story, currentChapter }}
          bossBattleData={context}
        />
      );
    case 'boss-battle-results':
      return (
        <BossBattleResultsScene
          navigation={navigation}
          storyData={{ story }}
          bossBattleData={context}
          completionCallbacks={completionCallbacks}
          changeScene={(change: SceneChange) => {
            // Only an account can keep a character.
            if (change.scene === 'unlock-character' && !isLoggedIn) closePage();
            else context.changeScene(change);
          }}
          pauseStorySoundtrack={() => controller.stopSoundtrack()}
        />
      );
    case 'unlock-character':
      return (
        <UnlockCharacterScene
          storyData={{ story, isCurrentChapterTheLastOne }}
          {...{ navigation, completionCallbacks }}
        />
      );
    default:
      return null;
  }
}
