import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import type { ColorScheme } from '@/theme/common-color';
import { DRAWER_HORIZONTAL_PADDING } from '@/ui/sheet/drawer-layout';
import { useStyles } from '@/ui/use-styles';

import { ProgressiveTooltipNameBadges } from './progressive-tooltip-name-badges';
import { ProgressiveTooltipStreakFreezes } from './progressive-tooltip-streak-freezes';
import { ProgressiveTooltipUserLeaderboard } from './progressive-tooltip-user-leaderboard';
import { ProgressiveTooltipUserStats, type UserStats } from './progressive-tooltip-user-stats';
import { RootTabsStreakHudCalendarWeek } from './root-tabs-streak-hud-calendar-week';
import { StreakProgressiveOnboardingDedicationSceneContent } from './streak-progressive-onboarding-dedication-scene-content';
import type { ProgressiveTooltipType } from './tooltip-texts';

export type TooltipContentProps = Omit<UserStats, 'readsCount'> & { type: ProgressiveTooltipType };

const CONTENTS: Partial<Record<ProgressiveTooltipType, (stats: UserStats) => ReactNode>> = {
  'weekly-leaderboard': () => <RootTabsStreakHudCalendarWeek />,
  'streak-freezes': () => <ProgressiveTooltipStreakFreezes />,
  'longest-streak': () => <ProgressiveTooltipUserLeaderboard type="longest-streak" />,
  'streak-challenge': () => <StreakProgressiveOnboardingDedicationSceneContent disableStreakStart disableAnimations />,
  'user-stats': (stats) => <ProgressiveTooltipUserStats {...stats} readsCount={1} />,
  'name-badges': () => <ProgressiveTooltipNameBadges />,
};

/** What belongs to the explanation of a type, if anything does. */
export function ProgressiveTooltipsDrawerContent({ contentProps }: { contentProps: TooltipContentProps }) {
  const { styles } = useStyles(createStyleSheet);
  const { type, ...stats } = contentProps;
  return <View style={styles.content}>{CONTENTS[type]?.(stats)}</View>;
}

const createStyleSheet = (_colorScheme: ColorScheme, { bottom }: EdgeInsets) =>
  StyleSheet.create({
    content: { paddingHorizontal: DRAWER_HORIZONTAL_PADDING, paddingBottom: bottom },
  });
