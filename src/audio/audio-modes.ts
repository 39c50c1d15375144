import { setAudioMode } from '@corvane/platform/audio-mode';

/** Heard on a silenced phone too. */
export const configureAudioForPlayback = () => setAudioMode({ playsInSilentMode: true });

export const configureAudioForAmbient = () => setAudioMode({ playsInSilentMode: false });
