import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { OUT_OF_REACH } from '@/ui/out-of-reach';

/** A hidden scene keeps its size and its scroll positions; nobody can see, touch or read it. */
export const TabScene = ({ isCurrent, children }: { isCurrent: boolean; children: ReactNode }) => (
  <View {...(!isCurrent && OUT_OF_REACH)} style={[styles.scene, !isCurrent && styles.hidden]}>
    {children}
  </View>
);

// What fades in under a hidden scene makes itself visible again in a browser, but not opaque.
const UNSEEN: object | false = Platform.OS === 'web' && { visibility: 'hidden' };

const styles = StyleSheet.create({
  scene: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  hidden: { opacity: 0, pointerEvents: 'none', ...UNSEEN },
});
