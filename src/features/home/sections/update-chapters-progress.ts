import type { Story } from '@corvane/contract/story';
import { useIsFocused } from 'expo-router';
import { useMemo, useState } from 'react';

import { useAppSelector } from '@/store/hooks';
import { isStoryCompleted } from '@/store/stories/story-progress';
import { selectAllStories } from '@/store/stories/story-selectors';

type ChaptersSection = { label?: string; title?: string; objects: Story[] };

/** The section with what has been read since it came. It only changes while the reader is on the main screen. */
export function useUpdateChaptersProgress<Section extends ChaptersSection>(section: Section) {
  const stories = useAppSelector(selectAllStories);
  const isFocused = useIsFocused();
  const [held, setHeld] = useState({ section, stories });
  if (isFocused && (held.section !== section || held.stories !== stories)) setHeld({ section, stories });
  const updatedSection = useMemo(() => updateChaptersProgress(held.section, held.stories), [held]);
  return { updatedSection };
}

/** Finished stories leave the section, and those begun elsewhere join it. */
export function updateChaptersProgress<Section extends ChaptersSection>(section: Section, stored: Story[]): Section {
  const storedById = new Map(stored.map((story) => [story.id, story]));
  const shownIds = new Set(section.objects.map(({ id }) => id));
  const updated = section.objects.flatMap((story) => {
    const current = storedById.get(story.id);
    const my_progress = current?.my_progress?.chapters ? current.my_progress : story.my_progress;
    const isFinished = (current && isStoryCompleted(current)) || my_progress?.completed;
    return isFinished ? [] : [{ ...story, my_progress }];
  });
  const begunElsewhere = stored.filter((story) => !shownIds.has(story.id) && isInProgress(story));
  // A page shows a chapter, so a story without any has none.
  return { ...section, objects: [...updated, ...begunElsewhere].filter(({ chapters }) => chapters.length > 0) };
}

export const isInProgress = ({ my_progress }: Story) => Boolean(my_progress) && !my_progress?.completed;
