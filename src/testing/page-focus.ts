import { act } from '@testing-library/react';
import { useEffect, useSyncExternalStore } from 'react';

let isFocused = true;
const listeners = new Set<() => void>();
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Covers the page under test with another one, or uncovers it. */
export const setPageFocus = (next: boolean) =>
  act(() => {
    isFocused = next;
    listeners.forEach((listener) => listener());
  });

/** The router's hooks, for `jest.mock('expo-router')`. */
export const useIsFocused = () => useSyncExternalStore(subscribe, () => isFocused);
export function useFocusEffect(effect: () => void | (() => void)) {
  const isPageFocused = useIsFocused();
  useEffect(() => (isPageFocused ? effect() : undefined), [effect, isPageFocused]);
}
