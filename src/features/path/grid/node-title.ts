import type { Cutscene } from '@corvane/contract/path';
import type { Story } from '@corvane/contract/story';

import { PAGES_STRINGS } from '@/texts/pages-strings';

import type { PathGridNode } from './path-grid-nodes';

type Titles = { stories: Story[]; cutscenes: Cutscene[] };

/** What a node leads to: a chapter, a film, or else a whole story. */
export function findNodeTitle({ storyId, chapterId, cutsceneId }: PathGridNode, { stories, cutscenes }: Titles) {
  if (cutsceneId !== undefined) return cutscenes.find(({ id }) => id === cutsceneId)?.title;
  const story = stories.find(({ id }) => id === storyId);
  return chapterId === undefined ? story?.title : story?.chapters.find(({ id }) => id === chapterId)?.title;
}

/** For those who hear the path: "Quiz, The Road to Orléans, open". */
export function describeNode(node: PathGridNode, titles: Titles) {
  const { nodeTypes, nodeStates } = PAGES_STRINGS['bv.PathPage'];
  return [nodeTypes[node.type], findNodeTitle(node, titles), nodeStates[node.state]].filter(Boolean).join(', ');
}
