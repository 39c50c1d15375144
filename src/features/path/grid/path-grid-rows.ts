import type { Cutscene } from '@corvane/contract/path';
import type { Story } from '@corvane/contract/story';

import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { numberToRoman } from '@/ui/chapter/number-to-roman';

import { describeNode } from './node-title';
import type { PathGridNode, StoryColorName } from './path-grid-nodes';

type Row = {
  node: PathGridNode;
  /** For screen readers. */
  label: string;
  isLastRow: boolean;
};

export type PathGridCharacterCardRecord = Row & {
  type: 'character_card';
  story?: Story;
  /** Of the story above: its band fades into this one's. */
  previousNodeColorName: StoryColorName | null;
};

export type PathGridRegularRecord = Row & {
  type: 'regular';
  /** A film at the very start belongs to no story yet. */
  isIntro: boolean;
  nodeText: string | null;
  oppositeColumn: 0 | 2 | null;
  /** Trees stand opposite the node. */
  shouldShowBackground: boolean;
  shouldApplyStoryStartPadding: boolean;
};

export type PathGridRow = PathGridCharacterCardRecord | PathGridRegularRecord;

export function createPathGridRows(nodes: PathGridNode[], stories: Story[], cutscenes: Cutscene[]): PathGridRow[] {
  return nodes.map((node, index): PathGridRow => {
    const previous = index > 0 ? nodes[index - 1] : undefined;
    const next = index + 1 < nodes.length ? nodes[index + 1] : undefined;
    const isOtherStory = previous !== undefined && previous.storyId !== node.storyId;
    const row = { node, label: describeNode(node, { stories, cutscenes }), isLastRow: !next };
    if (node.type === 'character_card') {
      const story = stories.find(({ id }) => id === node.storyId);
      return { type: 'character_card', ...row, story, previousNodeColorName: isOtherStory ? previous.colorName : null };
    }
    const oppositeColumn = OPPOSITE[node.columnIndex];
    return {
      type: 'regular',
      ...row,
      isIntro: node.type === 'cutscene' && !previous,
      nodeText: getNodeText(node, cutscenes),
      oppositeColumn,
      shouldShowBackground: oppositeColumn !== null && next?.columnIndex !== node.columnIndex,
      // Everything but a film follows its story's card.
      shouldApplyStoryStartPadding: isOtherStory && previous.type !== 'character_card',
    };
  });
}

const OPPOSITE = [2, null, 0] as const;

function getNodeText({ type, chapterOrder, cutsceneId }: PathGridNode, cutscenes: Cutscene[]) {
  if (type === 'crown') return PAGES_STRINGS['bv.PathPage'].nodeTypes.crown;
  if (type === 'cutscene') return cutscenes.find(({ id }) => id === cutsceneId)?.title || null;
  return chapterOrder === undefined ? null : `${COMMON_STRINGS.chapter} ${numberToRoman(chapterOrder + 1)}`;
}
