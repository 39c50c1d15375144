import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { cancelAnimation, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

import { StreakBadge11, StreakBadge12, StreakBadge13, StreakBadge14 } from '@/artwork/drawings';
import { STREAK_TEXTS } from '@/texts/pages/streaks';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { corvaneTypography } from '@/theme/corvane-typography';
import { spacing } from '@/theme/spacing';
import { useStyles } from '@/ui/use-styles';

import { EmphasisedText } from './emphasised-text';
import { useStreakProgressiveOnboardingDedicationSceneAnimatedStyles } from './use-streak-progressive-onboarding-dedication-scene-animated-styles';

type DedicationSceneContentProps = {
  /** Begins with the seventh day. */
  disableStreakStart?: boolean;
  /** Shows every milestone lit at once. */
  disableAnimations?: boolean;
};

const { row1, row2, row3, row4 } = STREAK_TEXTS['bv.StreakProgressiveOnboardingPage'].dedication;
const ALL_LIT = 4;

/** The milestones of a streak, one under the other, and what each unlocks. They light up in turn. */
export function StreakProgressiveOnboardingDedicationSceneContent({
  disableStreakStart = false,
  disableAnimations = false,
}: DedicationSceneContentProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const start = disableStreakStart ? 1 : 0.2;
  const progress = useSharedValue(disableAnimations ? ALL_LIT : start);
  useEffect(() => {
    if (disableAnimations) return undefined;
    progress.set(withDelay(100, withTiming(ALL_LIT, { duration: disableStreakStart ? 5000 : 6000 })));
    return () => cancelAnimation(progress);
  }, [disableAnimations, disableStreakStart, progress]);
  const animated = useStreakProgressiveOnboardingDedicationSceneAnimatedStyles({
    animationValue: progress,
    colorScheme,
  });

  return (
    <View style={styles.ladder}>
      {!disableStreakStart && (
        <>
          <Rung
            Badge={StreakBadge11}
            title={row1.title}
            iconStyle={animated.row1IconAnimatedStyle}
            titleStyle={animated.row1TitleAnimatedStyle}
          />
          <Animated.View style={[styles.line, styles.firstLine, animated.row1LineAnimatedStyle]} />
        </>
      )}
      <Rung
        Badge={StreakBadge12}
        {...row2}
        iconStyle={animated.row2IconAnimatedStyle}
        titleStyle={animated.row2TitleAnimatedStyle}
        subtitleStyle={animated.row2SubtitleAnimatedStyle}
      />
      <Animated.View style={[styles.line, animated.row2LineAnimatedStyle]} />
      <Rung
        Badge={StreakBadge13}
        {...row3}
        iconStyle={animated.row3IconAnimatedStyle}
        titleStyle={animated.row3TitleAnimatedStyle}
        subtitleStyle={animated.row3SubtitleAnimatedStyle}
      />
      <Animated.View style={[styles.line, animated.row3LineAnimatedStyle]} />
      <Rung
        Badge={StreakBadge14}
        {...row4}
        iconStyle={animated.row4IconAnimatedStyle}
        titleStyle={animated.row4TitleAnimatedStyle}
        subtitleStyle={animated.row4SubtitleAnimatedStyle}
      />
    </View>
  );
}

type AnimatedStyles = ReturnType<typeof useStreakProgressiveOnboardingDedicationSceneAnimatedStyles>;

type RungProps = {
  Badge: typeof StreakBadge11;
  title: string;
  text1?: string;
  text2?: string;
  text3?: string;
  iconStyle: AnimatedStyles['row1IconAnimatedStyle'];
  titleStyle: AnimatedStyles['row1TitleAnimatedStyle'];
  subtitleStyle?: AnimatedStyles['row2SubtitleAnimatedStyle'];
};

function Rung({ Badge, title, text1, text2, text3, iconStyle, titleStyle, subtitleStyle }: RungProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={styles.rung}>
      <Animated.View style={iconStyle}>
        <Badge width={48} height={48} />
      </Animated.View>
      <View style={styles.texts}>
        <Animated.Text allowFontScaling={false} style={[corvaneTypography['heading-20-semi-bold'], titleStyle]}>
          {title}
        </Animated.Text>
        {text1 !== undefined && (
          <Animated.View style={subtitleStyle}>
            <EmphasisedText parts={[text1, text2 ?? '', text3 ?? '']} style={styles.subtitle} />
          </Animated.View>
        )}
      </View>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { streak, text } = commonColor[colorScheme];
  return StyleSheet.create({
    ladder: { alignSelf: 'center' },
    rung: { zIndex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.m },
    texts: { flexShrink: 1 },
    subtitle: { color: text.secondary },
    line: {
      width: 4,
      height: 40,
      marginTop: -10,
      marginBottom: 8,
      marginLeft: 23,
      borderRadius: 2,
      backgroundColor: streak.active.primary,
    },
    firstLine: { height: 16, marginTop: 8 },
  });
};
