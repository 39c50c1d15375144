import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

type AboveModalPagesProps = {
  children?: ReactNode;
  /** The screen reader stays in this layer while it is there. */
  hidesPage?: boolean;
};

/** iOS presents drawers and alerts over the whole app, whatever the order of its layers. */
export function AboveModalPages({ children, hidesPage = false }: AboveModalPagesProps) {
  if (Platform.OS !== 'ios') return children;
  return <FullWindowOverlay unstable_accessibilityContainerViewIsModal={hidesPage}>{children}</FullWindowOverlay>;
}
