/*
 * Works out tile colours in two stages. getTileColorProps picks a whole set for a quiz context, in
 * the shape of the tile's props. getTileColors later takes such a set, or a part of it, fills the
 * gaps and reduces it to the one background, text and border that a tile needs in its present
 * state.
 */
import { commonColor, type ColorScheme } from '@/theme/common-color';
import { QUIZ_TILE_STATE_COLORS } from '@/theme/quiz-tile-state-colors';

import type { QuizContextKind, QuizTileState } from '../quiz-types';

/** Each takes the place of a colour of the scheme. The timeline ones are for tiles with an icon. */
export type QuizTileColorProps = {
  backgroundColor?: string;
  textColor?: string;
  borderColor?: string;
  selectedTextColor?: string;
  selectedBorderColor?: string;
  timelineBackgroundColor?: string;
  timelineTextColor?: string;
  timelineSelectedTextColor?: string;
  timelineBorderColor?: string;
  timelineSelectedBorderColor?: string;
};

type Tile = QuizTileColorProps & { colorScheme: ColorScheme; state: QuizTileState; hasIcon: boolean };

/**
 * The rest object gathers the overrides, so a new colour prop reaches this function without a
 * change to the parameter list.
 */
export function getTileColors({ colorScheme, state, hasIcon, ...given }: Tile) {
  const { simple, timeline } = commonColor[colorScheme].quiz.tileButton;
  const isHighlighted = state !== 'default';
  // Each colour falls back on its own, so a caller can give textColor alone and keep the border of
  // the scheme. The selected border of a simple tile falls back to the shared state colour, while
  // that of a timeline tile falls back to the scheme.
  const look = hasIcon
    ? {
        background: given.timelineBackgroundColor || timeline.backgroundColor,
        text: given.timelineTextColor || timeline.text.unselected,
        selectedText: given.timelineSelectedTextColor || timeline.text.selected,
        border: given.timelineBorderColor || timeline.border.unselected,
        selectedBorder: given.timelineSelectedBorderColor || timeline.border.selected,
      }
    : {
        background: given.backgroundColor || simple.backgroundColor,
        text: given.textColor || simple.text.unselected,
        selectedText: given.selectedTextColor || simple.text.selected,
        border: given.borderColor || simple.border.unselected,
        selectedBorder: given.selectedBorderColor || QUIZ_TILE_STATE_COLORS.selectedBorder,
      };
  // The Record type makes a new QuizTileState fail to compile until it has a border. The verdict
  // borders ignore overrides: with a selectedBorderColor given, 'selected' uses it but 'correct'
  // doesn't.
  const borders: Record<QuizTileState, string> = {
    default: look.border,
    selected: look.selectedBorder,
    correct: QUIZ_TILE_STATE_COLORS.correct,
    incorrect: QUIZ_TILE_STATE_COLORS.incorrect,
  };
  // The background is the same in each state. An 'incorrect' tile, for example, keeps
  // look.background, takes look.selectedText and gets the incorrect border.
  return {
    background: look.background,
    text: isHighlighted ? look.selectedText : look.text,
    border: borders[state],
  };
}

/** The colours that a question hands to its tiles; a match looks the same in every scheme. */
export function getTileColorProps(quizContext: QuizContextKind, colorScheme: ColorScheme) {
  // Both sources must have the same simple and timeline shape. In a boss battle colorScheme isn't
  // read.
  const { simple, timeline } =
    quizContext === 'bossBattle' ? commonColor.bossBattle.quizTileButton : commonColor[colorScheme].quiz.tileButton;
  return {
    backgroundColor: simple.backgroundColor,
    textColor: simple.text.unselected,
    selectedTextColor: simple.text.selected,
    borderColor: simple.border.unselected,
    selectedBorderColor: simple.border.selected,
    timelineBackgroundColor: timeline.backgroundColor,
    timelineTextColor: timeline.text.unselected,
    timelineSelectedTextColor: timeline.text.selected,
    timelineBorderColor: timeline.border.unselected,
    timelineSelectedBorderColor: timeline.border.selected,
    timelineIconBackgroundColor: timeline.iconBackground,
  };
}
