import type { BattleData, BattleTopic } from '@corvane/contract/battle';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';

import { SceneAudioContext } from '@/audio/scene/scene-audio-context';
import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';
import { EMPTY_CHAPTER } from '@/foundation/placeholder-content';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { getNextScene, placeScene } from '@/scenes/shared/scene-list';
import type { SceneChange } from '@/scenes/shared/scene-props';
import type { StoryScene } from '@/scenes/shared/story-scene';
import { useSceneFlow } from '@/scenes/shared/use-scene-flow';
import { whileWanted } from '@/scenes/shared/while-wanted';
import { EMPTY_STORY } from '@/store/stories/story-selectors';
import { useClosePage } from '@/ui/use-close-page';
import { useLatest } from '@/ui/use-latest';

import { MultiplayerBattleContext } from './multiplayer-battle-context';

export type MultiplayerBattlePageProps = {
  battleData: BattleData;
  selectedTopic: BattleTopic;
  /** These three reach the battle tab. */
  triggerBattleSceneRefresh?: () => void;
  goBackToSearchOpponent?: () => void;
  resetBattleSceneToTopics?: () => void;
  onPageClose?: () => void;
};

const SCENES: StoryScene[] = ['boss-battle-intro', 'boss-battle', 'boss-battle-results'];

/** Leads through one battle. It plays the scenes of a story's battle, and belongs to no story. */
export function MultiplayerBattleFlowProvider({
  children,
  onPageClose,
  ...battle
}: MultiplayerBattlePageProps & { children: ReactNode }) {
  const [currentScene, setScene] = useState(() => placeScene(SCENES, SCENES[0]));
  const latestScene = useLatest(currentScene);
  const shell = { story: EMPTY_STORY, currentChapter: EMPTY_CHAPTER };
  const { controller, ...sceneFlow } = useSceneFlow({ ...shell, currentScene });
  const { closePage: leavePage, leaveOnce } = useClosePage();

  const reportStart = useEffectEvent(() =>
    Analytics.logEvent(Events.battle.matchStarted, { topic: battle.selectedTopic }, ['amplitude']),
  );
  useEffect(() => reportStart(), []);

  const closePage = () =>
    leaveOnce(() => {
      controller.stopSoundtrack();
      onPageClose?.();
      leavePage();
    });
  const moves = {
    moveToNextScene() {
      const next = getNextScene(SCENES, currentScene);
      if (next) setScene(next);
      else closePage();
    },
    changeScene({ scene }: SceneChange) {
      if (SCENES.includes(scene)) setScene(placeScene(SCENES, scene));
    },
    closePage,
    goBack: closePage,
    goBackToPreviousPage: leavePage,
  };
  const value = {
    ...sceneFlow,
    ...whileWanted(moves, () => latestScene.current === currentScene),
    ...shell,
    chapters: [],
    isCurrentChapterTheLastOne: false,
    currentScene,
    bossBattleQuizzes: battle.battleData.quizzes,
    multiplayerData: { ...battle, isFromBattleScene: true },
    markStoryReadyForRating: EMPTY_FUNCTION,
  };
  return (
    <SceneAudioContext value={controller}>
      <MultiplayerBattleContext value={value}>{children}</MultiplayerBattleContext>
    </SceneAudioContext>
  );
}
