import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  FadeInLeft,
  FadeOutLeft,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { CaretLeftThickSvg, CloseThickSvg, MutedSpeakerIcon, SpeakerIcon } from '@/artwork/drawings';
import { AppVibrations } from '@/foundation/device/app-vibrations';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { getPercentageFromValueWithinRange } from '@/theme/value-range';
import { IconButton } from '@/ui/buttons/icon-button';
import { ProgressTrack } from '@/ui/progress/progress-track';
import { useStyles } from '@/ui/use-styles';

import { SCENE_ICON, SceneTopBar } from '@/scenes/shared/scene-top-bar';
import { useSlidesSceneContext } from './slides-scene-context';
import { useExitSlides } from './use-exit-slides';

const { chapterProgress, mute, soundSettings } = PAGES_STRINGS['bv.StoryPage'];

/** How far the chapter is, the step back, the sound and the way out. A video has it only while it is paused. */
export function SlidesSceneProgressBar() {
  const { isCurrentSlideVideo, isVideoPaused, isFromPath, currentProgressIndex, numberOfContents } =
    useSlidesSceneContext();
  const { onClosePress } = useExitSlides();
  const isShown = !isCurrentSlideVideo || isVideoPaused;
  const opacity = useSharedValue(isShown ? 1 : 0);
  useEffect(() => {
    opacity.set(withTiming(isShown ? 1 : 0, { duration: 200 }));
  }, [isShown, opacity]);
  const barStyle = useAnimatedStyle(() => ({ opacity: opacity.value }));
  // From a path, the last step has its own way back.
  const shouldShowX = !isFromPath || currentProgressIndex < numberOfContents - 1;
  const iconColor = useIconColor();

  return (
    <SceneTopBar>
      <Animated.View style={[styles.row, barStyle, { pointerEvents: isShown ? 'auto' : 'none' }]}>
        <BackButton />
        <SlidesProgress />
        <SoundButton />
        {shouldShowX && (
          <IconButton accessibilityLabel={ACTIONS_STRINGS.close} onPress={onClosePress}>
            <CloseThickSvg {...SCENE_ICON} stroke={iconColor} />
          </IconButton>
        )}
      </Animated.View>
    </SceneTopBar>
  );
}

/** A chapter that begins with a video can be left from there at once. */
export function BackButton() {
  const { isCurrentSlideVideo, currentProgressIndex, globalGoToPrevious } = useSlidesSceneContext();
  const { closePageOverride } = useExitSlides();
  const iconColor = useIconColor();
  const isAtStart = currentProgressIndex === 0;
  if (isAtStart && !isCurrentSlideVideo) return null;

  function onBackPress() {
    AppVibrations.triggerMediumVibration();
    globalGoToPrevious();
  }
  return (
    <Animated.View entering={FadeInLeft} exiting={FadeOutLeft}>
      <IconButton accessibilityLabel={ACTIONS_STRINGS.back} onPress={isAtStart ? closePageOverride : onBackPress}>
        <CaretLeftThickSvg {...SCENE_ICON} fill={iconColor} />
      </IconButton>
    </Animated.View>
  );
}

function SlidesProgress() {
  const { colorScheme } = useStyles();
  const { currentSlideIndex, currentProgressIndex, numberOfContents } = useSlidesSceneContext();
  const max = numberOfContents - 1;
  const progress =
    currentSlideIndex === max ? 1 : getPercentageFromValueWithinRange({ input: currentProgressIndex, min: 0, max });
  return (
    <ProgressTrack
      accessibilityLabel={chapterProgress}
      step={currentProgressIndex + 1}
      stepCount={numberOfContents}
      progress={progress}
      fillStyle={{ backgroundColor: commonColor[colorScheme].success.primary }}
    />
  );
}

export function SoundButton() {
  const { isCurrentSlideVideo, isVideoMuted, toggleVideoMute, showSoundSettings } = useSlidesSceneContext();
  const iconColor = useIconColor();
  const Icon = isVideoMuted ? MutedSpeakerIcon : SpeakerIcon;
  const onVolumeDrawerPress = isCurrentSlideVideo ? toggleVideoMute : showSoundSettings;
  return (
    <IconButton
      accessibilityLabel={isCurrentSlideVideo ? mute : soundSettings}
      aria-pressed={isCurrentSlideVideo ? isVideoMuted : undefined}
      onPress={onVolumeDrawerPress}
    >
      <Icon {...SCENE_ICON} fill={iconColor} />
    </IconButton>
  );
}

/** White can't be read on the light grounds of the questions. */
export function useIconColor() {
  const { colorScheme } = useStyles();
  const { currentSlide } = useSlidesSceneContext();
  const isQuestion = currentSlide?.type === 'poll' || currentSlide?.type === 'binary-choice';
  return isQuestion ? commonColor[colorScheme].text.primary : commonColor.white;
}

const styles = StyleSheet.create({ row: { flex: 1, flexDirection: 'row', alignItems: 'center' } });
