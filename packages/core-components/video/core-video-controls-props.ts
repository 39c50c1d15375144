import type { Ref } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { IconButtonProps } from '../components/buttons/icon-button';
import type { VideoInfo } from './video-info-section';

export type CoreVideoControlsHandle = {
  /** In seconds. */
  seek: (time: number) => void;
  play: () => void;
  pause: () => void;
  togglePlayPause: () => void;
};

export type CoreVideoControlsProps = VideoInfo & {
  ref?: Ref<CoreVideoControlsHandle>;
  source: { uri: string };
  /** Shows until the first frame. */
  poster?: string;
  posterResizeMode?: 'cover' | 'contain';
  resizeMode?: 'cover' | 'contain';
  repeat?: boolean;
  /** From 0 to 1. */
  volume?: number;
  /** Lets the app's other sounds go on. */
  mixWithOthers?: boolean;
  /** A language. Without, the system chooses. */
  selectedAudioTrack?: string;
  bufferConfig?: { bufferForPlaybackMs: number };
  /** In seconds. */
  preferredForwardBufferDuration?: number;
  automaticallyWaitsToMinimizeStalling?: boolean;
  /** WebVTT files, of which the first is shown. */
  textTracks?: { uri: string }[];
  /** A WebVTT file. */
  customSubtitleOverlayUrl?: string;
  maxSubtitleLines?: number;
  customSubtitleOverlayContainerStyle?: StyleProp<ViewStyle>;
  customSubtitleOverlayTextContainerStyle?: StyleProp<ViewStyle>;
  customSubtitleOverlayTextStyle?: StyleProp<TextStyle>;
  /** Each change of it pauses the film, or goes on with it. */
  initialPaused?: boolean;
  initialMuted?: boolean;
  initialSubtitlesEnabled?: boolean;
  /** Shows the buttons and texts only while the film is paused. */
  chromeFollowsPauseState?: boolean;
  showCloseButton?: boolean;
  /** "back" offers `onExit` too. */
  navigationMode?: 'close' | 'back';
  navigationButtonStyle?: StyleProp<ViewStyle>;
  showMuteButton?: boolean;
  /** Needs captions. */
  showSubtitlesButton?: boolean;
  showPlayPauseButton?: boolean;
  showSeekBar?: boolean;
  showTextGradient?: boolean;
  showBufferingOverlay?: boolean;
  iconButtonVariant?: IconButtonProps['variant'];
  style?: StyleProp<ViewStyle>;
  bottomBarStyle?: StyleProp<ViewStyle>;
  onClose?: () => void;
  onExit?: () => void;
  onShareFeedbackPress?: () => void;
  onLoadStart?: () => void;
  /** In seconds, as all times. */
  onLoad?: (film: { duration: number }) => void;
  onReadyForDisplay?: () => void;
  onProgress?: (progress: { currentTime: number; seekableDuration: number }) => void;
  onBuffer?: (state: { isBuffering: boolean }) => void;
  onPlaybackStateChanged?: (state: { isPlaying: boolean; isSeeking: boolean }) => void;
  /** Also when the reader drags the film to its end. A repeating film tells it after each pass. */
  onEnd?: () => void;
  onError?: (text: string) => void;
  /** These three tell only what the reader does. */
  onPauseChange?: (isPaused: boolean) => void;
  onMuteChange?: (isMuted: boolean) => void;
  onSubtitlesChange?: (isEnabled: boolean) => void;
};
