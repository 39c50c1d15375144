import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import Animated, { FadeInDown, FadeInUp, FadeOutDown, FadeOutUp } from 'react-native-reanimated';

import type { ColorScheme } from '@/theme/common-color';
import { useStyles } from '@/ui/use-styles';

import type { ChapterSceneProps } from '@/scenes/shared/flow-props';
import { useQuizzesSceneContext } from './quizzes-scene-context';
import { QuizzesSceneProgressBar } from './quizzes-scene-progress-bar';
import { QuizzesSceneProvider } from './quizzes-scene-provider';

/** The scene "quizzes" of a story or a path's node. */
export const QuizzesSceneWrapper = (props: ChapterSceneProps) => (
  <QuizzesSceneProvider {...props}>
    <QuizzesScene />
  </QuizzesSceneProvider>
);

const GRADIENTS: Record<ColorScheme, readonly [string, string]> = {
  light: ['#F7C788', '#F1EFEA'],
  dark: ['#2C4C7B', '#1F252E'],
  'dark-oled': ['#000000', '#000000'],
};

function QuizzesScene() {
  const { colorScheme } = useStyles();
  const { componentsArray, currentQuizIndex, prevQuizIndex = -1, progressBarRef } = useQuizzesSceneContext();
  const isForward = currentQuizIndex > prevQuizIndex;
  return (
    <LinearGradient colors={GRADIENTS[colorScheme]} style={styles.scene}>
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
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ scene: { flex: 1, overflow: 'hidden' } });
