import { StyleSheet } from 'react-native';
import Animated, { FadeInDown, FadeInUp, FadeOutDown, FadeOutUp } from 'react-native-reanimated';

import type { ChapterSceneProps } from '@/scenes/shared/flow-props';
import { QuestionBackground } from '../question-background';
import { useQuizzesSceneContext } from './quizzes-scene-context';
import { QuizzesSceneProgressBar } from './quizzes-scene-progress-bar';
import { QuizzesSceneProvider } from './quizzes-scene-provider';

/** The scene "quizzes" of a story or a path's node. */
export const QuizzesSceneWrapper = (props: ChapterSceneProps) => (
  <QuizzesSceneProvider {...props}>
    <QuizzesScene />
  </QuizzesSceneProvider>
);

function QuizzesScene() {
  const { componentsArray, currentQuizIndex, prevQuizIndex = -1, progressBarRef } = useQuizzesSceneContext();
  const isForward = currentQuizIndex > prevQuizIndex;
  return (
    <QuestionBackground>
      <QuizzesSceneProgressBar ref={progressBarRef} />
      {/* Each position has its own quiz scene, even when it asks the same quiz again. */}
      <Animated.View
        key={currentQuizIndex}
        entering={isForward ? FadeInDown : FadeInUp}
        exiting={isForward ? FadeOutDown : FadeOutUp}
        style={StyleSheet.absoluteFill}
      >
        {componentsArray[currentQuizIndex]}
      </Animated.View>
    </QuestionBackground>
  );
}
