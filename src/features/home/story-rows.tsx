import type { Story } from '@corvane/contract/story';

import { noteFeedMotion } from './feed-rest';
import { HomeSceneSingleStoryItem } from './home-scene-single-story-item';

/** Props of a list of whole stories. They keep it gliding, however long it is. */
export const STORY_ROWS = {
  renderItem: ({ item: { id } }: { item: Story }) => <HomeSceneSingleStoryItem key={id} storyId={id} />,
  keyExtractor: ({ id }: Story) => String(id),
  onScroll: noteFeedMotion,
  showsVerticalScrollIndicator: false,
};
