import { keepScreenAwake, letScreenSleep } from '@corvane/platform/keep-awake';

import {
  type PlaybackLocation,
  TRACK_PLAYER_SOUND_SESSION_STATE_CONTROLLER as session,
} from '../narration/narration-session';
import type { NarrationConfig, SceneAudioController } from './scene-audio-controller';
import { SceneSoundtrack } from './scene-soundtrack';

/** A mark that was asked for and isn't heard yet. A newer one, or none, in its place makes it unwanted. */
export type MarkStart = { markKey: string };

let lastNumber = 0;

/** What both kinds of chapter narration have in common. */
export abstract class SceneAudio extends SceneSoundtrack implements SceneAudioController {
  shouldResumeNarrationOnForeground = true;
  voicedNarrationsEnabled = true;

  private playMarkSuppressed = false;
  private pendingStart: MarkStart | undefined;
  /** A mark is being spoken, or was paused in its middle. */
  private isSegmentOpen = false;
  private pendingSegmentFinish = false;
  private segmentFinishedCallbacks = new Set<() => void>();
  private subscriptions: (() => void)[] = [];
  private screenOwner = `scene-audio-${++lastNumber}`;

  abstract loadNarration(config: NarrationConfig): void;
  abstract getCurrentMarkKey(): Promise<string | undefined>;
  /** Brings the player to the mark, then calls `beginSegment`; or pauses when the mark has no narration. */
  protected abstract startMark(start: MarkStart): void;
  /** Listens for the ends of marks until the controller is disposed. */
  protected abstract subscribe(): (() => void)[];
  /** Runs whenever the narration starts or goes on. */
  protected guardSegmentEnd() {}

  playMark({ markKey }: { markKey: string }) {
    if (!this.voicedNarrationsEnabled || this.playMarkSuppressed) return;
    this.pendingStart = { markKey };
    this.isSegmentOpen = false;
    this.pendingSegmentFinish = false;
    if (!this.isInBackground) this.startMark(this.pendingStart);
  }

  pauseNarration() {
    this.cancelStart();
    session.pause();
  }

  resumeNarration() {
    if (this.voicedNarrationsEnabled && this.isSegmentOpen) this.speak();
  }

  resetNarration() {
    this.cancelStart();
    this.playMarkSuppressed = true;
    this.isSegmentOpen = false;
    session.resetPlayer();
  }

  onNarrationSegmentFinished(callback: () => void) {
    this.segmentFinishedCallbacks.add(callback);
    return () => void this.segmentFinishedCallbacks.delete(callback);
  }

  isNarrationPlaying() {
    return session.getPlayerState() === 'playing';
  }

  silence() {
    this.stopSoundtrack();
    this.resetNarration();
  }

  onAppPlaybackLocationChanged(location: PlaybackLocation) {
    if (location === 'background') this.pauseForBackground();
    this.moveSoundtrack(location);
    if (location === 'foreground') this.returnToForeground();
  }

  keepScreenAwake() {
    keepScreenAwake(this.screenOwner);
  }

  letScreenSleep() {
    letScreenSleep(this.screenOwner);
  }

  dispose() {
    this.subscriptions.splice(0).forEach((unsubscribe) => unsubscribe());
    this.segmentFinishedCallbacks.clear();
    this.silence();
    this.letScreenSleep();
  }

  protected prepareForNarration() {
    this.playMarkSuppressed = false;
    if (this.subscriptions.length === 0) this.subscriptions = this.subscribe();
  }

  protected cancelStart() {
    this.pendingStart = undefined;
  }

  /** False when the mark isn't wanted any more. */
  protected beginSegment(start: MarkStart) {
    if (this.pendingStart !== start) return false;
    this.pendingStart = undefined;
    this.isSegmentOpen = true;
    this.speak();
    return true;
  }

  /** Several watchers may notice the same end; it counts once for each play. */
  protected endSegment() {
    if (!this.isSegmentOpen) return;
    this.isSegmentOpen = false;
    if (this.isInBackground) this.pendingSegmentFinish = true;
    else this.tellSegmentFinished();
  }

  private speak() {
    void session.play();
    this.guardSegmentEnd();
  }

  private pauseForBackground() {
    const start = this.pendingStart;
    if (session.getCurrentTrackObject()) this.pauseNarration();
    this.pendingStart = start && { ...start };
  }

  private returnToForeground() {
    const start = this.pendingStart;
    this.pendingStart = undefined;
    if (this.shouldResumeNarrationOnForeground) {
      if (start) this.playMark(start);
      else this.resumeNarration();
    }
    if (!this.pendingSegmentFinish) return;
    this.pendingSegmentFinish = false;
    // The scenes hear of the return after this, and until then they take no news.
    void Promise.resolve().then(() => this.tellSegmentFinished());
  }

  private tellSegmentFinished() {
    this.segmentFinishedCallbacks.forEach((callback) => callback());
  }
}
