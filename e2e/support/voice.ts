declare global {
  interface Window {
    /** In seconds; absent while nobody tells a chapter. */
    getVoicePosition: () => number | undefined;
  }
}

/** Runs in the page, before the app. */
export function listenToVoice() {
  const players: HTMLAudioElement[] = [];
  window.Audio = class extends Audio {
    constructor(address?: string) {
      super(address);
      players.push(this);
    }
  };
  window.getVoicePosition = () =>
    players.find(({ src, paused, muted }) => /chapter-\d/.test(src) && !paused && !muted)?.currentTime;
}
