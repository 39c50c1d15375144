import { isValidHexColor } from '@corvane/core-components/utilities/colors';
import type { Collection, Story } from '@corvane/contract/story';
import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { STORY_COVER_SIZE } from '@/features/home/home-spacing';
import { Cover } from '@/features/home/sections/cover';
import { hexToRgba } from '@/foundation/color-functions';
import { ACTIVE_OPACITY, screenWidth } from '@/foundation/constants';
import { navigateToStoryPage } from '@/navigation/navigation';
import { useAppSelector } from '@/store/hooks';
import { selectCollectionById } from '@/store/stories/story-selectors';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { BlurFastImage } from '@/ui/images/blur-fast-image';
import { SceneSheet } from '@/ui/sheet/scene-sheet';
import { useStyles } from '@/ui/use-styles';

import { BackOverPicture } from './back-over-picture';

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.CollectionPage': { collectionId: number };
  }
}

/** The stories of a collection, in a sheet over its picture. */
export function CollectionPage({ collectionId }: { collectionId: number }) {
  const { styles, screenHeight } = useStyles(createStyleSheet);
  const collection = useAppSelector(selectCollectionById(collectionId));
  const ownColor = `#${collection?.card_color}`;
  const color = isValidHexColor(ownColor) ? ownColor : commonColor.corvanePurple;
  return (
    <View style={[styles.page, { backgroundColor: color }]}>
      {collection && (
        <View style={styles.picture}>
          <BlurFastImage
            key={collection.image_url}
            disableOnPress
            imageUrl={collection.image_url}
            blurhash={collection.image_blurhash}
            imageStyle={styles.picture}
            blurhashStyle={styles.picture}
          />
          <LinearGradient colors={[hexToRgba(color, 0), color]} style={styles.fade} />
        </View>
      )}
      <BackOverPicture />
      <SceneSheet snapPoints={[0.55 * screenHeight, 0.85 * screenHeight]}>
        <BottomSheetFlatList
          data={collection?.stories}
          keyExtractor={getKey}
          renderItem={renderStory}
          ListHeaderComponent={collection && <CollectionTexts {...collection} />}
          contentContainerStyle={styles.list}
        />
      </SceneSheet>
    </View>
  );
}

function CollectionTexts({ title, subtitle }: Collection) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View>
      {Boolean(title) && (
        <CorvaneText type="heading-24-semi-bold" role="heading" style={styles.title}>
          {title}
        </CorvaneText>
      )}
      {Boolean(subtitle) && (
        <CorvaneText type="body-16-regular" style={styles.subtitle}>
          {subtitle}
        </CorvaneText>
      )}
    </View>
  );
}

function CollectionStory({ story }: { story: Story }) {
  const { styles } = useStyles(createStyleSheet);
  const { title, time_period, location, subtitle } = story;
  const open = () => void navigateToStoryPage({ props: { storyId: story.id } });
  return (
    <View style={styles.story}>
      <Cover of={story} {...STORY_COVER_SIZE} onPress={open} />
      <TouchableOpacity
        activeOpacity={ACTIVE_OPACITY}
        onPress={open}
        focusable={false}
        accessible={false}
        style={styles.texts}
      >
        <CorvaneText type="heading-16-semi-bold" style={styles.title}>
          {title}
        </CorvaneText>
        <CorvaneText type="subtext-14-allcaps" style={styles.place}>
          {[time_period, location].filter(Boolean).join('\n')}
        </CorvaneText>
        <CorvaneText type="subtext-14-semi-bold" style={styles.subtitle}>
          {subtitle}
        </CorvaneText>
      </TouchableOpacity>
    </View>
  );
}

const renderStory = ({ item }: { item: Story }) => <CollectionStory story={item} />;
const getKey = ({ id }: Story) => String(id);

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { text, warning } = commonColor[colorScheme];
  return StyleSheet.create({
    page: { flex: 1 },
    picture: { width: screenWidth, height: screenWidth },
    fade: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 100 },
    list: {
      gap: spacing.l,
      paddingTop: spacing.xxl,
      paddingHorizontal: spacing.xxl,
      paddingBottom: insets.bottom + spacing.m,
    },
    title: { color: text.primary },
    subtitle: { color: text.secondary },
    story: { flexDirection: 'row', gap: spacing.m },
    texts: { flex: 1, justifyContent: 'center', gap: spacing.xxs },
    place: { lineHeight: scaleToFontSettings(18), color: warning.text },
  });
};
