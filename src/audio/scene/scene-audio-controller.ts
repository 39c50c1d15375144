import type { NarrationMark } from '@corvane/contract/narration';

import type { PlaybackLocation } from '../narration/narration-session';

type NarrationMetadata = { title: string; artist: string; artworkUrl: string };

/** The sound files of one mark key. */
export type MarkAudio = { narrationUrl?: string; deepDiveNarrationUrl?: string };

/** "legacy": one file for the chapter, with marks in it. "modern": one file for each slide. */
export type NarrationConfig = { metadata: NarrationMetadata; trackKey: string } & (
  { type: 'legacy'; audioUrl: string; marks: NarrationMark[] } | { type: 'modern'; audioMap: Record<string, MarkAudio> }
);

export type SoundtrackChoice = {
  url: string;
  /** Loads it without a sound, for the moment when the user turns the volume up. */
  isMuted?: boolean;
  /** Starts again, also when it plays already. */
  forceSwitch?: boolean;
  /** Takes the one that was fetched ahead, if there is one, which starts at once. */
  isPrefetched?: boolean;
};

/** Everything that a page with chapter scenes lets its reader hear. A page has one, and its scenes share it. */
export type SceneAudioController = {
  /** Set by pages and scenes: whether the narration goes on when the app comes back. */
  shouldResumeNarrationOnForeground: boolean;
  /** While false, no narration starts or goes on. */
  voicedNarrationsEnabled: boolean;

  /** Prepares a chapter's narration, and plays nothing. */
  loadNarration: (config: NarrationConfig) => void;
  /** Speaks what the key names from its start. A key without narration pauses instead. */
  playMark: (request: { markKey: string }) => void;
  pauseNarration: () => void;
  resumeNarration: () => void;
  /** Ends the narration until the next `loadNarration`. */
  resetNarration: () => void;
  /** Runs whenever a mark has been spoken to its end; one that ended while the app was away counts on its return. */
  onNarrationSegmentFinished: (callback: () => void) => () => void;
  getCurrentMarkKey: () => Promise<string | undefined>;
  isNarrationPlaying: () => boolean;

  /** Without a choice, the soundtrack stops. */
  setSoundtrack: (choice?: SoundtrackChoice) => void;
  pauseSoundtrack: () => void;
  resumeSoundtrack: () => void;
  stopSoundtrack: () => void;
  stopSoundtrackKeepingUrl: () => void;
  restartSoundtrackFromStart: () => void;
  /** A video silences the soundtrack; the next content without a sound of its own brings it back. */
  onContentChanged: (content: { hasOwnAudio: boolean }) => void;

  /** Ends soundtrack and narration. */
  silence: () => void;
  onAppPlaybackLocationChanged: (location: PlaybackLocation) => void;
  /** A page beneath a full page rests as if the app were away. */
  onPageCoverChanged: (isCovered: boolean) => void;
  /** Beneath a question, the narration waits as if the app were away; the soundtrack plays on. */
  holdNarration: (isHeld: boolean) => void;
  /** Tells the scenes when their page goes away and when it is back, whichever of the two was the cause. */
  onPlaybackLocationChanged: (callback: (location: PlaybackLocation) => void) => () => void;
  keepScreenAwake: () => void;
  letScreenSleep: () => void;
  /** Silence, and a screen that may sleep. */
  dispose: () => void;
};
