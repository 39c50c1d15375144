import { type ReactNode, useEffect, useState } from 'react';

import { isFeedMoving } from './feed-rest';

/**
 * The value as it was last drawn. While the feed moves, only one of these follows in each frame, so that none is too
 * short for its work: a whole section at once would be too much. Undefined until its first turn has come.
 */
export function useInTurn<Value>(value: Value) {
  const [drawn, setDrawn] = useState(() => (isFeedMoving() ? undefined : value));
  useEffect(() => {
    const draw = () => setDrawn(() => value);
    if (isFeedMoving()) return waitForTurn(draw);
    draw();
    return undefined;
  }, [value]);
  return drawn;
}

type InTurnProps = {
  children: ReactNode;
  /** Keeps the place of what hasn't been drawn yet. */
  placeholder?: ReactNode;
};

/** For one piece of a section. */
export const InTurn = ({ children, placeholder }: InTurnProps) => useInTurn(children) ?? placeholder;

const waiting = new Set<() => void>();
let isCalling = false;

function waitForTurn(draw: () => void) {
  waiting.add(draw);
  if (!isCalling) requestAnimationFrame(callNext);
  isCalling = true;
  return () => void waiting.delete(draw);
}

function callNext() {
  const [next] = waiting;
  waiting.delete(next);
  next?.();
  isCalling = waiting.size > 0;
  if (isCalling) requestAnimationFrame(callNext);
}
