import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoHandle = {
  play: () => void;
  pause: () => void;
  seekTo: (seconds: number) => void;
};

/** In seconds. A browser decides for itself. */
export type VideoBuffer = {
  /** What is loaded ahead. */
  ahead: number;
  /** What has to be there before it plays. */
  beforePlaying?: number;
  /** Rather starts late than stops again. On unless it is switched off. */
  avoidsStalling?: boolean;
};

export type VideoViewProps = {
  ref?: Ref<VideoHandle>;
  /** An address. Empty plays nothing. */
  source: string;
  isAutoPlaying?: boolean;
  isLooping?: boolean;
  /** From 0 to 1. */
  volume?: number;
  /** Lets the app's other sounds go on. */
  mixesWithOthers?: boolean;
  fit?: 'cover' | 'contain';
  /** Of the film's own tracks, where it has one in this language. A browser plays the first. */
  audioLanguage?: string;
  /** Shows the film's own subtitles in this language, on phones only. */
  subtitleLanguage?: string;
  buffer?: VideoBuffer;
  style?: StyleProp<ViewStyle>;
  /** The film is known, before its first frame. In seconds. */
  onLoad?: (duration: number) => void;
  onFirstFrame?: () => void;
  /** Whether it waits for data. */
  onBuffer?: (isBuffering: boolean) => void;
  /** In seconds, several times a second. */
  onProgress?: (position: number, duration: number) => void;
  /** Also when something else than the handle has paused it. Waiting for data is no pause, nor is the end. */
  onPlayingChange?: (isPlaying: boolean) => void;
  /** A looping film tells it after each pass. */
  onEnd?: () => void;
  /** What went wrong, in the player's words. */
  onError?: (text: string) => void;
};
