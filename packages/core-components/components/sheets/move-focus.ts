import type { ComponentRef } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** Has a screen reader go on in this view. Phones find their way back by themselves. */
export function moveFocusInto(view: ComponentRef<typeof View>) {
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  return () => {};
}
