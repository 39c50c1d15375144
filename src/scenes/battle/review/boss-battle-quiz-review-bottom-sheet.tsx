/*
 * Shows a battle's questions in a sheet, one numbered row each, with the reader's answer and,
 * where that was wrong, the right one. The rows come from getProcessedQuizReviewItems, which joins
 * quizzes and answers. The flag on a row stores its item in a ref and expands a second sheet of
 * reasons; the chosen reason comes back to report, which logs it together with the stored item.
 * That ref links the two sheets, so it has to be filled before a reason can be chosen.
 */
import type { Quiz } from '@corvane/contract/quiz';
import type { Story } from '@corvane/contract/story';
import { type default as BottomSheet, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type RefObject, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { CloseThickSvg, CorrectAnswerSvg, ReportQuestionFlagSvg, WrongAnswerSvg } from '@/artwork/drawings';
import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { overlayController } from '@/foundation/controller-slots';
import type { AnsweredQuiz } from '@/foundation/placeholder-content';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { IconButton } from '@/ui/buttons/icon-button';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText } from '@/ui/corvane-text';
import { SceneSheet } from '@/ui/sheet/scene-sheet';
import { UnderSheets } from '@/ui/sheet/under-sheets';
import { useStyles } from '@/ui/use-styles';

import { getProcessedQuizReviewItems, type QuizReviewItem } from './quiz-review-items';
import { ReportOptionsBottomSheet } from './report-options-bottom-sheet';

const { quizReview, yourAnswer, correctAnswer } = PAGES_STRINGS['bv.StoryPage'].bossBattle;
const { title: reportQuestion, thanks } = PAGES_STRINGS['bv.StoryPage'].questionReport;
/**
 * Rows appear one after another: the first without delay, the fourth after 3 * 100 = 300 ms.
 */
const ROW_DELAY_MS = 100;

type BossBattleQuizReviewBottomSheetProps = {
  bottomSheetRef: RefObject<BottomSheet | null>;
  /** What the reader has answered. */
  quizReviewItems: AnsweredQuiz[];
  /** What was asked. */
  bossBattleQuizzes: Quiz[];
  /**
   * Only its id and title are used, to say in a report where the question belongs.
   */
  story: Story;
};

/** All questions of a battle with their answers. It opens as it appears, and each question can be reported. */
export function BossBattleQuizReviewBottomSheet({
  bottomSheetRef,
  quizReviewItems,
  bossBattleQuizzes,
  story,
}: BossBattleQuizReviewBottomSheetProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const reasonsSheet = useRef<BottomSheet>(null);
  // A ref, not state: nothing drawn depends on it, and report needs the value of the moment, not
  // that of the last render.
  const reportedItem = useRef<QuizReviewItem>(undefined);
  // Worked out again only when one of the two arrays is replaced, so an array changed in place
  // would leave old rows on the screen.
  const items = useMemo(
    () => getProcessedQuizReviewItems({ bossBattleQuizzes, quizReviewItems }),
    [bossBattleQuizzes, quizReviewItems],
  );

  function askForReason(item: QuizReviewItem) {
    // The item goes in first, because report ignores a reason while no item is stored.
    reportedItem.current = item;
    reasonsSheet.current?.expand();
  }

  function report(reason: string) {
    const item = reportedItem.current;
    if (!item) return;
    // Emptied before anything is sent, so a second tap while the sheet is still closing finds no
    // item and logs nothing.
    reportedItem.current = undefined;
    // For a timeline, quizText is the bare title without the two events its row shows.
    // correctAnswer is undefined for a quiz type that has no readable one.
    Analytics.logEvent(
      Events.story.flagQuestion,
      {
        storyId: story.id,
        storyTitle: story.title,
        quizId: item.id,
        quizText: item.title,
        reason,
        userAnswer: item.userAnswer,
        correctAnswer: item.readableCorrectAnswer,
        isCorrect: item.isCorrect,
      },
      ['amplitude'],
    );
    // With no controller in the slot the toast is skipped, but the report is already logged and
    // the sheet still closes.
    overlayController?.showToast({ type: 'success-toast', successText: thanks });
    reasonsSheet.current?.close();
  }

  // The review sheet is 0.65 of the screen high, 520 on a screen of 800. Row numbers have at least
  // two digits: position 0 reads 01, position 9 reads 10. The layer is box-none, so touches
  // outside its children reach what lies behind it.
  return (
    <UnderSheets
      sheets={
        <ReportOptionsBottomSheet
          bottomSheetRef={reasonsSheet}
          onSelect={report}
          onClose={() => (reportedItem.current = undefined)}
        />
      }
      style={styles.layer}
    >
      <SceneSheet
        ref={bottomSheetRef}
        snapPoints={[0.65 * SCREEN_DIMENSIONS_CONTROLLER.height]}
        enablePanDownToClose
        backdrop="closes"
        backgroundStyle={styles.background}
      >
        <BottomSheetScrollView contentContainerStyle={styles.content}>
          <View style={styles.header}>
            <CorvaneText type="heading-20-extra-bold" role="heading" style={styles.text}>
              {quizReview}
            </CorvaneText>
            <IconButton accessibilityLabel={ACTIONS_STRINGS.close} onPress={() => bottomSheetRef.current?.close()}>
              <CloseThickSvg width={24} height={24} stroke={commonColor[colorScheme].text.primary} />
            </IconButton>
          </View>
          {items.map((item, position) => (
            <Animated.View key={item.id} entering={FadeIn.delay(position * ROW_DELAY_MS)} style={styles.row}>
              <CorvaneText type="heading-32-extra-bold" style={styles.number}>
                {String(position + 1).padStart(2, '0')}
              </CorvaneText>
              <View style={styles.texts}>
                <CorvaneText type="body-20-medium" style={styles.text}>
                  {getQuestion(item)}
                </CorvaneText>
                <Answer isCorrect={item.isCorrect} label={yourAnswer} text={item.userAnswer} />
                {!item.isCorrect && <Answer isCorrect label={correctAnswer} text={item.readableCorrectAnswer} />}
              </View>
              <PressableScale accessibilityLabel={reportQuestion} hitSlop={10} onPress={() => askForReason(item)}>
                <ReportQuestionFlagSvg />
              </PressableScale>
            </Animated.View>
          ))}
        </BottomSheetScrollView>
      </SceneSheet>
    </UnderSheets>
  );
}

/**
 * A timeline's title doesn't name its events, so they are added: "A?" about Rome and Paris reads
 * "A? (Rome vs Paris)". This const is set after the component is declared, which is early enough
 * because it is called only while rendering.
 */
const getQuestion = (item: QuizReviewItem) =>
  item.type === 'timeline'
    ? `${item.title} (${item.data.reference_event_text} vs ${item.data.compared_event_text})`
    : item.title;

/**
 * An undefined text leaves just the label beside the icon. The line for the right answer passes
 * isCorrect as true whatever the reader's result, to get the matching icon.
 */
function Answer({ isCorrect, label, text }: { isCorrect: boolean; label: string; text?: string }) {
  const { styles } = useStyles(createStyleSheet);
  const Verdict = isCorrect ? CorrectAnswerSvg : WrongAnswerSvg;
  return (
    <View style={styles.answer}>
      <Verdict />
      <CorvaneText style={styles.answerText}>
        {label}
        <CorvaneText type="subtext-14-semi-bold">{text}</CorvaneText>
      </CorvaneText>
    </View>
  );
}

/**
 * In a row, texts takes the width left between number and flag, so a long question wraps instead
 * of pushing the flag out.
 */
const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
    background: {
      borderTopLeftRadius: borderRadius.large,
      borderTopRightRadius: borderRadius.large,
      backgroundColor: surfaces.surface,
    },
    content: {
      gap: spacing.xxxl,
      paddingTop: spacing.xl,
      paddingHorizontal: spacing.l,
      paddingBottom: getPageBottomPadding(insets.bottom) + spacing.xxxxl,
    },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    text: { color: text.primary },
    row: { flexDirection: 'row', gap: spacing.s },
    number: { minWidth: 44, color: text.disabled }, // or each row would begin elsewhere
    texts: { flex: 1, gap: spacing.xs },
    answer: { flexDirection: 'row', gap: spacing.xs },
    answerText: { flex: 1, color: text.secondary },
  });
};
