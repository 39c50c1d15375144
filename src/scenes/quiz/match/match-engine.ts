/*
 * Holds the state of one match outside React and drives it with timers. `startTimer` waits for the
 * reading time, then the clock ticks and the opponent's answer is scheduled. The user's answer,
 * the opponent's and the time-out all lead to `endQuestion`, which after a pause shows the next
 * question or completes the match. State changes go through `change`, which tells the subscribers,
 * while sounds and records are left to the `react` callbacks. Content has to be set before a
 * question is started, since without a question no clock runs.
 */
import type { BattleData } from '@corvane/contract/battle';
import type { Quiz } from '@corvane/contract/quiz';

import type { QuizAnswer } from '../quiz-types';
import {
  getOpponentAnswerDelay,
  QUIZ_ANSWER_FADE_IN_DELAY,
  QUIZ_ANSWER_FADE_IN_DURATION,
  QUIZ_TRANSITION_DELAY,
} from './match-rules';
import { type AnswerPoints, drawMissedQuestions, getAnswerPoints, NO_POINTS } from './match-scoring';
import { IDLE_MATCH, type MatchState, type QuestionResult, SECONDS_PER_QUESTION } from './match-state';
import { createQuestionClock } from './question-clock';

/** From the user's answer to its points, and to the flash of the scoreboard. */
const SCORE_DELAY = 400;
const FLASH_DELAY = 450;
/** A title of so many words can be read while the answers fade in. */
const WORDS_READ_AT_ONCE = 5;

export type MatchContent = {
  questions: readonly Quiz[];
  battleData?: BattleData;
  /** Only there does the opponent miss questions and earn streak bonuses. */
  isMultiplayer: boolean;
};

/**
 * `streak` includes this answer and is 0 after a wrong one.
 */
export type ScoredAnswer = { isCorrect: boolean; points: AnswerPoints; streak: number };

/** What the outside makes of the match: sounds, animations, events and the record of results. */
export type MatchReactions = {
  /**
   * Called at once, before the points are added to the state.
   */
  onUserAnswered: (answer: QuizAnswer, scored: ScoredAnswer & { secondsLeft: number }) => void;
  onVerdictShown: (isCorrect: boolean, isFirstOfItsKind: boolean) => void;
  onUserFlash: (isCorrect: boolean, question: Quiz) => void;
  /**
   * `scoreBefore` is the opponent's score without these points; the state already includes them by
   * then.
   */
  onOpponentAnswered: (scored: ScoredAnswer & { scoreBefore: number }) => void;
  /**
   * Not called when the user had answered and only the opponent was still missing.
   */
  onTimeOut: (question: Quiz) => void;
};

export type Match = ReturnType<typeof createMatch>;

/** Runs one match: the questions in their order, a clock for each, and an opponent that it plays itself. */
export function createMatch(react: MatchReactions) {
  let state = IDLE_MATCH;
  let content: MatchContent = { questions: [], isMultiplayer: false };
  let missedQuestions = new Set<number>();
  // Set from the end of a question until the next one is shown, so that the pause between them is
  // scheduled once.
  let isQuestionOver = false;
  let isHeld = false;
  // Complete, left or closed: whichever comes first settles the match, and nothing later changes its outcome.
  let isOver = false;
  let opponentTimer: ReturnType<typeof setTimeout> | undefined;
  // Pending delayed steps, kept so that `close` can cancel them. The clock and the opponent's
  // timer are stopped separately.
  const steps = new Set<ReturnType<typeof setTimeout>>();
  const listeners = new Set<() => void>();
  const clock = createQuestionClock({ onStart: onClockStart, onTick });

  const getQuestion = (): Quiz | undefined => content.questions[state.currentQuizIndex];

  // Replaces the state object instead of altering it: `useSyncExternalStore` compares references
  // and would miss a change made in place.
  function change(next: Partial<MatchState>) {
    state = { ...state, ...next };
    listeners.forEach((listener) => listener());
  }

  function later(delay: number, step: () => void) {
    const timer = setTimeout(() => {
      steps.delete(timer);
      step();
    }, delay);
    steps.add(timer);
  }

  const withResult = (result: QuestionResult, position = state.currentQuizIndex) =>
    state.questionResults.map((held, index) => (index === position ? result : held));

  // Also cancels a reading time that is still running, when `isTimerRunning` is false and there is
  // nothing to announce.
  function stopTimer() {
    clock.stop();
    clearTimeout(opponentTimer);
    if (state.isTimerRunning) change({ isTimerRunning: false });
  }

  function resetTimer() {
    stopTimer();
    change({ timeRemaining: SECONDS_PER_QUESTION });
  }

  // Starts the question's time over: ten seconds again, after a new reading time. While the match
  // is held or over, it only resets.
  function startTimer() {
    resetTimer();
    const question = getQuestion();
    if (question && !isOver && !isHeld) clock.start(getReadingTime(question));
  }

  // After an interruption the clock starts anew; an opponent who has already answered this
  // question must not answer and score again.
  function onClockStart() {
    change({ isTimerRunning: true });
    if (state.opponentAnswered) return;
    opponentTimer = setTimeout(answerAsOpponent, getOpponentAnswerDelay(getQuestion(), content.battleData));
  }

  // Zero stays on display for a whole second: ten ticks lead from 10 to 0, and the eleventh is the
  // time-out. An answer in that last second still counts, without speed points.
  function onTick() {
    if (state.timeRemaining > 0) change({ timeRemaining: state.timeRemaining - 1 });
    else onTimeOut();
  }

  // If the user has answered, the result stands and only the question ends. Ending it cancels the
  // opponent's timer, so an opponent slower than the clock gets no points for it.
  function onTimeOut() {
    const question = getQuestion();
    if (question && !state.userAnswered) {
      change({ userAnswered: true, currentStreak: 0, questionResults: withResult('incorrect') });
      react.onTimeOut(question);
    }
    endQuestion();
  }

  function onUserAnswer(answer: QuizAnswer) {
    const question = getQuestion();
    // A late tap may still come from the question before.
    if (isOver || state.userAnswered || !question || question.id !== answer.quiz.id) return;
    const { isCorrect } = answer;
    // Read now, as the clock may tick before the points are added. An answer given before the
    // clock starts finds all 10 seconds left.
    const secondsLeft = state.timeRemaining;
    const streak = isCorrect ? state.currentStreak + 1 : 0;
    const points = isCorrect ? getAnswerPoints({ secondsLeft, streak }) : NO_POINTS;
    const position = state.currentQuizIndex;
    change({ userAnswered: true, currentStreak: streak });
    react.onUserAnswered(answer, { isCorrect, points, streak, secondsLeft });

    // A wrong answer gets its verdict at once, a right one together with its points after
    // `SCORE_DELAY`. `isFirst` is read before the flag is set, or it would be false every time.
    if (!isCorrect) {
      const isFirst = !state.hasAnsweredWronglyOnce;
      change({ hasAnsweredWronglyOnce: true });
      react.onVerdictShown(false, isFirst);
    }
    later(SCORE_DELAY, () => {
      change({ questionResults: withResult(isCorrect ? 'correct' : 'incorrect', position) });
      if (!isCorrect) return;
      const isFirst = !state.hasAnsweredCorrectlyOnce;
      change({
        hasAnsweredCorrectlyOnce: true,
        correctAnswerPoints: state.correctAnswerPoints + points.correct,
        speedPoints: state.speedPoints + points.speed,
        streakPoints: state.streakPoints + points.streak,
        playerScore: state.playerScore + points.total,
      });
      react.onVerdictShown(true, isFirst);
    });
    later(FLASH_DELAY, () => react.onUserFlash(isCorrect, question));
    if (state.opponentAnswered) endQuestion();
  }

  // Outside multiplayer the streak stays 0 and earns no bonus. With 5 seconds left the opponent
  // then gets 100 + 50 = 150 points.
  function answerAsOpponent() {
    const isCorrect = !missedQuestions.has(state.currentQuizIndex);
    const streak = isCorrect && content.isMultiplayer ? state.opponentCurrentStreak + 1 : 0;
    const points = isCorrect ? getAnswerPoints({ secondsLeft: state.timeRemaining, streak }) : NO_POINTS;
    const scoreBefore = state.opponentScore;
    change({
      opponentAnswered: true,
      opponentCurrentStreak: streak,
      opponentCorrectAnswerPoints: state.opponentCorrectAnswerPoints + points.correct,
      opponentSpeedPoints: state.opponentSpeedPoints + points.speed,
      opponentStreakPoints: state.opponentStreakPoints + points.streak,
      opponentScore: scoreBefore + points.total,
    });
    react.onOpponentAnswered({ isCorrect, points, streak, scoreBefore });
    if (state.userAnswered) endQuestion();
  }

  /** Both sides' answers and the time-out may each end a question; it leads on only once. */
  function endQuestion() {
    stopTimer();
    if (isQuestionOver) return;
    isQuestionOver = true;
    // Checks `isOver` again when the pause is over, because the match may have been left or
    // completed meanwhile.
    later(QUIZ_TRANSITION_DELAY, () => {
      if (isOver) return;
      if (state.currentQuizIndex + 1 < content.questions.length) showNextQuestion();
      else complete();
    });
  }

  function showNextQuestion() {
    isQuestionOver = false;
    const { currentQuizIndex } = state;
    change({
      userAnswered: false,
      opponentAnswered: false,
      prevQuizIndex: currentQuizIndex,
      currentQuizIndex: currentQuizIndex + 1,
    });
    startTimer();
  }

  function complete() {
    if (isOver) return;
    stopTimer();
    isOver = true;
    change({ isQuizCompleted: true });
  }

  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    setContent(next: MatchContent) {
      // Compared with the old content, which is why `content` is replaced last. A new array of the
      // same length keeps the drawn misses and the results; a new `battleData` object draws the
      // misses again.
      if (next.battleData !== content.battleData || next.questions.length !== content.questions.length) {
        const chance = next.battleData?.opponent.difficulty.correct_answer_chance;
        missedQuestions = drawMissedQuestions(next.questions.length, chance);
      }
      if (next.questions.length !== content.questions.length) {
        change({ questionResults: next.questions.map(() => 'unanswered') });
      }
      content = next;
    },
    /** No clock runs until the question is started. */
    hold() {
      isHeld = true;
      stopTimer();
    },
    // When the question is already over, the scheduled step leads on and starts the next clock;
    // restarting here would give a finished question new time.
    startQuestion() {
      isHeld = false;
      if (!isQuestionOver) startTimer();
    },
    startTimer,
    stopTimer,
    resetTimer,
    onUserAnswer,
    forceQuizCompletion: complete,
    /** False when the match had already come to its end. */
    leave() {
      // Leaving doesn't set `isQuizCompleted`; only the first end of the match gets true here, so
      // a second call reports nothing.
      const isLeaving = !isOver;
      isOver = true;
      stopTimer();
      return isLeaving;
    },
    close() {
      isOver = true;
      stopTimer();
      steps.forEach(clearTimeout);
      steps.clear();
    },
  };
}

/** From a question's appearance to the start of its clock. */
function getReadingTime({ title }: Quiz) {
  // Up to five words take 2100 + 400 = 2500 ms; ten words take twice that, 5000 ms. An empty title
  // counts as one word and gets the minimum.
  const words = title.trim().split(/\s+/).length;
  return (QUIZ_ANSWER_FADE_IN_DELAY + QUIZ_ANSWER_FADE_IN_DURATION) * Math.max(words / WORDS_READ_AT_ONCE, 1);
}
