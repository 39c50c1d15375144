import type { Collection, Story } from '@corvane/contract/story';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { ArrowRightSvg } from '@/artwork/drawings';
import { getContrastColorScheme, hexToRgba } from '@/foundation/color-functions';
import { screenWidth } from '@/foundation/constants';
import { navigateToCollectionPage, navigateToStoryPage } from '@/navigation/navigation';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CardPicture } from '@/ui/chapter/card-picture';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { Cover } from './cover';
import type { CollectionSectionProps } from './home-scene-collection-item';
import { SectionRow } from './section-row';

const COVER_WIDTH = (screenWidth - 2 * spacing.xxl) * 0.4;

/** The first collection of its section: its picture fades into a block of its own colour, which holds its stories. */
export function CollectionStoriesCarousel({ section }: CollectionSectionProps) {
  const collection = section.objects.at(0);
  const color = collection?.card_color && `#${collection.card_color}`;
  const colorScheme = color ? getContrastColorScheme(color) : 'light';
  const { styles } = useStyles(createStyleSheet, colorScheme);
  if (!collection) return null;
  const openCollection = () => void navigateToCollectionPage({ props: { collectionId: collection.id } });

  return (
    <View style={{ backgroundColor: color }}>
      <View style={styles.top}>
        <PressableScale onPress={openCollection} accessibilityLabel={collection.title} containerStyle={styles.place}>
          <CardPicture url={collection.image_url} blurhash={collection.image_blurhash} style={styles.picture} />
        </PressableScale>
        {color ? <Fades color={color} /> : null}
        <View style={styles.heading}>
          <CorvaneText type="heading-20-semi-bold" role="heading" style={styles.title}>
            {section.title || collection.title}
          </CorvaneText>
          <CorvaneText type="subtext-14-semi-bold" style={styles.subtitle}>
            {section.subtitle || collection.subtitle}
          </CorvaneText>
        </View>
      </View>
      <View style={[styles.bottom, { backgroundColor: color }]}>
        <CollectionStories stories={collection.stories} colorScheme={colorScheme} />
        <PressableScale onPress={openCollection} containerStyle={styles.button} style={styles.buttonContent}>
          <ArrowRightSvg fill={commonColor[colorScheme].text.primary} />
          <CorvaneText type="subtext-12-semi-bold" style={styles.title}>
            {ACTIONS_STRINGS.viewCollection}
          </CorvaneText>
        </PressableScale>
      </View>
    </View>
  );
}

function Fades({ color }: { color: string }) {
  const clear = hexToRgba(color, 0);
  return (
    <>
      <LinearGradient colors={[color, clear]} style={[fades.fade, fades.upper]} />
      <LinearGradient colors={[clear, color]} style={[fades.fade, fades.lower]} />
    </>
  );
}

type CollectionStoriesProps = Pick<Collection, 'stories'> & { colorScheme: ColorScheme };

function CollectionStories({ stories, colorScheme }: CollectionStoriesProps) {
  const { styles } = useStyles(createStyleSheet, colorScheme);
  const openStory = (story: Story) => void navigateToStoryPage({ props: { storyId: story.id } });
  return (
    <SectionRow
      items={stories}
      shownFirst={3}
      contentContainerStyle={styles.row}
      renderItem={(story, index) => (
        <PressableScale key={index} onPress={() => openStory(story)} style={styles.story}>
          <Cover of={story} width={COVER_WIDTH} height={COVER_WIDTH * 1.5} />
          <CorvaneText type="subtext-12-semi-bold" numberOfLines={2} style={styles.title}>
            {story.title}
          </CorvaneText>
        </PressableScale>
      )}
    />
  );
}

const PICTURE_TOP = 64;

const fades = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  upper: { top: PICTURE_TOP, height: 120 },
  lower: { bottom: 0, height: 72 },
});

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    top: { height: screenWidth },
    place: { position: 'absolute', top: PICTURE_TOP, left: 0 },
    picture: { width: screenWidth, height: screenWidth },
    heading: { paddingTop: spacing.xl, paddingHorizontal: spacing.xxxl, pointerEvents: 'none' },
    title: { color: text.primary },
    subtitle: { color: text.secondary },
    bottom: { gap: spacing.m, paddingBottom: spacing.xxxl },
    row: { minHeight: COVER_WIDTH * 1.5 + 26, gap: spacing.m, paddingHorizontal: spacing.xxxl },
    story: { width: COVER_WIDTH, gap: spacing.xs },
    // Its texts alone would be a small thing to hit.
    button: {
      alignSelf: 'flex-start',
      marginLeft: spacing.xxxl,
      marginVertical: -spacing.s,
      paddingVertical: spacing.s,
    },
    buttonContent: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  });
};
