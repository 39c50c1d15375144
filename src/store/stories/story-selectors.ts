import type { Collection, Story } from '@corvane/contract/story';
import { createSelector } from '@reduxjs/toolkit';

import type { StoreState } from '../store-state';
import type { AnnouncedStory } from './home-sections';

/** Stands for a story that isn't stored; its id tells it from real content. */
export const EMPTY_STORY: Story = {
  id: -1,
  title: '',
  image_url: '',
  location: '',
  time_period: '',
  description_html: '',
  subtitle: '',
  main_character: {
    id: -1,
    name: '',
    image_url: '',
    card_image_url: '',
    card_image_blurhash: '',
    background_image_url: '',
    no_background_image_url: '',
    name_image_url: '',
    long_description: '',
    short_description: '',
    time_period: '',
    location: '',
  },
  my_rating: { rating: 0 },
  chapters: [],
  my_progress: { completed: false, completed_at: '', last_read: '', chapters: null },
};

type Id = number | undefined;

export const selectStoryById =
  (storyId: Id) =>
  ({ stories }: StoreState): Story =>
    (storyId && stories.stories[storyId]) || EMPTY_STORY;

export const selectUpcomingStoryById =
  (upcomingStoryId: Id) =>
  ({ stories }: StoreState): AnnouncedStory =>
    (upcomingStoryId && stories.upcomingStories[upcomingStoryId]) || EMPTY_STORY;

export const selectCollectionById =
  (collectionId: Id) =>
  ({ stories }: StoreState): Collection | undefined =>
    collectionId ? stories.collections[collectionId] : undefined;

/** In ascending order of their ids, as the keys of a record come. */
export const selectAllStories = createSelector([({ stories }: StoreState) => stories.stories], (stories) =>
  Object.values(stories),
);

export const selectFewStories = createSelector([selectAllStories], (stories) => stories.slice(0, 3));
