import { setSharedPreference } from '@corvane/platform/shared-preferences';
import { widgetBridge } from '@corvane/platform/widget-bridge';

import { APP_ENV } from '../build/environment';
import { APP_GROUP_IDENTIFIER } from '../constants';

type WidgetRecords = { userData?: object; streakWidgetData?: object };

type StreakWidgetState = {
  currentStreak?: number;
  dailyProgress?: { date: string; progress: string; weekday: string }[];
  goalReachedToday?: boolean;
  characterUrl?: string | null;
};

/** Writes what the home-screen widget reads, then has it read again. A failure costs only the widget's news. */
export async function writeWidgetRecords(records: WidgetRecords) {
  try {
    for (const [key, record] of Object.entries(records)) {
      await setSharedPreference(APP_GROUP_IDENTIFIER, key, JSON.stringify(record));
    }
    reloadStreakWidget();
  } catch {
    // The widget keeps its old record.
  }
}

/** The public isn't invited to a widget that its build lacks. */
export const canOfferWidget = () => widgetBridge !== undefined || APP_ENV !== 'main';

export const reloadStreakWidget = () => widgetBridge?.updateWidgetData();

export const syncStreakWidgetData = ({
  currentStreak = 0,
  dailyProgress = [],
  characterUrl = null,
  goalReachedToday = false,
}: StreakWidgetState) =>
  writeWidgetRecords({
    streakWidgetData: {
      streakCount: currentStreak,
      dailyProgress: dailyProgress.map(({ date, progress, weekday }) => ({
        date,
        progress: String(progress).toLowerCase(),
        weekday,
      })),
      characterUrl,
      goalReachedToday,
    },
  });
