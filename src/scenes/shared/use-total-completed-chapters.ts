import type { Story } from '@corvane/contract/story';
import { useMemo } from 'react';

import { getStorageValue } from '@/foundation/storage/storage';
import { useAppSelector } from '@/store/hooks';
import { isDevAccount } from '@/store/session/is-dev-account';
import { selectAllStories } from '@/store/stories/story-selectors';

/** Over all stories. Developers may set a number of their own on the device. */
export function useTotalCompletedChapters() {
  const stories = useAppSelector(selectAllStories);
  const count = useMemo(() => stories.reduce((total, story) => total + countCompletedChapters(story), 0), [stories]);
  return (isDevAccount() ? getStorageValue('total_completed_chapters_mock') : undefined) ?? count;
}

const countCompletedChapters = ({ my_progress }: Story) =>
  Object.values(my_progress?.chapters ?? {}).filter(({ completed }) => completed).length;
