import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import type { DrawingProps } from '@/artwork/create-drawing';
import { MascotBenefitFunSvg } from '@/artwork/drawings';
import { BOTTOM_BAR_HEIGHT, screenWidth } from '@/foundation/constants';
import { COMING_SOON_TEXTS } from '@/texts/pages/coming-soon';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

const DRAWINGS: Record<'highlights', ComponentType<DrawingProps>> = {
  highlights: MascotBenefitFunSvg,
};

/** Stand-in: tells what a tab will hold, until it does. */
export function ComingSoonScene({ tab }: { tab: keyof typeof DRAWINGS }) {
  const { styles } = useStyles(createStyleSheet);
  const Drawing = DRAWINGS[tab];
  const { title, text } = COMING_SOON_TEXTS[tab];
  return (
    <View style={styles.scene}>
      <Drawing width={DRAWING_SIZE} height={DRAWING_SIZE} />
      <View style={styles.pill}>
        <CorvaneText type="subtext-14-allcaps" style={styles.label}>
          {COMING_SOON_TEXTS.label}
        </CorvaneText>
      </View>
      <CorvaneText type="heading-28-semi-bold" role="heading" style={styles.title}>
        {title}
      </CorvaneText>
      <CorvaneText type="heading-16-regular" style={styles.text}>
        {text}
      </CorvaneText>
    </View>
  );
}

const DRAWING_SIZE = 0.55 * screenWidth;

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { streak, surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    scene: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.m,
      paddingTop: insets.top,
      paddingBottom: BOTTOM_BAR_HEIGHT + insets.bottom,
      paddingHorizontal: spacing.xxxl,
      backgroundColor: surfaces.background,
    },
    pill: {
      paddingVertical: 4,
      paddingHorizontal: spacing.s,
      borderRadius: 16,
      backgroundColor: streak.active.background,
    },
    label: { color: text.primary },
    title: { textAlign: 'center', color: text.primary },
    text: { textAlign: 'center', color: text.secondary },
  });
};
