import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { DoneStreakIllustration, LongestStreakSvg, StreakFrozenBigIcon } from '@/artwork/drawings';
import { getSingularOrPlural } from '@/foundation/texts/text-functions';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { CorvaneText, LIMITED_GROWTH } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

type BadgeType = 'max-streak' | 'streak-not-done-today' | 'streak-frozen' | 'wildfire' | 'streak' | 'freezes';

const DRAWINGS: Record<BadgeType, typeof LongestStreakSvg> = {
  'max-streak': LongestStreakSvg,
  'streak-not-done-today': DoneStreakIllustration,
  'streak-frozen': DoneStreakIllustration,
  wildfire: DoneStreakIllustration,
  streak: DoneStreakIllustration,
  freezes: StreakFrozenBigIcon,
};

/** A number of the reader's streak, and what it counts. */
export const RootTabStreakHudBadges = memo(function RootTabStreakHudBadges({
  type,
  count,
}: {
  type: BadgeType;
  count: number;
}) {
  const { styles } = useStyles(createStyleSheet);
  const Drawing = DRAWINGS[type];
  return (
    <View style={styles.badge}>
      <View style={styles.row}>
        <View style={styles.drawing}>
          <Drawing width={24} height={24} />
        </View>
        <CorvaneText type="heading-24-semi-bold" style={styles.count}>
          {count}
        </CorvaneText>
      </View>
      <CorvaneText type="subtext-14-regular" {...LIMITED_GROWTH} style={styles.label}>
        {getLabel(type, count).toLocaleLowerCase()}
      </CorvaneText>
    </View>
  );
});

function getLabel(type: BadgeType, count: number) {
  if (type === 'max-streak') return COMMON_STRINGS.maxStreak;
  if (type === 'freezes') return `${getSingularOrPlural(count, 'freeze', 'freezes')} ${COMMON_STRINGS.left}`;
  return COMMON_STRINGS.streak;
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    badge: { alignItems: 'center' },
    row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    drawing: { filter: 'drop-shadow(0px 0px 2px rgba(0, 0, 0, 0.2))' },
    count: { color: text.primary },
    label: { marginTop: 2, textAlign: 'center', color: text.secondary },
  });
};
