import type { Chapter } from '@corvane/contract/story';
import { createSnapRow, SNAP_START } from '@corvane/core-components/utilities/scroll-snap';
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { isChapterCompleted } from '@/store/stories/story-progress';
import { spacing } from '@/theme/spacing';

import { useStoryContext } from '../story-context';
import { CARD_HEIGHT, CARD_LEDGE, CARD_WIDTH, ChapterProgressCard } from './chapter-progress-card';

const GAP = spacing.xl;
const SNAP_STEP = CARD_WIDTH + GAP;
const GLIDE_DELAY_MS = 2000;

/** The chapters of the story, which glide on to the next one. */
export function ChapterProgressCarousel() {
  const { story, chapters, currentChapter } = useStoryContext();
  const list = useRef<FlatList<Chapter>>(null);
  const [mountedAt] = useState(Date.now);

  const currentIndex = chapters.findIndex(({ id }) => id === currentChapter.id);
  const isCompleted = isChapterCompleted({ story, chapterId: currentChapter.id });
  const isGliding = currentIndex >= 0 && isCompleted && currentIndex + 1 < chapters.length;
  useEffect(() => {
    if (!isGliding) return undefined;
    const glide = () => list.current?.scrollToOffset({ offset: SNAP_STEP * (currentIndex + 1), animated: true });
    const timer = setTimeout(glide, Math.max(0, GLIDE_DELAY_MS - (Date.now() - mountedAt)));
    return () => clearTimeout(timer);
  }, [isGliding, currentIndex, mountedAt]);

  return (
    <FlatList
      ref={list}
      horizontal
      data={chapters}
      extraData={story.my_progress}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <View style={[styles.item, SNAP_START]}>
          <ChapterProgressCard chapter={item} isCurrent={item.id === currentChapter.id} />
        </View>
      )}
      getItemLayout={(_data, index) => ({ length: SNAP_STEP, offset: SNAP_STEP * index, index })}
      initialScrollIndex={Math.max(currentIndex, 0)}
      pagingEnabled
      snapToInterval={SNAP_STEP}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      style={[styles.list, SNAP_ROW]}
      contentContainerStyle={styles.content}
    />
  );
}

const SNAP_ROW = createSnapRow(spacing.xxxl);

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  content: { gap: GAP, paddingLeft: spacing.xxxl, paddingRight: spacing.xxxxl * 2 + 4 },
  item: { width: CARD_WIDTH, height: CARD_HEIGHT + CARD_LEDGE },
});
