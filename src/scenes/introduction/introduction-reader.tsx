import type { Chapter } from '@corvane/contract/story';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  FadeIn,
  FadeInUp,
  FadeOutDown,
  FadeOutUp,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { PAGES_STRINGS } from '@/texts/pages-strings';
import type { ColorScheme } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPageBottomPadding, SHORT_BUTTON_MARGIN } from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { OUT_OF_REACH } from '@/ui/out-of-reach';
import { useStyles } from '@/ui/use-styles';

import { ChapterIntroductionHeader } from './chapter-introduction-header';
import { ChapterIntroductionTextList } from './chapter-introduction-text-list';
import { IntroductionClouds } from './introduction-clouds';
import {
  CHAPTER_INTRODUCTION_SCENE_BOTTOM_CLOUDS_HEIGHT,
  CHAPTER_INTRODUCTION_SCENE_TOP_CLOUDS_HEIGHT,
} from './introduction-pictures';
import { useIntroductionGestures } from './use-introduction-gestures';
import { useIntroductionReading } from './use-introduction-reading';

type IntroductionReaderProps = {
  currentChapter: Chapter;
  introCloudsSv: SharedValue<number>;
  onFinish: () => void;
};

/** Belongs to one chapter, which may not have arrived yet. */
export function IntroductionReader({ currentChapter, introCloudsSv, onFinish }: IntroductionReaderProps) {
  const { styles } = useStyles(createStyleSheet);
  const texts = currentChapter.introduction?.texts ?? [];
  const reading = useIntroductionReading({ texts, isWaiting: currentChapter.id < 0, onFinish });
  const gesture = useIntroductionGestures(reading);
  const { startChapterButtonOpacity } = reading;
  const buttonStyle = useAnimatedStyle(() => ({ opacity: startChapterButtonOpacity.value }));

  return (
    <GestureDetector gesture={gesture}>
      <View style={StyleSheet.absoluteFill}>
        <View style={styles.texts}>
          <Animated.View entering={HEADER_ENTERING} exiting={FadeOutUp}>
            <ChapterIntroductionHeader textsCount={texts.length} reading={reading} />
          </Animated.View>
          <Animated.View entering={LIST_ENTERING} exiting={FadeOutDown} style={styles.list}>
            <ChapterIntroductionTextList currentChapter={currentChapter} reading={reading} />
          </Animated.View>
        </View>
        <IntroductionClouds introCloudsSv={introCloudsSv} />
        <Animated.View {...(!reading.canStartChapter && OUT_OF_REACH)} style={[styles.footer, buttonStyle]}>
          <PrimaryButton
            text={PAGES_STRINGS['bv.StoryPage'].chapterIntroduction.startChapter}
            widthType="auto"
            containerStyle={styles.button}
            onPress={reading.startChapter}
          />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const HEADER_ENTERING = FadeInUp.delay(2000);
const LIST_ENTERING = FadeIn.delay(2000);

const createStyleSheet = (_colorScheme: ColorScheme, insets: EdgeInsets) =>
  StyleSheet.create({
    texts: {
      flex: 1,
      marginTop: CHAPTER_INTRODUCTION_SCENE_TOP_CLOUDS_HEIGHT + 16,
      marginBottom: CHAPTER_INTRODUCTION_SCENE_BOTTOM_CLOUDS_HEIGHT,
    },
    list: { flex: 1, overflow: 'hidden' },
    footer: {
      position: 'absolute',
      left: SHORT_BUTTON_MARGIN,
      right: SHORT_BUTTON_MARGIN,
      bottom: getPageBottomPadding(insets.bottom),
    },
    button: { paddingHorizontal: spacing.xs },
  });
