import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { RoundedCheckSvg } from '@/artwork/drawings';
import { screenWidth } from '@/foundation/constants';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { Entrance } from '@/ui/entrance';
import { FocusedHeading } from '@/ui/focused-heading';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { useStyles } from '@/ui/use-styles';

import { SETUP_FOOTER_HEIGHT } from '../setup-footer-handle';

const { title, subtitle } = PAGES_STRINGS['bv.SetupWebFunnelUsersPage'].historicalFigures;
const UPPER_ROW = require('../../../../assets/assets/setup/historical-figures/HistoricFiguresUpperRow.webp');
const LOWER_ROW = require('../../../../assets/assets/setup/historical-figures/HistoricFiguresLowerRow.webp');

const ROW = { width: 700, height: 170 };
const DRIFT = (ROW.width - 20 - screenWidth) * 0.55;
const POP = { delay: 500, duration: 600, easing: Easing.bezier(0.34, 1.56, 0.64, 1) };

export function HistoricalFiguresScene() {
  const { styles } = useStyles(createStyleSheet);
  const driftSv = useSharedValue(0);
  useEffect(() => {
    driftSv.set(withRepeat(withTiming(DRIFT, { duration: 5000 }), -1, true));
  }, [driftSv]);
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <FocusedHeading>
        <CorvaneText type="heading-24-semi-bold" style={[styles.text, styles.title]}>
          {title}
        </CorvaneText>
      </FocusedHeading>
      <Entrance from={{ opacity: 0, scale: 0 }} {...POP}>
        <RoundedCheckSvg width={52} height={52} />
      </Entrance>
      <CorvaneText type="heading-20-semi-bold" style={[styles.text, styles.start]}>
        {subtitle.start}
      </CorvaneText>
      <CorvaneText type="body-16-regular" style={[styles.text, styles.end]}>
        {subtitle.end}
      </CorvaneText>
      <DriftingRow source={UPPER_ROW} driftSv={driftSv} direction={-1} />
      <DriftingRow source={LOWER_ROW} driftSv={driftSv} direction={1} />
    </ScrollView>
  );
}

type DriftingRowProps = { source: number; driftSv: SharedValue<number>; direction: 1 | -1 };

function DriftingRow({ source, driftSv, direction }: DriftingRowProps) {
  const driftStyle = useAnimatedStyle(() => ({ transform: [{ translateX: direction * driftSv.value }] }));
  return (
    <Animated.View style={driftStyle}>
      <ImageWrapper source={source} style={ROW} />
    </Animated.View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    content: { alignItems: 'center', paddingBottom: SETUP_FOOTER_HEIGHT, overflow: 'hidden' },
    text: { textAlign: 'center', color: commonColor[colorScheme].text.primary },
    title: { marginTop: spacing.l, marginBottom: 2 * spacing.xl, marginHorizontal: spacing.xxxxl },
    start: { marginTop: spacing.m },
    end: { marginBottom: spacing.m },
  });
