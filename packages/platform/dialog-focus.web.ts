import type { ComponentRef } from 'react';
import type { View } from 'react-native';

/** Has screen reader and keyboard go on in a dialog. The returned function, for its end, sends them back. */
export function moveFocusInto(dialog: ComponentRef<typeof View> | null) {
  const opener = document.activeElement;
  (dialog as HTMLElement | null)?.focus({ preventScroll: true }); // scrolling would drag along what still slides in
  return () => {
    // What the user has reached in the meantime keeps the focus.
    const isLost = document.activeElement === document.body;
    if (isLost && opener instanceof HTMLElement) opener.focus({ preventScroll: true });
  };
}
