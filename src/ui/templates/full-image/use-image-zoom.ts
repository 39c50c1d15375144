import { getScreenSize } from '@corvane/platform/window-size';
import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useExclusiveGestures, usePanGesture, useTapGesture } from 'react-native-gesture-handler';
import { Extrapolation, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { SCREEN_HEIGHT } from '@/foundation/constants';

export const SCREEN_WIDTH = getScreenSize().width;

const ZOOMED_SCALE = 3;
const DISMISS_VELOCITY = 300;
const MAX_BACKDROP_Y = Math.max(SCREEN_HEIGHT / 2, 200);

/** The gestures of a full-screen picture. Offsets count in unscaled points. */
export function useImageZoom(dismissModal: () => void) {
  const [zoomedInPanGestureEnabled, setZoomedInPanGestureEnabled] = useState(false);
  const areaWidth = useSharedValue(SCREEN_WIDTH);
  const imageScale = useSharedValue(1);
  const translateX = useSharedValue(0);
  const translateY = useSharedValue(0);
  const lastOffsetX = useSharedValue(0);
  const closeIconOpacity = useSharedValue(1);

  function onDoubleTap() {
    const zoomsIn = imageScale.get() === 1;
    setZoomedInPanGestureEnabled(zoomsIn);
    imageScale.set(withTiming(zoomsIn ? ZOOMED_SCALE : 1));
    closeIconOpacity.set(withTiming(zoomsIn ? 0 : 1, { duration: 200 }));
    if (zoomsIn) return;
    lastOffsetX.set(0);
    translateX.set(withTiming(0));
    translateY.set(withTiming(0));
  }

  const doubleTap = useTapGesture({
    numberOfTaps: 2,
    maxDistance: 10, // a drag goes to the other gesture as soon as it is one
    onDeactivate({ canceled }) {
      if (!canceled) scheduleOnRN(onDoubleTap);
    },
  });

  const pan = usePanGesture({
    minDistance: 0,
    maxPointers: 1,
    onUpdate(event) {
      if (!zoomedInPanGestureEnabled) {
        translateY.set(event.translationY);
        return;
      }
      const x = lastOffsetX.get() + event.translationX / ZOOMED_SCALE;
      const y = event.translationY / ZOOMED_SCALE;
      if (Math.abs(x) < SCREEN_WIDTH / 2) translateX.set(x);
      if (Math.abs(y) < SCREEN_WIDTH / 2) translateY.set(y);
    },
    onDeactivate({ translationX, translationY, velocityY }) {
      if (zoomedInPanGestureEnabled) {
        // At rest the picture's edge may reach the edge of the screen, and its middle stays at half the height.
        const limit = (areaWidth.get() * (ZOOMED_SCALE - 1)) / 2 / ZOOMED_SCALE;
        const x = lastOffsetX.get() + translationX / ZOOMED_SCALE;
        lastOffsetX.set(Math.min(Math.max(x, -limit), limit));
        translateX.set(Math.abs(x) > limit ? withTiming(lastOffsetX.get()) : x);
        translateY.set(withTiming(0));
      } else if (Math.abs(velocityY) > DISMISS_VELOCITY) {
        const target = translationY < 0 ? -SCREEN_HEIGHT : SCREEN_HEIGHT;
        translateY.set(withTiming(target, undefined, () => scheduleOnRN(dismissModal)));
      } else {
        translateY.set(withTiming(0, { duration: 100 }));
      }
    },
  });

  const backdropStyle = useAnimatedStyle(() => ({
    opacity: zoomedInPanGestureEnabled
      ? 1
      : interpolate(Math.abs(translateY.value), [0, 100, MAX_BACKDROP_Y], [1, 0.95, 0.7], Extrapolation.CLAMP),
  }));
  const imageStyle = useAnimatedStyle(() => ({
    transform: [{ scale: imageScale.value }, { translateX: translateX.value }, { translateY: translateY.value }],
  }));
  const closeIconStyle = useAnimatedStyle(() => ({ opacity: closeIconOpacity.value }));

  return {
    gesture: useExclusiveGestures(doubleTap, pan),
    zoomedInPanGestureEnabled,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => areaWidth.set(nativeEvent.layout.width),
    backdropStyle,
    imageStyle,
    closeIconStyle,
  };
}
