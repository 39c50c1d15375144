import type { Chapter, Story } from '@corvane/contract/story';
import { dismissKeyboard } from '@corvane/platform/keyboard';

import { Analytics, Events } from '@/foundation/reports/analytics';
import { navigateToChapterUnavailableDrawerPage, navigateToStoryPage } from '@/navigation/navigation';
import { describeChapter } from '@/scenes/shared/describe-chapter';
import { isChapterCompleted, isCinematicOverhaul, isUserInBossBattle } from '@/store/stories/story-progress';

import { arrangeChapters } from './chapter-row';

/** Opens a chapter from a story's row of chapters, or says which one comes first. */
export function enterChapter(story: Story, chapter: Chapter) {
  dismissKeyboard(); // the row is also a search result
  const storyId = story.id;
  if (!story.my_progress || isUserInBossBattle(story)) return void navigateToStoryPage({ props: { storyId } });

  const isCompleted = isChapterCompleted({ story, chapterId: chapter.id });
  const currentChapter = arrangeChapters(story)[0].chapter;
  if (!isCompleted && chapter.id !== currentChapter.id) {
    return void navigateToChapterUnavailableDrawerPage({
      props: { story, currentChapter, chapter, isStoryInProgress: true },
    });
  }
  if (!isCompleted) logStart(story, chapter);
  return void navigateToStoryPage({ props: { storyId, chapterId: chapter.id } });
}

const logStart = (story: Story, chapter: Chapter) =>
  Analytics.logEvent(
    Events.story.startStory,
    {
      ...describeChapter({ story, currentChapter: chapter }),
      location: 'home-stories-chapter',
      isFirstTime: false,
      ...(isCinematicOverhaul(story) ? { type: 'cinematic-overhaul' } : {}),
    },
    ['amplitude'],
  );
