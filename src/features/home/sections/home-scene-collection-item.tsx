import type { Collection } from '@corvane/contract/story';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { ArrowRightSvg } from '@/artwork/drawings';
import { ACTIVE_OPACITY } from '@/foundation/constants';
import { navigateToCollectionPage } from '@/navigation/navigation';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { HOME_SCENE_STORIES_HORIZONTAL_SPACING } from '../home-spacing';
import { SectionHeading } from './section-heading';
import { StoryTilesRow } from './story-tiles-row';

export type CollectionSectionProps = {
  section: { label?: string; title?: string; subtitle?: string; objects: Collection[] };
};

/** The first collection of its section, as a row of small tiles. */
export function HomeSceneCollectionItem({ section }: CollectionSectionProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const collection = section.objects.at(0);
  if (!collection?.stories.length) return null;
  const onPressCollection = () => void navigateToCollectionPage({ props: { collectionId: collection.id } });

  return (
    <View style={styles.section}>
      <SectionHeading label={section.label} title={section.title ?? collection.title} subtitle={section.subtitle} />
      <StoryTilesRow stories={collection.stories} />
      <TouchableOpacity
        accessibilityRole="link"
        activeOpacity={ACTIVE_OPACITY}
        onPress={onPressCollection}
        style={styles.link}
      >
        <ArrowRightSvg width={20} height={20} fill={commonColor[colorScheme].text.primary} />
        <CorvaneText type="subtext-14-semi-bold" style={styles.linkText}>
          {COMMON_STRINGS.homeScene.collection.viewCollection}
        </CorvaneText>
      </TouchableOpacity>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    section: { gap: spacing.m, marginVertical: spacing.xxxl },
    link: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: spacing.xs,
      marginHorizontal: HOME_SCENE_STORIES_HORIZONTAL_SPACING,
      // The texts alone would be a small thing to hit.
      marginVertical: -spacing.s,
      paddingVertical: spacing.s,
    },
    linkText: { color: commonColor[colorScheme].text.primary },
  });
