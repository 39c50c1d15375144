import type { NarrationMark } from '@corvane/contract/narration';

import { TRACK_PLAYER_SOUND_SESSION_STATE_CONTROLLER as session } from '../narration/narration-session';
import { resetAnimatedVolume } from '../narration/narration-volume';
import { TrackPlayerModule } from '../narration/track-player-module';
import { getSlideMarkKey } from './mark-keys';
import { type MarkStart, SceneAudio } from './scene-audio';
import type { NarrationConfig } from './scene-audio-controller';

const BOUNDARY_MUTE_LEAD_SECONDS = 0.25;
const MUTE_LEAD_MS = 150;

/** Speaks a chapter from one sound file, in which marks say where each text begins. */
export class LegacyChapterAudioController extends SceneAudio {
  private boundaryMuteTimer: ReturnType<typeof setTimeout> | undefined;
  private lastLoad: NarrationConfig | undefined;
  private isLoadDelayed = false;
  private isLoading = true;

  /**
   * With `keepsEarlyMark`, what is asked for before the narration has come is spoken then. The introduction of a
   * chapter goes on without a voice, and would break a late one off.
   */
  constructor(private readonly options: { keepsEarlyMark?: boolean } = {}) {
    super();
  }

  async loadNarration(config: NarrationConfig) {
    if (config.type !== 'legacy') return;
    const { marks, audioUrl: url, trackKey: key, metadata } = config;
    const { title, artist, artworkUrl: artwork } = metadata;
    this.prepareForNarration();
    // A chapter loads again when it is entered, and a late reply would break off what is spoken by then.
    if (this.hasPlayer() && isHeld(url)) return;
    // A mark that waits for the app to come back is as good in the new track.
    if (!this.isNarrationAway && !this.options.keepsEarlyMark) this.cancelStart();
    this.lastLoad = config;
    this.isLoadDelayed = this.isCovered;
    if (this.isLoadDelayed) return; // the page above may be speaking

    this.isLoading = true;
    const track = { url, title, displayTitle: title, artist, artwork, key };
    session.setCurrentTrackMarks(marks);
    this.setTrack(track);
    await TrackPlayerModule.setSingleTrack(track);
    const duration = await TrackPlayerModule.getTrackPlayerCurrentDuration();
    if (this.lastLoad !== config) return;
    session.setCurrentTrackTotalDuration(duration);
    this.isLoading = false;
    if (this.options.keepsEarlyMark) this.startPendingMark();
  }

  override resetNarration() {
    this.lastLoad = undefined;
    super.resetNarration();
  }

  protected override reloadNarration() {
    const isLoaded = this.hasPlayer() && !this.isLoadDelayed;
    return this.lastLoad && !isLoaded ? this.loadNarration(this.lastLoad) : undefined;
  }

  async getCurrentMarkKey() {
    return session.getCurrentTrackMarks()?.[session.getCurrentTrackCurrentMarkIndex() ?? -1]?.value;
  }

  protected startMark(start: MarkStart) {
    if (this.options.keepsEarlyMark && this.isLoading) return;
    const markIndex = findMark((this.hasPlayer() && session.getCurrentTrackMarks()) || [], start.markKey);
    if (markIndex < 0) return this.pauseNarration();
    this.cancelBoundaryMute();
    session.skipToMarkInCurrentTrack({
      markIndex,
      onSuccess: () => void this.beginSegment(start),
    });
    resetAnimatedVolume();
  }

  protected override guardSegmentEnd() {
    const end = session.getCurrentMarkEndingTimestamp();
    if (end === undefined) return;
    // The last mark ends with the track.
    const isLast = session.getCurrentTrackCurrentMarkIndex() === (session.getCurrentTrackMarks()?.length ?? 0) - 1;
    if (!isLast) TrackPlayerModule.setNarrationBoundary(end / 1000, BOUNDARY_MUTE_LEAD_SECONDS);
    if (!TrackPlayerModule.isNativeBoundarySupported()) this.scheduleBoundaryMute(end / 1000);
  }

  protected override cancelStart() {
    super.cancelStart();
    this.cancelBoundaryMute();
  }

  protected subscribe() {
    const endSegment = () => this.endSegment();
    const pauseAtEnd = () => {
      if (this.isPlayerTaken()) return;
      this.cancelBoundaryMute();
      session.pauseNarration();
    };
    session.addFinishedNarrationObserver(endSegment);
    return [
      () => session.removeFinishedNarrationObserver(endSegment),
      TrackPlayerModule.addBoundaryReachedListener(pauseAtEnd),
      TrackPlayerModule.addTrackEndListener(pauseAtEnd),
    ];
  }

  /** Where the player can't stop by itself, the voice is gone before the next text begins. */
  private scheduleBoundaryMute(end: number) {
    clearTimeout(this.boundaryMuteTimer);
    const rest = end - TrackPlayerModule.getTrackPlayerCurrentPosition();
    const delay = (rest / session.getRate()) * 1000 - MUTE_LEAD_MS;
    // Asked again when the time has come: the reader may have chosen another speed, and a slow network holds it up.
    if (delay > 0) this.boundaryMuteTimer = setTimeout(() => this.scheduleBoundaryMute(end), delay);
    else TrackPlayerModule.fadeOutVolume();
  }

  private cancelBoundaryMute() {
    clearTimeout(this.boundaryMuteTimer);
    if (!this.isPlayerTaken()) TrackPlayerModule.setNarrationBoundary();
  }
}

/** A track that never loaded has no length, and deserves another try. */
const isHeld = (url: string) =>
  session.getCurrentTrackObject()?.url === url && session.getCurrentTrackTotalDuration() !== 0;

function findMark(marks: NarrationMark[], markKey: string) {
  const index = marks.findIndex(({ value }) => value === markKey);
  return index < 0 ? marks.findIndex(({ value }) => value === getSlideMarkKey(markKey)) : index;
}
