import type { ComponentRef } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** Has a screen reader go on from here. */
export function moveFocusTo(view: ComponentRef<typeof View>) {
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  return true;
}
