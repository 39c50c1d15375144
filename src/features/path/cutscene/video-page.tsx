import type { Cutscene } from '@corvane/contract/path';
import { VideoView } from '@corvane/platform/video';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { CloseThickSvg } from '@/artwork/drawings';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { paletteColors } from '@/theme/palettes';
import { spacing } from '@/theme/spacing';
import { IconButton } from '@/ui/buttons/icon-button';
import { CorvaneText } from '@/ui/corvane-text';
import { ScreenTemplate } from '@/ui/screen-template';
import { useCloseIfForgotten } from '@/ui/use-close-if-forgotten';
import { useStatusBarStyle } from '@/ui/use-status-bar-style';
import { useStyles } from '@/ui/use-styles';

import { GRADIENT_COLORS_FADE_BUTTON } from '../gradient-colors';
import { FadeButton } from './fade-button';
import { type CutscenePageProps, useCutscene, VIDEO_END_FADE_DURATION } from './use-cutscene';

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.VideoPage': CutscenePageProps;
  }
}

const VOLUME = 0.75;

/** One film of a learning path on the whole screen. */
export function VideoPage(props: CutscenePageProps) {
  const cutscene: Cutscene | undefined = props.cutscene;
  useCloseIfForgotten(cutscene);
  return (
    <ScreenTemplate testID="bv.VideoPage" containerStyle={pageStyles.page}>
      {cutscene && <CutscenePlayer {...props} />}
    </ScreenTemplate>
  );
}

function CutscenePlayer(props: CutscenePageProps) {
  const { title, video_url } = props.cutscene;
  const { styles } = useStyles(createStyleSheet);
  const player = useCutscene(props);
  const { isOver } = player;
  const [isLoading, setIsLoading] = useState(true);
  const [time, setTime] = useState({ position: 0, duration: 0 });
  useStatusBarStyle('light');

  const barOpacity = useSharedValue(1);
  const barStyle = useAnimatedStyle(() => ({ opacity: barOpacity.value }));
  useEffect(() => {
    if (isOver) barOpacity.set(withTiming(0, { duration: VIDEO_END_FADE_DURATION }));
  }, [isOver, barOpacity]);

  return (
    <>
      <VideoView
        ref={player.video}
        source={video_url}
        isAutoPlaying
        volume={VOLUME}
        fit="cover"
        style={StyleSheet.absoluteFill}
        onFirstFrame={() => setIsLoading(false)}
        onProgress={(position, duration) => setTime({ position, duration: duration > 0 ? duration : time.duration })}
        onPlayingChange={player.followPlayer}
        onEnd={player.end}
        onError={player.onVideoError}
      />
      <Animated.View style={[styles.bar, barStyle]}>
        <LinearGradient
          colors={DARK_AT_TOP}
          locations={[0, 0.25, 1]}
          style={[StyleSheet.absoluteFill, pageStyles.untouchable]}
        />
        <View style={styles.row}>
          <IconButton accessibilityLabel={ACTIONS_STRINGS.close} disabled={isOver} onPress={player.leave}>
            <CloseThickSvg width={20} height={20} stroke={commonColor.light.text.inverted} />
          </IconButton>
          <CorvaneText
            type="body-16-semi-bold"
            numberOfLines={1}
            role="heading"
            style={[styles.title, isLoading && styles.loading]}
          >
            {isLoading ? `${PAGES_STRINGS['bv.VideoPage'].loading} ${title}` : title}
          </CorvaneText>
          <CorvaneText type="body-16-semi-bold" numberOfLines={1} style={styles.time}>
            {`${formatTime(time.position)} / ${formatTime(time.duration)}`}
          </CorvaneText>
        </View>
      </Animated.View>
      <FadeButton
        state={player.isPlaying}
        visibilityState={player.isControlShown}
        styleForeground={styles.touchArea}
        styleBackground={styles.disc}
        onPress={player.toggle}
        disabled={isOver}
      />
    </>
  );
}

const DARK_AT_TOP = GRADIENT_COLORS_FADE_BUTTON.toReversed() as [string, string, string];

const formatTime = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, '0')}`;

const pageStyles = StyleSheet.create({
  page: { backgroundColor: commonColor.black },
  untouchable: { pointerEvents: 'none' },
});

const createStyleSheet = (_colorScheme: ColorScheme, insets: EdgeInsets) =>
  StyleSheet.create({
    bar: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      height: 200,
      paddingTop: insets.top + spacing.m,
      paddingHorizontal: spacing.l,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
    title: { flex: 1, color: commonColor.white },
    loading: { color: paletteColors.Yellow.desaturated[500] },
    time: { color: commonColor.white },
    touchArea: { position: 'absolute', top: 128, right: 20, bottom: 20, left: 20, zIndex: 1 },
    disc: { width: 92, height: 92, borderRadius: 46, backgroundColor: commonColor.blackWalpha },
  });
