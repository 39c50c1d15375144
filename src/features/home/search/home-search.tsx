import { useLiveMessage } from '@corvane/platform/use-live-message';
import { dismissKeyboard } from '@corvane/platform/keyboard';
import { FlashList, type FlashListRef, type ListRenderItem } from '@shopify/flash-list';
import type { Story } from '@corvane/contract/story';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { HOME_TEXTS } from '@/texts/pages/home';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useBackHandler } from '@/ui/use-back-handler';
import { useStyles } from '@/ui/use-styles';

import { noteFeedMotion } from '../feed-rest';
import { HomeSceneSingleStoryItem } from '../home-scene-single-story-item';
import { HomeSearchBar, SEARCH_BAR_HEIGHT } from './home-search-bar';
import { SearchNotFound } from './search-not-found';
import { SearchStart } from './search-start';
import { useStorySearch } from './use-story-search';

/** Covers the feed with a search field and its results. */
export function HomeSearch({ isTabFocused, onClose }: { isTabFocused: boolean; onClose: () => void }) {
  const { styles } = useStyles(createStyleSheet);
  const search = useStorySearch();
  const list = useRef<FlashListRef<Story>>(null);
  // Other results begin at the top. A further page leaves the first one as it is.
  const firstResult = search.results.at(0);
  useLayoutEffect(() => list.current?.scrollToTop({ animated: false }), [firstResult]);

  function close() {
    dismissKeyboard();
    onClose();
  }
  useBackHandler(close, undefined, !isTabFocused);

  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.layer}>
      {search.results.length > 0 ? (
        <FlashList
          ref={list}
          maintainVisibleContentPosition={{ disabled: true }}
          data={search.results}
          renderItem={renderResult}
          keyExtractor={getKey}
          showsVerticalScrollIndicator={false}
          onScroll={noteFeedMotion}
          keyboardShouldPersistTaps="handled"
          onScrollBeginDrag={search.onScrollGesture}
          onMomentumScrollBegin={search.onScrollGesture}
          onEndReached={search.onEndReached}
          onEndReachedThreshold={0.2}
          contentContainerStyle={styles.results}
          ListFooterComponent={search.isLoadingMore ? <Note>{HOME_TEXTS.search.loadingMore}</Note> : null}
        />
      ) : (
        <View style={styles.results}>
          <NoResults {...search} />
        </View>
      )}
      <HomeSearchBar query={search.query} onChangeQuery={search.changeQuery} onClose={close} />
    </Animated.View>
  );
}

function NoResults({ isLongEnough, isSearching }: { isLongEnough: boolean; isSearching: boolean }) {
  if (!isLongEnough) return <SearchStart />;
  return isSearching ? <Note>{HOME_TEXTS.search.searching}</Note> : <SearchNotFound />;
}

function Note({ children }: { children: string }) {
  const { styles } = useStyles(createStyleSheet);
  const live = useLiveMessage(children, 'status');
  return (
    <CorvaneText {...live} type="body-16-regular" style={styles.note}>
      {children}
    </CorvaneText>
  );
}

const renderResult: ListRenderItem<Story> = ({ item }) => <HomeSceneSingleStoryItem key={item.id} storyId={item.id} />;
const getKey = ({ id }: Story) => String(id);

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: surfaces.surface },
    results: { paddingTop: insets.top + SEARCH_BAR_HEIGHT + spacing.xl, paddingBottom: insets.bottom + 116 },
    note: { textAlign: 'center', color: text.secondary },
  });
};
