import { StyleSheet, View } from 'react-native';

import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storage';

/** Fills its page unseen and keeps the height that the system's bars leave, for layouts that need all of it. */
export const PageHeightProbe = () => (
  <View style={styles.layer} onLayout={({ nativeEvent }) => keepPageHeight(nativeEvent.layout.height)} />
);

/** Larger differences come from a keyboard, a split screen or a turned phone. */
const LARGEST_CORRECTION = 5;

export function keepPageHeight(measured: number) {
  const height = Number(measured.toFixed(2));
  const stored = getStorageValue('android_screen_height');
  const difference = Math.abs(height - (stored ?? 0));
  if (stored !== undefined && (difference === 0 || difference > LARGEST_CORRECTION)) return;
  setStorageValue('android_screen_height', height);
  SCREEN_DIMENSIONS_CONTROLLER.change({ height });
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
});
