import { createContext, type RefObject, use } from 'react';

import type { SoundSettingsHudHandle } from '@/audio/settings/sound-settings-hud';
import { EMPTY_FLOW, type SceneFlow } from '@/scenes/shared/scene-flow';
import type { CurrentScene } from '@/scenes/shared/story-scene';

export type PathFlowContextValue = SceneFlow & {
  currentScene: CurrentScene;
  soundSettingsHudRef: RefObject<SoundSettingsHudHandle | null>;
};

export const PathFlowContext = createContext<PathFlowContextValue>({
  ...EMPTY_FLOW,
  pathData: { isFromPath: true },
  currentScene: { index: 0, scene: 'chapter-introduction' },
  soundSettingsHudRef: { current: null },
});

/** What the page of a path's node plays. */
export const usePathFlowContext = () => use(PathFlowContext);
