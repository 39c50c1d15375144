import type { BinaryChoiceSlide } from '@corvane/contract/slide';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { AppVibrations } from '@/foundation/device/app-vibrations';
import { selectViewedSlideAndQuizTypes, VIEW_OBJECT_CONTROLLER } from '@/foundation/storage/view-object';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import type { ColorScheme } from '@/theme/common-color';
import { ANDROID_FONT_SCALE } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';
import {
  getPageBottomPadding,
  getPageBottomPaddingAndButtonHeight,
  PRIMARY_BUTTON_HEIGHT,
  SHORT_BUTTON_MARGIN,
} from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { Entrance } from '@/ui/entrance';
import { useStyles } from '@/ui/use-styles';

import { QuestionBackground } from '@/scenes/quiz/question-background';
import { QUIZZES_SCENE_PROGRESS_BAR_HEIGHT } from '@/scenes/quiz/quiz-scene-layout';
import { QuizzesSceneTitle } from '@/scenes/quiz/quizzes-scene-title';
import { SecondFrame } from '../second-frame';
import { useSlidesSceneContext } from '../slides-scene-context';
import { ChoiceCard } from './choice-card';
import { useChoiceCard } from './use-choice-card';

/** Asks what the reader would have done. Nothing depends on the answer but what the card tells next. */
export function SlideBinaryChoiceScene({ slide }: { slide: BinaryChoiceSlide }) {
  const { title, description, answers } = slide.data;
  const { styles } = useStyles(createStyleSheet);
  const { globalGoToNext, onChoiceMade } = useSlidesSceneContext();
  const [showTutorial, setShowTutorial] = useState(
    () => !selectViewedSlideAndQuizTypes(VIEW_OBJECT_CONTROLLER.getObject()).slides[slide.type],
  );
  const card = useChoiceCard({ onDrag: () => setShowTutorial(false), onChoice: onChoiceMade });

  return (
    <QuestionBackground style={styles.slide}>
      <ScrollView alwaysBounceVertical={false} style={styles.question}>
        <QuizzesSceneTitle title={title} description={description} />
      </ScrollView>
      <View style={styles.content}>
        <SecondFrame>
          <ChoiceCard card={card} answers={answers} showTutorial={showTutorial} />
        </SecondFrame>
      </View>
      {card.answerIndex !== undefined && (
        <Entrance from={{ translateY: styles.footer.height }} duration={700} style={styles.footer}>
          <PrimaryButton
            widthType="auto"
            text={ACTIONS_STRINGS.continue.toLocaleUpperCase()}
            onPress={() => {
              AppVibrations.triggerMediumVibration();
              globalGoToNext();
            }}
          />
        </Entrance>
      )}
    </QuestionBackground>
  );
}

const createStyleSheet = (_colorScheme: ColorScheme, { bottom }: EdgeInsets) =>
  StyleSheet.create({
    slide: { paddingTop: QUIZZES_SCENE_PROGRESS_BAR_HEIGHT + 16 },
    question: { flexGrow: 0 },
    content: {
      flex: 1,
      minHeight: ANDROID_FONT_SCALE > 1 ? 270 : 0, // on a small screen the question scrolls, and the card stays whole
      alignItems: 'center',
      marginTop: spacing.xxxl,
      marginBottom: PRIMARY_BUTTON_HEIGHT + bottom,
      paddingBottom: getPageBottomPadding(bottom) + 20,
    },
    footer: {
      position: 'absolute',
      bottom: 0,
      left: 0,
      right: 0,
      paddingHorizontal: SHORT_BUTTON_MARGIN,
      height: getPageBottomPaddingAndButtonHeight(bottom),
    },
  });
