import type { Story } from '@corvane/contract/story';
import { createSnapRow, SNAP_CENTER } from '@corvane/core-components/utilities/scroll-snap';
import { LinearGradient } from 'expo-linear-gradient';
import { use, useLayoutEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { screenWidth } from '@/foundation/constants';
import { navigateToStoryPage } from '@/navigation/navigation';
import { isUserInBossBattle } from '@/store/stories/story-progress';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { SectionIdContext, useHasFeedRested } from '@/ui/scroll/feed-rest';
import { InTurn } from '@/ui/scroll/in-turn';

import { AnimatedCarouselBackground } from './animated-carousel-background';
import { AnimatedCarouselDotsProgress } from './animated-carousel-dots-progress';
import { CarouselHeader } from './carousel-header';
import { CarouselStoryCard } from './carousel-story-card';
import {
  getSnapOffsets,
  SNAP_INTERVAL,
  STORY_CARD_GAP,
  STORY_LIST_PADDING_LEFT,
  STORY_LIST_PADDING_RIGHT,
} from './stories-carousel-sizes';
import { StoryAnimatedCarouselBossBattle } from './story-animated-carousel-boss-battle';

type StoriesAnimatedCarouselProps = {
  section: { label?: string; title?: string; subtitle?: string; objects: Story[] };
};

const HEIGHT = 1.4 * screenWidth;
const SNAP_ROW = createSnapRow();

/** Cards that snap one by one over full-bleed pictures of their stories, which fade into one another. */
export function StoriesAnimatedCarousel({ section }: StoriesAnimatedCarouselProps) {
  const stories = section.objects;
  const count = stories.length;
  const isScrollable = count >= 2;
  const snapOffsets = useMemo(() => getSnapOffsets(count), [count]);
  const { list, scrollX, onScroll, currentStoryIndex } = useCarouselScroll(count);
  const shown = useHasFeedRested() ? stories : stories.slice(0, 2);
  const onStoryPress = (story: Story) => void navigateToStoryPage({ props: { storyId: story.id } });

  return (
    <View style={styles.block}>
      <AnimatedCarouselBackground listData={shown} scrollX={scrollX} snapOffsets={snapOffsets} height={HEIGHT} />
      <LinearGradient colors={['rgba(0, 0, 0, 0.8)', 'rgba(0, 0, 0, 0)']} style={styles.shade} />
      <CarouselHeader
        label={section.label}
        title={section.title || stories.at(currentStoryIndex)?.title}
        subtitle={section.subtitle}
      />
      <Animated.ScrollView
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        alwaysBounceHorizontal={isScrollable}
        onScroll={onScroll}
        scrollEventThrottle={16}
        snapToOffsets={snapOffsets}
        decelerationRate={0.9}
        style={[styles.list, isScrollable && SNAP_ROW]}
        contentContainerStyle={isScrollable ? styles.cards : styles.loneCard}
      >
        {shown.map((story, index) => {
          const Card = isUserInBossBattle(story) ? StoryAnimatedCarouselBossBattle : CarouselStoryCard;
          return (
            <View key={index} style={[styles.slot, SNAP_CENTER]}>
              <InTurn>
                <Card item={story} onPress={() => onStoryPress(story)} storiesLength={count} />
              </InTurn>
            </View>
          );
        })}
      </Animated.ScrollView>
      {isScrollable && <AnimatedCarouselDotsProgress dots={count} activeDotIndex={currentStoryIndex} />}
    </View>
  );
}

/** Follows the scrolling without the script thread, which only hears of a new card. */
function useCarouselScroll(count: number) {
  const sectionId = use(SectionIdContext);
  const list = useAnimatedRef<Animated.ScrollView>();
  const scrollX = useSharedValue(0);
  const [currentStoryIndex, setCurrentStoryIndex] = useState(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollX.value = contentOffset.x;
  });
  useAnimatedReaction(
    () => Math.max(0, Math.min(count - 1, Math.round(scrollX.value / SNAP_INTERVAL))),
    (index, previous) => {
      if (index !== previous) scheduleOnRN(setCurrentStoryIndex, index);
    },
  );
  useLayoutEffect(() => {
    if (scrollX.get() === 0) return;
    list.current?.scrollTo({ x: 0, animated: false });
    scrollX.set(0);
  }, [list, scrollX, sectionId]);
  return { list, scrollX, onScroll, currentStoryIndex };
}

const styles = StyleSheet.create({
  block: {
    width: screenWidth,
    height: HEIGHT,
    gap: spacing.m,
    backgroundColor: commonColor.light.surfaces.underground,
    overflow: 'hidden',
  },
  shade: { position: 'absolute', top: 0, left: 0, right: 0, height: 0.5 * screenWidth, pointerEvents: 'none' },
  list: { flexGrow: 0 },
  cards: {
    alignItems: 'flex-end',
    gap: STORY_CARD_GAP,
    paddingLeft: STORY_LIST_PADDING_LEFT,
    paddingRight: STORY_LIST_PADDING_RIGHT,
  },
  loneCard: { alignItems: 'flex-end', paddingHorizontal: spacing.xl, paddingBottom: spacing.l },
  slot: { justifyContent: 'flex-end' },
});
