/*
 * Shows a trailer in a 9:16 box as wide as the screen, with a gradient laid over its top and its
 * bottom edge. A parent steers playback through the ref, whose two methods pass the call on to the
 * handle of the video controls. Closing from within the controls takes the other direction: the
 * video pauses, then onBack runs.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo, type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { type StyleContext, useStyles } from '../hooks/use-styles';
import { palettes } from '../tokens/palettes';
import { spacing } from '../tokens/spacing';
import { CoreVideoControls } from '../video/core-video-controls';
import type { CoreVideoControlsHandle } from '../video/core-video-controls-props';

type AppInfoVideoProps = {
  ref?: Ref<Pick<CoreVideoControlsHandle, 'play' | 'pause'>>;
  videoUri: string;
  poster: string;
  onBack: () => void;
};

/** An app's trailer, which fades into the page below it. */
export const AppInfoVideo = memo(function AppInfoVideo({ ref, videoUri, poster, onBack }: AppInfoVideoProps) {
  const { styles } = useStyles(createAppInfoVideoStyles);
  const video = useRef<CoreVideoControlsHandle>(null);
  const pause = () => video.current?.pause();
  // Both methods read video.current when they are called, so the empty dependency list leaves no
  // stale handle behind, and a call while no player is mounted does nothing.
  useImperativeHandle(ref, () => ({ pause, play: () => video.current?.play() }), []);
  return (
    <View style={styles.box}>
      <CoreVideoControls
        ref={video}
        source={{ uri: videoUri }}
        poster={poster}
        resizeMode="cover"
        volume={0.75}
        repeat
        navigationMode="back"
        showSeekBar={false}
        showSubtitlesButton={false}
        showTextGradient={false}
        showBufferingOverlay={false}
        onClose={() => {
          // Pausing comes first because onBack may unmount the controls, and the handle is gone
          // then.
          pause();
          onBack();
        }}
      />
      <LinearGradient colors={['rgba(0, 0, 0, 0.7)', 'transparent']} style={styles.topShade} />
      <LinearGradient colors={['rgba(21, 21, 21, 0)', palettes.Gray[1100]]} style={styles.bottomShade} />
    </View>
  );
});
AppInfoVideo.displayName = 'AppInfoVideo';

export const createAppInfoVideoStyles = ({ insets, screenWidth }: StyleContext) => {
  // A width of 360 gives a height of 640, and a bottom shade of 128.
  const height = (screenWidth * 16) / 9;
  // The shades are drawn after the controls and so lie above them; without pointerEvents 'none'
  // they would swallow touches meant for the buttons.
  const shade = { position: 'absolute', right: 0, left: 0, pointerEvents: 'none' } as const;
  return StyleSheet.create({
    box: { width: screenWidth, height },
    topShade: { ...shade, top: 0, height: insets.top + spacing['spacing-64'] },
    bottomShade: { ...shade, bottom: 0, height: height / 5 },
  });
};
