import { useCallback, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useLatest } from '@/ui/use-latest';

import type { FocusedNode } from '../grid/focused-node';
import type { NodePosition } from '../grid/path-grid-layout';
import { findNodeAt, type NodePlace } from './find-node-at';

const FOOTER_VISIBILITY_OFFSET = 300;
const SCROLL_DOWN_FOCUS_OFFSET = -100;
const FOCUS_UPDATE_THRESHOLD = 15;
const COMING_SOON_SCROLL_THRESHOLD = 200;

type ScrollTrackingOptions = {
  focusedNode: FocusedNode;
  hasUpcomingStories: boolean;
  /** With every new offset. */
  onScroll: (y: number) => void;
};

/** Follows the reader along the path: which node is in the middle, and whether the end is in sight. */
export function usePathScrollTracking(options: ScrollTrackingOptions) {
  const { height: windowHeight } = useWindowDimensions();
  const latest = useLatest({ ...options, windowHeight });
  const scrollY = useSharedValue(0);
  const overviewHeight = useSharedValue(0);
  const [showFooter, setShowFooter] = useState(false);
  const [showComingSoon, setShowComingSoon] = useState(false);
  const positions = useRef<ReadonlyMap<string, NodePosition>>(new Map());
  const places = useRef<NodePlace[]>([]);
  const lastFocusY = useRef(0);
  const isAutoScrolling = useRef(false);

  const updateScrollState = useCallback(
    (y: number, contentHeight: number, wantsFooter: boolean) => {
      const { focusedNode, hasUpcomingStories, windowHeight: height, onScroll } = latest.current;
      setShowFooter(wantsFooter);
      if (!wantsFooter) {
        focusedNode.set(null);
      } else if (Math.abs(y - lastFocusY.current) >= FOCUS_UPDATE_THRESHOLD) {
        const isReadingOn = y > lastFocusY.current && !isAutoScrolling.current;
        lastFocusY.current = y;
        focusedNode.set(findNodeAt(places.current, y + height / 2 + (isReadingOn ? SCROLL_DOWN_FOCUS_OFFSET : 0)));
      }
      setShowComingSoon(hasUpcomingStories && y + height >= contentHeight - COMING_SOON_SCROLL_THRESHOLD);
      onScroll(y);
    },
    [latest],
  );

  const scrollHandler = useAnimatedScrollHandler(({ contentOffset, contentSize }) => {
    scrollY.value = contentOffset.y;
    const wantsFooter = contentOffset.y > overviewHeight.value - FOOTER_VISIBILITY_OFFSET;
    scheduleOnRN(updateScrollState, contentOffset.y, contentSize.height, wantsFooter);
  });

  const [operations] = useState(() => ({
    setPathOverviewHeight: (height: number) => overviewHeight.set(height),

    registerAllNodePositions(next: ReadonlyMap<string, NodePosition>) {
      positions.current = next;
      places.current = [...next].map(([id, { y, height }]) => ({ id, centerY: y + height / 2 }));
    },

    /** The offset at which the node is in the middle of the screen. */
    getNodeScrollPosition(nodeId: string) {
      const position = positions.current.get(nodeId);
      return position ? Math.max(0, position.y - latest.current.windowHeight / 2 + position.height / 2) : null;
    },

    setIsAutoScrolling(isScrolling: boolean) {
      isAutoScrolling.current = isScrolling;
    },
  }));

  return { scrollY, showFooter, showComingSoon, scrollHandler, ...operations };
}
