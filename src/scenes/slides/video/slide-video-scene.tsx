import type { VideoSlide } from '@corvane/contract/slide';
import { CoreVideoControls } from '@corvane/core-components/video/core-video-controls';
import type { CoreVideoControlsHandle } from '@corvane/core-components/video/core-video-controls-props';
import { STORY_FILM } from '@corvane/core-components/video/story-film';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FadeIn, FadeOut } from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { PlaySvg } from '@/artwork/drawings';
import { AppVibrations } from '@/foundation/device/app-vibrations';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { useStyles } from '@/ui/use-styles';

import { ExitingView } from '../exiting-view';
import { useSlidesSceneContext } from '../slides-scene-context';

/** A film on the whole screen. Its end is the way on. */
export function SlideVideoScene({ slide }: { slide: VideoSlide }) {
  const { styles } = useStyles(createStyleSheet);
  const { globalGoToNext, isVideoPaused, setIsVideoPaused, isVideoMuted, slideHandleRef } = useSlidesSceneContext();
  const controls = useRef<CoreVideoControlsHandle>(null);
  const hasEnded = useRef(false);
  const [isBroken, setIsBroken] = useState(!slide.video_url);

  useImperativeHandle(slideHandleRef, () => ({
    openNextSheet() {},
    openPreviousSheet() {},
    getRiveStateName: () => undefined,
    startAutoAdvance: () => controls.current?.play(),
    stopAutoAdvance: () => controls.current?.pause(),
  }));

  // The bar above has the other ways on.
  useEffect(() => {
    if (isBroken) setIsVideoPaused(true);
    // oxlint-disable-next-line react/exhaustive-deps -- told once
  }, [isBroken]);

  function goOn() {
    if (hasEnded.current) return;
    hasEnded.current = true;
    AppVibrations.triggerMediumVibration();
    globalGoToNext();
  }

  return (
    <View style={styles.slide}>
      {isBroken ? (
        <PressableScale
          accessibilityLabel={COMMON_STRINGS.continue}
          activeScale={1}
          onPress={() => globalGoToNext()}
          containerStyle={styles.fill}
          style={styles.fill}
        >
          <ImageWrapper source={slide.image_url} contentFit="cover" style={styles.fill} />
        </PressableScale>
      ) : (
        <CoreVideoControls
          ref={controls}
          source={{ uri: slide.video_url ?? '' }}
          poster={slide.image_url}
          {...STORY_FILM}
          volume={isVideoMuted ? 0 : STORY_FILM.volume}
          mixWithOthers
          showCloseButton={false}
          showMuteButton={false}
          showSubtitlesButton={false}
          showPlayPauseButton={false}
          customSubtitleOverlayUrl={slide.captions_url}
          initialSubtitlesEnabled={Boolean(slide.captions_url)}
          maxSubtitleLines={2}
          customSubtitleOverlayContainerStyle={styles.captions}
          customSubtitleOverlayTextContainerStyle={styles.captionsBox}
          customSubtitleOverlayTextStyle={styles.captionsText}
          bottomBarStyle={styles.bottomBar}
          onPlaybackStateChanged={({ isPlaying, isSeeking }) => setIsVideoPaused(!isPlaying && !isSeeking)}
          onEnd={goOn}
          onError={() => setIsBroken(true)}
        />
      )}
      <LinearGradient colors={['rgba(0, 0, 0, 0.75)', 'rgba(0, 0, 0, 0)']} style={styles.topShade} />
      {isVideoPaused && (
        <ExitingView entering={FadeIn.duration(200)} exiting={FadeOut.duration(200)} style={styles.pause}>
          <View style={styles.pauseCircle}>
            <PlaySvg width={48} height={48} fill={commonColor.white} />
          </View>
        </ExitingView>
      )}
    </View>
  );
}

const createStyleSheet = (_colorScheme: ColorScheme, insets: EdgeInsets) => (screenHeight: number) =>
  StyleSheet.create({
    slide: { flex: 1, backgroundColor: commonColor.black },
    fill: { width: '100%', height: '100%' },
    bottomBar: { paddingBottom: insets.bottom },
    captions: { zIndex: 10, paddingBottom: insets.bottom + 40 + Math.round(0.01 * screenHeight) },
    captionsBox: { borderRadius: 8 },
    captionsText: { fontFamily: 'Rubik-Regular' },
    topShade: {
      position: 'absolute',
      top: 0,
      zIndex: 10,
      width: '100%',
      height: 1.5 * insets.top,
      pointerEvents: 'none',
    },
    pause: {
      ...StyleSheet.absoluteFill,
      zIndex: 20,
      alignItems: 'center',
      justifyContent: 'center',
      pointerEvents: 'none',
    },
    pauseCircle: {
      width: 80,
      height: 80,
      borderRadius: 40,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: commonColor.blackWalpha,
    },
  });
