import type { RecapSlide } from '@corvane/contract/slide';
import { FlatList, StyleSheet, View } from 'react-native';
import { Easing } from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { AppVibrations } from '@/foundation/device/app-vibrations';
import { ROOT_HEADER_HEIGHT, SCREEN_HEADER_MARGIN_WITH_PADDING, screenHeight } from '@/foundation/constants';
import { useHideChapterQuizzesExperiment } from '@/foundation/experiments/experiments';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import {
  getPageBottomPadding,
  getPageBottomPaddingAndButtonHeight,
  SHORT_BUTTON_MARGIN,
} from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { Entrance } from '@/ui/entrance';
import { useStyles } from '@/ui/use-styles';

import { BottomGradient } from '@/scenes/shared/bottom-gradient';
import { FocusedHeading } from '@/ui/focused-heading';
import { SecondFrame } from '../second-frame';
import { useSlidesSceneContext } from '../slides-scene-context';
import { SlideRecapSceneItem } from './slide-recap-scene-item';
import { useReviewPrompt } from './use-review-prompt';

const { slideRecapScene } = PAGES_STRINGS['bv.StoryPage'];
const RISE = { from: { translateY: screenHeight }, duration: 500, easing: Easing.bezier(0.41, 0.95, 0.89, 1) };

/** The chapter in a few points, and the way on from its slides. */
export function SlideRecapScene({ slide }: { slide: RecapSlide }) {
  const { items } = slide.data;
  const { styles } = useStyles(createStyleSheet);
  const { currentChapter, isFromPath, globalGoToNext, globalGoToPath } = useSlidesSceneContext();
  const { shouldHideChapterQuizzes } = useHideChapterQuizzesExperiment();
  const nextText = shouldHideChapterQuizzes ? slideRecapScene.continue : slideRecapScene.goToQuiz;
  useReviewPrompt({ isFromPath });

  return (
    <View style={styles.slide}>
      <Entrance {...RISE} style={styles.sheet}>
        <SecondFrame>
          <FlatList
            data={items}
            keyExtractor={(_item, index) => `slide-recap-scene-item-${index}`}
            renderItem={({ item, index }) => (
              <SlideRecapSceneItem item={item} index={index} isLastItem={index === items.length - 1} />
            )}
            ListHeaderComponent={
              <View style={styles.header}>
                <FocusedHeading>
                  <CorvaneText type="heading-24-semi-bold" style={styles.title}>
                    {currentChapter.title}
                  </CorvaneText>
                </FocusedHeading>
                <CorvaneText type="subtext-14-semi-bold" style={styles.label}>
                  {slideRecapScene.recap}
                </CorvaneText>
              </View>
            }
            contentContainerStyle={styles.list}
            showsVerticalScrollIndicator={false}
          />
        </SecondFrame>
        <BottomGradient style={[styles.footer, isFromPath && styles.pathFooter]}>
          <PrimaryButton
            widthType="auto"
            text={isFromPath ? slideRecapScene.goToPath : nextText}
            onPress={() => {
              AppVibrations.triggerMediumVibration();
              if (isFromPath) globalGoToPath();
              else globalGoToNext();
            }}
          />
        </BottomGradient>
      </Entrance>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, { bottom }: EdgeInsets) => {
  const { surfaces, text, brand } = commonColor[colorScheme];
  return StyleSheet.create({
    slide: {
      flex: 1,
      paddingTop: ROOT_HEADER_HEIGHT + SCREEN_HEADER_MARGIN_WITH_PADDING,
      backgroundColor: brand.primary,
    },
    sheet: {
      flex: 1,
      borderTopLeftRadius: borderRadius.large,
      borderTopRightRadius: borderRadius.large,
      backgroundColor: surfaces.surface,
      shadowColor: commonColor.black,
      shadowOffset: { width: 0, height: 4 },
      shadowOpacity: 0.4,
      shadowRadius: 5,
      elevation: 6,
    },
    list: { paddingHorizontal: spacing.xxl, paddingBottom: getPageBottomPadding(bottom) + 50 },
    header: { marginTop: spacing.xxxxl, marginBottom: spacing.l },
    title: { color: text.primary },
    label: { color: brand.primary },
    footer: {
      position: 'absolute',
      bottom: 0,
      left: 0,
      right: 0,
      height: getPageBottomPaddingAndButtonHeight(bottom),
      paddingHorizontal: SHORT_BUTTON_MARGIN,
    },
    pathFooter: { paddingHorizontal: SHORT_BUTTON_MARGIN - 30 }, // its label is longer
  });
};
