import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FlameStreakSvg } from '@/artwork/drawings';
import { screenWidth } from '@/foundation/constants';
import { roundUpNumber } from '@/foundation/texts/counts';
import { STREAK_TEXTS } from '@/texts/pages/streaks';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { EllipsoidalDivider } from '@/ui/ellipsoidal-divider';
import { useStyles } from '@/ui/use-styles';

const { seeHowMany, reading, publishing } = STREAK_TEXTS['bv.ProgressiveTooltipsDrawer'].stats;

export type UserStats = {
  savedCount?: number;
  maxStreak?: number;
  readsCount?: number;
  publishedCount?: number;
  publishedReads?: number;
  publishedSaves?: number;
};

/** What somebody has read and published, and what each number counts. */
export function ProgressiveTooltipUserStats({
  savedCount = 0,
  maxStreak = 0,
  readsCount = 0,
  publishedCount = 0,
  publishedReads = 0,
  publishedSaves = 0,
}: UserStats) {
  const { colorScheme } = useStyles();
  const flameColor = maxStreak === 0 ? { fill: commonColor[colorScheme].text.disabled } : {};
  return (
    <View style={{ gap: spacing.xl }}>
      <StatsSection
        {...reading}
        values={[roundUpNumber(savedCount), String(maxStreak), roundUpNumber(readsCount)]}
        icons={[undefined, <FlameStreakSvg key="flame" width={24} height={24} {...flameColor} />]}
      />
      <StatsSection {...publishing} values={[publishedReads, publishedCount, publishedSaves].map(roundUpNumber)} />
    </View>
  );
}

type StatsSectionProps = { title: string; lines: string[]; labels: string[]; values: string[]; icons?: ReactNode[] };

function StatsSection({ title, lines, labels, values, icons = [] }: StatsSectionProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  return (
    <View>
      <CorvaneText role="heading" type="heading-18-semi-bold" style={styles.text}>
        {title}
      </CorvaneText>
      <CorvaneText type="body-16-regular" style={styles.text}>
        {seeHowMany}
      </CorvaneText>
      {lines.map((line) => (
        <ProgressiveTooltipDotAndTextRow key={line} text={line} />
      ))}
      <View style={styles.strip}>
        {labels.map((label, index) => (
          <Fragment key={label}>
            {index > 0 && (
              <EllipsoidalDivider containerStyle={{ backgroundColor: commonColor[colorScheme].text.disabled }} />
            )}
            <ProgressOverviewStat text={values[index]} subtext={label} icon={icons[index]} />
          </Fragment>
        ))}
      </View>
    </View>
  );
}

export function ProgressiveTooltipDotAndTextRow({ text }: { text: string }) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={styles.bulletLine}>
      <CorvaneText type="body-16-regular" aria-hidden style={styles.bullet}>
        {'   •  '}
      </CorvaneText>
      <CorvaneText type="body-16-regular" style={[styles.text, styles.bulletText]}>
        {text}
      </CorvaneText>
    </View>
  );
}

type ProgressOverviewStatProps = { text: string; subtext: string; icon?: ReactNode };

/** A number over what it counts. */
export function ProgressOverviewStat({ text, subtext, icon }: ProgressOverviewStatProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={styles.stat}>
      <View style={styles.value}>
        {icon}
        <CorvaneText type="heading-20-semi-bold" style={styles.text}>
          {text}
        </CorvaneText>
      </View>
      <CorvaneText type="subtext-14-regular" style={styles.label}>
        {subtext}
      </CorvaneText>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    text: { color: text.primary },
    bulletLine: { flexDirection: 'row' },
    bullet: { color: text.primary },
    bulletText: { flex: 1 },
    strip: {
      flexDirection: 'row',
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'space-evenly',
      width: screenWidth - 64,
      marginTop: spacing.m,
      paddingVertical: spacing.m,
      borderRadius: borderRadius.medium,
      backgroundColor: surfaces.underground,
    },
    stat: { alignItems: 'center' },
    value: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
    label: { color: text.secondary },
  });
};
