import type { ComponentRef } from 'react';
import type { View } from 'react-native';

/** Has a screen reader and the Tab key go on in this view. Returns the way back. */
export function moveFocusInto(view: ComponentRef<typeof View>) {
  const before = document.activeElement;
  (view as unknown as HTMLElement).focus({ preventScroll: true }); // scrolling would drag along what still slides in
  return () => {
    if (before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
}
