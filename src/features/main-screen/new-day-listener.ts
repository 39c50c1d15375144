import { addAppStateListener } from '@corvane/platform/app-state';
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect } from 'react';

import { useAppDispatch } from '@/store/hooks';
import { noticeNewDay } from '@/store/profile/daily-goal';

/** An app that is left open overnight must not go on with yesterday's flame. */
export function NewDayListener() {
  const dispatch = useAppDispatch();
  useFocusEffect(useCallback(() => dispatch(noticeNewDay()), [dispatch]));
  useEffect(
    () => addAppStateListener((activity) => void (activity === 'active' && dispatch(noticeNewDay()))),
    [dispatch],
  );
  return null;
}
