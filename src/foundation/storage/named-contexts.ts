import { createKeyValueStore } from '@corvane/platform/key-value-store';
import { useEffect } from 'react';

import { watchAppActivity } from '../device/app-activity';
import { isPlainRecord } from '../deep-compare';

/**
 * Small records that live beside the store: read at once while modules load, so that the first screen already has the
 * user's settings, and written when the app leaves the foreground.
 */
export type NamedContext<Value extends object> = {
  context: { readonly value: Value };
  /** Takes the new record, or a function that makes it from the current one. */
  changeObject: (update: Value | ((current: Value) => Value)) => void;
  addListener: (listener: (value: Value) => void) => void;
  removeListener: (listener: (value: Value) => void) => void;
};

type ContextOptions<Value> = {
  name: string;
  emptyObject: Value;
  /** Fields that are never stored. */
  blacklist: (keyof Value)[];
  /** When it has entries, only these fields are stored. */
  whitelist?: (keyof Value)[];
};

type RegisteredContext = { persist: () => void; carryOver: (record: object) => object };

const contextStorage = createKeyValueStore({ id: 'named-contexts' });
const registry = new Map<string, RegisteredContext>();

export function createNamedContext<Value extends object>({
  name,
  emptyObject,
  blacklist,
  whitelist = [],
}: ContextOptions<Value>): NamedContext<Value> {
  const context = { value: mergeRecords(emptyObject, readStoredRecord(name)) };
  const listeners = new Set<(value: Value) => void>();

  const changeObject: NamedContext<Value>['changeObject'] = (update) => {
    context.value = typeof update === 'function' ? update(context.value) : update;
    listeners.forEach((listener) => listener(context.value));
  };

  const isStored = (field: string) => {
    const isIn = (list: (keyof Value)[]) => list.some((entry) => entry === field);
    return !isIn(blacklist) && (whitelist.length === 0 || isIn(whitelist));
  };

  registry.set(name, {
    persist: () => store(name, Object.fromEntries(Object.entries(context.value).filter(([field]) => isStored(field)))),
    carryOver(record) {
      changeObject(mergeRecords(context.value, record));
      return context.value;
    },
  });

  return {
    context,
    changeObject,
    addListener: (listener) => void listeners.add(listener),
    removeListener: (listener) => void listeners.delete(listener),
  };
}

export const persistAllContexts = () => registry.forEach(({ persist }) => persist());

export const forcePersistContextByKey = (key: string) => registry.get(key)?.persist();

/** Merges a record into the live context of that name and stores the result at once, whole. */
export function persistCustomContextByKey({ key, object }: { key: string; object: object | undefined }) {
  if (object) store(key, registry.get(key)?.carryOver(object) ?? object);
}

/** The root screens mount this, and what can be there without one. */
export function usePersistObjectCustomContexts() {
  useEffect(() => watchAppActivity({ onLeave: persistAllContexts }), []);
}

const store = (name: string, record: object) => contextStorage.set(name, JSON.stringify(record));

function readStoredRecord(name: string): object {
  try {
    const stored: unknown = JSON.parse(contextStorage.getString(name) ?? '{}');
    return isPlainRecord(stored) ? stored : {};
  } catch {
    return {}; // A damaged entry costs only its own settings.
  }
}

/** Every value carried over wins, unless it is of another kind than the one it would replace. */
function mergeRecords<Value extends object>(current: Value, carriedOver: object): Value {
  const merged = new Map<string, unknown>(Object.entries(current));
  for (const [field, value] of Object.entries(carriedOver)) {
    const own = merged.get(field);
    if (isPlainRecord(own) && isPlainRecord(value)) merged.set(field, mergeRecords(own, value));
    else if (own === undefined || own === null || isSameKind(own, value)) merged.set(field, value);
  }
  return Object.fromEntries(merged) as Value;
}

const isSameKind = (own: unknown, value: unknown) =>
  typeof own === typeof value && Array.isArray(own) === Array.isArray(value) && value !== null && !isPlainRecord(own);
