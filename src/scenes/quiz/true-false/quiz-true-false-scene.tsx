import type { TrueFalseQuiz } from '@corvane/contract/quiz';
import { useRef } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { AppVibrations } from '@/foundation/device/app-vibrations';

import { getVerdict, judgeTrueFalse } from '../judging';
import { QuizFeedback } from '../quiz-feedback';
import type { QuizAnswer, QuizContextKind, QuizFeedbackHandle } from '../quiz-types';
import { useAnswerFadeIn } from '../use-answer-fade-in';
import { useQuizContextHandlers } from '../use-quiz-context-handlers';
import { QuizTrueFalseComponent } from './quiz-true-false-component';
import { useQuizTrueFalseStyles } from './use-quiz-true-false-styles';

export type QuizTrueFalseSceneProps = {
  quiz: TrueFalseQuiz;
  quizContext: QuizContextKind;
  /** These serve a scene outside of an engine. */
  onUserAnswer?: (answer: QuizAnswer) => void;
  onContinue?: () => void;
  isPreviousMistake?: boolean;
};

export function QuizTrueFalseScene(props: QuizTrueFalseSceneProps) {
  // Another quiz starts afresh.
  return <OneQuiz key={`${props.quizContext} ${props.quiz.id}`} {...props} />;
}

function OneQuiz({
  quiz,
  quizContext,
  onUserAnswer: onUserAnswerProp,
  onContinue,
  isPreviousMistake,
}: QuizTrueFalseSceneProps) {
  const { mainContainerStyle, titleStyle, animatedContainerStyle } = useQuizTrueFalseStyles(quizContext);
  const handlers = useQuizContextHandlers({ quizContext, onUserAnswerProp, onContinue });
  const { fadeStyle, isTouchable } = useAnswerFadeIn(quizContext);
  const feedbackRef = useRef<QuizFeedbackHandle>(null);

  function takeAnswer(choice: boolean) {
    const answer = judgeTrueFalse(quiz, choice);
    handlers.onUserAnswer(answer);
    if (answer.isCorrect) AppVibrations.triggerNotificationSuccessVibration();
    else AppVibrations.triggerNotificationErrorVibration();
    if (quizContext === 'chapter') feedbackRef.current?.showResults(getVerdict(answer));
  }

  return (
    <View style={mainContainerStyle}>
      <Animated.View
        style={[animatedContainerStyle, fadeStyle, { pointerEvents: isTouchable ? 'auto' : 'none' }]}
        aria-hidden={!isTouchable}
      >
        <QuizTrueFalseComponent
          quizData={quiz.data}
          handleAnswerChange={takeAnswer}
          questionTitle={quiz.title}
          questionTitleStyle={titleStyle}
          isPreviousMistake={isPreviousMistake}
          quizContext={quizContext}
          disabled={!isTouchable}
        />
      </Animated.View>
      <QuizFeedback ref={feedbackRef} quizContext={quizContext} onContinue={handlers.onContinueCallback} />
    </View>
  );
}
