import { ANDROID_FONT_SCALE } from '@/theme/font-scale';

import { BASE_FOOTER_HEIGHT, COMING_SOON_EXTRA_HEIGHT } from '../footer/path-footer-heights';
import type { PathGridRow } from './path-grid-rows';

export type RowSizes = {
  /** Of the strip on which a node stands. */
  rowHeight: number;
  rowSpacing: number;
  storyStartPadding: number;
};

type Screen = { width: number; bottomInset: number };

const LEAST_CARD_ROW = 200;

/** Larger text breaks into more lines too. */
const ROOM_FOR_LARGER_TEXT = 270 * (ANDROID_FONT_SCALE - 1);

export const getCharacterCardHeight = (width: number) => 0.55 * width + ROOM_FOR_LARGER_TEXT;

export const getCharacterCardRowHeight = (width: number) => Math.max(LEAST_CARD_ROW, getCharacterCardHeight(width));

/** Below the last node, so that it can be scrolled clear of the tallest footer. */
export const getLastRowPadding = (bottomInset: number) =>
  BASE_FOOTER_HEIGHT + COMING_SOON_EXTRA_HEIGHT + bottomInset + 24;

export type NodePosition = { y: number; height: number };

/** Where each row lies, so that the list never has to measure one. The header above the rows doesn't count. */
export function createLayoutTable(rows: PathGridRow[], sizes: RowSizes, { width, bottomInset }: Screen) {
  const positions = new Map<string, NodePosition>();
  let offset = 0;
  const items = rows.map((row, index) => {
    const isCard = row.type === 'character_card';
    const startPadding = !isCard && row.shouldApplyStoryStartPadding ? sizes.storyStartPadding : 0;
    const base = isCard ? getCharacterCardRowHeight(width) : sizes.rowHeight + startPadding;
    const lastPadding = isCard ? 0 : getLastRowPadding(bottomInset);
    const item = { offset, length: base + (row.isLastRow ? lastPadding : sizes.rowSpacing), index };
    // The last row counts as if two others followed: its middle is where the page scrolls to.
    positions.set(row.node.id, { y: offset, height: row.isLastRow ? base + 2 * sizes.rowSpacing : item.length });
    offset += item.length;
    return item;
  });
  return { items, positions };
}
