import type { Chapter, Story } from '@corvane/contract/story';
import { StyleSheet } from 'react-native';

import { getChapterProgressPercentage, isChapterCompleted } from '@/store/stories/story-progress';
import { spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { ChapterCard } from '@/ui/chapter/chapter-card';
import { CHAPTER_CARD_SIZE_HEIGHT, CHAPTER_CARD_SIZE_WIDTH } from '@/ui/chapter/chapter-card-size';

type StoryChapterRowProps = { story: Story; chapter: Chapter; onPress: () => void };

export const StoryChapterRow = ({ story, chapter, onPress }: StoryChapterRowProps) => (
  <PressableScale accessibilityLabel={chapter.title} onPress={onPress} useGestureHandler style={styles.row}>
    <ChapterCard
      chapter={chapter}
      width={CHAPTER_CARD_SIZE_WIDTH}
      height={CHAPTER_CARD_SIZE_HEIGHT}
      completed={isChapterCompleted({ story, chapterId: chapter.id })}
      progressPercentage={getChapterProgressPercentage({ story, chapter })}
    />
  </PressableScale>
);

const styles = StyleSheet.create({
  row: { height: CHAPTER_CARD_SIZE_HEIGHT + spacing.l, alignItems: 'center', justifyContent: 'center' },
});
