import { LinearGradient } from 'expo-linear-gradient';
import type { RefObject } from 'react';
import { Animated, StyleSheet, type TextInputInstance, View } from 'react-native';

import { useOnScrollYAnimated } from '@/foundation/use-on-scroll-y-animated';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { hexToRgba } from '@/theme/hex-to-rgba';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { AnimatedScrollView } from '@/ui/scroll/animated-scroll-view';
import { clampScroll } from '@/ui/scroll/clamp-scroll';
import { useStyles } from '@/ui/use-styles';

import { SearchInput } from '../search-input';
import { NoImages, PickImagesList } from './pick-images-list';
import type { PickImageItem, SelectedImage } from './picked-images';
import { useImageSearch } from './use-image-search';

const TEXTS = PAGES_STRINGS['bv.IdeaQualityDrawer'].imageModal;

type ImageSectionsProps = {
  searchField: RefObject<TextInputInstance | null>;
  initialSearchText?: string;
  recommendedImages: PickImageItem[];
  verticalImages?: boolean;
  setSelectedImage: (image: SelectedImage) => void;
};

/** The search field over what it finds and over the suggestions. */
export function ImageSections({
  searchField,
  initialSearchText = '',
  recommendedImages,
  verticalImages,
  setSelectedImage,
}: ImageSectionsProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { surface } = commonColor[colorScheme].surfaces;
  const { scrollY, onScroll } = useOnScrollYAnimated();
  const { results, loading, handleApiResponse } = useImageSearch();
  const sections = [
    { title: TEXTS.resultsHeader, data: results, showSubtitle: true },
    { title: TEXTS.recommendedHeader, data: recommendedImages },
  ].filter(({ data }) => data.length > 0);

  return (
    <>
      <View style={styles.search}>
        <SearchInput
          autoFocus
          inputRef={searchField}
          placeholderText={TEXTS.searchCredit}
          placeholderPosition="right"
          defaultValue={initialSearchText}
          loading={loading}
          searchIconSize={18}
          closeIconSize={18}
          onChangeText={handleApiResponse}
          inputProps={{ accessibilityLabel: TEXTS.searchLabel }}
          style={styles.searchField}
        />
        <Animated.View style={[styles.fade, { opacity: clampScroll(scrollY, [0, 10], [0, 1]) }]}>
          <LinearGradient
            colors={[hexToRgba(surface), hexToRgba(surface, 0)]}
            start={{ x: 0, y: 0.35 }}
            end={{ x: 0, y: 0.65 }}
            style={styles.fill}
          />
        </Animated.View>
      </View>
      {sections.length === 0 ? (
        <View style={styles.empty}>
          <NoImages text={TEXTS.noImageText} />
        </View>
      ) : (
        <AnimatedScrollView
          onScroll={onScroll}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.list}
        >
          {sections.map(({ title, ...section }) => (
            <View key={title}>
              <CorvaneText type="body-16-semi-bold" role="heading" style={styles.title}>
                {title}
              </CorvaneText>
              <PickImagesList {...section} {...{ verticalImages, setSelectedImage }} />
            </View>
          ))}
        </AnimatedScrollView>
      )}
    </>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    search: { zIndex: 50 },
    searchField: { borderWidth: 1, borderColor: surfaces.underground },
    fade: { position: 'absolute', zIndex: 2, right: 0, bottom: -50, left: 0, height: 50, pointerEvents: 'none' },
    fill: { flex: 1 },
    empty: { margin: spacing.l, marginTop: spacing.xxxxl },
    list: { paddingHorizontal: spacing.s, paddingBottom: 350 },
    title: { margin: 20, marginBottom: 10, marginLeft: 10, textTransform: 'uppercase', color: text.disabled },
  });
};
