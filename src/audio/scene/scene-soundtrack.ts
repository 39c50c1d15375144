import { SoundsAndSoundtracks } from '../sounds/sounds-and-soundtracks';
import type { SoundtrackChoice } from './scene-audio-controller';

/** The soundtrack of one page. */
export class SceneSoundtrack {
  protected isInBackground = false;
  private lastContentHadOwnAudio = false;
  private currentSoundtrackUrl: string | undefined;
  /** Whether it is meant to be heard. The background silences it without changing that. */
  private soundtrackPlaying = false;

  setSoundtrack(choice?: SoundtrackChoice) {
    if (!choice) return this.stopSoundtrack();
    const { url, isMuted = false, forceSwitch = false } = choice;
    const previousUrl = this.currentSoundtrackUrl;
    if (url === previousUrl && !forceSwitch && (this.soundtrackPlaying || isMuted)) return;
    this.currentSoundtrackUrl = url;
    if (isMuted) {
      this.soundtrackPlaying = false;
      SoundsAndSoundtracks.getInstance().justLoadSoundtrack(url);
    } else {
      this.playSoundtrack(url, forceSwitch || (previousUrl !== undefined && previousUrl !== url));
    }
  }

  pauseSoundtrack() {
    this.soundtrackPlaying = false;
    SoundsAndSoundtracks.getInstance().pauseStorySoundtrack();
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
    void SoundsAndSoundtracks.getInstance().stopStorySoundtrack(0);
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
    if (this.isInBackground) SoundsAndSoundtracks.getInstance().pauseStorySoundtrack();
    else void SoundsAndSoundtracks.getInstance().resumeStorySoundtrack();
  }

  private playSoundtrack(soundtrackUrl: string, isSwitchingSoundtracks: boolean) {
    this.soundtrackPlaying = true;
    void SoundsAndSoundtracks.getInstance().playStorySoundtrack({ soundtrackUrl, isSwitchingSoundtracks });
    if (this.isInBackground) SoundsAndSoundtracks.getInstance().pauseStorySoundtrack();
  }
}
