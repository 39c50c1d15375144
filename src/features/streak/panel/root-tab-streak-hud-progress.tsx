import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchUserProgress } from '@/store/profile/fetch-user-progress';

import { Divider } from './divider';
import { RootTabStreakHudFullCalendar } from './root-tab-streak-hud-full-calendar';
import { RootTabStreakHudUpperSection } from './root-tab-streak-hud-upper-section';

/** All about the reader's streak. */
export function RootTabStreakHudProgress() {
  const dispatch = useAppDispatch();
  const progress = useAppSelector(({ profile }) => profile.userProgress);
  useEffect(() => void dispatch(fetchUserProgress()), [dispatch]);
  return (
    <View style={styles.panel}>
      <RootTabStreakHudUpperSection
        currentStreak={progress.currentStreak}
        previousStreak={progress.previousStreak ?? 0}
        freezeOpportunityDays={progress.freezeOpportunityDays}
        longestStreak={progress.longestStreak}
        freezesLeft={progress.totalFreezes ?? 0}
      />
      <View style={styles.divider}>
        <Divider />
      </View>
      <RootTabStreakHudFullCalendar />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { paddingBottom: 20 },
  divider: { marginBottom: 12, paddingHorizontal: 20 },
});
