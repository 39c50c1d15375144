/*
 * Gathers the layout styles and tile colours of a choice quiz for one context. createStyleSheet
 * builds both the chapter and the match variants, with the top inset worked into the scene margin,
 * and the hook then picks one of each pair. The colours come ready from getTileColorProps.
 */
import { StyleSheet } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { screenHeight } from '@/foundation/constants';
import type { ColorScheme } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { IS_SMALL_DEVICE } from '@/ui/is-small-device';
import { useStyles } from '@/ui/use-styles';

import { getSceneTopMargin } from '../quiz-scene-layout';
import type { QuizContextKind } from '../quiz-types';
import { getTileColorProps } from './quiz-tile-colors';

/**
 * These paddings are shares of the screen height: at a height of 800 the list starts 120 down, or
 * 64 for multiple choice in a chapter.
 */
const ANDROID_QUIZ_LIST_PADDING_TOP = 0.15 * screenHeight;
const ANDROID_QUIZ_LIST_PADDING_TOP_MULTIPLE_CHOICE = 0.08 * screenHeight;
/**
 * A match uses fixed spacing instead of a share of the height, with a much smaller step on small
 * devices.
 */
const ANDROID_QUIZ_LIST_PADDING_TOP_BOSS_BATTLE_MULTIPLE_CHOICE = IS_SMALL_DEVICE ? spacing.xs : 2 * spacing.xl;
/** Lets the last answer be scrolled clear of the feedback panel. */
const ANDROID_QUIZ_LIST_PADDING_BOTTOM = 0.6 * screenHeight;

export function useQuizChoiceStyles(quizContext: QuizContextKind) {
  const isInMatch = quizContext === 'bossBattle';
  const { styles, colorScheme } = useStyles(createStyleSheet);
  // The question of a match is drawn for the dark scheme whatever the user's scheme is.
  // answersListBinaryStyle has no match variant. The const assertion keeps 'dark' a literal type
  // instead of widening it to string.
  return {
    mainContainerStyle: isInMatch ? styles.matchScene : styles.chapterScene,
    quizQuestionStyles: {
      containerStyle: isInMatch ? styles.matchQuestion : styles.chapterQuestion,
      colorScheme: isInMatch ? 'dark' : colorScheme,
    },
    answersListStyle: [styles.answers, isInMatch ? styles.matchMultipleChoice : styles.chapterMultipleChoice],
    answersListBinaryStyle: [styles.answers, styles.binaryChoice],
    tileButtonStyles: getTileColorProps(quizContext, colorScheme),
  } as const;
}

/**
 * The scheme is named only to reach the insets, which come second. flexGrow lets a short list fill
 * the view, so its answers are centred in the space between the paddings, while a long list
 * scrolls. The percentage margins are measured from the parent's width, not its height.
 */
const createStyleSheet = (_colorScheme: ColorScheme, { top }: EdgeInsets) =>
  StyleSheet.create({
    chapterScene: { flex: 1, marginTop: getSceneTopMargin(false, top) },
    matchScene: { flex: 1, marginTop: getSceneTopMargin(true, top) },
    chapterQuestion: { paddingHorizontal: spacing.xxxl },
    matchQuestion: { paddingHorizontal: spacing.l },
    answers: { flexGrow: 1, justifyContent: 'center', paddingBottom: ANDROID_QUIZ_LIST_PADDING_BOTTOM },
    chapterMultipleChoice: { paddingTop: ANDROID_QUIZ_LIST_PADDING_TOP_MULTIPLE_CHOICE, marginBottom: '15%' },
    matchMultipleChoice: {
      paddingTop: ANDROID_QUIZ_LIST_PADDING_TOP_BOSS_BATTLE_MULTIPLE_CHOICE,
      paddingHorizontal: spacing.xxs,
    },
    binaryChoice: {
      paddingTop: ANDROID_QUIZ_LIST_PADDING_TOP,
      paddingHorizontal: spacing.xxs,
      marginBottom: '15%',
    },
  });
