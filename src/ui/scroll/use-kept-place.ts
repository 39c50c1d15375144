import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useLayoutEffect, useRef } from 'react';
import { Platform } from 'react-native';

import { useIsPageCovered } from '../use-is-page-covered';

const LONGEST_WAIT_MS = 500;

/**
 * Brings a list back to where it was when another page covered it. Phones do so by themselves; a browser takes a covered
 * page out of the layout, and the list then measures its rows anew.
 */
export function useKeptPlace<Item>(list: RefObject<FlashListRef<Item> | null>) {
  const isCovered = useIsPageCovered();
  const place = useRef(0);
  useLayoutEffect(() => {
    if (Platform.OS !== 'web') return undefined;
    if (isCovered) {
      place.current = list.current?.getAbsoluteLastScrollOffset() ?? 0;
      return undefined;
    }
    const target = place.current;
    const start = Date.now();
    let frame = 0;
    const scrollBack = () => {
      const offset = list.current?.getAbsoluteLastScrollOffset() ?? 0;
      if (Math.abs(offset - target) <= 1 || Date.now() - start > LONGEST_WAIT_MS) return;
      list.current?.scrollToOffset({ offset: target, animated: false });
      frame = requestAnimationFrame(scrollBack);
    };
    if (target > 0) scrollBack();
    return () => cancelAnimationFrame(frame);
  }, [isCovered, list]);
}
