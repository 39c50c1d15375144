import {
  type ComponentType,
  type DependencyList,
  type ReactNode,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';

type Render<Props> = (props: Props) => ReactNode;

/**
 * A component for a library that asks for a component type. It draws the newest content, but keeps its identity: a new
 * one at each render would mount the content anew, under the finger of the user. Without dependencies it follows every
 * render.
 */
export function useSlot<Props extends object>(render: Render<Props>, dependencies?: DependencyList) {
  const [slot] = useState(() => createSlot(render));
  // oxlint-disable-next-line react/exhaustive-deps -- the caller says what its content depends on
  useLayoutEffect(() => slot.fill(render), dependencies);
  return slot.Slot;
}

function createSlot<Props extends object>(first: Render<Props>) {
  let render = first;
  const listeners = new Set<() => void>();
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };
  const Slot: ComponentType<Props> = (props) => useSyncExternalStore(subscribe, () => render)(props);
  const fill = (next: Render<Props>) => {
    render = next;
    listeners.forEach((listener) => listener());
  };
  return { Slot, fill };
}
