import type { StoryScene } from '@/scenes/shared/story-scene';

export type StoryPageProps = {
  storyId: number;
  /** Goes straight into that chapter. */
  chapterId?: number;
  /** Where the slides start whenever a chapter is continued; 0 counts as absent. */
  initialSlideIndex?: number;
  /** Shown in place of the story info. */
  scene?: StoryScene;
  isUpcomingStory?: boolean;
  isFromOnboarding?: boolean;
  onFetchStoryRequestFailure?: () => void;
  onPageClose?: () => void;
  /** Sent along by some openers, and not read. */
  story?: object;
  comingFromNotification?: boolean;
  componentName?: string;
  openShare?: boolean;
};

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.StoryPage': StoryPageProps;
  }
}
