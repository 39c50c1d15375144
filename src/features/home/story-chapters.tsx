import type { Story } from '@corvane/contract/story';
import { LinearGradient } from 'expo-linear-gradient';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { hexToRgba } from '@/foundation/color-functions';
import { screenWidth } from '@/foundation/constants';
import { getChapterProgressPercentage } from '@/store/stories/story-progress';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { ChapterCard } from '@/ui/chapter/chapter-card';
import { useStyles } from '@/ui/use-styles';

import { arrangeChapters } from './chapter-row';
import { enterChapter } from './enter-chapter';
import { HOME_SCENE_STORIES_HORIZONTAL_SPACING } from './home-spacing';
import { SectionRow } from './sections/section-row';
import { SMALL_CHAPTER_CARD_TEXTS } from './small-chapter-card';

const CARD_WIDTH = (screenWidth - 2 * spacing.m) * 0.5 - 5;
export const CARD_HEIGHT = CARD_WIDTH * 1.77;

/** A story's chapters as cards, those still to read first. */
export function StoryChapters({ story }: { story: Story }) {
  const { chapters, my_progress } = story;
  const entries = useMemo(() => arrangeChapters({ chapters, my_progress }), [chapters, my_progress]);
  return (
    <SectionRow
      items={entries}
      shownFirst={3}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.row}
      renderItem={({ chapter, isCompleted, startsFinishedGroup }) => (
        <View style={styles.entry}>
          {startsFinishedGroup && <Separator />}
          <ChapterCard
            chapter={chapter}
            width={CARD_WIDTH}
            height={CARD_HEIGHT}
            completed={isCompleted}
            progressPercentage={getChapterProgressPercentage({ story, chapter })}
            onPress={() => enterChapter(story, chapter)}
            {...SMALL_CHAPTER_CARD_TEXTS}
          />
        </View>
      )}
    />
  );
}

function Separator() {
  const { colorScheme } = useStyles();
  const color = commonColor[colorScheme].text.disabled;
  const clear = hexToRgba(color, 0);
  return <LinearGradient colors={[clear, color, clear]} style={styles.separator} />;
}

const styles = StyleSheet.create({
  row: { minHeight: CARD_HEIGHT, gap: spacing.m, paddingHorizontal: HOME_SCENE_STORIES_HORIZONTAL_SPACING },
  entry: { flexDirection: 'row', gap: spacing.m },
  separator: { width: 1, height: CARD_HEIGHT },
});
