import { addAppStateListener, type AppActivity } from '@corvane/platform/app-state';
import { VideoView } from '@corvane/platform/video';
import type { VideoBuffer, VideoHandle } from '@corvane/platform/video-types';
import { Image } from 'expo-image';
import { memo, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { PlayPauseButton } from '../components/buttons/icon-buttons';
import { type StyleContext, useStyles } from '../hooks/use-styles';
import { CONTROL_LABELS } from '../strings/control-labels';
import { spacing } from '../tokens/spacing';
import type { CoreVideoControlsProps } from './core-video-controls-props';
import { FadingView } from './fading-view';
import { useSubtitleOverlay } from './use-subtitle-overlay';
import { useVideoSeek } from './use-video-seek';
import { VideoCaptions } from './video-captions';
import { hasVideoInfoContent, useVideoInfo, VideoInfoSection } from './video-info-section';
import { VideoSeekBar } from './video-seek-bar';
import { VideoTopBar } from './video-top-bar';

/** Nearer to the end than this, a drag has finished the film. */
const END = 0.5;

/** A film that a tap pauses and goes on with, under buttons, texts, captions and a seek bar of its own. */
export const CoreVideoControls = memo(function CoreVideoControls({
  ref,
  source,
  posterResizeMode = 'cover',
  resizeMode = 'contain',
  volume = 1,
  maxSubtitleLines = 3,
  initialPaused = false,
  initialMuted = false,
  initialSubtitlesEnabled = false,
  chromeFollowsPauseState = false,
  showCloseButton = true,
  navigationMode = 'close',
  showMuteButton = true,
  showSubtitlesButton = true,
  showPlayPauseButton = true,
  showSeekBar = true,
  showTextGradient = true,
  showBufferingOverlay = true,
  iconButtonVariant = 'flat-dark',
  onEnd,
  ...props
}: CoreVideoControlsProps) {
  const { styles } = useStyles(createCoreVideoControlsStyles);
  const video = useRef<VideoHandle>(null);
  const [isPaused, setIsPaused] = useState(initialPaused);
  const [isMuted, setIsMuted] = useState(initialMuted);
  const [hasSubtitles, setHasSubtitles] = useState(initialSubtitlesEnabled);
  const [shownFilm, setShownFilm] = useState<string>();
  const isLoading = shownFilm !== source.uri;
  const [progress, setProgress] = useState({ position: 0, duration: 0 });
  const [bottomBarHeight, setBottomBarHeight] = useState(0);
  const { flashStyle, flash } = useFlash();

  const subtitlesUrl = props.customSubtitleOverlayUrl ?? props.textTracks?.[0]?.uri;
  const subtitle = useSubtitleOverlay(subtitlesUrl, progress.position, hasSubtitles);
  const info = useVideoInfo(props.videoDescription);
  const seekBar = useVideoSeek({ ...progress, onSeek: seek });

  function play() {
    setIsPaused(false);
    video.current?.play();
  }
  function pause() {
    setIsPaused(true);
    video.current?.pause();
  }
  const togglePlayPause = isPaused ? play : pause;
  useImperativeHandle(ref, () => ({ seek: (time) => video.current?.seekTo(time), play, pause, togglePlayPause }));

  const [followedWish, setFollowedWish] = useState(initialPaused);
  if (initialPaused !== followedWish) {
    setFollowedWish(initialPaused);
    setIsPaused(initialPaused);
  }
  useEffect(() => (initialPaused ? video.current?.pause() : video.current?.play()), [initialPaused]);

  const isSeeking = seekBar.active;
  const tellState = useEffectEvent(() => props.onPlaybackStateChanged?.({ isPlaying: !isPaused, isSeeking }));
  useEffect(() => tellState(), [isPaused, isSeeking]);

  const tellLoadStart = useEffectEvent(() => props.onLoadStart?.());
  useEffect(() => tellLoadStart(), [source.uri]);

  // It stays paused when the app comes back.
  const followApp = useEffectEvent((state: AppActivity) => (state === 'active' ? flash() : pause()));
  useEffect(() => addAppStateListener((state) => followApp(state)), []);

  function toggleByHand() {
    togglePlayPause();
    props.onPauseChange?.(!isPaused);
    flash();
  }
  function toggleMute() {
    setIsMuted(!isMuted);
    props.onMuteChange?.(!isMuted);
  }
  function toggleSubtitles() {
    setHasSubtitles(!hasSubtitles);
    props.onSubtitlesChange?.(!hasSubtitles);
  }
  function seek(position: number) {
    video.current?.seekTo(position);
    setProgress({ ...progress, position });
    if (progress.duration > 0 && progress.duration - position <= END) onEnd?.();
  }

  const isCovered = isLoading && showBufferingOverlay;
  const isChromeShown = !chromeFollowsPauseState || isPaused;

  return (
    <View style={[styles.box, props.style]}>
      <VideoView
        ref={video}
        source={source.uri}
        isAutoPlaying={!initialPaused}
        isLooping={props.repeat}
        volume={isMuted ? 0 : volume}
        mixesWithOthers={props.mixWithOthers}
        audioLanguage={props.selectedAudioTrack}
        subtitleLanguage={hasSubtitles && !subtitlesUrl ? 'en' : undefined}
        buffer={getBuffer(props)}
        fit={resizeMode}
        style={styles.layer}
        onLoad={(duration) => {
          setProgress((shown) => ({ ...shown, duration: duration || 0 }));
          props.onLoad?.({ duration });
        }}
        onFirstFrame={() => {
          setShownFilm(source.uri);
          props.onReadyForDisplay?.();
        }}
        onBuffer={(isBuffering) => props.onBuffer?.({ isBuffering })}
        onProgress={(position, duration) => {
          setProgress({ position, duration: duration || 0 });
          props.onProgress?.({ currentTime: position, seekableDuration: duration || 0 });
        }}
        onPlayingChange={(isPlaying) => setIsPaused(!isPlaying)}
        onEnd={onEnd}
        onError={props.onError}
      />
      {isLoading && props.poster ? (
        <Image source={props.poster} accessibilityLabel="" contentFit={posterResizeMode} style={styles.layer} />
      ) : null}
      <VideoCaptions
        text={subtitle}
        maxLines={maxSubtitleLines}
        bottomBarHeight={showSeekBar ? bottomBarHeight : 0}
        containerStyle={props.customSubtitleOverlayContainerStyle}
        textContainerStyle={props.customSubtitleOverlayTextContainerStyle}
        textStyle={props.customSubtitleOverlayTextStyle}
      />
      <Pressable
        role="button"
        aria-label={isPaused ? CONTROL_LABELS.PLAY : CONTROL_LABELS.PAUSE}
        onPress={toggleByHand}
        style={styles.layer}
      />
      {showPlayPauseButton && (
        // A press goes through it: the whole picture is the button.
        <Animated.View aria-hidden style={[styles.centre, flashStyle]}>
          <View>
            <PlayPauseButton
              paused={isPaused}
              size={80}
              iconSize={40}
              iconColor="#FFFFFF"
              variant={iconButtonVariant}
              tabIndex={-1}
            />
          </View>
        </Animated.View>
      )}
      {isCovered && (
        // Under the buttons, and open to taps: a film that never comes can be paused and left.
        <View style={[styles.layer, styles.loading]}>
          <ActivityIndicator size="large" color="#FFFFFF" />
        </View>
      )}
      {(isChromeShown || isCovered) && (
        <FadingView style={styles.topBar}>
          <VideoTopBar
            showCloseButton={showCloseButton}
            navigationMode={navigationMode}
            navigationButtonStyle={props.navigationButtonStyle}
            iconButtonVariant={iconButtonVariant}
            onClose={props.onClose}
            onExit={props.onExit}
            showSubtitlesButton={showSubtitlesButton}
            hasSubtitlesAvailable={Boolean(subtitlesUrl)}
            subtitlesEnabled={hasSubtitles}
            onToggleSubtitles={toggleSubtitles}
            onShareFeedbackPress={props.onShareFeedbackPress}
            showMuteButton={showMuteButton}
            isMuted={isMuted}
            onToggleMute={toggleMute}
          />
        </FadingView>
      )}
      {(showSeekBar || hasVideoInfoContent(props)) && (
        <View
          style={[styles.bottomBar, props.bottomBarStyle]}
          onLayout={({ nativeEvent }) => setBottomBarHeight(nativeEvent.layout.height)}
        >
          {isChromeShown && (
            <VideoInfoSection
              {...info}
              videoTitle={props.videoTitle}
              videoDescription={props.videoDescription}
              characterImage={props.characterImage}
              characterImageLabel={props.characterImageLabel}
              onCharacterImagePress={props.onCharacterImagePress}
              showTextGradient={showTextGradient}
            />
          )}
          {showSeekBar && <VideoSeekBar {...seekBar} />}
        </View>
      )}
    </View>
  );
});
CoreVideoControls.displayName = 'CoreVideoControls';

function getBuffer({
  preferredForwardBufferDuration: ahead,
  bufferConfig,
  automaticallyWaitsToMinimizeStalling: avoidsStalling,
}: Partial<CoreVideoControlsProps>): VideoBuffer | undefined {
  if (ahead === undefined) return undefined;
  return { ahead, beforePlaying: bufferConfig && bufferConfig.bufferForPlaybackMs / 1000, avoidsStalling };
}

/** What a tap has done. It isn't motion, so it stays for readers who have reduced that. */
function useFlash() {
  const opacity = useSharedValue(0);
  function flash() {
    opacity.set(0);
    opacity.set(
      withSequence(
        ReduceMotion.Never,
        withTiming(1, { duration: 100 }),
        withDelay(400, withTiming(0, { duration: 200 }), ReduceMotion.Never),
      ),
    );
  }
  return { flash, flashStyle: useAnimatedStyle(() => ({ opacity: opacity.value })) };
}

export const createCoreVideoControlsStyles = ({ insets }: StyleContext) =>
  StyleSheet.create({
    box: { flex: 1, overflow: 'hidden' },
    layer: StyleSheet.absoluteFill,
    centre: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      pointerEvents: 'none',
    },
    loading: {
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(0, 0, 0, 0.4)',
      pointerEvents: 'none',
    },
    topBar: { position: 'absolute', top: 0, right: 0, left: 0 },
    bottomBar: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      left: 0,
      paddingBottom: insets.bottom + spacing['spacing-24'],
      pointerEvents: 'box-none',
    },
  });
