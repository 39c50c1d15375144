/** How a film from a story is played, wherever it shows. */
export const STORY_FILM = {
  resizeMode: 'cover',
  volume: 0.75,
  automaticallyWaitsToMinimizeStalling: true,
  preferredForwardBufferDuration: 10,
  bufferConfig: { bufferForPlaybackMs: 5000 },
} as const;
