import { TRACK_PLAYER_SOUND_SESSION_STATE_CONTROLLER as session } from '../narration/narration-session';
import { resetAnimatedVolume } from '../narration/narration-volume';
import { TrackPlayerModule } from '../narration/track-player-module';
import { DEEP_DIVE_ENDING } from './mark-keys';
import { type MarkStart, SceneAudio } from './scene-audio';
import type { MarkAudio, NarrationConfig } from './scene-audio-controller';

/** Speaks each slide from a sound file of its own, which is fetched when its mark plays. */
export class ModernSlideAudioController extends SceneAudio {
  private narration: Extract<NarrationConfig, { type: 'modern' }> | undefined;
  private lastPlayedMarkKey: string | undefined;

  loadNarration(config: NarrationConfig) {
    if (config.type !== 'modern') return;
    this.prepareForNarration();
    this.narration = config;
  }

  async getCurrentMarkKey() {
    return this.lastPlayedMarkKey;
  }

  protected startMark(start: MarkStart) {
    const { markKey } = start;
    const url = this.narration && findAudio(this.narration.audioMap, markKey);
    if (!this.narration || !url) return this.pauseNarration();
    this.lastPlayedMarkKey = markKey;

    const { metadata, trackKey } = this.narration;
    const { title, artist, artworkUrl: artwork } = metadata;
    const track = { url, title, displayTitle: title, artist, artwork, key: `${trackKey}_${markKey}` };
    session.setCurrentTrackMarks(undefined); // those of another chapter would stop this track in its middle
    this.setTrack(track);
    void TrackPlayerModule.setSingleTrack(track).then(() => this.beginSegment(start) && resetAnimatedVolume());
  }

  protected subscribe() {
    return [TrackPlayerModule.addTrackEndListener(() => this.endSegment())];
  }
}

function findAudio(audioMap: Record<string, MarkAudio>, markKey: string) {
  const isDeepDive = markKey.endsWith(DEEP_DIVE_ENDING);
  const key = isDeepDive ? markKey.slice(0, -DEEP_DIVE_ENDING.length) : markKey;
  const audio = audioMap[key] ?? audioMap[key.replace(/_\d+$/, '')];
  return isDeepDive ? audio?.deepDiveNarrationUrl : audio?.narrationUrl;
}
