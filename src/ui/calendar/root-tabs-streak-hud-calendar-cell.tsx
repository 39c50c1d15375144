import { memo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { FreezeIconFrameworkSvg, FreezeIconSvg } from '@/artwork/drawings';
import { DAYS_COUNT, MONTHS_NAMES } from '@/foundation/constants';
import { MAIN_SCREEN_TEXTS } from '@/texts/pages/main-screen';
import { type ColorScheme, commonColor } from '@/theme/common-color';

import { CorvaneText, LIMITED_GROWTH } from '../corvane-text';
import { useStyles } from '../use-styles';
import type { CalendarDayDetails, StreakDayState } from './calendar-days';
import { CALENDAR_WIDTH, CELL_HEIGHT, CELL_OFFSET, DEFAULT_MARGIN } from './calendar-layout';

type CalendarCellProps = {
  day: CalendarDayDetails;
  nextDay?: CalendarDayDetails;
  width?: number;
  height?: number;
  offset?: number;
  rowOffsetIndex?: number;
  /** Columns by which the week begins later, for a row that doesn't begin on a Sunday. */
  dayOffsetIndex?: number;
};

/** One day, placed in its calendar. Its fill meets those of the days beside it. */
export const RootTabsStreakHudCalendarCell = memo(function RootTabsStreakHudCalendarCell({
  day,
  nextDay,
  width = CALENDAR_WIDTH / DAYS_COUNT,
  height = CELL_HEIGHT,
  offset = CELL_OFFSET,
  rowOffsetIndex = 0,
  dayOffsetIndex = 0,
}: CalendarCellProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { state } = day;
  const column = (day.dayIndex + dayOffsetIndex) % DAYS_COUNT;
  const place = { top: rowOffsetIndex * height, left: column * width + DEFAULT_MARGIN, width, height };
  const gap = Math.max(0, width - offset);
  const endsRow = day.type?.includes('end');
  const bandEnd = endsRow ? 10 + gap : -(10 + gap);
  const showsBandToNext = nextDay?.state === 'frozen' && !endsRow;
  return (
    <View accessible role="img" aria-label={describeDay(day)} style={[styles.cell, place]}>
      {state === 'frozen' && <View style={[styles.frozenBand, { left: 4 + gap, right: bandEnd }]} />}
      {showsBandToNext && <View style={[styles.frozenBand, { left: offset, right: bandEnd }]} />}
      <View>
        {state === 'freeze-opportunity' && <FreezeIconFrameworkSvg width={height} height={height} />}
        {state === 'frozen' && <FreezeIconSvg width={height} height={height} />}
      </View>
      <View style={styles.front}>
        {state?.startsWith('checked') && (
          <View style={[styles.fill, getFillEnds(day, { width, height, offset, gap })]} />
        )}
        {state?.startsWith('current') && <TodayDisc state={state} hasBand={column !== 0} />}
        <CorvaneText type="body-16-semi-bold" {...LIMITED_GROWTH} style={{ color: getNumberColor(colorScheme, state) }}>
          {day.utcDayIndex}
        </CorvaneText>
      </View>
    </View>
  );
});

type Size = { width: number; height: number; offset: number; gap: number };

function getFillEnds({ state, type }: CalendarDayDetails, { width, height, offset, gap }: Size) {
  const isStart = state === 'checked-start' || state === 'checked-start-end' || type?.includes('start');
  const isEnd = state === 'checked-end' || state === 'checked-start-end' || type?.includes('end');
  const ends: ViewStyle = { left: isStart ? gap - 1.5 : -Math.max(0, width - (offset + 9)), right: 0 };
  if (isStart) Object.assign(ends, { borderTopLeftRadius: height, borderBottomLeftRadius: height });
  if (isEnd) Object.assign(ends, { right: gap - 1.5, borderTopRightRadius: height, borderBottomRightRadius: height });
  return ends;
}

function TodayDisc({ state, hasBand }: { state: StreakDayState; hasBand: boolean }) {
  const { colorScheme, styles } = useStyles(createStyleSheet);
  const { streak, text } = commonColor[colorScheme];
  const isReached = state !== 'current-day-disabled';
  return (
    <View style={styles.disc}>
      {state === 'current-day-streak-continued' && hasBand && <View style={styles.discBand} />}
      <View style={[styles.outerDisc, isReached && { backgroundColor: streak.active.background }]} />
      <View style={[styles.innerDisc, { backgroundColor: isReached ? streak.active.primary : text.disabled }]} />
    </View>
  );
}

function getNumberColor(colorScheme: ColorScheme, state?: StreakDayState) {
  const { streak, text } = commonColor[colorScheme];
  if (state?.startsWith('checked')) return streak.active.text;
  if (state === 'freeze-opportunity') return streak.frozen.text;
  return state ? text.inverted : text.disabled;
}

const { days: TEXTS } = MAIN_SCREEN_TEXTS['bv.RootPage'].streak;

function describeDay({ date, utcDayIndex, state }: CalendarDayDetails) {
  const name = `${utcDayIndex} ${MONTHS_NAMES[Number(date.slice(5, 7)) - 1].default}`;
  const parts = [name, state?.startsWith('current') && TEXTS.today, getOutcome(state)];
  return parts.filter(Boolean).join(', ');
}

function getOutcome(state?: StreakDayState) {
  if (state === 'frozen' || state === 'freeze-opportunity') return TEXTS[state];
  if (state === 'current-day-disabled') return TEXTS.open;
  return state && TEXTS.reached;
}

const DISC = 33;

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { streak } = commonColor[colorScheme];
  const band = { position: 'absolute', height: 20, backgroundColor: streak.frozen.background } as const;
  return StyleSheet.create({
    cell: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
    front: {
      position: 'absolute',
      top: 1.5,
      right: -1.5,
      bottom: 1.5,
      left: -1.5,
      alignItems: 'center',
      justifyContent: 'center',
    },
    fill: { position: 'absolute', top: 0, bottom: 0, backgroundColor: streak.active.background },
    frozenBand: { ...band, top: (CELL_HEIGHT - 20) / 2 },
    disc: { position: 'absolute', width: DISC, height: DISC },
    discBand: {
      position: 'absolute',
      top: 0,
      right: 20,
      bottom: 0,
      left: -10,
      backgroundColor: streak.active.background,
    },
    outerDisc: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, borderRadius: DISC / 2 },
    innerDisc: { position: 'absolute', top: 4, right: 4, bottom: 4, left: 4, borderRadius: DISC / 2 },
  });
};
