import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { CheckFullSvg, WrongSvg } from '@/artwork/drawings';
import { AppVibrations } from '@/foundation/device/app-vibrations';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor, type ColorScheme } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { useFocusOnAppear } from '@/ui/use-focus-on-appear';
import { pickTitle } from './pick-title';
import type { Explanation, QuizContextKind, QuizFeedbackHandle, QuizVerdict } from './quiz-types';

type QuizFeedbackProps = {
  ref?: Ref<QuizFeedbackHandle>;
  /** Draws nothing in a match. */
  quizContext: QuizContextKind;
  onContinue?: () => void;
};

type Shown = { isCorrect: boolean; title: string; explanation?: Explanation };

/** Rises over the foot of a chapter's quiz with the verdict and the way on. */
export function QuizFeedback({ ref, quizContext, onContinue }: QuizFeedbackProps) {
  const [shown, setShown] = useState<Shown>();
  useImperativeHandle(
    ref,
    () => ({
      showResults({ correct, explanation }: QuizVerdict) {
        const { correctTitle, wrongTitle } = PAGES_STRINGS['bv.StoryPage'];
        setShown((last) => ({
          isCorrect: correct,
          title: last?.isCorrect === correct ? last.title : pickTitle(correct ? correctTitle : wrongTitle),
          explanation: explanation ?? last?.explanation,
        }));
        if (correct) AppVibrations.triggerNotificationSuccessVibration();
        else AppVibrations.triggerNotificationErrorVibration();
      },
    }),
    [],
  );
  return quizContext === 'chapter' && shown ? <Panel {...shown} onContinue={onContinue} /> : null;
}
QuizFeedback.displayName = 'QuizFeedback';

function Panel({ isCorrect, title, explanation, onContinue }: Shown & { onContinue?: () => void }) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { success, error } = commonColor[colorScheme];
  const colors = isCorrect ? success : error;
  const textColor = { color: colors.text };
  const Mark = isCorrect ? CheckFullSvg : WrongSvg;
  const focusRef = useFocusOnAppear();

  function goOn() {
    AppVibrations.triggerMediumVibration();
    onContinue?.();
  }

  return (
    <Animated.View entering={SlideInDown.duration(400)} style={[styles.panel, { backgroundColor: colors.background }]}>
      <View ref={focusRef} accessible role="alert" tabIndex={-1} style={styles.verdict}>
        <View style={styles.titleRow}>
          <Mark fill={colors.text} />
          <CorvaneText type="heading-20-extra-bold" style={textColor}>
            {title}
          </CorvaneText>
        </View>
        {explanation && (
          <CorvaneText type="body-16-regular" style={[styles.explanation, textColor]}>
            {explanation.before}
            <CorvaneText type="body-16-semi-bold">{explanation.bold}</CorvaneText>
            {explanation.after}
          </CorvaneText>
        )}
      </View>
      <PrimaryButton
        text={COMMON_STRINGS.continue.toUpperCase()}
        colorScheme={colorScheme}
        containerStyle={{ backgroundColor: colors.primary }}
        onPress={goOn}
      />
    </Animated.View>
  );
}

const createStyleSheet = (_colorScheme: ColorScheme, { bottom }: EdgeInsets) =>
  StyleSheet.create({
    panel: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      zIndex: 100,
      paddingHorizontal: spacing.xxxl,
      paddingTop: spacing.xl,
      paddingBottom: getPageBottomPadding(bottom),
      borderRadius: borderRadius.medium,
    },
    verdict: { outlineStyle: 'solid', outlineWidth: 0 },
    titleRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, marginBottom: spacing.m },
    explanation: { marginBottom: spacing.m },
  });
