import { dismissKeyboard } from '@corvane/platform/keyboard';
import { useEffect, useRef } from 'react';

import { navigateToCelebrationPage } from '@/navigation/page-openers';

export type CelebrationItem = { type: 'topic-level-up'; level?: number } | { type: 'collection' };

type CelebrationPageProps = {
  topicLevelUpCelebrations: CelebrationItem[];
  collectionCelebrations: CelebrationItem[];
};

/** Works while the main screen is there, whose hook fills it. */
export const CELEBRATIONS_QUEUE_CONTROLLER: {
  enqueue?: (item?: CelebrationItem) => void;
  consumeAll?: () => void;
} = {};

/** Keeps celebrations until they can all be shown on one page. */
export function useCelebrationsQueueController() {
  const queue = useRef<CelebrationItem[]>([]);
  const isShowing = useRef(false);

  useEffect(() => {
    CELEBRATIONS_QUEUE_CONTROLLER.enqueue = (item) => {
      if (item?.type === 'collection' || (item?.type === 'topic-level-up' && item.level)) queue.current.push(item);
    };
    CELEBRATIONS_QUEUE_CONTROLLER.consumeAll = () => {
      if (isShowing.current || queue.current.length === 0) return;
      isShowing.current = true;
      const props = extractCelebrationsByType(queue.current);
      queue.current = [];
      void navigateToCelebrationPage({ props, onPageClose: () => void (isShowing.current = false) }).then(
        dismissKeyboard,
      );
    };
    return () => {
      isShowing.current = false;
      delete CELEBRATIONS_QUEUE_CONTROLLER.enqueue;
      delete CELEBRATIONS_QUEUE_CONTROLLER.consumeAll;
    };
  }, []);
}

/** The highest level first. */
export const extractCelebrationsByType = (items: CelebrationItem[]): CelebrationPageProps => ({
  topicLevelUpCelebrations: items
    .filter((item) => item.type === 'topic-level-up')
    .sort((one, other) => (other.level ?? 1) - (one.level ?? 1)),
  collectionCelebrations: items.filter((item) => item.type === 'collection'),
});
