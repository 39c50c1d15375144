export type AudioModeChange = { playsInSilentMode: boolean };
