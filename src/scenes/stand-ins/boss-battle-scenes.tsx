import type { Story } from '@corvane/contract/story';

import { useAppDispatch } from '@/store/hooks';
import { finishBossBattle } from '@/store/stories/story-thunks';

import type { SceneNavigation, ScenePathData } from '../shared/flow-props';
import type { BossBattleData, SceneChange } from '../shared/scene-props';
import { SceneStandIn } from './scene-stand-in';

// Stand-in: this scene takes the place of a battle's results until it is built.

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
