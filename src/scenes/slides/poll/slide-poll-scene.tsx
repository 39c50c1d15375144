import type { PollSlide } from '@corvane/contract/slide';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { AppVibrations } from '@/foundation/device/app-vibrations';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { useStyles } from '@/ui/use-styles';

import { QUIZZES_SCENE_PROGRESS_BAR_HEIGHT } from '@/scenes/quiz/quiz-scene-layout';
import { QuizzesSceneTitle } from '@/scenes/quiz/quizzes-scene-title';
import { SecondFrame } from '../second-frame';
import { useSlidesSceneContext } from '../slides-scene-context';
import { SlidePollSceneItem } from './slide-poll-scene-item';

const { slidePollScene } = PAGES_STRINGS['bv.StoryPage'];
const REVEAL = { duration: 700, easing: Easing.bezier(0.33, 0.1, 0, 1) };

/** Asks for an opinion, and shows how others have answered. The reader's own answer stays on this screen. */
export function SlidePollScene({ slide }: { slide: PollSlide }) {
  const { title, description, answers } = slide.data;
  const { styles } = useStyles(createStyleSheet);
  const { globalGoToNext } = useSlidesSceneContext();
  const [selectedIndex, setSelectedIndex] = useState<number>();
  const [showContinueButton, setShowContinueButton] = useState(false);
  const animationSv = useSharedValue(0);

  function select(index: number) {
    if (selectedIndex !== undefined) return;
    setSelectedIndex(index);
    AppVibrations.triggerLightVibration();
    animationSv.set(withTiming(1, REVEAL, () => scheduleOnRN(setShowContinueButton, true)));
  }

  return (
    <View style={styles.slide}>
      <QuizzesSceneTitle title={title} description={description} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.answers} style={styles.list}>
        <SecondFrame>
          {answers.map((item, index) => (
            <SlidePollSceneItem
              key={`slide-poll-answer-${index}`}
              {...{ item, index, selectedIndex, animationSv }}
              onPress={() => select(index)}
            />
          ))}
        </SecondFrame>
      </ScrollView>
      <View style={styles.footer}>
        <PrimaryButton
          widthType="auto"
          text={selectedIndex === undefined ? slidePollScene.pickAnswer : ACTIONS_STRINGS.continue}
          state={showContinueButton ? 'enabled' : 'disabled'}
          onPress={() => {
            AppVibrations.triggerMediumVibration();
            globalGoToNext();
          }}
        />
      </View>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, { bottom }: EdgeInsets) =>
  StyleSheet.create({
    slide: {
      flex: 1,
      paddingTop: QUIZZES_SCENE_PROGRESS_BAR_HEIGHT,
      backgroundColor: commonColor[colorScheme].surfaces.background,
    },
    list: { flex: 1, marginTop: spacing.xxxl },
    answers: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: spacing.xxxl },
    footer: { paddingTop: spacing.s, paddingHorizontal: spacing.xxxl, paddingBottom: getPageBottomPadding(bottom) },
  });
