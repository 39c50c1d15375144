import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/store/hooks';
import { selectUserProgress } from '@/store/profile/profile-selectors';
import { STREAK_TEXTS } from '@/texts/pages/streaks';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { borderRadius, spacing } from '@/theme/spacing';
import { useStyles } from '@/ui/use-styles';

import { RootTabStreakHudBadges } from '../panel/root-tab-streak-hud-badges';
import { EmphasisedText } from './emphasised-text';

/** The freezes left, and how more of them come. */
export function ProgressiveTooltipStreakFreezes() {
  const { styles } = useStyles(createStyleSheet);
  const { totalFreezes = 0 } = useAppSelector(selectUserProgress);
  return (
    <View style={styles.content}>
      <RootTabStreakHudBadges type="freezes" count={totalFreezes} />
      <View style={styles.note}>
        <EmphasisedText parts={STREAK_TEXTS['bv.ProgressiveTooltipsDrawer'].weeklyFreezes} style={styles.text} />
      </View>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { streak, text } = commonColor[colorScheme];
  return StyleSheet.create({
    content: { gap: spacing.xl },
    note: { padding: spacing.m, borderRadius: borderRadius.small, backgroundColor: streak.frozen.background },
    text: { lineHeight: scaleToFontSettings(24), color: text.primary },
  });
};
