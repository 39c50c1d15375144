import type { PathNodeState } from '@/theme/palettes';

import type { PathGridNode } from '../grid/path-grid-nodes';

/** The node whose page was opened last, as it was then. */
export type LastPressedNode = {
  id: string;
  type: Exclude<PathGridNode['type'], 'character_card'>;
  storyId?: number;
  chapterId?: number;
  state: PathNodeState;
  cutsceneId: number | null;
  chapterOrder: number;
  stateWhenPressed: PathNodeState;
};

/** One for the whole app: whichever path page comes into focus next looks what became of it. */
export const lastPress: { node: LastPressedNode | null } = { node: null };
