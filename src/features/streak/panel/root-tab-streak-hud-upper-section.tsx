import { View } from 'react-native';

import { canOfferWidget } from '@/foundation/device/streak-widget';
import { navigateToProgressiveTooltipsDrawer } from '@/navigation/page-openers';
import { useAppSelector } from '@/store/hooks';
import { COMMON_STRINGS } from '@/texts/common-strings';

import { PagedSection } from './paged-section';
import { RootTabStreakHud30DayChallenge, type StreakNumbers } from './root-tab-streak-hud-30-day-challenge';
import { StreakWidgetBanner } from './streak-widget-banner';

type Page = '30-day-challenge' | 'streak-widget';

const { sectionTitles } = COMMON_STRINGS.rootTabHudProgress;
const PAGES: Page[] = ['30-day-challenge', 'streak-widget'];
const titleOf = (page: Page) => sectionTitles[PAGES.indexOf(page)];

/** The milestones, and for whoever lacks it the widget. */
export function RootTabStreakHudUpperSection(numbers: StreakNumbers) {
  const hasWidget = useAppSelector(({ profile }) => profile.currentUser?.installedWidget);
  const pages = hasWidget || !canOfferWidget() ? PAGES.slice(0, 1) : PAGES;
  return (
    <View style={{ height: 255 }}>
      <PagedSection
        pages={pages}
        keyOf={(page) => page}
        titleOf={titleOf}
        renderPage={(page) =>
          page === 'streak-widget' ? <StreakWidgetBanner /> : <RootTabStreakHud30DayChallenge {...numbers} />
        }
        windowSize={3}
        onTitlePress={explain}
      />
    </View>
  );
}

function explain(title: string) {
  if (!sectionTitles.includes(title)) return;
  const type = title === sectionTitles[0] ? 'streak-challenge' : 'weekly-leaderboard';
  void navigateToProgressiveTooltipsDrawer({ props: { contentProps: { type } } });
}
