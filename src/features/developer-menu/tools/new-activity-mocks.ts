/*
 * Lets a developer pretend that the two activity feeds have news, or stop pretending. The mocks
 * live as texts in the key-value storage, and the hooks subscribe to it, so a component using them
 * follows a change made elsewhere. The menu rows read through the same hook and write through its
 * setters.
 */
import { useSyncExternalStore } from 'react';

import { getStorageValue, setStorageValue, subscribeToStorage } from '@/foundation/storage/storage';

import type { DeveloperMenuItem } from '../kit/developer-menu-item';
import { nextOfCycle } from '../kit/next-of-cycle';

const MOCKED_VALUES = {
  'following-new-activities': 'has_following_new_activities_mock',
  'recommended-new-activities': 'has_recommended_new_activities_mock',
} as const;

/** Whether the two feeds pretend to have something new; nothing where they don't pretend. */
export const useMockedValues = () => ({
  followingNewActivities: useMock('following-new-activities'),
  recommendedNewActivities: useMock('recommended-new-activities'),
  // Called without a value, a setter removes the pretence for its feed.
  setFollowingNewActivities: (value?: boolean) => setMock('following-new-activities', value),
  setRecommendedNewActivities: (value?: boolean) => setMock('recommended-new-activities', value),
});

export function useDeveloperMenuNewActivitiesResponse(): { developerItems: DeveloperMenuItem[] } {
  const mocks = useMockedValues();
  // The title prints the value as it is, so a feed without a mock reads "undefined".
  const createRow = (tab: string, value: boolean | undefined, setValue: (value?: boolean) => void) => ({
    title: `${tab} Tab New Activities: ${value}`,
    emoji: '🆕',
    action: () => setValue(nextOfCycle([true, false], value)),
  });
  return {
    developerItems: [
      createRow('Following', mocks.followingNewActivities, mocks.setFollowingNewActivities),
      createRow('Recommended', mocks.recommendedNewActivities, mocks.setRecommendedNewActivities),
    ],
  };
}

/**
 * Undefined is passed on as it is, while false becomes the text "false". That keeps "pretend there
 * is nothing new" apart from "don't pretend".
 */
const setMock = (name: keyof typeof MOCKED_VALUES, value?: boolean) =>
  setStorageValue(MOCKED_VALUES[name], value === undefined ? undefined : JSON.stringify(value));

function useMock(name: keyof typeof MOCKED_VALUES) {
  // The snapshot is the raw text; React compares snapshots by identity, so an unchanged text
  // causes no new render.
  const text = useSyncExternalStore(subscribeToStorage, () => getStorageValue(MOCKED_VALUES[name]));
  // A stored text other than "true" reads as false.
  return text === undefined ? undefined : text === 'true';
}
