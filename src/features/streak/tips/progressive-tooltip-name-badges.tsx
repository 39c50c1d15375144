import { StyleSheet, View } from 'react-native';

import { FlameStreakSvg, WildfireSvg } from '@/artwork/drawings';
import { FLAME_HIGH_STREAK, WILDFIRE_HIGH_STREAK } from '@/foundation/constants';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUserStreaks } from '@/store/profile/profile-selectors';
import { STREAK_TEXTS } from '@/texts/pages/streaks';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { countDays } from './tooltip-texts';

const { flame, wildfire, unlocksIn } = STREAK_TEXTS['bv.ProgressiveTooltipsDrawer'].badges;

const BADGES = [
  { ...flame, Drawing: FlameStreakSvg, unlockedAt: FLAME_HIGH_STREAK },
  { ...wildfire, Drawing: WildfireSvg, unlockedAt: WILDFIRE_HIGH_STREAK },
];

/** The badges beside a name, and how far the reader is from them. */
export function ProgressiveTooltipNameBadges() {
  const { styles } = useStyles(createStyleSheet);
  const { currentStreak } = useAppSelector(selectCurrentUserStreaks);
  return (
    <View style={styles.list}>
      {BADGES.map(({ title, subtitle, Drawing, unlockedAt }) => (
        <View key={title} style={styles.badge}>
          <Drawing width={48} height={48} />
          <View style={styles.texts}>
            <CorvaneText type="heading-18-semi-bold" style={styles.title}>
              {title}
            </CorvaneText>
            <CorvaneText type="body-16-regular" style={styles.subtitle}>
              {subtitle}
            </CorvaneText>
            {unlockedAt > currentStreak && (
              <CorvaneText type="subtext-14-regular" style={styles.detail}>
                {unlocksIn(countDays(unlockedAt - currentStreak))}
              </CorvaneText>
            )}
          </View>
        </View>
      ))}
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    list: { gap: spacing.xl },
    badge: { flexDirection: 'row', gap: spacing.m },
    texts: { flex: 1 },
    title: { color: text.primary },
    subtitle: { lineHeight: scaleToFontSettings(24), color: text.secondary },
    detail: { color: text.disabled },
  });
};
