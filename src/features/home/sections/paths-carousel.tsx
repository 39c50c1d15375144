import type { Path } from '@corvane/contract/path';
import { createSnapRow, SNAP_START } from '@corvane/core-components/utilities/scroll-snap';
import { StyleSheet, View } from 'react-native';

import { screenWidth } from '@/foundation/constants';
import { navigateToAuthPage, navigateToPathPage } from '@/navigation/navigation';
import { useAppSelector } from '@/store/hooks';
import { selectLoggedState } from '@/store/profile/profile-selectors';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText } from '@/ui/corvane-text';
import { useUpdatePathProgress } from '@/ui/paths/use-update-path-progress';
import { useStyles } from '@/ui/use-styles';

import { HomePathCard } from './home-path-card';
import { SectionRow } from './section-row';

type PathsCarouselProps = { section: { title?: string; subtitle?: string; objects: Path[] } };

const CARD_WIDTH = 0.8 * screenWidth - spacing.xxl;
const CARD_HEIGHT = 1.5 * CARD_WIDTH;
const GAP = spacing.m;
const ITEM_WIDTH = CARD_WIDTH + GAP;
const SNAP_ROW = createSnapRow(spacing.xl);

/** Learning paths side by side; those that are done come last. */
export function PathsCarousel({ section }: PathsCarouselProps) {
  const { styles } = useStyles(createStyleSheet);
  const { updatedSection } = useUpdatePathProgress(section);
  const isLoggedIn = useAppSelector(selectLoggedState);

  function openPath(pathId: number) {
    if (isLoggedIn) void navigateToPathPage({ props: { pathId } });
    else void navigateToAuthPage({ props: { enableCloseButton: true, locationAnalytics: 'paths-carousel' } });
  }

  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <View style={styles.titleRow}>
          <CorvaneText type="heading-20-semi-bold" role="heading" style={styles.title}>
            {section.title}
          </CorvaneText>
          <CorvaneText type="subtext-12-semi-bold" style={styles.new}>
            {COMMON_STRINGS.new.toUpperCase()}
          </CorvaneText>
        </View>
        {section.subtitle ? (
          <CorvaneText type="subtext-14-semi-bold" style={styles.subtitle}>
            {section.subtitle}
          </CorvaneText>
        ) : null}
      </View>
      <SectionRow
        items={updatedSection.objects}
        shownFirst={2}
        snapToInterval={ITEM_WIDTH + GAP}
        decelerationRate="fast"
        style={SNAP_ROW}
        contentContainerStyle={styles.cards}
        renderItem={(path, index) => (
          <View key={path.id} style={[styles.item, SNAP_START]}>
            <PressableScale onPress={() => openPath(path.id)}>
              <HomePathCard cardSize={CARD_HEIGHT} ratio={CARD_WIDTH / CARD_HEIGHT} index={index} path={path} />
            </PressableScale>
          </View>
        )}
      />
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    section: { gap: spacing.xl, paddingVertical: spacing.xl },
    header: { paddingHorizontal: spacing.xl },
    titleRow: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.xxs },
    title: { flexShrink: 1, lineHeight: scaleToFontSettings(30), color: text.primary },
    new: { lineHeight: scaleToFontSettings(18), color: text.primary },
    subtitle: { lineHeight: scaleToFontSettings(16), color: text.secondary },
    cards: { minHeight: CARD_HEIGHT, gap: GAP, paddingHorizontal: spacing.xl },
    item: { width: ITEM_WIDTH },
  });
};
