import type { Story } from '@corvane/contract/story';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/theme/spacing';

import { SectionHeading } from './section-heading';
import { StoryTilesRow } from './story-tiles-row';

type HomeSceneStoriesItemProps = { section: { title?: string; objects: Story[] } };

export function HomeSceneStoriesItem({ section: { title, objects } }: HomeSceneStoriesItemProps) {
  if (objects.length === 0) return null;
  return (
    <View style={styles.section}>
      <SectionHeading title={title} />
      <StoryTilesRow stories={objects} />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: spacing.s, marginVertical: spacing.xxxl } });
