import type { Story } from '@corvane/contract/story';

import { noteFeedMotion } from '@/ui/scroll/feed-rest';
import { RowInTurn } from '@/ui/scroll/row-in-turn';

import { HomeSceneSingleStoryItem, SINGLE_STORY_ITEM_HEIGHT } from './home-scene-single-story-item';

/** Props of a list of whole stories. They keep it gliding, however long it is. */
export const STORY_ROWS = {
  renderItem: ({ item: { id } }: { item: Story }) => (
    <RowInTurn id={id} height={SINGLE_STORY_ITEM_HEIGHT}>
      <HomeSceneSingleStoryItem storyId={id} />
    </RowInTurn>
  ),
  keyExtractor: ({ id }: Story) => String(id),
  onScroll: noteFeedMotion,
  showsVerticalScrollIndicator: false,
};
