import { Analytics, Events } from '@/foundation/reports/analytics';
import { useAppDispatch } from '@/store/hooks';
import { finishBossBattle } from '@/store/stories/story-thunks';

import { describeChapter } from '@/scenes/shared/describe-chapter';
import type { SceneFlowProps } from './boss-battle-quizzes-scene-context';
import type { Match } from './match-engine';

/** A story's match that is left counts as lost. One that has ended meanwhile keeps its result. */
export function useExitBattle(match: Match, props: SceneFlowProps & { numberOfContents: number }) {
  const { navigation, storyData, multiplayerData, pathData, numberOfContents } = props;
  const dispatch = useAppDispatch();
  const { closePage } = navigation;

  return () => {
    if (!match.leave()) return;
    if (multiplayerData?.isFromBattleScene) {
      multiplayerData.resetBattleSceneToTopics?.();
      closePage();
      return;
    }
    const { story } = storyData;
    Analytics.logEvent(Events.story.exitBossBattle, describeChapter({ story }), ['amplitude']);
    if (!numberOfContents) {
      closePage();
      return;
    }
    const pathId = pathData?.path?.id;
    const callbacks = { onRequestSuccess: closePage, onRequestFail: closePage };
    void dispatch(finishBossBattle({ storyId: story.id, hasWon: false, pathId, ...callbacks }));
  };
}
