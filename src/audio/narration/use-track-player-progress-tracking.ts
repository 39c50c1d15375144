import { useEffect } from 'react';

import { TRACK_PLAYER_SOUND_SESSION_STATE_CONTROLLER as session } from './narration-session';
import { TrackPlayerModule } from './track-player-module';

const INTERVAL_MS = 100;

/** Stops the narration at the end of the current mark where nothing else has, as after a pause in its middle. */
export function useTrackPlayerProgressTracking() {
  useEffect(() => {
    let handledIndex = -1;

    function check() {
      const index = session.getCurrentTrackCurrentMarkIndex();
      if (index !== handledIndex) handledIndex = -1;
      const ending = session.getCurrentMarkEndingTimestamp();
      if (index === undefined || ending === undefined || index === handledIndex) return;

      const end = ending / 1000;
      const position = TrackPlayerModule.getTrackPlayerCurrentPosition();
      const window = Math.max(0.2, session.getRate() * 0.15);
      if (position > end) {
        handledIndex = index;
        TrackPlayerModule.setVolume(0);
        TrackPlayerModule.pauseSync();
        session.pauseNarration();
      } else if (position > end - window && !TrackPlayerModule.isNativeBoundarySupported()) {
        handledIndex = index;
        TrackPlayerModule.fadeOutAndPause(() => session.pauseNarration());
      }
    }

    const timer = setInterval(check, INTERVAL_MS);
    return () => clearInterval(timer);
  }, []);
}
