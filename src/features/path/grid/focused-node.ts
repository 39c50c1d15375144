import { createContext, use, useSyncExternalStore } from 'react';

/**
 * The id of the node in the middle of the screen. Whoever shows it reads it here: a new one then draws neither the page
 * nor the list again.
 */
export function createFocusedNode() {
  let focusedId: string | null = null;
  const listeners = new Set<() => void>();
  return {
    get: () => focusedId,
    set(id: string | null) {
      if (id === focusedId) return;
      focusedId = id;
      listeners.forEach((listener) => listener());
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export type FocusedNode = ReturnType<typeof createFocusedNode>;

/** The path page gives its own to everything on it. */
export const FocusedNodeContext = createContext(createFocusedNode());

export function useFocusedNodeId() {
  const { subscribe, get } = use(FocusedNodeContext);
  return useSyncExternalStore(subscribe, get);
}

export function useIsFocusedNode(nodeId: string) {
  const { subscribe, get } = use(FocusedNodeContext);
  return useSyncExternalStore(subscribe, () => get() === nodeId);
}
