import { CELEBRATIONS_QUEUE_CONTROLLER } from './celebrations-queue-controller';
import { STREAK_CELEBRATIONS_CONTROLLER } from './streak-celebrations-controller';

type QueueName = 'streak-challenge' | 'celebrations';

/** Shows what waits in these queues: first the streak, and the celebrations once its page has closed. */
export const CONSUMING_QUEUES_CONTROLLER = {
  consume(queueNames: QueueName[]) {
    const hasStreak = queueNames.includes('streak-challenge');
    const showCelebrations = () => CELEBRATIONS_QUEUE_CONTROLLER.consumeAll?.();
    if (!queueNames.includes('celebrations')) {
      if (hasStreak) STREAK_CELEBRATIONS_CONTROLLER.consume();
    } else if (hasStreak) STREAK_CELEBRATIONS_CONTROLLER.consume(() => void setTimeout(showCelebrations, 0));
    else showCelebrations();
  },
};
