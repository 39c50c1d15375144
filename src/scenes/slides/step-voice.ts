import type { SceneAudioController } from '@/audio/scene/scene-audio-controller';

/** The narration of one step at a time. */
export class StepVoice {
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly audio: SceneAudioController) {}

  /** What ends while a start is pending belongs to the step before. */
  get markPending() {
    return this.timer !== undefined;
  }

  speak(markKey: string) {
    this.cancelStart();
    this.audio.shouldResumeNarrationOnForeground = true;
    this.audio.playMark({ markKey });
  }

  speakLater(markKey: string, delay: number) {
    this.cancelStart();
    this.timer = setTimeout(() => this.speak(markKey), delay);
  }

  /** Returning to the app doesn't break it. */
  silence() {
    this.cancelStart();
    this.audio.pauseNarration();
    this.holdSilence();
  }

  holdSilence() {
    this.audio.shouldResumeNarrationOnForeground = false;
  }

  cancelStart() {
    clearTimeout(this.timer);
    this.timer = undefined;
  }
}
