import { createSoundPlayer, type SoundPlayer } from '@corvane/platform/sound-player';
import { Easing } from 'react-native';

import { configureAudioForPlayback } from '../audio-modes';
import { startFade } from '../fade';
import { isSoundMuted, MUTED_VOLUME } from '../sound-volume';
import { QUIZ_SOUNDTRACK_URL } from './soundtrack-addresses';

export type SoundtrackRequest = {
  soundtrackUrl: string;
  /** The current one fades out first. */
  isSwitchingSoundtracks: boolean;
};

const START_DELAY_MS = 1000;
const FADE_MS = 1000;

/** The app's one looping soundtrack. Paused or muted, it goes on in silence and keeps its place. */
export class StorySoundtrack {
  protected soundtrackVolume = 0.4;
  private currentSoundtrack: SoundPlayer | undefined;
  private currentSoundtrackUrl: string | undefined;
  private prefetchedSoundtracks = new Map<string, SoundPlayer>();
  /** While set, nothing starts by itself. */
  private isPausedByController = false;
  private cancelPendingPlay = () => {};
  private endFade = () => {};
  /** Raised by whatever chooses a soundtrack or ends it, so that an older choice gives way after its fade. */
  private choice = 0;

  async playStorySoundtrack({ soundtrackUrl, isSwitchingSoundtracks }: SoundtrackRequest) {
    this.isPausedByController = false;
    this.cancelPendingPlay();
    const choice = ++this.choice;
    if (isSwitchingSoundtracks) await this.fadeOutSountrackVolume();
    if (choice === this.choice) this.schedulePlay(soundtrackUrl);
  }

  /** A prefetched soundtrack starts at once, and one that plays already is left alone. */
  async playDemoStorySoundtrack({ soundtrackUrl, isSwitchingSoundtracks }: SoundtrackRequest) {
    this.isPausedByController = false;
    const current = this.currentSoundtrack;
    if (current && soundtrackUrl === this.currentSoundtrackUrl) {
      if (!current.isLoaded || current.isPlaying) return;
      current.volume = this.soundtrackVolume;
      return current.play();
    }
    const choice = ++this.choice;
    if (isSwitchingSoundtracks) await this.fadeOutSountrackVolume();
    if (choice !== this.choice) return;
    const prefetched = this.prefetchedSoundtracks.get(soundtrackUrl);
    if (!prefetched) return this.schedulePlay(soundtrackUrl);
    this.prefetchedSoundtracks.delete(soundtrackUrl);
    this.cancelPendingPlay();
    this.replaceSoundtrack(soundtrackUrl, prefetched);
    prefetched.volume = this.soundtrackVolume;
    void configureAudioForPlayback();
    this.startIfWanted(prefetched);
  }

  switchToQuizSoundtrack() {
    this.choice += 1;
    this.schedulePlay(QUIZ_SOUNDTRACK_URL);
  }

  /** Starts when the user turns the volume up, or at the next resume. */
  justLoadSoundtrack(url: string) {
    this.choice += 1;
    this.cancelPendingPlay();
    this.replaceSoundtrack(url);
  }

  pauseStorySoundtrack() {
    this.isPausedByController = true;
    this.cancelPendingPlay();
    this.endFade();
    if (this.currentSoundtrack) this.currentSoundtrack.volume = MUTED_VOLUME;
  }

  async resumeStorySoundtrack() {
    this.isPausedByController = false;
    if (isSoundMuted(this.soundtrackVolume)) return;
    if (this.currentSoundtrack) {
      this.currentSoundtrack.volume = this.soundtrackVolume;
      await this.currentSoundtrack.play();
    } else if (this.currentSoundtrackUrl) {
      await this.recreateAndPlaySoundtrack(this.currentSoundtrackUrl);
    }
  }

  /** A soundtrack that starts during the fade survives it. */
  async stopStorySoundtrack(fadeDuration = FADE_MS) {
    this.isPausedByController = true;
    this.choice += 1;
    this.cancelPendingPlay();
    const stopped = this.currentSoundtrack;
    if (stopped) {
      await this.fadeOutSountrackVolume({ duration: fadeDuration });
      stopped.release();
    }
    if (stopped !== this.currentSoundtrack) return;
    this.currentSoundtrack = undefined;
    this.currentSoundtrackUrl = undefined;
  }

  fadeOutSountrackVolume({ duration = FADE_MS } = {}) {
    return this.fadeSoundtrack(0, duration);
  }

  lowerStorySoundtrackVolume({ finalVolume = 0.1, duration = FADE_MS } = {}) {
    return this.fadeSoundtrack(finalVolume, duration);
  }

  async recreateAndPlaySoundtrack(url: string) {
    this.cancelPendingPlay();
    const choice = ++this.choice;
    await configureAudioForPlayback();
    if (choice !== this.choice) return;
    const player = this.replaceSoundtrack(url);
    player.volume = this.soundtrackVolume;
    if (player.isLoaded) return this.startIfWanted(player);
    const removeListener = player.addStatusListener(({ isLoaded }) => {
      if (!isLoaded) return;
      removeListener();
      this.startIfWanted(player);
    });
    this.cancelPendingPlay = removeListener;
  }

  async prefetchSoundtracks(urls: string[]) {
    for (const url of urls) {
      if (this.prefetchedSoundtracks.has(url) || url === this.currentSoundtrackUrl) continue;
      try {
        this.prefetchedSoundtracks.set(url, createSoundPlayer(url));
      } catch {
        // It is fetched when it plays.
      }
    }
  }

  async clearPrefetchedSoundtracks() {
    this.prefetchedSoundtracks.forEach((player) => player.release());
    this.prefetchedSoundtracks.clear();
  }

  getSoundtrackState() {
    if (!this.currentSoundtrack?.isLoaded) return 'stoped';
    return this.currentSoundtrack.isPlaying ? 'playing' : 'paused';
  }

  protected changeSoundtrackVolume(volume: number) {
    if (volume === this.soundtrackVolume) return;
    this.soundtrackVolume = volume;
    const player = this.currentSoundtrack;
    if (!player) return;
    const isSilenced = this.isPausedByController && player.isPlaying;
    player.volume = isSilenced || isSoundMuted(volume) ? MUTED_VOLUME : volume;
    if (!isSoundMuted(volume)) this.startIfWanted(player);
  }

  private schedulePlay(url: string) {
    this.cancelPendingPlay();
    this.replaceSoundtrack(url).volume = this.soundtrackVolume;
    void configureAudioForPlayback();
    const timer = setTimeout(() => this.startIfWanted(this.currentSoundtrack), START_DELAY_MS);
    this.cancelPendingPlay = () => clearTimeout(timer);
  }

  private startIfWanted(player: SoundPlayer | undefined) {
    if (!this.isPausedByController && player === this.currentSoundtrack) void player?.play();
  }

  private replaceSoundtrack(url: string, player = createSoundPlayer(url)) {
    this.currentSoundtrack?.release();
    player.isLooping = true;
    this.currentSoundtrack = player;
    this.currentSoundtrackUrl = url;
    return player;
  }

  private fadeSoundtrack(finalVolume: number, duration: number) {
    const player = this.currentSoundtrack;
    this.endFade();
    return new Promise<void>((resolve) => {
      if (!player) return resolve();
      const { volume: from } = player;
      this.endFade = startFade({
        from,
        to: Math.min(from, finalVolume), // one that is silent already stays so
        duration,
        easing: Easing.inOut(Easing.quad),
        onVolume(volume) {
          player.volume = volume;
        },
        onEnd: resolve,
      });
    });
  }
}
