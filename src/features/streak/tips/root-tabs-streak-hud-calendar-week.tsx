import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { DAYS_COUNT } from '@/foundation/constants';
import { getLocalDay } from '@/foundation/device/local-day';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUserStreaks, selectUserProgress } from '@/store/profile/profile-selectors';
import { spacing } from '@/theme/spacing';
import { getDaysDetails } from '@/ui/calendar/calendar-days';
import { CALENDAR_WIDTH, CELL_HEIGHT } from '@/ui/calendar/calendar-layout';
import { RootTabsStreakHudCalendarCell } from '@/ui/calendar/root-tabs-streak-hud-calendar-cell';

import { ProgressiveTooltipUserLeaderboard } from './progressive-tooltip-user-leaderboard';
import { getDay, getDaysSinceMonday } from './week';

type CalendarWeekProps = {
  /** From this Monday to Sunday, or the five days up to today and tomorrow. */
  type?: 'current' | 'previous';
  /** Leaves out the friends under the days. */
  disableTooltip?: boolean;
  /** Shows the days that a freeze can still save as saved. */
  freezeSuccess?: boolean;
  cellContainerStyle?: StyleProp<ViewStyle>;
};

/** Seven days of the streak in a row, and how the week went for the reader's friends. */
export function RootTabsStreakHudCalendarWeek({
  type = 'current',
  disableTooltip = false,
  freezeSuccess = false,
  cellContainerStyle,
}: CalendarWeekProps) {
  const { dailyProgress } = useAppSelector(selectUserProgress);
  useAppSelector(selectCurrentUserStreaks); // the state of today's cell comes with it
  const today = getLocalDay().date;
  const daysSinceMonday = getDaysSinceMonday(today);
  const progressByDate = Object.fromEntries(
    dailyProgress.map((entry) => {
      const isSaved = freezeSuccess && entry.progress === 'freeze-opportunity';
      return [entry.date, isSaved ? { ...entry, progress: 'frozen' } : entry];
    }),
  );
  const first = type === 'current' ? -daysSinceMonday : -5;
  const days = getDaysDetails(
    Array.from({ length: DAYS_COUNT }, (_, index) => getDay(today, first + index)),
    progressByDate,
    'one-liner',
  );
  return (
    <View style={{ gap: spacing.xl }}>
      <View style={[styles.days, cellContainerStyle]}>
        {days.map((day, index) => (
          <RootTabsStreakHudCalendarCell
            key={day.date}
            day={day}
            nextDay={days[index + 1]}
            dayOffsetIndex={DAYS_COUNT - days[0].dayIndex}
          />
        ))}
      </View>
      {!disableTooltip && <ProgressiveTooltipUserLeaderboard type="weekly-streak" />}
    </View>
  );
}

const styles = StyleSheet.create({
  days: { alignSelf: 'center', width: CALENDAR_WIDTH - 8, height: CELL_HEIGHT },
});
