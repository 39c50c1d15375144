import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { navigateToProgressiveTooltipsDrawer } from '@/navigation/page-openers';
import { MAIN_SCREEN_TEXTS } from '@/texts/pages/main-screen';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { useStyles } from '@/ui/use-styles';

import { clampStreakToMonth, getChallengeSegments, getMonthByStreak } from '../streak-month';
import { CalendarDayIllustration } from './calendar-day-illustration';

type ChallengeProgressProps = { streak: number; containerStyle?: StyleProp<ViewStyle> };

/** Where the streak stands between the milestones of its thirty days. */
export function RootTabStreakHud30DayChallengeProgress({ streak, containerStyle }: ChallengeProgressProps) {
  const { styles } = useStyles(createStyleSheet);
  const day = clampStreakToMonth(streak);
  const daysBefore = 30 * getMonthByStreak(streak);
  const [firstWeek, secondWeek, rest] = getChallengeSegments(streak);
  const marker = (milestone: number, isLocked = day < milestone) => (
    <View style={styles.marker}>
      <CalendarDayIllustration day={daysBefore + milestone} disabled={isLocked} />
    </View>
  );
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={MAIN_SCREEN_TEXTS['bv.RootPage'].streak.challenge(day)}
      activeOpacity={1}
      onPress={() =>
        void navigateToProgressiveTooltipsDrawer({ props: { contentProps: { type: 'streak-challenge' } } })
      }
      style={[styles.row, containerStyle]}
    >
      {daysBefore > 0 && marker(0, false)}
      <Track {...firstWeek} />
      {marker(7)}
      <Track {...secondWeek} />
      {marker(14)}
      <Track {...rest} />
      {marker(30)}
    </TouchableOpacity>
  );
}

function Track({ isWide, ...segment }: ReturnType<typeof getChallengeSegments>[number]) {
  const { styles } = useStyles(createStyleSheet);
  const width = { flex: isWide ? 1 : 0.5 };
  if (segment.kind === 'bar') {
    return (
      <View style={[styles.bar, width]}>
        <View style={[styles.fill, { width: `${segment.filled * 100}%` }]} />
      </View>
    );
  }
  return (
    <View style={[styles.dots, width]}>
      {Array.from({ length: 7 }, (_, index) => (
        <View key={index} style={index < segment.reached ? styles.reachedDot : styles.dot} />
      ))}
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, streak } = commonColor[colorScheme];
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 6 },
    marker: { width: 24, height: 24, marginHorizontal: 12, alignItems: 'center', justifyContent: 'center' },
    bar: { height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: surfaces.underground },
    fill: { height: 8, borderRadius: 4, backgroundColor: streak.active.primary },
    dots: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
    dot: { width: 8, height: 8, borderRadius: 6, backgroundColor: surfaces.underground },
    reachedDot: { width: 12, height: 12, borderRadius: 6, backgroundColor: streak.active.primary },
  });
};
