import { createContext, use, useEffect, useEffectEvent } from 'react';

import type { PlaybackLocation } from '../narration/narration-session';
import type { SceneAudioController } from './scene-audio-controller';

/** A page hands its sound to its scenes through this. */
export const SceneAudioContext = createContext<SceneAudioController | null>(null);

export function useSceneAudio() {
  const controller = use(SceneAudioContext);
  if (!controller) throw new Error('useSceneAudio must be used within a SceneAudioContext.Provider');
  return controller;
}

/** Runs when the scene's page goes away, with the app or beneath a full page, and when it is back. */
export function useScenePlaybackLocation(callback: (location: PlaybackLocation) => void) {
  const controller = useSceneAudio();
  const tell = useEffectEvent(callback);
  useEffect(() => controller.onPlaybackLocationChanged((location) => tell(location)), [controller]);
}
