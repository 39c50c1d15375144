/*
 * Runs one passage through a chapter's quizzes and hands its state and operations down through
 * context. An answer has to be recorded before `goToNext` has any effect; that call then moves to
 * the next position or, once the right answers number as many as the quizzes, marks the run
 * complete and finishes the chapter. A wrong answer lengthens the order, so positions can run past
 * the number of quizzes. The operations are created once and read the run through a ref, not from
 * the render they were made in.
 */
import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';

import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { EMPTY_CHAPTER } from '@/foundation/placeholder-content';
import { shuffleArray } from '@/foundation/shuffle-array';
import { useStateWithRef } from '@/foundation/value-hooks';
import { markSlideOrQuizTypeAsViewed } from '@/foundation/storage/view-object-actions';
import { useLatest } from '@/ui/use-latest';

import { getQuizComponent } from '../get-quiz-component';
import { getAnswerableQuizzes } from '../playable-quizzes';
import type { QuizAnswer } from '../quiz-types';
import type { ChapterSceneProps } from '@/scenes/shared/flow-props';
import { moveTo, recordAnswer, startRun } from './quiz-run';
import { type QuizzesProgressBarHandle, QuizzesSceneContext } from './quizzes-scene-context';
import { useFinishChapter } from './use-finish-chapter';

/**
 * The third right answer in a row is the first to bring up the streak label.
 */
const STREAK_SHOWN_FROM = 3;

type QuizzesSceneProviderProps = ChapterSceneProps & { children: ReactNode };

/** Asks a chapter's quizzes in a random order until each has been answered right once. */
export function QuizzesSceneProvider(props: QuizzesSceneProviderProps) {
  const { id, quizzes } = props.storyData.currentChapter;
  // The scene may open before its chapter has arrived, and starts afresh when it does.
  const isLoaded = id !== EMPTY_CHAPTER.id && quizzes !== undefined;
  // When the quizzes arrive the key changes, say from "12 false" to "12 true". React then mounts a
  // new component, so the shuffle and the run are built from the loaded quizzes instead of the
  // earlier empty state.
  return <ChapterQuizzes key={`${id} ${isLoaded}`} isLoaded={isLoaded} {...props} />;
}

function ChapterQuizzes({ children, isLoaded, ...props }: QuizzesSceneProviderProps & { isLoaded: boolean }) {
  const { navigation, storyData, soundControls, pathData } = props;
  // Shuffled in the state's initialiser, so the order holds through later renders.
  const [quizzes] = useState(() => shuffleArray(getAnswerableQuizzes(storyData.currentChapter.quizzes)));
  const [run, setRun, runRef] = useStateWithRef(startRun(quizzes));
  const progressBarRef = useRef<QuizzesProgressBarHandle>(null);
  // The operations below outlive the render that made them. Without this ref they would go on
  // calling the first render's finisher, with its old props and login state.
  const finishChapter = useLatest(useFinishChapter(props));
  const numberOfContents = quizzes.length;

  const [operations] = useState(() => ({
    onUserAnswer({ quiz, answer, isCorrect }: Omit<QuizAnswer, 'readableCorrectAnswer'>) {
      if (runRef.current.step !== 'asking') return;
      // The new run is kept at hand because the streak check below needs the count that includes
      // this answer.
      const next = recordAnswer(runRef.current, quiz, isCorrect);
      setRun(next);
      const sounds = SoundsAndSoundtracks.getInstance();
      if (isCorrect) {
        progressBarRef.current?.startProgressSuccessAnimation();
        if (next.streak >= STREAK_SHOWN_FROM) progressBarRef.current?.startStreakAnimation();
        void sounds.playQuizCorrectSound();
      } else {
        progressBarRef.current?.startProgressErrorAnimation({ quizId: quiz.id, answer });
        void sounds.playQuizWrongSound();
      }
    },

    goToNext() {
      const current = runRef.current;
      if (current.step !== 'answered') return;
      markSlideOrQuizTypeAsViewed('quizzes', current.shownQuizzes[current.index].type);
      // With three quizzes and a mistake at index 1, the order is four long. After index 2 only
      // two are right, so the run moves to index 3 and asks the missed quiz again.
      if (current.correctQuizIds.length < numberOfContents) {
        setRun(moveTo(current, current.index + 1));
      } else {
        // The step changes before the chapter is finished, so a further tap on Continue fails the
        // check above and does not finish it twice.
        setRun({ ...current, step: 'complete' });
        finishChapter.current();
      }
    },

    goToPrevious() {
      if (runRef.current.index > 0) setRun(moveTo(runRef.current, runRef.current.index - 1));
    },
  }));

  useEffect(() => {
    // Nothing in this chapter can be asked, so nothing may hold the reader up.
    if (!isLoaded || numberOfContents || runRef.current.step === 'complete') return;
    // Completed first here too, so that a later run of this effect stops at its check.
    setRun({ ...runRef.current, step: 'complete' });
    finishChapter.current();
  }, [isLoaded, numberOfContents, runRef, setRun, finishChapter]);

  const { shownQuizzes, index, correctQuizIds } = run;
  const componentsArray = useMemo(() => shownQuizzes.map((quiz) => getQuizComponent(quiz, 'chapter')), [shownQuizzes]);
  const value = {
    ...storyData,
    ...pathData,
    ...operations,
    componentsArray,
    numberOfContents,
    currentQuizIndex: index,
    prevQuizIndex: run.previousIndex,
    correctQuizIds,
    currentStreak: run.streak,
    progressBarRef,
    // With five quizzes, index 5 is the first repeat. The result turns false as soon as the
    // repeated quiz is answered right.
    isQuizAPreviousMistake: (quizId: number) => !correctQuizIds.includes(quizId) && index >= numberOfContents,
    showSoundSettings: soundControls.showSoundSettings,
    closePage: navigation.closePage,
  };
  return <QuizzesSceneContext value={value}>{children}</QuizzesSceneContext>;
}
