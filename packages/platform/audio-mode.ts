import { setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';

import type { AudioModeChange } from './audio-mode-types';

/** How the app's sound gets on with the phone's. Other apps go on playing. A phone that refuses keeps its mode. */
export const setAudioMode = ({ playsInSilentMode }: AudioModeChange): Promise<void> =>
  setAudioModeAsync({
    playsInSilentMode,
    // Android's players rest while the app is away. An iPhone silences them by itself; its library would also start, on
    // the return, what the app has paused since. It takes `true` only for sound that a silenced phone plays.
    shouldPlayInBackground: Platform.OS === 'ios' && playsInSilentMode,
    interruptionMode: 'mixWithOthers',
    allowsRecording: false,
    shouldRouteThroughEarpiece: false,
  }).catch(() => {});
