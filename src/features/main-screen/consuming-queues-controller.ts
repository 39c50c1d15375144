type CelebrationQueue = 'streak-challenge' | 'celebrations';

/** Stand-in: shows what waits in these queues. Empty until the celebrations exist, which fill it. */
export const CONSUMING_QUEUES_CONTROLLER: { consume?: (queues: CelebrationQueue[]) => void } = {};
