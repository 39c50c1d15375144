import { createSoundPlayer, type SoundPlayer, type SoundStatus } from '@corvane/platform/sound-player';

import { timeout } from '@/foundation/timeout';

import { fadeToSilence } from './fade-to-silence';
import type { NarrationTrack } from './narration-track';
import { waitForLoad } from './wait-for-load';

type TrackPlayerState = 'playing' | 'paused' | 'stopped';
type TrackPlayerAction = 'play' | 'pause' | 'stop' | 'reset';
type Listener = () => void;

/** A phone may report the end of a track a little before it, or at once for one that it hasn't measured yet. */
const END_TOLERANCE = 0.35;
const UNMEASURED_START_MS = 500;
/** How much listening time before a boundary the native player stops. */
const NATIVE_BOUNDARY_LEAD = 0.5;

/** The app's only narration player. It holds one track at a time and can stop in the middle of it. */
class TrackPlayer {
  private player: SoundPlayer | undefined;
  private track: NarrationTrack | undefined;
  private state: TrackPlayerState = 'stopped';
  private playStartTime = 0;
  private rate = 1;
  private boundary: number | undefined;
  private boundaryLead = 0;
  private hasNativeBoundary = false;
  private trackEndListeners = new Set<Listener>();
  private boundaryListeners = new Set<Listener>();
  private cancelFade = () => {};
  private endLoadWait = () => {};

  /** Never starts playback. A track that doesn't load holds its caller up for 5 seconds only. */
  async setSingleTrack({ artwork, ...track }: NarrationTrack) {
    this.track = artwork ? { ...track, artwork } : track;
    this.state = 'stopped';
    this.endLoadWait();
    if (this.player) {
      this.player.volume = 0;
      this.player.replace(track.url);
    } else {
      this.player = createSoundPlayer(track.url);
      this.player.addStatusListener((status) => this.handleStatus(status));
    }
    const wait = waitForLoad(this.player);
    this.endLoadWait = wait.end;
    await wait.done;
  }

  setTrackPlayerState(action: TrackPlayerAction) {
    if (action === 'play') this.play();
    else if (action === 'pause') this.pauseSync();
    else if (action === 'stop') this.halt('stopped');
    else this.reset();
  }

  pauseSync() {
    this.halt('paused');
  }

  async seekTo(seconds: number) {
    void this.player?.seekTo(seconds);
    await timeout(50);
  }

  async setRate(rate: number) {
    this.rate = rate;
    this.player?.setRate(rate);
  }

  setVolume(volume: number) {
    if (this.player) this.player.volume = volume;
  }

  getVolume() {
    return this.player?.volume;
  }

  /** The volume stays at 0: whoever plays next sets it. */
  fadeOutVolume() {
    this.fadeOutThen();
  }

  fadeOutAndPause(callback?: () => void) {
    this.fadeOutThen(() => {
      // Also when it counts as paused: the fade that was to pause it may be the one that this one has replaced.
      this.player?.pause();
      this.state = 'paused';
      callback?.();
    });
  }

  /** Where playback has to stop, in seconds. `lead` is how long before it the stop begins where the script does it. */
  setNarrationBoundary(seconds?: number, lead = 0) {
    this.boundary = seconds;
    this.boundaryLead = lead;
    this.hasNativeBoundary = Boolean(this.player?.setNarrationBoundary);
    const nativeLead = NATIVE_BOUNDARY_LEAD * this.getIntendedPlaybackRate();
    this.player?.setNarrationBoundary?.(seconds === undefined ? 0 : Math.max(0, seconds - nativeLead));
  }

  isNativeBoundarySupported() {
    return this.hasNativeBoundary;
  }

  addTrackEndListener(listener: Listener) {
    this.trackEndListeners.add(listener);
    return () => void this.trackEndListeners.delete(listener);
  }

  addBoundaryReachedListener(listener: Listener) {
    this.boundaryListeners.add(listener);
    return () => void this.boundaryListeners.delete(listener);
  }

  getTrackPlayerCurrentPosition() {
    return this.player?.position ?? 0;
  }

  async getTrackPlayerCurrentDuration() {
    if (this.player && !(this.player.isLoaded && this.player.duration > 0)) await timeout(500);
    return this.player?.duration ?? 0;
  }

  getTrackPlayerState() {
    return this.state;
  }

  getTrackPlayerCurrentTrackIndex() {
    return this.track && 0;
  }

  getTrackPlayerCurrentTrackObject() {
    if (!this.track) throw new Error('No current track');
    return this.track;
  }

  private play() {
    this.cancelFade(); // its pause must not land after this
    if (this.state === 'playing') return;
    void this.player?.play();
    this.state = 'playing';
    this.playStartTime = Date.now();
  }

  private halt(state: 'paused' | 'stopped') {
    if (this.state === state) return;
    this.player?.pause();
    this.state = state;
  }

  private reset() {
    this.cancelFade();
    this.endLoadWait();
    this.player?.release();
    this.player = undefined;
    this.track = undefined;
    this.state = 'stopped';
    this.boundary = undefined;
  }

  private fadeOutThen(onSilence?: () => void) {
    this.cancelFade();
    if (this.player && this.player.volume > 0) this.cancelFade = fadeToSilence(this.player, onSilence);
    else onSilence?.();
  }

  private handleStatus({ position, didJustFinish, didReachNarrationBoundary }: SoundStatus) {
    if (didReachNarrationBoundary) {
      this.reachBoundary();
    } else if (this.isPastBoundary(position)) {
      this.fadeOutThen(() => this.player?.pause());
      this.reachBoundary();
    }
    if (didJustFinish && this.state === 'playing' && this.isAtEnd(position)) {
      this.halt('stopped');
      callAll(this.trackEndListeners);
    }
  }

  private getIntendedPlaybackRate() {
    return this.rate > 0 ? this.rate : 1;
  }

  private isPastBoundary(position: number) {
    const isWatching = !this.hasNativeBoundary && this.state === 'playing';
    return isWatching && this.boundary !== undefined && position >= this.boundary - this.boundaryLead;
  }

  private reachBoundary() {
    this.boundary = undefined;
    this.state = 'paused';
    callAll(this.boundaryListeners);
  }

  private isAtEnd(reportedPosition: number) {
    const duration = this.player?.duration ?? 0;
    if (duration > 0) return (this.player?.position ?? reportedPosition) >= duration - END_TOLERANCE;
    return Date.now() - this.playStartTime >= UNMEASURED_START_MS;
  }
}

/** One listener's fault is not the others'. */
function callAll(listeners: Set<Listener>) {
  for (const listener of listeners) {
    try {
      listener();
    } catch {
      // It has missed the news, and the narration goes on.
    }
  }
}

export const TrackPlayerModule = new TrackPlayer();
