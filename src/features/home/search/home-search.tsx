import { dismissKeyboard } from '@corvane/platform/keyboard';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { useBackHandler } from '@/ui/use-back-handler';
import { useStyles } from '@/ui/use-styles';

import { HomeSearchBar, SEARCH_BAR_HEIGHT } from './home-search-bar';
import { SearchNotFound } from './search-not-found';
import { SearchResults } from './search-results';
import { useStorySearch } from './use-story-search';

/** Covers the feed with a search field and its results. */
export function HomeSearch({ isTabFocused, onClose }: { isTabFocused: boolean; onClose: () => void }) {
  const { styles } = useStyles(createStyleSheet);
  const search = useStorySearch('home');

  function close() {
    dismissKeyboard();
    onClose();
  }
  useBackHandler(close, undefined, !isTabFocused);

  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.layer}>
      <SearchResults search={search} notFound={<SearchNotFound />} contentStyle={styles.results} />
      <HomeSearchBar query={search.query} onChangeQuery={search.handleSearch} onClose={close} />
    </Animated.View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { surfaces } = commonColor[colorScheme];
  return StyleSheet.create({
    layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: surfaces.surface },
    results: { paddingTop: insets.top + SEARCH_BAR_HEIGHT + spacing.xl, paddingBottom: insets.bottom + 116 },
  });
};
