import { type ReactNode, type RefObject, useState } from 'react';
import { StyleSheet, type TextInputInstance, TouchableOpacity, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { CaretLeftThickOutlinedSvg, CloseSvg, SearchThickSvg } from '@/artwork/drawings';
import { pickName, StorySearchField } from '@/features/home/search/story-search-field';
import { SEARCH_INPUT_HEIGHT } from '@/foundation/constants';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { HOME_TEXTS } from '@/texts/pages/home';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { HitArea } from '@/ui/buttons/hit-area';
import { CorvaneText } from '@/ui/corvane-text';
import { OUT_OF_REACH } from '@/ui/out-of-reach';
import { useStyles } from '@/ui/use-styles';

type AllStoriesHeaderProps = {
  searchQuery: string;
  isSearchVisible: boolean;
  /** From 0, the title, to 1, the search field. */
  searchAnimation: SharedValue<number>;
  searchInputRef: RefObject<TextInputInstance | null>;
  onSearch: (text: string) => void;
  onSearchPress: () => void;
  onClose: () => void;
};

/** Under the status bar. */
export const ALL_STORIES_HEADER_HEIGHT = 60;
/** How far a layer moves while it fades. */
const SHIFT = 30;

/** The page's title, or a search field in its place. */
export function AllStoriesHeader({
  searchQuery,
  isSearchVisible,
  searchAnimation,
  searchInputRef,
  onSearch,
  onSearchPress,
  onClose,
}: AllStoriesHeaderProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { primary } = commonColor[colorScheme].text;
  const [placeholder] = useState(pickName);
  const [openings, setOpenings] = useState(0);
  const titleStyle = useAnimatedStyle(() => ({
    opacity: 1 - searchAnimation.value,
    transform: [{ translateY: -SHIFT * searchAnimation.value }],
  }));
  const searchStyle = useAnimatedStyle(() => ({
    opacity: searchAnimation.value,
    transform: [{ translateY: SHIFT * (1 - searchAnimation.value) }],
  }));

  function openSearch() {
    setOpenings((count) => count + 1);
    onSearchPress();
  }

  return (
    <View style={styles.header}>
      <Animated.View {...(isSearchVisible && OUT_OF_REACH)} style={[styles.layer, titleStyle]}>
        <HeaderButton label={ACTIONS_STRINGS.close} onPress={onClose}>
          <CloseSvg width={24} height={24} fill={primary} />
        </HeaderButton>
        <CorvaneText
          type="heading-28-extra-bold"
          role="heading"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.title}
        >
          {COMMON_STRINGS.allStories}
        </CorvaneText>
        <HeaderButton label={HOME_TEXTS.search.open} onPress={openSearch}>
          <SearchThickSvg width={24} height={24} fill={primary} />
        </HeaderButton>
      </Animated.View>
      <Animated.View {...(!isSearchVisible && OUT_OF_REACH)} style={[styles.layer, searchStyle]}>
        <HeaderButton label={HOME_TEXTS.search.close} onPress={onClose}>
          <CaretLeftThickOutlinedSvg width={24} height={24} fill={primary} />
        </HeaderButton>
        <StorySearchField
          key={openings} // a field that the page has emptied would keep its clear button
          query={searchQuery}
          onChangeQuery={onSearch}
          placeholder={placeholder}
          inputRef={searchInputRef}
          style={styles.input}
        />
      </Animated.View>
    </View>
  );
}

type HeaderButtonProps = { label: string; onPress: () => void; children: ReactNode };

const HeaderButton = ({ label, onPress, children }: HeaderButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    activeOpacity={0.7}
    hitSlop={10}
    onPress={onPress}
  >
    <HitArea slop={10} />
    {children}
  </TouchableOpacity>
);

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    header: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      height: insets.top + ALL_STORIES_HEADER_HEIGHT,
      backgroundColor: surfaces.background,
    },
    layer: {
      position: 'absolute',
      top: insets.top,
      left: 0,
      right: 0,
      height: ALL_STORIES_HEADER_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.m,
      paddingHorizontal: spacing.xxl,
    },
    title: { flex: 1, textAlign: 'center', color: text.primary },
    input: { height: SEARCH_INPUT_HEIGHT },
  });
};
