import { moveFocusInto } from '@corvane/platform/dialog-focus';
import { type ComponentRef, memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { whenFinished } from '../animation/when-finished';
import { CoreVideoControls } from '../video/core-video-controls';
import type { CoreVideoControlsHandle } from '../video/core-video-controls-props';
import { createWatchTracker } from '../video/watch-tracker';
import { SOLVEXA_TRAILER_VIDEO_URI } from './solvexa-programme';

/** How much of the trailer was seen. In seconds. */
export type TrailerWatchSummary = {
  /** 0 when it never loaded. */
  durationSeconds: number;
  /** Where it was left. */
  secondsWatched: number;
  completed: boolean;
  didSeek: boolean;
  totalSeekForwardSeconds: number;
};

type SolvexaTrailerPlayerProps = {
  /** Another page lies above: nobody sees it then, so nobody should hear it. */
  isCovered?: boolean;
  /** It has faded out. */
  onDismiss: (summary: TrailerWatchSummary) => void;
};

const FADE = { duration: 300 };

/** Plays the programme's trailer over the whole page, once. */
export const SolvexaTrailerPlayer = memo(function SolvexaTrailerPlayer({
  isCovered = false,
  onDismiss,
}: SolvexaTrailerPlayerProps) {
  const layer = useRef<ComponentRef<typeof View>>(null);
  const video = useRef<CoreVideoControlsHandle>(null);
  const [tracker] = useState(createWatchTracker);
  const [isPausedAtFirst] = useState(isCovered);
  const isFinished = useRef(false);

  const opacity = useSharedValue(0);
  const fadeStyle = useAnimatedStyle(() => ({ opacity: opacity.value }));
  useEffect(() => opacity.set(withTiming(1, FADE)), [opacity]);
  useEffect(() => moveFocusInto(layer.current), []);
  useEffect(() => {
    if (isCovered) video.current?.pause();
  }, [isCovered]);

  function finish() {
    if (isFinished.current) return;
    isFinished.current = true;
    video.current?.pause();
    const { duration, currentTime, hasLooped, didSeek, totalSeekForwardSeconds } = tracker.getPlaybackData();
    const summary = {
      durationSeconds: duration,
      secondsWatched: currentTime,
      completed: hasLooped,
      didSeek,
      totalSeekForwardSeconds,
    };
    opacity.set(
      withTiming(
        0,
        FADE,
        whenFinished(() => onDismiss(summary)),
      ),
    );
  }

  return (
    <Animated.View style={[styles.layer, fadeStyle]}>
      <View ref={layer} role="dialog" aria-modal aria-label="Trailer" tabIndex={-1} style={styles.dialog}>
        <CoreVideoControls
          ref={video}
          source={TRAILER}
          resizeMode="cover"
          initialPaused={isPausedAtFirst}
          chromeFollowsPauseState
          showSubtitlesButton={false}
          showTextGradient={false}
          onLoad={({ duration }) => tracker.load(duration)}
          onProgress={({ currentTime }) => tracker.progress(currentTime)}
          onEnd={() => {
            tracker.end();
            finish();
          }}
          onClose={finish}
        />
      </View>
    </Animated.View>
  );
});
SolvexaTrailerPlayer.displayName = 'SolvexaTrailerPlayer';

const TRAILER = { uri: SOLVEXA_TRAILER_VIDEO_URI };

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 10, backgroundColor: '#000000' },
  dialog: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
});
