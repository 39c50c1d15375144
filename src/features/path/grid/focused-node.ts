import { createContext, startTransition, use, useEffect, useEffectEvent, useState } from 'react';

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

/** Drawn in the pauses that scrolling leaves: whoever scrolls on fast sees no frame wait for a node already passed. */
function useFocus<Value>(read: (focusedId: string | null) => Value) {
  const focusedNode = use(FocusedNodeContext);
  const [value, setValue] = useState(() => read(focusedNode.get()));
  const update = useEffectEvent(() => startTransition(() => setValue(read(focusedNode.get()))));
  useEffect(() => {
    update(); // it may have moved on before anybody listened
    return focusedNode.subscribe(() => update());
  }, [focusedNode]);
  return value;
}

export const useFocusedNodeId = () => useFocus((focusedId) => focusedId);
export const useIsFocusedNode = (nodeId: string) => useFocus((focusedId) => focusedId === nodeId);
