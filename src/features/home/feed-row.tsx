import { screenWidth } from '@/foundation/constants';
import type { HomeSection } from '@/store/stories/home-sections';
import { RowInTurn } from '@/ui/scroll/row-in-turn';

import { HomeSectionView } from './home-section-view';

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

export const FeedRow = ({ section }: { section: HomeSection }) => (
  <RowInTurn id={section.id} height={(HEIGHTS[section.type ?? ''] ?? 0) * screenWidth}>
    <HomeSectionView section={section} />
  </RowInTurn>
);
