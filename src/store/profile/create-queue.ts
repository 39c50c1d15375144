import { watchSession } from '@/api/session-number';

/**
 * For records that are sent whole. One update waits for the one before it and builds its record only then, so that none
 * undoes another. What still waits at a sign-out is dropped: by its turn, somebody else may have signed in.
 */
export function createQueue() {
  let last: Promise<void> = Promise.resolve();
  return (task: () => Promise<void>) => {
    const isSameSession = watchSession();
    const run = () => (isSameSession() ? task() : undefined);
    return (last = last.then(run, run));
  };
}
