import type { World } from './world.ts';

/** Wrong guesses at a secret, and since when they count. */
export type Tries = { tries: number; tries_since: number };

const HOUR = 3_600_000;

/** An hour after the first one, the count begins anew. */
export function recentTries({ now }: World, counted?: Tries): Tries {
  const time = now().getTime();
  return counted && time - counted.tries_since < HOUR ? counted : { tries: 0, tries_since: time };
}
