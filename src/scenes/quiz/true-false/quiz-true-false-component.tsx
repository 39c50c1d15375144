import type { TrueFalseQuiz } from '@corvane/contract/quiz';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { DarkTrueFalseCardSvg, LightTrueFalseCardSvg } from '@/artwork/drawings';
import { AppVibrations } from '@/foundation/device/app-vibrations';
import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { PreserveCardAspectRatio } from '@/foundation/enumerations';
import { commonColor, type ColorScheme } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { useLatest } from '@/ui/use-latest';
import { useStyles } from '@/ui/use-styles';

import { QuizQuestion } from '../quiz-question';
import type { QuizContextKind } from '../quiz-types';
import { TrueFalseButtons } from './true-false-buttons';
import { useSwipeCard } from './use-swipe-card';

type QuizTrueFalseComponentProps = {
  quizData: TrueFalseQuiz['data'];
  /** Told once. */
  handleAnswerChange: (answer: boolean) => void;
  questionTitle?: string;
  questionTitleStyle?: StyleProp<TextStyle>;
  isPreviousMistake?: boolean;
  quizContext?: QuizContextKind;
  preserveAspectRatio?: PreserveCardAspectRatio;
  containerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
};

/** A card to swipe to the right for true and to the left for false, with a button for each. */
export function QuizTrueFalseComponent({
  quizData,
  handleAnswerChange,
  questionTitle,
  questionTitleStyle,
  isPreviousMistake,
  quizContext = 'chapter',
  preserveAspectRatio = PreserveCardAspectRatio.None,
  containerStyle,
  disabled = false,
}: QuizTrueFalseComponentProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { answer, choose, gesture, cardStyle } = useSwipeCard({ disabled });
  const [containerHeight, setContainerHeight] = useState<number>();
  const latestHandler = useLatest(handleAnswerChange);
  const { is_true: isTrue } = quizData;

  useEffect(() => {
    if (answer === undefined) return;
    latestHandler.current(answer);
    if (answer === isTrue) AppVibrations.triggerNotificationSuccessVibration();
    else AppVibrations.triggerNotificationErrorVibration();
  }, [answer, isTrue, latestHandler]);

  const Card = quizContext === 'chapter' && colorScheme === 'light' ? DarkTrueFalseCardSvg : LightTrueFalseCardSvg;
  const size = containerHeight && { width: CARD_WIDTH, height: Math.max(containerHeight - styles.foot.height, 0) };

  return (
    <View
      style={[styles.container, containerStyle]}
      onLayout={({ nativeEvent }) => setContainerHeight(nativeEvent.layout.height)}
    >
      {size && (
        <View style={size}>
          <GestureDetector gesture={gesture}>
            <Animated.View style={[styles.card, size, cardStyle]}>
              <View style={styles.face}>
                <Card {...size} preserveAspectRatio={preserveAspectRatio} style={StyleSheet.absoluteFill} />
                {questionTitle !== undefined && (
                  <QuizQuestion
                    title={questionTitle}
                    titleStyle={questionTitleStyle}
                    isPreviousMistake={isPreviousMistake}
                    containerStyle={styles.question}
                    isVisible={!disabled}
                  />
                )}
              </View>
            </Animated.View>
          </GestureDetector>
          <TrueFalseButtons answer={answer} disabled={disabled} onChoose={choose} />
        </View>
      )}
    </View>
  );
}

const CARD_WIDTH = SCREEN_DIMENSIONS_CONTROLLER.width - 2 * spacing.xxxl;

const createStyleSheet = (_colorScheme: ColorScheme, { bottom }: EdgeInsets) =>
  StyleSheet.create({
    container: {
      flex: 1,
      alignSelf: 'stretch',
      alignItems: 'center',
      maxHeight: 0.7 * SCREEN_DIMENSIONS_CONTROLLER.height,
      paddingTop: spacing.xxxl,
    },
    /** Room under the card for the buttons. */
    foot: { height: bottom + 80 },
    card: {
      borderRadius: borderRadius.medium,
      shadowColor: commonColor.black,
      shadowOffset: { width: 0, height: 4 },
      shadowOpacity: 0.4,
      shadowRadius: 4,
    },
    face: { flex: 1, justifyContent: 'center', borderRadius: borderRadius.medium, overflow: 'hidden' },
    question: { paddingHorizontal: 48 },
  });
