import { SoundsAndSoundtracks } from '../sounds/sounds-and-soundtracks';
import type { SoundtrackChoice } from './scene-audio-controller';

/** The soundtrack of one page. */
export class SceneSoundtrack {
  /** Pages share the player: the last one that chose or ended a soundtrack has it. */
  private static holder: SceneSoundtrack | undefined;

  protected isInBackground = false;
  private lastContentHadOwnAudio = false;
  private currentSoundtrackUrl: string | undefined;
  /** Whether it is meant to be heard. The background silences it without changing that. */
  private soundtrackPlaying = false;

  setSoundtrack(choice?: SoundtrackChoice) {
    if (!choice) return this.stopSoundtrack();
    const { url, isMuted = false, forceSwitch = false, isPrefetched } = choice;
    const previousUrl = this.currentSoundtrackUrl;
    if (url === previousUrl && !forceSwitch && (this.soundtrackPlaying || isMuted)) return;
    this.currentSoundtrackUrl = url;
    if (isMuted) {
      this.soundtrackPlaying = false;
      if (this.takePlayer()) SoundsAndSoundtracks.getInstance().justLoadSoundtrack(url);
    } else {
      this.playSoundtrack(url, forceSwitch || (previousUrl !== undefined && previousUrl !== url), isPrefetched);
    }
  }

  pauseSoundtrack() {
    this.soundtrackPlaying = false;
    if (this.takePlayer()) SoundsAndSoundtracks.getInstance().pauseStorySoundtrack();
  }

  resumeSoundtrack() {
    this.soundtrackPlaying = true;
    if (!this.isInBackground) void SoundsAndSoundtracks.getInstance().resumeStorySoundtrack();
  }

  stopSoundtrack() {
    this.stopSoundtrackKeepingUrl();
    this.currentSoundtrackUrl = undefined;
    this.lastContentHadOwnAudio = false;
  }

  stopSoundtrackKeepingUrl() {
    this.pauseSoundtrack();
    if (this.takePlayer()) void SoundsAndSoundtracks.getInstance().stopStorySoundtrack(0);
  }

  restartSoundtrackFromStart() {
    if (this.currentSoundtrackUrl) this.playSoundtrack(this.currentSoundtrackUrl, false);
  }

  onContentChanged({ hasOwnAudio }: { hasOwnAudio: boolean }) {
    const hadOwnAudio = this.lastContentHadOwnAudio;
    this.lastContentHadOwnAudio = hasOwnAudio;
    if (hasOwnAudio) this.stopSoundtrackKeepingUrl();
    else if (hadOwnAudio) this.restartSoundtrackFromStart();
    else this.resumeSoundtrack();
  }

  protected moveSoundtrack(location: 'foreground' | 'background') {
    this.isInBackground = location === 'background';
    // One that was silent anyway stays as it is: loaded for the user to turn up, or stopped for a video.
    if (!this.currentSoundtrackUrl || !this.soundtrackPlaying) return;
    const isHolder = SceneSoundtrack.holder === this;
    if (!this.isInBackground && !isHolder) this.playSoundtrack(this.currentSoundtrackUrl, false);
    else if (!this.isInBackground) void SoundsAndSoundtracks.getInstance().resumeStorySoundtrack();
    else if (isHolder) SoundsAndSoundtracks.getInstance().pauseStorySoundtrack();
  }

  /** A page that is away leaves the player to the one that has it by now. */
  private takePlayer() {
    if (!this.isInBackground) SceneSoundtrack.holder = this;
    return SceneSoundtrack.holder === this;
  }

  private playSoundtrack(soundtrackUrl: string, isSwitchingSoundtracks: boolean, isPrefetched = false) {
    this.soundtrackPlaying = true;
    if (!this.takePlayer()) return;
    const request = { soundtrackUrl, isSwitchingSoundtracks };
    if (isPrefetched) void SoundsAndSoundtracks.getInstance().playDemoStorySoundtrack(request);
    else void SoundsAndSoundtracks.getInstance().playStorySoundtrack(request);
    if (this.isInBackground) SoundsAndSoundtracks.getInstance().pauseStorySoundtrack();
  }
}
