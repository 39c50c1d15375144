import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { getSliderProps } from '../utilities/slider-props';

type VideoSeek = {
  /** In seconds. */
  position: number;
  duration: number;
  onSeek: (time: number) => void;
};

/** Follows the finger, and seeks when it lifts. Keys and screen readers move by a tenth of the film. */
export function useVideoSeek({ position, duration, onSeek }: VideoSeek) {
  const [width, setWidth] = useState(0);
  const [pendingTime, setPendingTime] = useState<number>();
  const left = useRef(0);
  const fraction = duration > 0 ? (pendingTime ?? position) / duration : 0;

  function drag({ nativeEvent }: GestureResponderEvent) {
    const offset = nativeEvent.pageX - left.current;
    const time = width > 0 && duration > 0 ? Math.min(Math.max(offset / width, 0), 1) * duration : 0;
    setPendingTime(time);
    return time;
  }

  function nudge(direction: number) {
    if (duration > 0) onSeek(Math.min(Math.max(position + (direction * duration) / 10, 0), duration));
  }

  return {
    onLayout: setWidth,
    panHandlers: {
      ...getSliderProps(nudge),
      'aria-valuemin': 0,
      'aria-valuemax': Math.round(duration),
      'aria-valuenow': Math.round(position),
      onStartShouldSetResponder: () => true,
      onMoveShouldSetResponder: () => true,
      onResponderGrant(event: GestureResponderEvent) {
        left.current = event.nativeEvent.pageX - event.nativeEvent.locationX;
        drag(event);
      },
      onResponderMove: drag,
      onResponderRelease(event: GestureResponderEvent) {
        onSeek(drag(event));
        setPendingTime(undefined);
      },
      onResponderTerminate: () => setPendingTime(undefined),
    },
    active: pendingTime !== undefined,
    progressWidth: `${fraction * 100}%` as const,
    thumbPosition: fraction * width - 6,
  };
}
