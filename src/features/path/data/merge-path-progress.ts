import type { PathProgress, PathStoryProgress } from '@corvane/contract/path';
import type { Story } from '@corvane/contract/story';

import { deepCompare } from '@/foundation/deep-compare';

type Merge = {
  own: PathProgress;
  /** The store's, which every finished chapter and won battle moves on. */
  stored: PathProgress;
  stories: Story[];
  isFocused: boolean;
};

/**
 * The page's progress with what was done elsewhere since it came. That the path was started or completed shows only
 * while the page is in focus. Without a difference this is the page's own object.
 */
export function mergePathProgress({ own, stored, stories, isFocused }: Merge): PathProgress {
  const merged = {
    ...own,
    started: isFocused ? stored.started : own.started,
    completed: isFocused ? stored.completed : own.completed,
    completed_chapters: stored.completed_chapters,
    completed_stories: stored.completed_stories,
    stories: { ...own.stories },
  };
  for (const [id, record] of Object.entries(stored.stories)) {
    const story = stories.find((candidate) => String(candidate.id) === id);
    const isRead = Boolean(own.stories[id]?.completed_chapters) || record.completed || isWholeStoryRead(record, story);
    merged.stories[id] = { ...record, completed_chapters: record.completed_chapters && isRead };
  }
  return deepCompare(own, merged) ? own : merged;
}

/** The store knows only the chapters that were begun, and calls a story read once those are done. */
const isWholeStoryRead = ({ chapters }: PathStoryProgress, story: Story | undefined) =>
  story !== undefined && story.chapters.every(({ id }) => chapters[id]?.completed);
