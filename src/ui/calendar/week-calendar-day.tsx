import { useMemo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { CheckFullSvg } from '@/artwork/drawings';
import { WEEK_DAYS } from '@/foundation/texts/calendar-names';
import { getCurrentDayWeekNumber } from '@/foundation/texts/date-functions';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';

import { CorvaneText } from '../corvane-text';
import { ReadCircularProgress } from '../progress/read-circular-progress';
import { useStyles } from '../use-styles';

type WeekCalendarDayProps = {
  day?: (typeof WEEK_DAYS)[number];
  type?: 'empty' | 'in-progress' | 'checked' | 'future';
  /** Shown by the type "in-progress". */
  readToday?: number;
  showDayText?: boolean;
  daysTextStyle?: StyleProp<TextStyle>;
  emptySvgStyle?: StyleProp<ViewStyle>;
  emptySvgInnerStyle?: StyleProp<ViewStyle>;
  calendarContainerStyle?: StyleProp<ViewStyle>;
};

/** One day of a week: its letter over a mark of how it went. */
export function WeekCalendarDay({
  day,
  showDayText = true,
  daysTextStyle,
  calendarContainerStyle,
  ...markProps
}: WeekCalendarDayProps) {
  const { styles } = useStyles(createStyleSheet);
  const isToday = useMemo(() => day === WEEK_DAYS[getCurrentDayWeekNumber()], [day]);
  return (
    <View style={[styles.cell, calendarContainerStyle]}>
      {showDayText && day && (
        <CorvaneText
          type={isToday ? 'subtext-14-semi-bold' : 'subtext-14-regular'}
          style={[styles.letter, daysTextStyle]}
        >
          {day[0].toUpperCase()}
        </CorvaneText>
      )}
      <View style={styles.box}>
        <DayMark {...markProps} />
      </View>
    </View>
  );
}

type DayMarkProps = Pick<WeekCalendarDayProps, 'type' | 'readToday' | 'emptySvgStyle' | 'emptySvgInnerStyle'>;

function DayMark({ type, readToday = 0, emptySvgStyle, emptySvgInnerStyle }: DayMarkProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  switch (type) {
    case 'in-progress':
      return <ReadCircularProgress size={22} delay={500} readTodayOverride={readToday} />;
    case 'checked':
      return <CheckFullSvg width={BOX_SIZE} height={BOX_SIZE} fill={commonColor[colorScheme].success.primary} />;
    case 'future':
      return <View style={[styles.disc, styles.future]} />;
    default:
      return (
        <View renderToHardwareTextureAndroid style={[styles.disc, styles.empty, emptySvgStyle]}>
          <View renderToHardwareTextureAndroid style={[styles.emptyInner, emptySvgInnerStyle]} />
        </View>
      );
  }
}

const BOX_SIZE = 23;
const DISC_SIZE = 21;
const EMPTY_LINE_WIDTH = 1.5;

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    cell: { zIndex: 1, alignItems: 'center', marginHorizontal: spacing.xs },
    letter: { marginBottom: spacing.xxs, color: text.primary },
    box: { width: BOX_SIZE, height: BOX_SIZE, alignItems: 'center' },
    disc: { marginTop: BOX_SIZE - DISC_SIZE, width: DISC_SIZE, height: DISC_SIZE, borderRadius: DISC_SIZE / 2 },
    empty: { backgroundColor: text.disabled },
    emptyInner: {
      ...StyleSheet.absoluteFill,
      margin: EMPTY_LINE_WIDTH,
      borderRadius: DISC_SIZE / 2,
      backgroundColor: surfaces.top,
    },
    future: { borderWidth: 2, borderColor: surfaces.underground },
  });
};
