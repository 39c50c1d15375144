import { createContext, startTransition, use, useEffect, useState } from 'react';

/** Which section a recycled row shows now. */
export const SectionIdContext = createContext<string | number | undefined>(undefined);

const REST_MS = 300;
const NEVER = Symbol('never');

let lastMovedAt = 0;

/** For every list whose rows wait for it to come to rest. */
export const noteFeedMotion = () => void (lastMovedAt = Date.now());

export const isFeedMoving = () => Date.now() - lastMovedAt < REST_MS;

/** False until the feed has rested for a moment. What can't be seen yet waits for it, so that the feed glides. */
export function useHasFeedRested() {
  const sectionId = use(SectionIdContext);
  const [restedId, setRestedId] = useState<string | number | symbol | undefined>(NEVER);
  useEffect(() => {
    let timer = setTimeout(look, REST_MS);
    function look() {
      const rest = REST_MS - (Date.now() - lastMovedAt);
      if (rest > 0) timer = setTimeout(look, rest);
      else startTransition(() => setRestedId(sectionId));
    }
    return () => clearTimeout(timer);
  }, [sectionId]);
  return restedId === sectionId;
}
