import type { BattleData } from '@corvane/contract/battle';
import { useEffect } from 'react';

import { ROOT_CONTROLLER } from '@/navigation/root-controller';
import { ScenePage } from '@/scenes/scene-page';
import { SceneView } from '@/scenes/scene-view';

import { useMultiplayerBattleContext } from './multiplayer-battle-context';
import { MultiplayerBattleFlowProvider, type MultiplayerBattlePageProps } from './multiplayer-battle-flow-provider';

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.MultiplayerBattlePage': MultiplayerBattlePageProps;
  }
}

/** One battle on a topic: its opening, the match and the results. */
export function MultiplayerBattlePageWrapper(props: MultiplayerBattlePageProps) {
  const battleData: BattleData | undefined = props.battleData;
  return battleData ? (
    <MultiplayerBattleFlowProvider {...props}>
      <MultiplayerBattlePage />
    </MultiplayerBattleFlowProvider>
  ) : (
    <LostBattle />
  );
}

function MultiplayerBattlePage() {
  const flow = useMultiplayerBattleContext();
  const { currentScene, soundSettingsHudRef } = flow;
  return (
    <ScenePage testID="bv.MultiplayerBattlePage" {...{ currentScene, soundSettingsHudRef }}>
      <SceneView scene={currentScene} flow={flow} />
    </ScenePage>
  );
}

/** A browser that reloads the page has forgotten its battle. */
function LostBattle() {
  useEffect(
    () => void ROOT_CONTROLLER.setRoot({ type: 'root-screen', params: { props: { initialTab: 'battle' } } }),
    [],
  );
  return null;
}
