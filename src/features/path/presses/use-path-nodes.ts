import { useMemo } from 'react';
import { useStore } from 'react-redux';

import type { StoreState } from '@/store/store-state';
import { whenBossBattleReported } from '@/store/stories/story-thunks';

import type { PathPageData } from '../data/path-page-data';
import { usePathAnalytics } from '../data/use-path-analytics';
import { generateGridNodesFromPath } from '../grid/path-grid-nodes';
import type { LastPressedNode } from './last-pressed-node';
import { type PathCharacter, useNodePressHandler } from './use-node-press-handler';
import { type CompletedNodeKind, usePathCompletionTracking } from './use-path-completion-tracking';
import { useShownProgress } from './use-shown-progress';

type PathNodesOptions = {
  path: PathPageData;
  whenFetched: () => Promise<void>;
  showCharacter: (character: PathCharacter) => void;
};

/** The nodes of a path as the reader sees them, what a press on one does, and what becomes of it. */
export function usePathNodes({ path, whenFetched, showCharacter }: PathNodesOptions) {
  const { id: pathId, path_nodes, stories, my_progress } = path;
  const store = useStore<StoreState>();
  const { setLastPressedNode, isCheckDue, ...completion } = usePathCompletionTracking({
    getProgress: () => store.getState().paths.paths[pathId]?.my_progress,
    listAnswers: () => [whenBossBattleReported(), whenFetched()],
    onNodeCompleted,
  });
  const { sessionCompletedStories, sessionCompletedNodes } = completion;
  const myProgress = useShownProgress(my_progress, isCheckDue);
  const gridNodes = useMemo(
    () =>
      generateGridNodesFromPath({ path_nodes, stories }, myProgress, sessionCompletedStories, sessionCompletedNodes),
    [path_nodes, stories, myProgress, sessionCompletedStories, sessionCompletedNodes],
  );

  const analytics = usePathAnalytics({ currentPath: path, gridNodes });
  function onNodeCompleted(node: LastPressedNode, kind: CompletedNodeKind) {
    if (kind !== 'cutscene') analytics.trackNodeComplete(node, kind, node.storyId ?? 0, node.cutsceneId);
    if (kind === 'fight') analytics.trackStoryComplete(node);
    analytics.trackPathFinish(node);
  }

  const lastCutscene = path_nodes.findLast(({ type }) => type === 'cutscene');
  const { handleNodePress } = useNodePressHandler({
    ...analytics,
    pathId,
    currentPath: path,
    lastCutsceneId: path.has_upcoming_stories ? null : (lastCutscene?.cutscene_id ?? null),
    setLastPressedNode,
    onShowCharacterBottomDrawer(character) {
      analytics.trackViewCharacterCard();
      showCharacter(character);
    },
  });

  return { ...completion, gridNodes, myProgress, handleNodePress, analytics };
}
