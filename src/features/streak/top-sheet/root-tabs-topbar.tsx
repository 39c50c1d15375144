import { memo, type RefObject, useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RootTab } from '@/foundation/controller-slots';
import { type TopSheetHandle, useRootTabsContext } from '@/ui/root-tabs/root-tabs-context';

import { HomeSceneHeartsContainer } from './home-scene-hearts-container';
import { RootTopBarProvider } from './root-topbar-context';
import { RootTabsTopbarReadContent } from './root-tabs-topbar-read-content';
import { TopSheet, type TopSheetContent } from './top-sheet';

/** Lies over the tabs. Touches pass through it as long as nothing is pulled down. */
export const RootTabsTopbarWrapper = memo(function RootTabsTopbarWrapper({ currentTab }: { currentTab: RootTab }) {
  return (
    <RootTopBarProvider>
      <View style={styles.layer}>
        <RootTabsActiveHud currentTab={currentTab} />
      </View>
    </RootTopBarProvider>
  );
});

/** Only the home tab has something to pull down. */
function RootTabsActiveHud({ currentTab }: { currentTab: RootTab }) {
  const { topSheetRef } = useRootTabsContext();
  return currentTab === 'home' && <HomeSceneActiveHud topSheetRef={topSheetRef} />;
}

type HomeSceneActiveHudProps = { topSheetRef: RefObject<TopSheetHandle | null> };

/** What the buttons in the header of the home tab pull down. */
function HomeSceneActiveHud({ topSheetRef }: HomeSceneActiveHudProps) {
  const { coverTabs } = useRootTabsContext();
  const [content, setContentState] = useState<TopSheetContent>();
  const contentRef = useRef<TopSheetContent>(undefined);
  const setContent = useCallback(
    (next: TopSheetContent) => {
      contentRef.current = next;
      setContentState(next);
      coverTabs.current?.(next !== undefined);
    },
    [coverTabs],
  );
  return (
    <TopSheet ref={topSheetRef} setContent={setContent} contentRef={contentRef}>
      {content &&
        (content === 'progress' ? (
          <RootTabsTopbarReadContent topSheetRef={topSheetRef} />
        ) : (
          <HomeSceneHeartsContainer topSheetRef={topSheetRef} />
        ))}
    </TopSheet>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, pointerEvents: 'box-none' },
});
