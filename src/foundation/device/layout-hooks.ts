import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BOTTOM_BAR_HEIGHT } from '../constants';
import { screenHeight } from './screen-sizes';
import { useScreenHeight } from './use-screen-height';

export function useBottomBarHeight({ extraHeight = 0 }: { extraHeight?: number } = {}) {
  const { height } = useScreenHeight();
  const androidNavbarHeight = Math.abs(screenHeight - height);
  return { bottomBarHeight: BOTTOM_BAR_HEIGHT + androidNavbarHeight + extraHeight, androidNavbarHeight };
}

export function useSafeAreaDimensions() {
  const insets = useSafeAreaInsets();
  return {
    insets,
    pageBottomPadding: insets.bottom === 0 ? 32 : insets.bottom + 16,
    pageTopPadding: insets.top + 32,
    bottomSpace: insets.bottom,
    topSpace: insets.top,
    leftSpace: insets.left,
    rightSpace: insets.right,
  };
}
