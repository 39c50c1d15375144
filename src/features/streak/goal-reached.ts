import { AdNetworkEvents } from '@/foundation/reports/ad-network-events';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { updateFreezeCountAction } from '@/store/profile/profile-actions';
import { AppsFlyer } from '@/store/session/attribution';
import { store } from '@/store/store';

import { STREAK_CELEBRATIONS_CONTROLLER } from './streak-celebrations-controller';
import { clampStreakToMonth } from './streak-month';

const FREEZES_BY_STREAK = new Map([
  [7, 1],
  [14, 2],
  [30, 3],
]);

/** Once a day. The celebration waits for the reader's return to the main screen. */
export function onGoalReached(
  currentStreak: number,
  longestStreak: number,
  freezeOpportunityDays: number,
  source?: string,
) {
  STREAK_CELEBRATIONS_CONTROLLER.enqueue({ currentStreak, longestStreak, freezeOpportunityDays });
  const properties = { current_streak: currentStreak, frozen_days: freezeOpportunityDays, source };
  Analytics.logEvent(Events.consumption.dailyGoalReached, properties, ['amplitude']);
  const addition = FREEZES_BY_STREAK.get(clampStreakToMonth(currentStreak));
  if (addition) store.dispatch(updateFreezeCountAction({ addition }));
  AdNetworkEvents.logLevelAchieved({ fb_level: String(currentStreak) });
  AppsFlyer.logLevelAchieved({ af_level: currentStreak, af_score: 1 });
}
