import type { Chapter, Story } from '@corvane/contract/story';

type StoryWithProgress = Pick<Story, 'chapters' | 'my_progress'>;
type ChapterPlace = { story: StoryWithProgress; chapter: Chapter };

const getChapterProgress = ({ my_progress }: StoryWithProgress, chapterId: number) =>
  my_progress?.chapters?.[chapterId];

export const isStoryCompleted = ({ my_progress }: StoryWithProgress) => my_progress?.completed ?? false;

export const isChapterCompleted = ({ story, chapterId }: { story: StoryWithProgress; chapterId: number }) =>
  getChapterProgress(story, chapterId)?.completed === true;

/** How much of a started chapter was read, from 0 to 1. Nothing for one that wasn't started or is done. */
export function getChapterProgressPercentage({ story, chapter }: ChapterPlace) {
  const progress = getChapterProgress(story, chapter.id);
  if (!progress || progress.completed || progress.last_slide + 1 === 0) return undefined;
  return Math.min(1, Math.round(((progress.last_slide + 1) / (chapter.total_slides + 1)) * 100) / 100);
}

/** Only the boss battle is left. */
export const isUserInBossBattle = (story: StoryWithProgress) =>
  Boolean(story.my_progress?.chapters) &&
  !isStoryCompleted(story) &&
  story.chapters.some(
    ({ id, order }) =>
      isChapterCompleted({ story, chapterId: id }) && !story.chapters.some((other) => other.order > order),
  );

/** A list of its own, whatever came. */
export const normalizeStoriesSectionApiResponse = (stories: Story[] = []) => [...stories];

/** Some slide is a film. */
export const isCinematicOverhaul = ({ chapters }: Partial<Pick<Story, 'chapters'>>) =>
  (chapters ?? []).some(({ slides }) => slides?.some(({ type }) => type === 'video' || type === 'illustration-video'));

type ChapterStart =
  | { scene: 'chapter-introduction' | 'quizzes-intro' | 'boss-battle-intro'; slide?: undefined }
  | { scene: 'slides'; slide?: number };

/** Where the reader goes on in a chapter. A finished one begins again. */
export function getChapterSceneAndSlide({ story, chapter }: ChapterPlace): ChapterStart {
  const isEveryChapterDone = story.chapters.every(({ id }) => isChapterCompleted({ story, chapterId: id }));
  if (story.my_progress?.chapters && !isStoryCompleted(story) && isEveryChapterDone) {
    return { scene: 'boss-battle-intro' };
  }
  const progress = getChapterProgress(story, chapter.id);
  if (progress && !progress.completed) {
    if (progress.completed_slides) return { scene: 'quizzes-intro' };
    const { last_slide = -1 } = progress;
    if (last_slide >= 0 && last_slide < chapter.total_slides) return { scene: 'slides', slide: last_slide + 1 };
  }
  return { scene: chapter.introduction_video_url ? 'slides' : 'chapter-introduction' };
}
