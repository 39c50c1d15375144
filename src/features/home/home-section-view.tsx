import { memo } from 'react';

import type { HomeSection } from '@/store/stories/home-sections';

import { ChaptersGamifiedCarousel } from './sections/chapters-gamified-carousel';
import { CollectionStoriesCarousel } from './sections/collection-stories-carousel';
import { HomeSceneCollectionItem } from './sections/home-scene-collection-item';
import { HomeSceneStoriesItem } from './sections/home-scene-stories-item';
import { HomeSceneUpcomingStoriesItem } from './sections/home-scene-upcoming-stories-item';
import { PathsCarousel } from './sections/paths-carousel';
import { StoriesAnimatedCarousel } from './sections/stories-animated-carousel';
import { VotePromptTile } from './sections/vote-prompt-tile';
import { VoteResultTile } from './sections/vote-result-tile';

/** One row of the feed. A later server may send types that this version can't draw: they take no room. */
export const HomeSectionView = memo(function HomeSectionView({ section }: { section: HomeSection }) {
  if (section.id === undefined) return null;
  switch (section.type) {
    case 'chapters-large':
      return <ChaptersGamifiedCarousel section={section} />;
    case 'stories-large':
      return <StoriesAnimatedCarousel section={section} />;
    case 'stories-small':
      return <HomeSceneStoriesItem section={section} />;
    case 'upcoming-stories-small':
      return <HomeSceneUpcomingStoriesItem section={section} />;
    case 'collections-large':
      return <CollectionStoriesCarousel section={section} />;
    case 'collections-small':
      return <HomeSceneCollectionItem section={section} />;
    case 'upcoming-story-vote-start-small':
      return <VotePromptTile item={section} />;
    case 'upcoming-story-vote-results-small':
      return <VoteResultTile item={section} />;
    case 'paths-large':
      return <PathsCarousel section={section} />;
    default:
      return null;
  }
});
