import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { commonColor } from '@/theme/common-color';
import { UnderSheets } from '@/ui/sheet/under-sheets';
import { useLatest } from '@/ui/use-latest';

import { hasAcknowledgedPathNotify } from './data/path-notify';
import type { PathPageData } from './data/path-page-data';
import { BASE_FOOTER_HEIGHT } from './footer/path-footer-heights';
import { createFocusedNode, FocusedNodeContext } from './grid/focused-node';
import { PathGrid } from './grid/path-grid';
import { PathOverview } from './overview/path-overview';
import { STICKY_HEADER_HEIGHT } from './overview/sticky-header';
import { PathPagePlaceholder } from './path-page-placeholder';
import { usePathNodes } from './presses/use-path-nodes';
import { RoadFooter, RoadHeader } from './road-frame';
import { ReturnToLastButton } from './scrolling/return-to-last-button';
import { usePathScrolling } from './scrolling/use-path-scrolling';
import { type OpenSheet, PathSheets } from './sheets/path-sheets';

type PathRoadProps = { path: PathPageData; whenFetched: () => Promise<void> };

/** A path that has come: its overview, its nodes, and what floats over them. */
export function PathRoad({ path, whenFetched }: PathRoadProps) {
  const { top } = useSafeAreaInsets();
  const footerHeight = useSharedValue(BASE_FOOTER_HEIGHT);
  const [focusedNode] = useState(createFocusedNode);
  const [openSheet, setOpenSheet] = useState<OpenSheet>();
  const [isNotified, setIsNotified] = useState(() => hasAcknowledgedPathNotify(path.id));
  const hasUpcomingStories = path.has_upcoming_stories && !isNotified;

  const nodes = usePathNodes({ path, whenFetched, showCharacter: setOpenSheet });
  const { gridNodes, handleNodePress, analytics } = nodes;
  const scrolling = usePathScrolling({ ...nodes, pathId: path.id, focusedNode, hasUpcomingStories });

  function showUpcomingStories(origin: 'progress-bar' | 'footer') {
    analytics.trackViewUpcomingStories(origin);
    setOpenSheet('upcoming-stories');
  }
  const latestShowUpcomingStories = useLatest(showUpcomingStories);
  const overview = useMemo(
    () => (
      <PathOverview
        path={path}
        onShowDescription={() => setOpenSheet('description')}
        onBellPress={() => latestShowUpcomingStories.current('progress-bar')}
      />
    ),
    [path, latestShowUpcomingStories],
  );

  function closeSheet() {
    setOpenSheet(undefined);
    setIsNotified(hasAcknowledgedPathNotify(path.id));
  }

  return (
    <FocusedNodeContext value={focusedNode}>
      <UnderSheets sheets={<PathSheets path={path} openSheet={openSheet} onClose={closeSheet} />} style={styles.road}>
        <RoadHeader path={path} gridNodes={gridNodes} scrollY={scrolling.scrollY} />
        <PathGrid
          ref={scrolling.list}
          pathNodes={path.path_nodes}
          stories={path.stories}
          cutscenes={path.cutscenes}
          myProgress={nodes.myProgress}
          sessionCompletedStories={nodes.sessionCompletedStories}
          sessionCompletedNodes={nodes.sessionCompletedNodes}
          hasUpcomingStories={hasUpcomingStories}
          onNodePress={handleNodePress}
          onNodePositionsReady={scrolling.registerAllNodePositions}
          onRowDrawn={scrolling.noteDrawnRow}
          onScroll={scrolling.scrollHandler}
          listHeaderComponent={overview}
          onHeaderLayout={scrolling.setPathOverviewHeight}
          contentPaddingTop={top + STICKY_HEADER_HEIGHT}
        />
        <ReturnToLastButton
          visible={scrolling.showFooter}
          onPress={scrolling.returnToLast}
          bottomOffset={footerHeight}
        />
        <RoadFooter
          path={path}
          gridNodes={gridNodes}
          visible={scrolling.showFooter}
          showComingSoon={scrolling.showComingSoon}
          hasUpcomingStories={hasUpcomingStories}
          onStartPress={handleNodePress}
          onShowMorePress={() => showUpcomingStories('footer')}
          footerHeightValue={footerHeight}
        />
      </UnderSheets>
      {!scrolling.isThere && (
        <View style={styles.cover}>
          <PathPagePlaceholder />
        </View>
      )}
    </FocusedNodeContext>
  );
}

const styles = StyleSheet.create({
  road: { flex: 1, backgroundColor: commonColor.white },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: commonColor.white },
});
