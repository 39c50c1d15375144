import type { ComponentRef } from 'react';
import type { View } from 'react-native';

/** Has a screen reader and the Tab key go on from here. False, and in vain, while the view is still hidden. */
export function moveFocusTo(view: ComponentRef<typeof View>) {
  const element = view as unknown as HTMLElement;
  if (getComputedStyle(element).visibility === 'hidden') return false;
  element.focus({ preventScroll: true }); // scrolling would drag along what still slides in
  return true;
}
