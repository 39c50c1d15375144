const LIFETIME_MS = 15_000;
const MOST_LINKS = 64;

/** When each link may be handled again, the newest last. */
const processed = new Map<string, number>();

/** Several pages may wait for links, and the system may tell one twice. */
export const hasLinkBeenProcessed = (link: string) => (processed.get(link) ?? 0) > Date.now();

export function markLinkAsProcessed(link: string) {
  const now = Date.now();
  for (const [other, expiry] of processed) if (expiry <= now) processed.delete(other);
  processed.delete(link);
  processed.set(link, now + LIFETIME_MS);
  for (const oldest of processed.keys()) if (processed.size > MOST_LINKS) processed.delete(oldest);
}
