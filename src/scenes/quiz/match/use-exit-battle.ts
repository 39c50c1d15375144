import { useEffect, useRef } from 'react';

import { Analytics, Events } from '@/foundation/reports/analytics';
import { timeout } from '@/foundation/timeout';
import { useAppDispatch } from '@/store/hooks';
import { finishBossBattle } from '@/store/stories/story-thunks';

import { describeChapter } from '@/scenes/shared/describe-chapter';
import type { SceneFlowProps } from './boss-battle-quizzes-scene-context';
import type { Match } from './match-engine';

/** A server that doesn't answer can't hold the reader in a match that is over. */
const LONGEST_REPORT_MS = 3000;

/** A story's match that is left counts as lost. One that has ended meanwhile keeps its result. */
export function useExitBattle(match: Match, props: SceneFlowProps & { numberOfContents: number }) {
  const { navigation, storyData, multiplayerData, pathData, numberOfContents } = props;
  const dispatch = useAppDispatch();
  const { closePage } = navigation;
  const isShown = useRef(true);
  useEffect(() => () => void (isShown.current = false), []);

  async function exitBattle() {
    if (!match.leave()) return;
    if (multiplayerData?.isFromBattleScene) {
      multiplayerData.resetBattleSceneToTopics?.();
      closePage();
      return;
    }
    const { story } = storyData;
    Analytics.logEvent(Events.story.exitBossBattle, describeChapter({ story }), ['amplitude']);
    if (numberOfContents) {
      const report = dispatch(finishBossBattle({ storyId: story.id, hasWon: false, pathId: pathData?.path?.id }));
      await Promise.race([report, timeout(LONGEST_REPORT_MS)]);
    }
    if (isShown.current) closePage();
  }

  return () => void exitBattle();
}
