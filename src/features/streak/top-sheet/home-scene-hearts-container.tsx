import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { InfiniteHeartsSvg } from '@/artwork/drawings';
import { MAIN_SCREEN_TEXTS } from '@/texts/pages/main-screen';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import type { TopSheetHandle } from '@/ui/root-tabs/root-tabs-context';
import { useBackHandler } from '@/ui/use-back-handler';
import { useStyles } from '@/ui/use-styles';

import { HeartsContainer } from '../../home/hearts-container';

const TEXTS = MAIN_SCREEN_TEXTS['bv.RootPage'].hearts;

/** Says that hearts never run out. */
export function HomeSceneHeartsContainer({ topSheetRef }: { topSheetRef: RefObject<TopSheetHandle | null> }) {
  const { styles } = useStyles(createStyleSheet);
  useBackHandler(() => topSheetRef.current?.hide(), [topSheetRef]);
  return (
    <View style={styles.panel}>
      <View style={styles.header}>
        <CorvaneText role="heading" type="heading-32-semi-bold" style={styles.title}>
          {TEXTS.title}
        </CorvaneText>
        <HeartsContainer />
      </View>
      <View style={styles.benefit}>
        <InfiniteHeartsSvg width={40} height={40} />
        <View style={styles.texts}>
          <CorvaneText type="heading-18-bold" style={styles.title}>
            {TEXTS.infinite}
          </CorvaneText>
          <CorvaneText type="body-16-regular" style={styles.description}>
            {TEXTS.description}
          </CorvaneText>
        </View>
      </View>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, { top }: EdgeInsets) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    panel: { paddingTop: top, paddingHorizontal: spacing.xxl, backgroundColor: surfaces.background },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    title: { color: text.primary },
    benefit: { flexDirection: 'row', alignItems: 'center', gap: spacing.l, marginVertical: spacing.l },
    texts: { flex: 1, gap: spacing.xxs },
    description: { lineHeight: scaleToFontSettings(19), color: text.secondary },
  });
};
