import { clearServiceCalls, getServiceCalls } from '@corvane/platform/service-calls';
import { renderHook } from '@testing-library/react';

import { setOverlayController } from '@/foundation/controller-slots';
import * as openers from '@/navigation/page-openers';
import { fetchUserProgressFulfilled, postLogoutAction } from '@/store/profile/profile-actions';
import { store } from '@/store/store';

import {
  CELEBRATIONS_QUEUE_CONTROLLER,
  extractCelebrationsByType,
  useCelebrationsQueueController,
} from './celebrations-queue-controller';
import { CONSUMING_QUEUES_CONTROLLER } from './consuming-queues-controller';
import { onGoalReached } from './goal-reached';
import { STREAK_CELEBRATIONS_CONTROLLER } from './streak-celebrations-controller';

const showSnackbar = jest.fn();
const openCelebrations = jest.spyOn(openers, 'navigateToCelebrationPage');
const getProgress = () => store.getState().profile.userProgress;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  clearServiceCalls();
  store.dispatch(postLogoutAction());
  setOverlayController({ showSnackbar } as never);
});

test.each([
  { streak: 1, freezes: 0 },
  { streak: 3, freezes: 0 },
  { streak: 7, freezes: 1 },
  { streak: 37, freezes: 1 },
  { streak: 30, held: 4, freezes: 5 },
  { streak: 1, openDays: 2, freezes: 0, restored: 12 },
])('the goal of streak $streak grants freezes, and is celebrated once', async (goal) => {
  const { streak, held = 0, openDays = 0, freezes, restored = streak } = goal;
  const progress = { currentStreak: 0, previousStreak: 12, longestStreak: 12, dailyProgress: [] };
  store.dispatch(fetchUserProgressFulfilled({ ...progress, totalFreezes: held, freezeOpportunityDays: openDays }));
  onGoalReached(streak, 40, openDays, 'finish-chapter');
  expect(getProgress().totalFreezes).toBe(freezes);
  const levels = getServiceCalls('ad-network').map(({ values }) => values);
  expect(JSON.stringify(levels)).toContain(`"fb_level":"${streak}"`);

  const next = jest.fn();
  STREAK_CELEBRATIONS_CONTROLLER.consume(next);
  expect(next).not.toHaveBeenCalled();
  STREAK_CELEBRATIONS_CONTROLLER.consume(next);
  expect(next).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(0);
  expect(showSnackbar.mock.calls).toEqual([[{ type: 'goal-reached', goal: restored }]]);
});

test('nobody sees the celebration of an account that has signed out', () => {
  onGoalReached(3, 3, 0, 'finish-chapter');
  Object.assign(STREAK_CELEBRATIONS_CONTROLLER.current ?? {}, { userId: 8 });
  STREAK_CELEBRATIONS_CONTROLLER.consume();
  expect(showSnackbar).not.toHaveBeenCalled();
});

test('celebrations wait for the main screen, for the streak and for one another', () => {
  const { unmount } = renderHook(useCelebrationsQueueController);
  const consume = () => {
    CONSUMING_QUEUES_CONTROLLER.consume(['streak-challenge', 'celebrations']);
    jest.runAllTimers();
  };
  CELEBRATIONS_QUEUE_CONTROLLER.enqueue?.({ type: 'topic-level-up', level: 0 });
  consume();
  expect(openCelebrations).not.toHaveBeenCalled();

  CELEBRATIONS_QUEUE_CONTROLLER.enqueue?.({ type: 'topic-level-up', level: 2 });
  CELEBRATIONS_QUEUE_CONTROLLER.enqueue?.({ type: 'collection' });
  onGoalReached(3, 3, 0, 'finish-chapter');
  consume();
  expect(openCelebrations).not.toHaveBeenCalled(); // the streak comes first, without a page that could close
  consume();
  expect(openCelebrations).toHaveBeenCalledTimes(1);

  CELEBRATIONS_QUEUE_CONTROLLER.enqueue?.({ type: 'collection' });
  consume();
  expect(openCelebrations).toHaveBeenCalledTimes(1); // its page still shows
  unmount();
  expect(CELEBRATIONS_QUEUE_CONTROLLER).toEqual({});
});

test('the highest level is celebrated first', () => {
  const level = (value?: number) => ({ type: 'topic-level-up', level: value }) as const;
  const { topicLevelUpCelebrations } = extractCelebrationsByType([level(2), { type: 'collection' }, level(), level(5)]);
  expect(topicLevelUpCelebrations).toEqual([level(5), level(2), level()]);
});
