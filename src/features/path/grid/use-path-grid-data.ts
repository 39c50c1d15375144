import type { Cutscene, PathNode, PathProgress } from '@corvane/contract/path';
import type { Story } from '@corvane/contract/story';
import { useMemo } from 'react';

import { getPathNodeColorPalette } from '@/theme/palettes';

import { generateGridNodesFromPath } from './path-grid-nodes';
import { createPathGridRows } from './path-grid-rows';
import { COMING_SOON_IMAGES } from './path-pictures';

export type PathGridSource = {
  pathNodes: PathNode[];
  stories: Story[];
  cutscenes: Cutscene[];
  myProgress?: PathProgress;
  /** Completed since the page was opened. A change is a new set. */
  sessionCompletedStories: ReadonlySet<number>;
  sessionCompletedNodes: ReadonlySet<string>;
  /** Of which the reader hasn't asked to be told yet. */
  hasUpcomingStories: boolean;
};

/** The rows of a path, and how it ends while more stories are on their way. */
export function usePathGridData({
  pathNodes,
  stories,
  cutscenes,
  myProgress,
  sessionCompletedStories,
  sessionCompletedNodes,
  hasUpcomingStories,
}: PathGridSource) {
  const gridNodes = useMemo(
    () =>
      generateGridNodesFromPath(
        { path_nodes: pathNodes, stories },
        myProgress,
        sessionCompletedStories,
        sessionCompletedNodes,
      ),
    [myProgress, pathNodes, sessionCompletedNodes, sessionCompletedStories, stories],
  );
  const rowMetadata = useMemo(() => createPathGridRows(gridNodes, stories, cutscenes), [cutscenes, gridNodes, stories]);
  const lastNode = gridNodes.findLast(({ type }) => type !== 'cutscene') ?? gridNodes.at(-1);
  const lastColorName = hasUpcomingStories ? lastNode?.colorName : undefined;
  return {
    gridNodes,
    rowMetadata,
    lastStoryBackgroundColor: lastColorName ? getPathNodeColorPalette(lastColorName, 'completed')[100] : null,
    comingSoonImage: COMING_SOON_IMAGES[lastColorName ?? 'Lavender'],
  };
}
