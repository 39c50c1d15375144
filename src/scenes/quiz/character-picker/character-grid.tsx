/*
 * Lays cards out in a wrapping row and leaves the drawing of each card to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/theme/spacing';

import type { QuizCharacter } from '../quiz-types';

type CharacterGridProps = {
  characters: readonly QuizCharacter[];
  /**
   * The index is also the place in `characters`. The results form an array, so each element needs
   * a key.
   */
  children: (character: QuizCharacter, index: number) => ReactNode;
};

/**
 * Further characters are dropped: of six, the first four are drawn.
 */
const MAX_CARDS = 4;

/** Rows of two. */
export const CharacterGrid = ({ characters, children: renderCard }: CharacterGridProps) => (
  <View style={styles.grid}>{characters.slice(0, MAX_CARDS).map(renderCard)}</View>
);

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: spacing.m,
    paddingTop: spacing.xxxl,
    paddingHorizontal: spacing.xxxl,
    paddingBottom: spacing.m,
  },
});
