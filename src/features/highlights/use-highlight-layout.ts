import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { BOTTOM_BAR_HEIGHT, SCREEN_HEIGHT } from '@/foundation/constants';
import { useSafeAreaDimensions } from '@/foundation/device/layout-hooks';
import { getStorageValue } from '@/foundation/storage/storage';
import { spacing } from '@/theme/spacing';

/** Each film fills what the tab bar leaves. The stored height serves until the room for it is measured. */
export function useHighlightLayout() {
  const { bottomSpace } = useSafeAreaDimensions();
  const barHeight = BOTTOM_BAR_HEIGHT + (bottomSpace > 5 ? bottomSpace : spacing.s);
  const [measuredHeight, setMeasuredHeight] = useState<number>();
  const screenHeight = getStorageValue('android_screen_height') ?? SCREEN_HEIGHT;

  return {
    barHeight,
    videoItemHeight: measuredHeight ?? Math.ceil(screenHeight - barHeight),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setMeasuredHeight(nativeEvent.layout.height || undefined),
  };
}
