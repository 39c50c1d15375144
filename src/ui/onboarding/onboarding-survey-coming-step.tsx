import { type ComponentRef, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { useSetAdjustNothingAndroid } from '@/foundation/device/soft-input-hooks';
import { shuffleArray } from '@/foundation/shuffle-array';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';

import { getPageBottomPadding } from '../buttons/page-paddings';
import { CorvaneText } from '../corvane-text';
import { useStyles } from '../use-styles';
import { useTimers } from '../use-timers';
import { AnswerPressable } from './answer-pressable';
import { OnboardingTitle } from './onboarding-title';
import { getSelectedAnswerStyle } from './selected-answer-style';
import { SurveyOtherAnswerInput } from './survey-other-answer-input';

type OnboardingSurveyComingStepProps = {
  /** What was answered before the app was started anew. */
  initialAnswer?: string | null;
  initialOtherAnswer?: string | null;
  /** Told one of the listed answers, or "Other". */
  onSelectedAnswerCallback: (answer: string) => void;
  /** Told the text of "Other" at each edit, so that it is known even where the field keeps the focus. */
  onInputOtherAnswerCallback: (text: string) => void;
};

const ANSWERS = [
  'Play Store',
  'Instagram',
  'Tiktok',
  'Brenvik',
  'Youtube',
  'Facebook',
  'Twitter',
  'Google Search',
  'From a friend',
];
const OTHER = 'Other';
const { title, description } = PAGES_STRINGS['bv.SetupWithLikesPage'].surveyComing;

/** Asks how somebody has heard of the app. */
export function OnboardingSurveyComingStep({
  initialAnswer = null,
  initialOtherAnswer,
  onSelectedAnswerCallback,
  onInputOtherAnswerCallback,
}: OnboardingSurveyComingStepProps) {
  const { styles } = useStyles(createStyleSheet);
  const [answers] = useState(() => shuffleArray(ANSWERS));
  const [selectedAnswer, setSelectedAnswer] = useState(initialAnswer);
  const otherText = useRef(initialOtherAnswer ?? '');
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  const timers = useTimers();
  const keyboardRoom = useKeyboardRoom();
  useSetAdjustNothingAndroid();

  function select(answer: string) {
    if (answer === selectedAnswer) return;
    setSelectedAnswer(answer);
    onSelectedAnswerCallback(answer);
  }

  function changeOther(text: string) {
    otherText.current = text;
    select(OTHER); // a screen reader enters the field without a touch
    onInputOtherAnswerCallback(text);
  }

  function leaveOther() {
    onInputOtherAnswerCallback(otherText.current);
    keyboardRoom.close();
    if (!otherText.current.trim()) setSelectedAnswer((current) => (current === OTHER ? null : current));
  }

  return (
    <ScrollView ref={scrollView} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <OnboardingTitle title={title} />
      <CorvaneText type="body-16-regular" style={styles.description}>
        {description}
      </CorvaneText>
      <View role="radiogroup" style={styles.answers}>
        {answers.map((answer) => (
          <AnswerPressable
            key={answer}
            isSelected={answer === selectedAnswer}
            onPress={() => select(answer)}
            style={[styles.answer, answer === selectedAnswer && styles.selected]}
          >
            <CorvaneText type="heading-20-semi-bold" style={styles.answerText}>
              {answer}
            </CorvaneText>
          </AnswerPressable>
        ))}
      </View>
      <SurveyOtherAnswerInput
        isSelected={selectedAnswer === OTHER}
        initialText={initialOtherAnswer ?? ''}
        onInputChange={changeOther}
        onInputBlur={leaveOther}
        onInputPress={() => {
          select(OTHER);
          keyboardRoom.open();
          timers.later(() => scrollView.current?.scrollToEnd(), 200);
        }}
      />
      <Animated.View style={keyboardRoom.style} />
    </ScrollView>
  );
}

const TIMING = { duration: 500, easing: Easing.bezier(0.33, 0.1, 0, 1) };

/** Free space at the end, into which the field moves out from under the keyboard. */
function useKeyboardRoom() {
  const { styles } = useStyles(createStyleSheet);
  const heightSv = useSharedValue(0);
  return {
    style: useAnimatedStyle(() => ({ height: heightSv.value })),
    open: () => heightSv.set(withTiming(styles.keyboardRoom.height, TIMING)),
    close: () => heightSv.set(withTiming(0, TIMING)),
  };
}

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    content: { paddingHorizontal: spacing.xl, paddingBottom: getPageBottomPadding(insets.bottom) + 84 },
    description: { marginTop: spacing.m, color: text.secondary },
    answers: { gap: spacing.m, marginTop: spacing.xxxl, marginBottom: spacing.m },
    answer: {
      paddingVertical: spacing.s,
      paddingHorizontal: spacing.l,
      borderWidth: 2,
      borderColor: surfaces.underground,
      borderRadius: borderRadius.medium,
      backgroundColor: surfaces.top,
    },
    selected: getSelectedAnswerStyle(colorScheme),
    answerText: { textAlign: 'center', color: text.primary },
    keyboardRoom: { height: 260 + insets.bottom },
  });
};
