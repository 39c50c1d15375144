/*
 * Lays out topic cards in centred rows of at most two and hands the same cardSize to each.
 */
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/theme/spacing';

import { TopicCard, type TopicCardProps } from './topic-card';

type TopicCardsProps = { cardSize: number; topics: Omit<TopicCardProps, 'cardSize'>[] };

/** In rows of two. */
export function TopicCards({ cardSize, topics }: TopicCardsProps) {
  // Each even index opens a row: five topics give rows of 2, 2 and 1, and no topics give none. A
  // row is never empty, so row[0] can serve for its key.
  const rows = topics.flatMap((_topic, index) => (index % 2 === 0 ? [topics.slice(index, index + 2)] : []));
  return (
    <View style={styles.rows}>
      {rows.map((row) => (
        <View key={row[0].topicId} style={styles.row}>
          {row.map((topic) => (
            <TopicCard key={topic.topicId} cardSize={cardSize} {...topic} />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { marginTop: spacing.m, alignItems: 'center' },
  row: { width: '100%', flexDirection: 'row', justifyContent: 'center', gap: spacing.xl, marginBottom: spacing.xl },
});
