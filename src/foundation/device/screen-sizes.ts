import { getScreenSize, getWindowSize } from '@corvane/platform/window-size';
import { Platform, StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { isAndroid12, isOverAndroid13 } from './device';

// As they are at the start; SCREEN_DIMENSIONS_CONTROLLER follows later changes.
const startWindow = getWindowSize();
const startScreen = getScreenSize();

export const screenWidth = Math.min(startWindow.width, startWindow.height);
export const screenHeight = Math.max(startWindow.width, startWindow.height);
/** With the system's bars. */
export const fullScreenHeight = Math.max(startScreen.width, startScreen.height);

/** Older Android versions count the status bar into the window. */
const isStatusBarInWindow = Platform.OS === 'android' && !isAndroid12() && !isOverAndroid13();

export const SCREEN_HEIGHT = isStatusBarInWindow ? startWindow.height - (StatusBar.currentHeight ?? 24) : screenHeight;

export const LOCAL_STATUS_BAR_HEIGHT = initialWindowMetrics?.insets.top ?? 0;

type ScreenListener = (height: number, width: number) => void;

export const SCREEN_DIMENSIONS_CONTROLLER = {
  height: SCREEN_HEIGHT,
  width: screenWidth,
  listener: [] as ScreenListener[],

  subscribe(listener: ScreenListener) {
    this.listener.push(listener);
    return () => {
      this.listener = this.listener.filter((other) => other !== listener);
    };
  },

  change({ height, width }: { height?: number; width?: number }) {
    const isSame = height === this.height && width === this.width;
    this.height = height || this.height;
    this.width = width || this.width;
    if (!isSame) this.listener.forEach((listener) => listener(this.height, this.width));
  },
};
