import { StyleSheet, View } from 'react-native';

import { screenWidth } from '@/foundation/constants';
import type { HomeSection } from '@/store/stories/home-sections';

import { SectionIdContext } from './feed-rest';
import { HomeSectionView } from './home-section-view';
import { useInTurn } from './in-turn';

/** About how high a section is, in screen widths: the list lays out its rows before they are drawn. */
const HEIGHTS: Record<string, number> = {
  'chapters-large': 1.66,
  'stories-large': 1.4,
  'paths-large': 1.4,
  'stories-small': 0.85,
  'upcoming-stories-small': 0.64,
  'collections-large': 1.75,
  'collections-small': 1.06,
  'upcoming-story-vote-start-small': 0.58,
  'upcoming-story-vote-results-small': 0.62,
};

/** A row of the feed. Rows are recycled: the section that one showed before is hidden until the next one is drawn. */
export function FeedRow({ section }: { section: HomeSection }) {
  const drawn = useInTurn(section);
  if (!drawn) return <View style={{ height: (HEIGHTS[section.type ?? ''] ?? 0) * screenWidth }} />;
  return (
    <View style={drawn.id !== section.id && styles.outdated}>
      {/* What belongs to one section must not stay behind in the next one. */}
      <SectionIdContext value={drawn.id}>
        <HomeSectionView section={drawn} />
      </SectionIdContext>
    </View>
  );
}

const styles = StyleSheet.create({ outdated: { opacity: 0 } });
