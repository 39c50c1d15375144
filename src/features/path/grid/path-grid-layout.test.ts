import { createStory } from '@/testing/stories';

import { createLayoutTable, getCharacterCardHeight } from './path-grid-layout';
import { generateGridNodesFromPath } from './path-grid-nodes';
import { createPathGridRows } from './path-grid-rows';

const SIZES = { rowHeight: 100, rowSpacing: 100, storyStartPadding: 100 };
const story = createStory(3, { chapters: 1 });
const path_nodes = [{ id: 1, type: 'story' as const, order: 0, story_id: 3, cutscene_id: null }];
const rows = createPathGridRows(
  generateGridNodesFromPath({ path_nodes, stories: [story] }, undefined, new Set()),
  [story],
  [],
);

test.each([
  [320, 200],
  [390, 214.5],
  [768, 422.4],
])('on a screen %i wide a card takes %d, and no row overlaps the next', (width, card) => {
  const { items, positions } = createLayoutTable(rows, SIZES, { width, bottomInset: 34 });
  expect(getCharacterCardHeight(width)).toBeLessThan(items[0].length);
  // The last row has room for the footer, but its node lies where the page scrolls to.
  expect(items.map(({ length }) => Number(length.toFixed(1)))).toEqual([
    card + 100,
    200,
    200,
    100 + 180 + 60 + 34 + 24,
  ]);
  expect(items.map(({ offset }, index) => (index ? offset - items[index - 1].offset : offset))).toEqual(
    [0, ...items.slice(0, -1).map(({ length }) => length)].map((value) => expect.closeTo(value)),
  );
  expect(positions.get('story-3-crown')).toEqual({ y: items[3].offset, height: 300 });
});
