import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { AppVibrations } from '@/foundation/device/app-vibrations';
import { showCrossAppRecommendation } from '@/navigation/show-cross-app-recommendation';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { hexToRgba } from '@/theme/hex-to-rgba';
import { spacing } from '@/theme/spacing';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { RateApp } from '@/ui/rate-app';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { StoryGamifiedProgress } from '@/ui/chapter/story-gamified-progress';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { useStoryContext } from '../story-context';
import { ChapterProgressCarousel } from './chapter-progress-carousel';

const REVIEW_DELAY_MS = 7000;

const ACCENTS: Record<ColorScheme, string> = { light: '#92DAAA', dark: '#3D8F58', 'dark-oled': '#3D8F58' };

/** Closes a chapter: how far the story is, and what comes next. */
export function ContinueNextChapterScene() {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { story, currentChapter, moveToNextChapter, closePage } = useStoryContext();
  const accent = ACCENTS[colorScheme];

  const storyId = story.id;
  const chapterId = currentChapter.id;
  useEffect(() => {
    let isShown = true;
    void showCrossAppRecommendation({ storyId, chapterId }, () => isShown);
    return () => {
      isShown = false;
    };
  }, [storyId, chapterId]);
  useEffect(() => {
    const timer = setTimeout(() => void RateApp.showInAppReview(), REVIEW_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  const withVibration = (step: () => void) => () => {
    AppVibrations.triggerMediumVibration();
    step();
  };
  return (
    <View style={styles.scene}>
      <LinearGradient colors={[accent, hexToRgba(accent, 0)]} style={styles.glow} />
      <View style={styles.content}>
        <View style={styles.progress}>
          <StoryGamifiedProgress story={story} />
        </View>
        <ChapterProgressCarousel />
      </View>
      <View style={styles.footer}>
        <PrimaryButton
          colorScheme={colorScheme}
          text={ACTIONS_STRINGS.continue}
          onPress={withVibration(moveToNextChapter)}
        />
        <PressableScale onPress={withVibration(closePage)}>
          <CorvaneText type="heading-16-semi-bold" style={styles.goHome}>
            {PAGES_STRINGS['bv.StoryPage'].continueNextChapterScene.goHome}
          </CorvaneText>
        </PressableScale>
      </View>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    scene: { flex: 1, paddingTop: insets.top + 20, backgroundColor: surfaces.background },
    glow: { position: 'absolute', top: 0, left: 0, right: 0, bottom: '60%' },
    content: { flex: 1, gap: spacing.xl },
    progress: { paddingHorizontal: spacing.xl },
    footer: {
      width: '100%',
      alignItems: 'center',
      gap: spacing.m,
      paddingBottom: getPageBottomPadding(insets.bottom),
    },
    goHome: { textAlign: 'center', color: text.secondary },
  });
};
