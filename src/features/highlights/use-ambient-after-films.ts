import { useEffect, useRef } from 'react';

import { configureAudioForAmbient } from '@/audio/audio-modes';

/** The video player changes an iPhone's audio mode for the last time just after a film has paused. */
const PAUSE_MS = 300;

/** A film is heard on a silenced iPhone. What follows it in the other tabs isn't. */
export function useAmbientAfterFilms(isTabFocused: boolean) {
  const wasFocused = useRef(false);
  useEffect(() => {
    const hasLeft = wasFocused.current && !isTabFocused;
    wasFocused.current = isTabFocused;
    if (!hasLeft) return undefined;
    const timer = setTimeout(() => void configureAudioForAmbient(), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isTabFocused]);
}
