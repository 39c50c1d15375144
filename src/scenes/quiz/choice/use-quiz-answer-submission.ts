/*
 * Turns a selection into a judged answer and passes it on. When something is chosen, the effect
 * lets judgeSelection pick the judge for the quiz type, gives the answer to onUserAnswer and, in a
 * chapter, shows the verdict through feedbackRef. It reads everything from latest.current, so new
 * callbacks or lists don't make it run again.
 */
import type { Quiz } from '@corvane/contract/quiz';
import { type RefObject, useEffect, useRef } from 'react';

import { useLatest } from '@/ui/use-latest';

import { getVerdict, judgeBinaryChoice, judgeMultipleChoice, judgeTimeline } from '../judging';
import type { QuizAnswer, QuizContextKind, QuizFeedbackHandle, TimelineEventName } from '../quiz-types';
import type { useShuffledQuizData } from './use-shuffled-quiz-data';

type Selection = Omit<ReturnType<typeof useShuffledQuizData>, 'shuffledTimelineEvents'> & {
  quiz: Quiz;
  /** In the shown order; -1 for none. */
  selectedIndex: number;
  timelineSelectedEvent?: TimelineEventName;
};

type Submission = Selection & {
  quizContext: QuizContextKind;
  onUserAnswer: (answer: QuizAnswer) => void;
  feedbackRef: RefObject<QuizFeedbackHandle | null>;
};

/** Hands the first choice on, once. */
export function useQuizAnswerSubmission(submission: Submission) {
  const hasChosen = submission.selectedIndex !== -1 || submission.timelineSelectedEvent !== undefined;
  // Being a ref, it outlasts a selection that is cleared and made again, and setting it causes no
  // render.
  const wasHandedOn = useRef(false);
  const latest = useLatest(submission);

  useEffect(() => {
    if (!hasChosen || wasHandedOn.current) return;
    // Set before judging, so a selection that yields no answer uses up the single turn as well.
    wasHandedOn.current = true;
    const answer = judgeSelection(latest.current);
    if (!answer) return;
    const { quizContext, onUserAnswer, feedbackRef } = latest.current;
    onUserAnswer(answer);
    if (quizContext === 'chapter') feedbackRef.current?.showResults(getVerdict(answer));
  }, [hasChosen, latest]);

  // Follows the selection itself, so it is already true in the render before the effect hands the
  // answer on.
  return { hasSubmitted: hasChosen };
}

/**
 * selectedIndex counts in the shuffled lists, so the answer must be taken from them: index 0 is
 * the first one shown, whatever its place in quiz.data. Quiz types without a branch give
 * undefined, and nothing is handed on.
 */
function judgeSelection({ quiz, selectedIndex, timelineSelectedEvent: event, ...shuffled }: Selection) {
  if (quiz.type === 'binary-choice') return judgeBinaryChoice(quiz, shuffled.shuffledBinaryAnswers[selectedIndex]);
  if (quiz.type === 'multiple-choice') {
    return judgeMultipleChoice(quiz, shuffled.shuffledMultipleChoiceAnswers[selectedIndex]);
  }
  if (quiz.type === 'timeline' && event) return judgeTimeline(quiz, event);
  return undefined;
}
