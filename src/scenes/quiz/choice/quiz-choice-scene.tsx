/*
 * Shows one quiz answered by tapping a tile, from the question through the choice to the feedback.
 * A tap only stores the choice in state; the submission hook receives it together with the
 * shuffled answers, the answer handler and the feedback's ref, and its `hasSubmitted` then
 * disables the tiles. The handlers for answering and continuing come from one hook, which is given
 * both the quiz context and the callbacks from the props. All of this state belongs to a single
 * quiz, and the inner component's key discards it when another quiz arrives.
 */
import type { Quiz } from '@corvane/contract/quiz';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { PAGES_STRINGS } from '@/texts/pages-strings';
import { spacing } from '@/theme/spacing';

import { getFirstEvent } from '../judging';
import { QuizFeedback } from '../quiz-feedback';
import { QuizQuestion } from '../quiz-question';
import type { QuizAnswer, QuizContextKind, QuizFeedbackHandle, QuizTileState, TimelineEventName } from '../quiz-types';
import { useAnswerFadeIn } from '../use-answer-fade-in';
import { useQuizContextHandlers } from '../use-quiz-context-handlers';
import { QuizBinaryChoiceList, QuizMultipleChoiceList } from './quiz-answer-lists';
import { QuizTimelineList } from './quiz-timeline-list';
import { useQuizAnswerSubmission } from './use-quiz-answer-submission';
import { useQuizChoiceStyles } from './use-quiz-choice-styles';
import { useShuffledQuizData } from './use-shuffled-quiz-data';

export type QuizChoiceSceneProps = {
  quiz: Quiz;
  quizContext: QuizContextKind;
  /** These serve a scene outside of an engine. */
  onUserAnswer?: (answer: QuizAnswer) => void;
  onContinue?: () => void;
  /**
   * When given, this wins over the chapter's own record, even if it is false.
   */
  isPreviousMistake?: boolean;
};

/** A binary-choice, multiple-choice or timeline quiz. */
export function QuizChoiceScene(props: QuizChoiceSceneProps) {
  // Another quiz starts afresh.
  return <OneQuiz key={`${props.quizContext} ${props.quiz.type} ${props.quiz.id}`} {...props} />;
}

function OneQuiz({ quiz, quizContext, onUserAnswer: onUserAnswerProp, onContinue, ...props }: QuizChoiceSceneProps) {
  const { mainContainerStyle, quizQuestionStyles, ...listStyles } = useQuizChoiceStyles(quizContext);
  const handlers = useQuizContextHandlers({ quizContext, onUserAnswerProp, onContinue });
  const { isInChapterContext, chapterContext } = handlers;
  // Held as it was at mount. The chapter's answer turns false once a repeated quiz is answered
  // right, which would take the mark off the question while this scene is still on screen.
  const [isPreviousMistake] = useState(
    () => props.isPreviousMistake ?? (isInChapterContext && chapterContext.isQuizAPreviousMistake(quiz.id)),
  );

  const { fadeStyle, isTouchable } = useAnswerFadeIn(quizContext);
  // -1 means that nothing is chosen. A timeline leaves it there and uses the event below instead,
  // which is undefined until a tap.
  const [selectedIndex, setSelectedIndex] = useState(-1);
  const [timelineSelectedEvent, setTimelineSelectedEvent] = useState<TimelineEventName>();
  const feedbackRef = useRef<QuizFeedbackHandle>(null);
  // The chosen index counts in the shuffled order, so the submission hook and the lists must work
  // from the same shuffled arrays; an index into the quiz's own order could name another answer.
  const { shuffledTimelineEvents, ...shuffled } = useShuffledQuizData(quiz);
  const { hasSubmitted } = useQuizAnswerSubmission({
    ...shuffled,
    quiz,
    quizContext,
    selectedIndex,
    timelineSelectedEvent,
    onUserAnswer: handlers.onUserAnswer,
    feedbackRef,
  });

  const { tileButtonStyles, answersListStyle, answersListBinaryStyle } = listStyles;
  // Two taps may arrive before the first one has been drawn; only the first counts.
  const selectAnswer = (index: number) => setSelectedIndex((selected) => (selected === -1 ? index : selected));
  const selectEvent = (event: TimelineEventName) => setTimelineSelectedEvent((selected) => selected ?? event);

  /** Only a timeline tells on its tiles whether the choice was right. */
  function getButtonState(option: number | TimelineEventName): QuizTileState {
    // The event wins over the index, and for the title lists it stays undefined, so the index
    // decides. With index 1 chosen, tile 1 goes on to the next check and the others stay default;
    // before any tap the comparison is with -1, which is no tile's place.
    if (option !== (timelineSelectedEvent ?? selectedIndex)) return 'default';
    if (quiz.type !== 'timeline') return 'selected';
    // Only the tapped tile gets this far. After a wrong tap it turns incorrect, while the right
    // event's tile stays default and is not given away here.
    return option === getFirstEvent(quiz) ? 'correct' : 'incorrect';
  }

  // Hidden answers are out of reach of the keyboard too.
  const disabled = hasSubmitted || !isTouchable;
  // Shared by all three lists. The two title lists add a handler that takes an index, the timeline
  // one that takes an event.
  const list = { disabled, getButtonState, buttonStyle: styles.tile, tileButtonStyles };
  const titles = { ...list, onSelectAnswer: selectAnswer };

  return (
    <View style={mainContainerStyle}>
      <QuizQuestion
        title={quiz.type === 'timeline' ? PAGES_STRINGS['bv.StoryPage'].quizTimelineScene.title : quiz.title}
        description={
          quiz.type === 'binary-choice' || quiz.type === 'multiple-choice' ? quiz.data.description : undefined
        }
        isPreviousMistake={isPreviousMistake}
        {...quizQuestionStyles}
      />
      <Animated.View
        style={[styles.answers, fadeStyle, { pointerEvents: isTouchable ? 'auto' : 'none' }]}
        aria-hidden={!isTouchable}
      >
        {quiz.type === 'binary-choice' && (
          <QuizBinaryChoiceList
            {...titles}
            answers={shuffled.shuffledBinaryAnswers}
            answersListStyle={answersListBinaryStyle}
          />
        )}
        {quiz.type === 'multiple-choice' && (
          <QuizMultipleChoiceList
            {...titles}
            answers={shuffled.shuffledMultipleChoiceAnswers}
            answersListStyle={answersListStyle}
          />
        )}
        {quiz.type === 'timeline' && (
          <QuizTimelineList
            {...list}
            quiz={quiz}
            events={shuffledTimelineEvents}
            timelineSelectedEvent={timelineSelectedEvent}
            onSelectEvent={selectEvent}
            iconColor={tileButtonStyles.timelineIconBackgroundColor}
            answersListStyle={answersListBinaryStyle}
          />
        )}
      </Animated.View>
      <QuizFeedback ref={feedbackRef} quizContext={quizContext} onContinue={handlers.onContinueCallback} />
    </View>
  );
}

/**
 * The answers fill the height left over in the column. The side margins are on each tile, so the
 * list itself spans the full width.
 */
const styles = StyleSheet.create({
  answers: { flex: 1 },
  tile: { marginHorizontal: spacing.xxxl, marginBottom: spacing.m },
});
