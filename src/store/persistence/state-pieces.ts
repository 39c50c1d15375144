import { read } from '@corvane/contract/read';
import type { TSchema } from '@corvane/contract/schema';
import { Collection, Story } from '@corvane/contract/story';

import { APP_KEYS } from '@/foundation/build/app-keys';

/** The slices as they are kept, and the version that wrote them. */
export type PersistedState = { _persist: { version: number; rehydrated: boolean }; [slice: string]: unknown };

/** Each piece is saved by itself. Its identity tells whether it has changed. */
export type Pieces = Map<string, unknown>;

// Only these maps grow with what the user sees, so each of their records is a piece of its own.
const CONTENT_SLICE = 'stories';
const CONTENT_SCHEMAS: Record<string, TSchema> = {
  stories: Story,
  collections: Collection,
  upcomingStories: Story,
};

export function cutIntoPieces({ _persist, ...slices }: PersistedState): Pieces {
  const pieces: Pieces = new Map();
  for (const [slice, value] of Object.entries(slices)) {
    if (slice !== CONTENT_SLICE) pieces.set(slice, value);
    else for (const [map, id, record] of contentRecords(value)) pieces.set(`${slice}.${map}.${id}`, record);
  }
  // Written last: until then an interrupted migration runs again.
  pieces.set('_persist', _persist);
  return pieces;
}

const contentRecords = (content: unknown) =>
  Object.entries(Object(content)).flatMap(([map, records]) =>
    Object.entries(Object(records)).map(([id, record]) => [map, id, record] as const),
  );

/** Reads one piece back, or throws. Content that another version of the app has stored may no longer fit. */
export function readPiece(name: string, text: string, mustCheck: boolean): unknown {
  const [slice, map] = name.split('.');
  const value: unknown = JSON.parse(text);
  if (typeof value !== 'object' || value === null || Array.isArray(value)) throw new Error('No record');
  return mustCheck && slice === CONTENT_SLICE && map ? read(CONTENT_SCHEMAS[map], value) : value;
}

/** Counts as older than any. */
const NO_VERSION = -1;

const readVersion = (value: unknown) => {
  const { version }: { version?: unknown } = Object(value);
  return typeof version === 'number' ? version : NO_VERSION;
};

export function joinPieces(pieces: Pieces): PersistedState | undefined {
  if (pieces.size === 0) return undefined;
  const state: PersistedState = { _persist: { version: NO_VERSION, rehydrated: false } };
  const content: Record<string, Record<string, unknown>> = {};
  for (const [name, value] of pieces) {
    const [slice, map, id] = name.split('.');
    // Without its number the rest is taken for this version's, rather than lost as one older than any.
    if (slice === '_persist') state._persist.version = value ? readVersion(value) : APP_KEYS.REDUX_VERSION;
    else if (value === undefined) continue;
    else if (id) (content[map] ??= {})[id] = value;
    else state[slice] = value;
  }
  return { ...state, [CONTENT_SLICE]: content };
}
