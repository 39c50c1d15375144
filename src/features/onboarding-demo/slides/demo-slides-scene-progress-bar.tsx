import type { Slide } from '@corvane/contract/slide';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { CloseThickSvg } from '@/artwork/drawings';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPercentageFromValueWithinRange } from '@/theme/value-range';
import { IconButton } from '@/ui/buttons/icon-button';
import { useStyles } from '@/ui/use-styles';

import { SCENE_ICON, SceneTopBar } from '@/scenes/shared/scene-top-bar';
import { countSteps } from '@/scenes/slides/slide-steps';
import { useSlidesSceneContext } from '@/scenes/slides/slides-scene-context';
import { BackButton, SoundButton, useIconColor } from '@/scenes/slides/slides-scene-progress-bar';
import { useSkip } from './use-skip';

const SEGMENTS = [0, 1, 2, 3];

/** The way out, the step back, how far the story is, and the sound. */
export function DemoSlidesSceneProgressBar() {
  const { styles } = useStyles(createStyleSheet);
  const { currentChapter, currentSlideIndex, currentProgressIndex, numberOfContents } = useSlidesSceneContext();
  const onSkipPress = useSkip();
  const iconColor = useIconColor();
  return (
    <SceneTopBar>
      <IconButton accessibilityLabel={ACTIONS_STRINGS.skip} onPress={onSkipPress}>
        <CloseThickSvg {...SCENE_ICON} stroke={iconColor} />
      </IconButton>
      <BackButton />
      <View
        role="progressbar"
        accessible
        aria-label={PAGES_STRINGS['bv.StoryPage'].chapterProgress}
        aria-valuemin={0}
        aria-valuemax={numberOfContents}
        aria-valuenow={currentProgressIndex + 1}
        style={styles.segments}
      >
        {SEGMENTS.map((index) => (
          <Segment
            key={index}
            progress={calculateSlideProgress(index, {
              slides: currentChapter.slides,
              currentSlideIndex,
              currentProgressIndex,
            })}
          />
        ))}
      </View>
      <SoundButton />
    </SceneTopBar>
  );
}

function Segment({ progress }: { progress: number }) {
  const { styles } = useStyles(createStyleSheet);
  const fill = useSharedValue(0);
  useEffect(() => {
    fill.set(withTiming(progress));
  }, [progress, fill]);
  const widthStyle = useAnimatedStyle(() => ({ width: `${fill.value * 100}%` }));
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.fill, widthStyle]} />
    </View>
  );
}

type Place = { slides?: Slide[]; currentSlideIndex: number; currentProgressIndex: number };

/** From 0 to 1. A slide's first content fills nothing yet, its last one fills all. */
function calculateSlideProgress(index: number, { slides = [], currentSlideIndex, currentProgressIndex }: Place) {
  if (index !== currentSlideIndex) return index < currentSlideIndex ? 1 : 0;
  const min = countSteps(slides.slice(0, index));
  const max = Math.max(min + 1, countSteps(slides.slice(0, index + 1)) - 1);
  return getPercentageFromValueWithinRange({ input: currentProgressIndex, min, max });
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    segments: { flex: 1, flexDirection: 'row', gap: spacing.xxs, marginHorizontal: spacing.xxs },
    track: {
      flex: 1,
      height: 16,
      padding: 3,
      borderRadius: 6,
      backgroundColor: commonColor.white,
      boxShadow: '0px 0px 4px rgba(0, 0, 0, 0.2)',
    },
    fill: { height: '100%', borderRadius: 4, backgroundColor: commonColor[colorScheme].success.primary },
  });
