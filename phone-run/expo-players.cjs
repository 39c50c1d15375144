// Expo's players of sound and film: they play nothing, but tell what they would be doing.
const playing = {
  isLoaded: true,
  playing: false,
  paused: true,
  currentTime: 0,
  duration: 60,
  volume: 1,
  loop: false,
  muted: false,
  playbackRate: 1,
};

/** What Expo's module and the system do to the sounds when the app is left, and when it is back. */
function createSounds(platform) {
  const players = new Set();
  return {
    players,
    playInBackground: false,
    /** The addresses of those that play, also of silent ones. */
    list: () => [...players].filter(({ state }) => state.playing).map(({ state }) => state.source),
    leave() {
      // On Android, background play leaves the sounds untouched. On iOS they stop even then, but
      // without the mark of an interruption, and comeBack returns early, so they stay stopped.
      if (this.playInBackground && platform === 'android') return;
      for (const { state } of players) {
        // The mark must be set before playing is cleared, since it records which sounds were on.
        // Of one playing and one paused sound only the first gets it, and only that one starts
        // again in comeBack.
        if (state.playing && !this.playInBackground) state.isInterrupted = true;
        state.playing = false;
      }
    },
    comeBack() {
      if (this.playInBackground) return;
      for (const { state } of players) {
        // Uses ||= so that a sound started while the app was away keeps playing. The mark is then
        // cleared, or the next return would start sounds that were paused since.
        state.playing ||= state.isInterrupted === true;
        state.isInterrupted = false;
      }
    },
  };
}

const createPlayerAnswers = ({ inRN, sounds, platform }) => ({
  ExpoAudio: {
    setAudioModeAsync({ playsInSilentMode, shouldPlayInBackground }) {
      // On iOS background play is refused unless sounds also play in silent mode. The throw comes
      // before the setting is changed, so the earlier mode stays.
      if (platform === 'ios' && shouldPlayInBackground && !playsInSilentMode)
        throw new Error('InvalidAudioModeException');
      sounds.playInBackground = shouldPlayInBackground;
    },
    AudioPlayer: Object.getOwnPropertyDescriptors({
      constructor(source) {
        Object.assign(this.state, playing, { id: String(Math.random()), source: source?.uri });
        sounds.players.add(this);
        // The first status is sent after the constructor has returned, which leaves the app 20 ms
        // to add its listener. With unref the timer doesn't keep the process alive.
        setTimeout(() => this.tell(), 20).unref();
      },
      play() {
        this.state.playing = true;
        this.tell();
      },
      pause() {
        this.state.playing = false;
        // A pause while the app is away cancels the restart on Android. On iOS the mark stays, so
        // comeBack starts the sound again.
        if (platform === 'android') this.state.isInterrupted = false;
        this.tell();
      },
      seekTo(seconds) {
        this.state.currentTime = seconds;
      },
      tell() {
        // The fixed fields follow the spread, so they win over a state of the same name.
        this.emit(
          'playbackStatusUpdate',
          inRN({
            ...this.state,
            currentStatus: undefined,
            didJustFinish: false,
            playbackState: 'ready',
            timeControlStatus: 'paused',
            reasonForWaitingToPlay: '',
            isBuffering: false,
            mute: false,
            shouldCorrectPitch: true,
          }),
        );
      },
    }),
  },
  ExpoVideo: {
    VideoPlayer: Object.getOwnPropertyDescriptors({
      // Film players aren't added to sounds, so leaving the app doesn't stop them. They send
      // playingChange on play and pause instead of a full status.
      constructor() {
        const tracks = { availableAudioTracks: inRN([]), availableSubtitleTracks: inRN([]) };
        Object.assign(this.state, { ...playing, ...tracks, status: 'readyToPlay' });
      },
      play() {
        this.state.playing = true;
        this.emit('playingChange', inRN({ isPlaying: true }));
      },
      pause() {
        this.state.playing = false;
        this.emit('playingChange', inRN({ isPlaying: false }));
      },
    }),
  },
});

module.exports = { createPlayerAnswers, createSounds };
