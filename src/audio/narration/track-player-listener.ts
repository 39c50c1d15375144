import { addAppStateListener, getAppState } from '@corvane/platform/app-state';
import { useEffect } from 'react';

import { initTrackPlayerService } from './setup-service';
import { useTrackPlayerAppStateChanges } from './use-playback-location';
import { useTrackPlayerProgressTracking } from './use-track-player-progress-tracking';
import { useTrackPlayerViewObjectObserver } from './use-track-player-view-object-observer';

/** Keeps the narration in step with the app. The root page and the onboarding page mount it; it draws nothing. */
export function TrackPlayerListener() {
  useTrackPlayerAppStateChanges();
  useTrackPlayerProgressTracking();
  useTrackPlayerViewObjectObserver();
  useEffect(startServiceWhenActive, []);
  return null;
}

function startServiceWhenActive() {
  if (getAppState() === 'active') return void initTrackPlayerService();
  const removeListener = addAppStateListener((state) => {
    if (state !== 'active') return;
    removeListener();
    void initTrackPlayerService();
  });
  return removeListener;
}
