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

const createPlayerAnswers = ({ inRN }) => ({
  ExpoAudio: {
    AudioPlayer: Object.getOwnPropertyDescriptors({
      constructor() {
        Object.assign(this.state, playing, { id: String(Math.random()) });
        setTimeout(() => this.tell(), 20).unref();
      },
      play() {
        this.state.playing = true;
        this.tell();
      },
      pause() {
        this.state.playing = false;
        this.tell();
      },
      seekTo(seconds) {
        this.state.currentTime = seconds;
      },
      tell() {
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

module.exports = { createPlayerAnswers };
