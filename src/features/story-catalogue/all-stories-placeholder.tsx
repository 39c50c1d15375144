import { StyleSheet, View } from 'react-native';

import { STORY_COVER_SIZE } from '@/features/home/home-spacing';
import { screenWidth } from '@/foundation/constants';
import { borderRadius, spacing } from '@/theme/spacing';
import { SkeletonContainer, SkeletonLine } from '@/ui/skeleton/skeleton';

const CHAPTER_WIDTH = (screenWidth - 2 * spacing.m) * 0.5;

/** What stands in place of the stories until they have come. */
export const AllStoriesPlaceholder = () => (
  <SkeletonContainer style={styles.page}>
    {[1, 2, 3].map((story) => (
      <View key={story} style={styles.story}>
        <View style={styles.header}>
          <SkeletonLine height={STORY_COVER_SIZE.height} style={styles.cover} noMargin />
          <View style={styles.texts}>
            <SkeletonLine height={30} style={styles.bar} />
            <SkeletonLine height={20} width={60} style={styles.bar} noMargin />
          </View>
        </View>
        <View style={styles.chapters}>
          {[1, 2, 3].map((chapter) => (
            <SkeletonLine key={chapter} height={CHAPTER_WIDTH * 1.77} style={styles.chapter} noMargin />
          ))}
        </View>
      </View>
    ))}
  </SkeletonContainer>
);

const bar = { borderRadius: borderRadius.medium };

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 140, overflow: 'hidden' },
  story: { gap: spacing.m, marginBottom: spacing.xxxl },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, paddingHorizontal: spacing.xxl },
  bar,
  cover: { ...bar, width: STORY_COVER_SIZE.width },
  texts: { flex: 1 },
  chapters: { flexDirection: 'row', gap: spacing.m, paddingHorizontal: spacing.xxl },
  chapter: { ...bar, width: CHAPTER_WIDTH },
});
