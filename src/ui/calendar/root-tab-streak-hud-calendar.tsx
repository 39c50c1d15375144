import type { DailyProgressEntry } from '@corvane/contract/account';
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { DAYS_COUNT, DAYS_NAMES } from '@/foundation/constants';
import { getDaysInMonthUTC } from '@/foundation/texts/date-functions';
import { useAppSelector } from '@/store/hooks';
import { commonColor } from '@/theme/common-color';

import { CorvaneText } from '../corvane-text';
import { useStyles } from '../use-styles';
import { getDaysDetails } from './calendar-days';
import { CALENDAR_WIDTH, CELL_HEIGHT, DEFAULT_MARGIN } from './calendar-layout';
import { RootTabsStreakHudCalendarCell } from './root-tabs-streak-hud-calendar-cell';

type CalendarProps = {
  /** From January, 0. */
  month: number;
  year: number;
  width?: number;
  monthDailyProgress?: DailyProgressEntry[];
};

/** A month as a grid, its weeks from Sunday to Saturday. Without progress all its days are plain. */
export const RootTabStreakHudCalendar = memo(function RootTabStreakHudCalendar({
  month,
  year,
  width = CALENDAR_WIDTH,
  monthDailyProgress,
}: CalendarProps) {
  const { colorScheme } = useStyles();
  const isReachedToday = useAppSelector(({ profile }) => profile.currentUser?.goalReachedToday);
  const days = useMemo(() => {
    const progressByDate = Object.fromEntries((monthDailyProgress ?? []).map((entry) => [entry.date, entry]));
    return getDaysDetails(getDaysInMonthUTC(month, year), progressByDate);
    // oxlint-disable-next-line react/exhaustive-deps -- the states of the days read it in the store
  }, [month, year, monthDailyProgress, isReachedToday]);
  const cellWidth = width / DAYS_COUNT;
  return (
    <View style={styles.month}>
      {DAYS_NAMES.map(({ short }, column) => (
        <View key={short} style={[styles.label, { left: column * cellWidth + DEFAULT_MARGIN, width: cellWidth }]}>
          <CorvaneText
            type="body-16-semi-bold"
            allowFontScaling={false}
            style={{ color: commonColor[colorScheme].text.disabled }}
          >
            {short}
          </CorvaneText>
        </View>
      ))}
      {days.map((day, index) => (
        <RootTabsStreakHudCalendarCell
          key={day.date}
          day={day}
          nextDay={days[index + 1]}
          width={cellWidth}
          rowOffsetIndex={day.rowIndex + 1}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  month: { height: 6 * CELL_HEIGHT + 40 },
  label: { position: 'absolute', top: 0, height: CELL_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
