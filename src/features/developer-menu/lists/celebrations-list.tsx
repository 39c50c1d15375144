/*
 * Lists buttons that set off streak and reward scenes by hand. The hook builds the rows once per
 * mounted component, and a press either opens a page with sample props, starts the consuming of
 * queues, or reports a reached goal for a chosen streak length. The rows live apart from the page,
 * so another screen can show them too.
 */
import { useState } from 'react';

import { CONSUMING_QUEUES_CONTROLLER } from '@/features/streak/consuming-queues-controller';
import { onGoalReached } from '@/features/streak/goal-reached';
import { pickOne } from '@/foundation/pick-one';
import {
  navigateToDeveloperMenuUnlockCharacterPage,
  navigateToDeveloperMenuVoteNextStoryWinnerPage,
  navigateToFreezePage,
} from '@/navigation/page-openers';
import { PAGES_STRINGS } from '@/texts/pages-strings';

import { DeveloperListPage } from '../kit/developer-list-page';
import type { DeveloperMenuItem } from '../kit/developer-menu-item';

/** What follows a reached goal, without a chapter before it. */
export const DeveloperMenuCelebrationsPage = () => (
  <DeveloperListPage
    pageName="bv.DeveloperMenuCelebrationsPage"
    title={PAGES_STRINGS['bv.DeveloperMenuPage'].celebrations}
    items={useDeveloperMenuCelebrations().developerItems}
    keyPrefix="developer-menu-celebrations-"
    subtitles="shown-with-gap"
  />
);

/**
 * React calls listItems on the first render only, so the rows keep their identity on later
 * renders.
 */
export const useDeveloperMenuCelebrations = () => ({ developerItems: useState(listItems)[0] });

/** The first day, the days that earn freezes, in the first month and later ones, and ordinary days around them. */
const STREAKS = [1, 2, 5, 6, 7, 13, 14, 30, 31, 33, 37, 44, 60, 61];

/**
 * The fixed rows come first, then one row per entry of STREAKS, in that order.
 */
const listItems = (): DeveloperMenuItem[] => [
  {
    title: 'Consume all',
    emoji: '🍻',
    // Names the queues to consume; others are not asked for.
    action: () => CONSUMING_QUEUES_CONTROLLER.consume(['streak-challenge', 'celebrations']),
  },
  {
    title: 'See Freeze Page (frozen)',
    emoji: '🥶',
    // The props are fixed samples and not read from the store, so the press needs no real streak
    // or freezes.
    action: () =>
      void navigateToFreezePage({ props: { type: 'frozen', freezesLeft: 5, previousStreak: 3, daysLost: 1 } }),
  },
  {
    title: 'See Freeze Page (completed)',
    emoji: '🥶',
    // The same page in its other type, with 16 lost days against a previous streak of 15.
    action: () =>
      void navigateToFreezePage({ props: { type: 'completed', freezesLeft: 2, previousStreak: 15, daysLost: 16 } }),
  },
  {
    title: 'Trigger Character Unlocked scene',
    emoji: '🎖',
    // The void drops the call's result, so the action returns nothing, as its type says.
    action: () => void navigateToDeveloperMenuUnlockCharacterPage(),
  },
  {
    title: 'Trigger Vote Next Story Winner scene',
    emoji: '🎖',
    action: () => void navigateToDeveloperMenuVoteNextStoryWinnerPage(),
  },
  ...STREAKS.map((streak) => ({
    title: `Enqueue achieve ${streak}-Day Streak`,
    emoji: '🔥',
    // The number is picked on the press and not when the list is built, so two presses of one row
    // can pass different ones of 60, 61 and 62. The row for 7 is titled "Enqueue achieve 7-Day
    // Streak" and passes 7 as the streak.
    action: () => onGoalReached(streak, pickOne([60, 61, 62]), 0),
  })),
];
