import { createContext, type RefObject, use } from 'react';

import type { SoundSettingsHudHandle } from '@/audio/settings/sound-settings-hud';
import { EMPTY_FLOW, type SceneFlow } from '@/scenes/shared/scene-flow';
import type { CurrentScene } from '@/scenes/shared/story-scene';

export type MultiplayerBattleContextValue = SceneFlow & {
  currentScene: CurrentScene;
  soundSettingsHudRef: RefObject<SoundSettingsHudHandle | null>;
};

export const MultiplayerBattleContext = createContext<MultiplayerBattleContextValue>({
  ...EMPTY_FLOW,
  currentScene: { index: 0, scene: 'boss-battle-intro' },
  soundSettingsHudRef: { current: null },
});

/** What the page of a topic's battle plays. */
export const useMultiplayerBattleContext = () => use(MultiplayerBattleContext);
