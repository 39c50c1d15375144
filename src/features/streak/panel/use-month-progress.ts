import type { DailyProgressEntry } from '@corvane/contract/account';
import { useCallback, useRef, useState } from 'react';

import { fetchUserProgressDaily } from '@/api/user-calls';
import { useAppSelector } from '@/store/hooks';
import { getDateRepresentation } from '@/ui/calendar/calendar-days';

type Months = Record<string, DailyProgressEntry[] | undefined>;

/** The progress of each month by its key; of the current one, what the profile has. */
export function useMonthProgress(currentMonth: string) {
  const dailyProgress = useAppSelector(({ profile }) => profile.userProgress.dailyProgress);
  const [months, setMonths] = useState<Months>({});
  const underWay = useRef(new Set<string>());

  /** Asks once at a time. A month that fails stays without an entry, to be asked for when it is drawn anew. */
  const fetchMonth = useCallback(async (month: number, year: number) => {
    const key = getDateRepresentation(month, year);
    if (underWay.current.has(key)) return;
    underWay.current.add(key);
    try {
      const { daily_progress } = await fetchUserProgressDaily(month + 1, year);
      setMonths((now) => ({ ...now, [key]: daily_progress }));
    } catch {
      // Its days stay plain.
    }
    underWay.current.delete(key);
  }, []);

  return { months: { ...months, [currentMonth]: dailyProgress } as Months, fetchMonth };
}
