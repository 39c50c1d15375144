import { type ReactNode, useEffect } from 'react';
import { AccessibilityInfo, Platform, View } from 'react-native';

type ErrorRegionProps = { message?: string; children?: ReactNode };

/**
 * Has screen readers speak an error that appears in it. It must be there before the text: a browser reads only what
 * changes in a live region. iOS knows none, and is told.
 */
export function ErrorRegion({ message, children }: ErrorRegionProps) {
  useEffect(() => {
    if (message && Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(message);
  }, [message]);
  return <View aria-live="polite">{children}</View>;
}
