import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { CONSUMING_QUEUES_CONTROLLER } from '../streak/consuming-queues-controller';

const DELAY_MS = 1000;

/** Celebrations wait until the reader has been back on the main screen for a moment. */
export function ConsumingQueuesListener() {
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(
        () => CONSUMING_QUEUES_CONTROLLER.consume(['streak-challenge', 'celebrations']),
        DELAY_MS,
      );
      return () => clearTimeout(timer);
    }, []),
  );
  return null;
}
