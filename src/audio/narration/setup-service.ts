import { VIEW_OBJECT_CONTROLLER } from '@/foundation/storage/view-object';
import { timeout } from '@/foundation/timeout';

import { configureAudioForPlayback } from '../audio-modes';
import { TRACK_PLAYER_SOUND_SESSION_STATE_CONTROLLER as session } from './narration-session';
import { TrackPlayerModule } from './track-player-module';

/** Late enough not to slow the start of the app down. */
export async function initTrackPlayerService() {
  await timeout(3000);
  await SetupService().catch(() => {});
}

/** Gives the player the user's settings, and the current track if it has lost it. */
export async function SetupService() {
  await configureAudioForPlayback();
  await TrackPlayerModule.setRate(VIEW_OBJECT_CONTROLLER.getObject().voicedNarrationsSpeed);
  TrackPlayerModule.setVolume(session.getVolume());

  const track = session.getCurrentTrackObject();
  // Someone who came straight into a chapter may be listening to it by now.
  if (!track || isHeldByPlayer(track.url)) return;
  const wasPlaying = session.getPlayerState() === 'playing';
  await TrackPlayerModule.setSingleTrack(track);
  session.setCurrentTrackTotalDuration(await TrackPlayerModule.getTrackPlayerCurrentDuration());
  if (!wasPlaying) return;
  session.skipToMarkInCurrentTrack({
    markIndex: session.getCurrentTrackCurrentMarkIndex() ?? 0,
    onSuccess: () => void session.play(),
  });
}

const isHeldByPlayer = (url: string) =>
  TrackPlayerModule.getTrackPlayerCurrentTrackIndex() === 0 &&
  TrackPlayerModule.getTrackPlayerCurrentTrackObject().url === url;
