import { keepScreenAwake, letScreenSleep } from '@corvane/platform/keep-awake';

import {
  type PlaybackLocation,
  TRACK_PLAYER_SOUND_SESSION_STATE_CONTROLLER as session,
} from '../narration/narration-session';
import type { NarrationTrack } from '../narration/narration-track';
import type { NarrationConfig, SceneAudioController } from './scene-audio-controller';
import { SceneSoundtrack } from './scene-soundtrack';

/** A mark that was asked for and isn't heard yet. A newer one, or none, in its place makes it unwanted. */
export type MarkStart = { markKey: string };

let lastNumber = 0;

/** What both kinds of chapter narration have in common. */
export abstract class SceneAudio extends SceneSoundtrack implements SceneAudioController {
  shouldResumeNarrationOnForeground = true;
  voicedNarrationsEnabled = true;

  protected isCovered = false;
  private isAppAway = false;
  private isHeld = false;
  /** With its page, or beneath a question. */
  protected isNarrationAway = false;
  private locationCallbacks = new Set<(location: PlaybackLocation) => void>();

  private track: NarrationTrack | undefined;
  private lastMarkKey = '';
  /** Another page has taken the player in the middle of the mark, which has to start again. */
  private isSegmentLost = false;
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
  /** Loads again what another page has replaced in the player, unless each mark does so by itself. */
  protected reloadNarration(): Promise<void> | undefined {
    return undefined;
  }
  /** Runs whenever the narration starts or goes on. */
  protected guardSegmentEnd() {}

  playMark({ markKey }: { markKey: string }) {
    if (!this.voicedNarrationsEnabled || this.playMarkSuppressed) return;
    this.pendingStart = { markKey };
    this.isSegmentOpen = false;
    this.isSegmentLost = false;
    this.pendingSegmentFinish = false;
    this.startPendingMark();
  }

  pauseNarration() {
    this.cancelStart();
    if (!this.isPlayerTaken()) session.pause();
  }

  resumeNarration() {
    if (!this.voicedNarrationsEnabled || !this.isSegmentOpen || this.isNarrationAway) return;
    if (this.isSegmentLost) this.playMark({ markKey: this.lastMarkKey });
    else this.speak();
  }

  resetNarration() {
    this.cancelStart();
    this.playMarkSuppressed = true;
    this.isSegmentOpen = false;
    if (!this.isPlayerTaken()) session.resetPlayer();
    this.track = undefined;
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
    this.isAppAway = location === 'background';
    this.updateLocation();
  }

  onPageCoverChanged(isCovered: boolean) {
    this.isCovered = isCovered;
    this.updateLocation();
  }

  holdNarration(isHeld: boolean) {
    this.isHeld = isHeld;
    this.updateLocation();
  }

  onPlaybackLocationChanged(callback: (location: PlaybackLocation) => void) {
    this.locationCallbacks.add(callback);
    return () => void this.locationCallbacks.delete(callback);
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

  protected setTrack(track: NarrationTrack) {
    this.track = track;
    session.setCurrentTrackObject(track);
  }

  protected hasPlayer() {
    return this.track !== undefined && session.getCurrentTrackObject() === this.track;
  }

  /** By the page above, whose narration is none of this one's business. */
  protected isPlayerTaken() {
    return this.isInBackground && session.getCurrentTrackObject() !== undefined && !this.hasPlayer();
  }

  protected startPendingMark() {
    if (this.pendingStart && !this.isNarrationAway) this.startMark(this.pendingStart);
  }

  protected cancelStart() {
    this.pendingStart = undefined;
  }

  /** False when the mark isn't wanted any more. */
  protected beginSegment(start: MarkStart) {
    if (this.pendingStart !== start) return false;
    this.pendingStart = undefined;
    this.isSegmentOpen = true;
    this.lastMarkKey = start.markKey;
    this.speak();
    return true;
  }

  /** Several watchers may notice the same end; it counts once for each play. */
  protected endSegment() {
    if (!this.isSegmentOpen || this.isPlayerTaken()) return;
    this.isSegmentOpen = false;
    if (this.isNarrationAway) this.pendingSegmentFinish = true;
    else this.tellSegmentFinished();
  }

  private speak() {
    void session.play();
    this.guardSegmentEnd();
  }

  private updateLocation() {
    const isPageAway = this.isAppAway || this.isCovered;
    const isNarrationAway = isPageAway || this.isHeld;
    const hasPageMoved = isPageAway !== this.isInBackground;
    const hasNarrationMoved = isNarrationAway !== this.isNarrationAway;
    const location = isPageAway ? 'background' : 'foreground';
    if (hasNarrationMoved && isNarrationAway) this.pauseForBackground();
    this.isNarrationAway = isNarrationAway;
    if (hasPageMoved) this.moveSoundtrack(location);
    if (hasNarrationMoved && !isNarrationAway) this.returnToForeground();
    if (hasPageMoved) this.locationCallbacks.forEach((callback) => callback(location));
  }

  private pauseForBackground() {
    const start = this.pendingStart;
    if (this.hasPlayer()) this.pauseNarration();
    else this.cancelStart();
    this.pendingStart = start && { ...start };
  }

  private returnToForeground() {
    const start = this.pendingStart;
    this.isSegmentLost ||= !this.hasPlayer();
    const reload = this.reloadNarration();
    this.pendingStart = reload && start;
    const goOn = () => {
      if (this.pendingStart !== (reload && start)) return; // another mark was asked for while the narration loaded
      this.pendingStart = undefined;
      if (!this.shouldResumeNarrationOnForeground) return;
      if (start) this.playMark(start);
      else this.resumeNarration();
    };
    if (reload) void reload.then(goOn);
    else goOn();
    if (!this.pendingSegmentFinish) return;
    this.pendingSegmentFinish = false;
    // The scenes hear of the return after this, and until then they take no news.
    void Promise.resolve().then(() => this.tellSegmentFinished());
  }

  private tellSegmentFinished() {
    this.segmentFinishedCallbacks.forEach((callback) => callback());
  }
}
