import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChapterFinishScene } from '@/features/story/finish/chapter-finish-scene';
import { StoryContext, useStoryContext } from '@/features/story/story-context';
import { useClosePage } from '@/ui/use-close-page';

/** The end of a chapter that nobody has read. */
export function TestChapterFinishScenePage() {
  const noStory = useStoryContext();
  const { closePage } = useClosePage();
  const story = useMemo(() => ({ ...noStory, moveToNextScene: closePage, closePage }), [noStory, closePage]);
  return (
    <View testID="bv.TestChapterFinishScenePage" style={styles.page}>
      <StoryContext value={story}>
        <ChapterFinishScene />
      </StoryContext>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
