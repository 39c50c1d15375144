import { type ReactNode, useEffect, useState } from 'react';

/** What can wait until the next slide has begun to enter does so for this time. */
export const FRAME_MS = 16;

/** For the many parts of a slide: it begins to enter without them, and they follow before anybody could miss them. */
export function SecondFrame({ children }: { children: ReactNode }) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), FRAME_MS);
    return () => clearTimeout(timer);
  }, []);
  return isDue && children;
}
