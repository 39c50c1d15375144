import type { SoundPlayer, SoundSource, SoundStatus } from '@corvane/platform/sound-player';

type Heard = { source: SoundSource; from: number; to: number; volume: number };

const TICK_MS = 50;
const AUDIBLE = 0.01;

/** Plays sounds on the test's clock, and keeps what a listener would have heard. */
export const soundCard = {
  heard: [] as Heard[],
  players: [] as SoundPlayer[],
  /** Seconds, by address. */
  durations: {} as Record<string, number>,

  /** "chapter.m4a 4.0-9.0": what has sounded since the last question. */
  listen: () =>
    soundCard.heard.splice(0).map(({ source, from, to }) => `${source} ${from.toFixed(1)}-${to.toFixed(1)}`),
  /** Addresses of players that nobody has released. */
  held: () => soundCard.players.map((player) => (player as FakePlayer).source),
};

/** Stands in for `@corvane/platform/sound-player` in every test. */
export const createSoundPlayer = (source: SoundSource): SoundPlayer => new FakePlayer(source);

class FakePlayer implements SoundPlayer {
  isLoaded = false;
  isPlaying = false;
  isLooping = false;
  position = 0;
  volume = 1;
  private rate = 1;
  private listeners = new Set<(status: SoundStatus) => void>();
  private timer = setInterval(() => this.tick(), TICK_MS);

  constructor(public source: SoundSource) {
    soundCard.players.push(this);
  }

  get duration() {
    return this.isLoaded ? (soundCard.durations[this.source] ?? 60) : 0;
  }

  async play() {
    this.isPlaying = true;
  }

  pause() {
    this.isPlaying = false;
  }

  async seekTo(seconds: number) {
    this.position = seconds;
  }

  setRate(rate: number) {
    this.rate = rate;
  }

  replace(source: SoundSource) {
    this.source = source;
    this.isLoaded = false;
    this.isPlaying = false;
    this.position = 0;
  }

  release() {
    clearInterval(this.timer);
    this.isPlaying = false;
    soundCard.players = soundCard.players.filter((player) => player !== this);
  }

  addStatusListener(listener: (status: SoundStatus) => void) {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  }

  private tick() {
    if (this.isLoaded && !this.isPlaying) return;
    this.isLoaded = true;
    const didJustFinish = this.isPlaying && !this.isLooping && this.position >= this.duration;
    if (this.isPlaying && !didJustFinish) this.sound();
    if (didJustFinish) this.isPlaying = false;
    const status = { isLoaded: true, position: this.position, didJustFinish, didReachNarrationBoundary: false };
    this.listeners.forEach((listener) => listener(status));
  }

  private sound() {
    const { source, volume, position: from } = this;
    this.position += (TICK_MS / 1000) * this.rate;
    if (volume <= AUDIBLE) return;
    const last = soundCard.heard.at(-1);
    if (last?.source === source && last.to === from) Object.assign(last, { to: this.position, volume });
    else soundCard.heard.push({ source, from, to: this.position, volume });
  }
}
