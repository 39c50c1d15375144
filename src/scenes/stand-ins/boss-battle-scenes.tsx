import type { Chapter, Story } from '@corvane/contract/story';

import { useAppDispatch } from '@/store/hooks';
import { finishBossBattle } from '@/store/stories/story-thunks';

import type { SceneNavigation, ScenePathData } from '../shared/flow-props';
import type { BossBattleData, SceneChange } from '../shared/scene-props';
import { SceneStandIn } from './scene-stand-in';

// Stand-in: these scenes take the boss battle's place until it is built.

type BossBattleIntroSceneProps = {
  navigation: Pick<SceneNavigation, 'moveToNextScene'>;
  storyData: { story: Story };
};

export const BossBattleIntroScene = ({ navigation, storyData }: BossBattleIntroSceneProps) => (
  <SceneStandIn
    title={`You versus ${storyData.story.main_character?.name ?? storyData.story.title}`}
    actions={{ Fight: navigation.moveToNextScene }}
  />
);

type BossBattleQuizzesSceneProps = {
  navigation: SceneNavigation;
  storyData: { story: Story; currentChapter: Chapter };
  bossBattleData: BossBattleData;
};

export const BossBattleQuizzesSceneWrapper = ({ navigation, bossBattleData }: BossBattleQuizzesSceneProps) => (
  <SceneStandIn
    title={`${bossBattleData.bossBattleQuizzes.length} questions`}
    actions={{
      Win() {
        bossBattleData.updateBossBattleResults({ playerScore: 100, correctAnswerPoints: 100 });
        navigation.moveToNextScene();
      },
      Lose: navigation.moveToNextScene,
      Exit: navigation.closePage,
    }}
  />
);

type BossBattleResultsSceneProps = {
  navigation: Pick<SceneNavigation, 'closePage'> & { goBackToPreviousPage: () => void };
  storyData: { story: Story };
  bossBattleData: BossBattleData;
  pathData?: ScenePathData;
  completionCallbacks: { markStoryReadyForRating: () => void };
  changeScene: (change: SceneChange) => void;
  pauseStorySoundtrack: () => void;
};

export function BossBattleResultsScene({
  navigation,
  storyData,
  bossBattleData,
  pathData,
  completionCallbacks,
  changeScene,
  pauseStorySoundtrack,
}: BossBattleResultsSceneProps) {
  const dispatch = useAppDispatch();
  const { story } = storyData;
  const { playerScore, opponentScore } = bossBattleData.bossBattleResults;
  const hasWon = playerScore > opponentScore;

  const goOn = () => {
    void dispatch(finishBossBattle({ storyId: story.id, hasWon, pathId: pathData?.path?.id }));
    if (hasWon) completionCallbacks.markStoryReadyForRating();
    pauseStorySoundtrack();
    if (story.main_character) changeScene({ scene: 'unlock-character' });
    else navigation.closePage();
  };
  const retry = () => {
    changeScene({ scene: 'boss-battle-intro' });
    bossBattleData.resetBossBattleResults();
  };
  return <SceneStandIn title={hasWon ? 'Won' : 'Lost'} actions={{ Continue: goOn, Retry: retry }} />;
}
