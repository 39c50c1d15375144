import { StyleSheet } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { commonColor, type ColorScheme } from '@/theme/common-color';
import { useStyles } from '@/ui/use-styles';

import { getSceneTopMargin } from '../quiz-scene-layout';
import type { QuizContextKind } from '../quiz-types';

export function useQuizTrueFalseStyles(quizContext: QuizContextKind) {
  const { styles } = useStyles(quizContext === 'chapter' ? createChapterSheet : createMatchSheet);
  return { mainContainerStyle: styles.scene, titleStyle: styles.title, animatedContainerStyle: styles.card };
}

const createChapterSheet = (colorScheme: ColorScheme, { top }: EdgeInsets) =>
  createSheet(getSceneTopMargin(false, top), commonColor[colorScheme].text.inverted);

const createMatchSheet = (_colorScheme: ColorScheme, { top }: EdgeInsets) =>
  createSheet(getSceneTopMargin(true, top), commonColor.light.text.primary);

const createSheet = (marginTop: number, color: string) =>
  StyleSheet.create({
    scene: { flex: 1, marginTop },
    card: { flex: 1, justifyContent: 'center' },
    title: { color, textAlign: 'center' },
  });
