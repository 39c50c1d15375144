import { type AudioPlayer, type AudioStatus, createAudioPlayer } from 'expo-audio';

import type { SoundPlayer, SoundSource, SoundStatus } from './sound-player-types';

export type { SoundPlayer, SoundSource, SoundStatus } from './sound-player-types';

/** What the app's own extension adds to the library's player, in builds that carry it. */
type BoundaryPlayer = { setNarrationBoundary?: (seconds: number) => void };
type BoundaryStatus = { didReachNarrationBoundary?: boolean };

const UPDATE_INTERVAL_MS = 100;
const LONGEST_START_MS = 1000;

export const createSoundPlayer = (source: SoundSource): SoundPlayer => new PhoneSoundPlayer(source);

class PhoneSoundPlayer implements SoundPlayer {
  // A released player of the library throws at the first touch, so it is forgotten there and then.
  private player: AudioPlayer | undefined;
  private listeners = new Set<(status: SoundStatus) => void>();
  /** Old reports are still on their way when a source is replaced. */
  private isWaitingForSource = true;
  private target: number | undefined;
  setNarrationBoundary: SoundPlayer['setNarrationBoundary'];

  constructor(source: SoundSource) {
    const player: AudioPlayer & BoundaryPlayer = createAudioPlayer(source, {
      updateInterval: UPDATE_INTERVAL_MS,
      keepAudioSessionActive: true,
    });
    player.addListener('playbackStatusUpdate', (status) => this.report(status));
    if (player.setNarrationBoundary) {
      this.setNarrationBoundary = (seconds) => this.player && player.setNarrationBoundary?.(seconds);
    }
    this.player = player;
  }

  get isLoaded() {
    return !this.isWaitingForSource;
  }

  get isPlaying() {
    return this.player?.playing ?? false;
  }

  get duration() {
    return this.isLoaded ? (this.player?.duration ?? 0) : 0;
  }

  get position() {
    return this.target ?? this.player?.currentTime ?? 0;
  }

  get volume() {
    return this.player?.volume ?? 0;
  }

  set volume(volume) {
    if (this.player) this.player.volume = volume;
  }

  get isLooping() {
    return this.player?.loop ?? false;
  }

  set isLooping(isLooping) {
    if (this.player) this.player.loop = isLooping;
  }

  play() {
    this.player?.play();
    return new Promise<void>((resolve) => {
      const finish = () => {
        clearTimeout(timer);
        removeListener();
        resolve();
      };
      const timer = setTimeout(finish, LONGEST_START_MS);
      const removeListener = this.addStatusListener(() => (!this.player || this.player.playing) && finish());
    });
  }

  pause() {
    this.player?.pause();
  }

  async seekTo(seconds: number) {
    this.target = seconds;
    // iOS crashes when it is sent to a place in a sound that isn't there yet.
    if (this.isLoaded) await this.moveToTarget();
  }

  setRate(rate: number) {
    this.player?.setPlaybackRate(rate, 'medium');
  }

  replace(source: SoundSource) {
    this.player?.pause(); // or the new sound would start by itself
    this.isWaitingForSource = true;
    this.target = undefined;
    this.player?.replace(source);
  }

  release() {
    this.player?.pause();
    this.player?.release();
    this.player = undefined;
    this.isWaitingForSource = true;
    this.target = undefined;
    this.listeners.clear();
  }

  addStatusListener(listener: (status: SoundStatus) => void) {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  }

  private report(status: AudioStatus & BoundaryStatus) {
    if (this.isWaitingForSource && status.isLoaded && this.player?.isLoaded) {
      this.isWaitingForSource = false;
      if (this.target !== undefined) void this.moveToTarget();
    }
    const { isLoaded } = this;
    const current: SoundStatus = {
      isLoaded,
      position: this.target ?? status.currentTime,
      didJustFinish: isLoaded && status.didJustFinish,
      didReachNarrationBoundary: isLoaded && status.didReachNarrationBoundary === true,
    };
    this.listeners.forEach((listener) => listener(current));
  }

  private async moveToTarget() {
    const { target } = this;
    // Without tolerances iOS takes the nearest place that is cheap to reach, seconds away.
    if (target !== undefined) await this.player?.seekTo(target, 0, 0).catch(() => {});
    if (this.target === target) this.target = undefined;
  }
}
