import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { triggerHaptic } from '@/foundation/device/app-vibrations';
import { ROOT_TABS } from '@/foundation/constants';
import { type RootTab, tabBarController } from '@/foundation/controller-slots';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { RootTabsProvider } from '@/ui/root-tabs/root-tabs-context';
import { useLatest } from '@/ui/use-latest';
import { useStyles } from '@/ui/use-styles';

import type { MainScreenArrival } from '../home/use-home-opened-event';
import { RootTabsTopbarWrapper } from '../streak/top-sheet/root-tabs-topbar';
import { BottomTabBar } from './bottom-tab-bar';
import { PageHeightProbe } from './page-height-probe';
import { RootScene } from './root-scene';
import { TabScene } from './tab-scene';
import { UnderTopSheet } from './under-top-sheet';
import { useRootScenesRefs } from './use-root-scenes-refs';

export type RootTabsProps = MainScreenArrival & {
  /** A name that is no tab opens the first one. */
  initialTab?: string;
};

/** Four scenes over the bottom tab bar. Each is built when it is first shown, and then kept. */
export const RootTabs = memo(function RootTabs({ initialTab, ...arrival }: RootTabsProps) {
  const { styles } = useStyles(createStyleSheet);
  const [currentTab, setCurrentTab] = useState(() => findTab(initialTab) ?? ROOT_TABS[0]);
  const [builtTabs, setBuiltTabs] = useState([currentTab]);
  const { scenes, onIndexChangeCallback, onTabReselectCallback } = useRootScenesRefs(currentTab);
  const isPainted = useIsPainted();

  function changeTab(tab: RootTab) {
    void triggerHaptic('impactLight');
    onIndexChangeCallback(tab);
    setCurrentTab(tab);
    if (!builtTabs.includes(tab)) setBuiltTabs([...builtTabs, tab]);
  }
  useTabBarController(changeTab);

  return (
    <RootTabsProvider>
      <View style={styles.page}>
        <PageHeightProbe />
        <UnderTopSheet>
          {ROOT_TABS.filter((tab) => builtTabs.includes(tab)).map((tab) => (
            <TabScene key={tab} isCurrent={tab === currentTab}>
              <RootScene
                tab={tab}
                arrival={arrival}
                isTabFocused={tab === currentTab}
                ref={(handle) => void (scenes.current[tab] = handle)}
              />
            </TabScene>
          ))}
          <BottomTabBar
            currentTab={currentTab}
            onTabPressCallback={(tab) => (tab === currentTab ? onTabReselectCallback() : changeTab(tab))}
          />
        </UnderTopSheet>
        {isPainted && <RootTabsTopbarWrapper currentTab={currentTab} />}
      </View>
    </RootTabsProvider>
  );
});

/** What nobody can press before can wait until then. A deferred value could wait for seconds. */
function useIsPainted() {
  const [isPainted, setPainted] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setPainted(true));
    return () => clearTimeout(timer);
  }, []);
  return isPainted;
}

const findTab = (name?: string) => ROOT_TABS.find((tab) => tab === name);

/** Lets links and other pages change the tab while the tabs are there. */
function useTabBarController(changeTab: (tab: RootTab) => void) {
  const latest = useLatest(changeTab);
  useEffect(() => {
    const change = (name: string) => {
      const tab = findTab(name);
      if (tab) latest.current(tab);
    };
    tabBarController.changeTab = change;
    return () => {
      if (tabBarController.changeTab === change) tabBarController.changeTab = undefined;
    };
  }, [latest]);
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: commonColor[colorScheme].surfaces.background, overflow: 'hidden' },
  });
