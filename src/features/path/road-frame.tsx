import type { ComponentProps } from 'react';
import { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { useClosePage } from '@/ui/use-close-page';

import type { PathPageData } from './data/path-page-data';
import { PathFooter } from './footer/path-footer';
import { useFocusedNodeId } from './grid/focused-node';
import { findNodeTitle } from './grid/node-title';
import type { PathGridNode } from './grid/path-grid-nodes';
import { StickyHeader } from './overview/sticky-header';

// Both follow the node in focus by themselves, so that the page and its list needn't be drawn again for it.

type FocusedNodeProps = { path: PathPageData; gridNodes: PathGridNode[] };

function useFocusedNode(gridNodes: PathGridNode[]) {
  const focusedId = useFocusedNodeId();
  return gridNodes.find(({ id }) => id === focusedId) ?? null;
}

const HEADER_FADE = [50, 150];

export function RoadHeader({ path, gridNodes, scrollY }: FocusedNodeProps & { scrollY: SharedValue<number> }) {
  const { closePage } = useClosePage();
  const node = useFocusedNode(gridNodes);
  const story = path.stories.find(({ id }) => id === node?.storyId) ?? path.stories[0];
  const fadeStyle = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.value, HEADER_FADE, [0, 1], Extrapolation.CLAMP),
  }));
  return (
    <StickyHeader
      storyTitle={story.title}
      pathName={path.title}
      onBackPress={closePage}
      animatedStyle={fadeStyle}
      borderAnimatedStyle={fadeStyle}
    />
  );
}

type RoadFooterProps = FocusedNodeProps &
  Omit<
    ComponentProps<typeof PathFooter>,
    'focusedNode' | 'focusedNodeName' | 'stories' | 'lastStoryColorName' | 'isPathStarted'
  >;

export function RoadFooter({ path, gridNodes, ...props }: RoadFooterProps) {
  const node = useFocusedNode(gridNodes);
  return (
    <PathFooter
      {...props}
      focusedNode={node}
      focusedNodeName={(node && findNodeTitle(node, path)) ?? null}
      stories={path.stories}
      lastStoryColorName={gridNodes.at(-1)?.colorName ?? null}
      isPathStarted={path.my_progress.started}
    />
  );
}
