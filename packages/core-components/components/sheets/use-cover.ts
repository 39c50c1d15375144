import { createContext, useEffect, useReducer } from 'react';
import { Platform } from 'react-native';

type Cover = (change: 1 | -1) => void;

/**
 * A phone's screen reader would walk out of an open sheet into the page beneath. That page's view takes the
 * `coveredProps`.
 */
export function useCover() {
  const [openSheets, cover] = useReducer((count: number, change: 1 | -1) => count + change, 0);
  const isCovered = Platform.OS !== 'web' && openSheets > 0;
  // Without "collapsable" Android would make the view only now, and move the whole page into it.
  return { cover, coveredProps: { collapsable: false, 'aria-hidden': isCovered || undefined } };
}

/** Covers the page as long as the sheet is open. */
export function useCovering(cover: Cover, isOpen = true) {
  useEffect(() => {
    if (!isOpen) return undefined;
    cover(1);
    return () => cover(-1);
  }, [cover, isOpen]);
}

export const createCoverContext = () => createContext<Cover>(() => {});

/** Of the whole app, for the sheets over it. */
export const AppCoverContext = createCoverContext();
