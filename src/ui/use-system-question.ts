import { useCallback, useEffect, useRef } from 'react';

const DOUBLE_TAP_MS = 300;

/**
 * For a step that first asks the system something, which may never answer. While it asks, nobody reaches the page: a
 * later press means that no answer will come, and goes on without. A step goes on once, and not when its page has gone.
 */
export function useSystemQuestion() {
  const waiting = useRef<{ giveUp: () => void; since: number }>(undefined);
  useEffect(() => () => void (waiting.current = undefined), []);

  return useCallback(<Answer>(ask: () => Promise<Answer>, goOn: (answer?: Answer) => void) => {
    if (waiting.current) {
      const { giveUp, since } = waiting.current;
      if (Math.abs(Date.now() - since) > DOUBLE_TAP_MS) giveUp(); // the clock may have been set back
      return;
    }
    const finish = (answer?: Answer) => {
      if (waiting.current !== question) return;
      waiting.current = undefined;
      goOn(answer);
    };
    const question = { giveUp: () => finish(), since: Date.now() };
    waiting.current = question;
    ask().then(finish, question.giveUp);
  }, []);
}
