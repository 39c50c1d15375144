import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { spacing } from '@/theme/spacing';

import { QuizQuestion, type QuizQuestionProps } from './quiz-question';

/** A question's heading with the margins of a scene. It stays as it first appeared while the engine moves on. */
export function QuizzesSceneTitle({ isPreviousMistake, containerStyle, ...props }: QuizQuestionProps) {
  const [wasPreviousMistake] = useState(isPreviousMistake);
  return (
    <QuizQuestion {...props} isPreviousMistake={wasPreviousMistake} containerStyle={[styles.margins, containerStyle]} />
  );
}

const styles = StyleSheet.create({ margins: { paddingHorizontal: spacing.xxxl } });
