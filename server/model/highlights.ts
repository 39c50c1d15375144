import type { HighlightsReply } from '@corvane/contract/highlight';
import { createHash } from 'node:crypto';

import { listContent } from './catalogue.ts';
import { type Page, pageOf } from './pages.ts';
import { dayOf, type World } from './world.ts';

/** Each seed has an order of its own. Who brings none gets that of the day. */
export function readHighlights({ sql, now }: World, page: Page, seed = dayOf(now())): HighlightsReply {
  const placeOf = (id: number | string) => createHash('sha256').update(`${seed}/${id}`).digest('hex');
  const shuffled = listContent(sql, 'highlight')
    .map((highlight) => ({ highlight, place: placeOf(highlight.id) }))
    .toSorted((one, other) => (one.place < other.place ? -1 : 1))
    .map(({ highlight }) => highlight);
  const { objects, meta } = pageOf(shuffled, page, 'highlight/');
  const next = meta.next ? `${meta.next}&seed=${encodeURIComponent(seed)}` : undefined;
  return { highlights: objects, meta: { seed, next } };
}
