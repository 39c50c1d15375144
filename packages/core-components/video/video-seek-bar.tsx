import { useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { spacing } from '../tokens/spacing';
import { getSliderProps } from '../utilities/slider-props';

type VideoSeekBarProps = {
  /** In seconds. */
  position: number;
  duration: number;
  onSeek: (time: number) => void;
  onSeekingChange: (isSeeking: boolean) => void;
};

/** Follows the finger, and seeks when it lifts. Keys and screen readers move it by a tenth of the film. */
export function VideoSeekBar({ position, duration, onSeek, onSeekingChange }: VideoSeekBarProps) {
  const [width, setWidth] = useState(0);
  const [pendingTime, setPendingTime] = useState<number>();
  const left = useRef(0);
  const isDragging = pendingTime !== undefined;
  const fraction = duration > 0 ? (pendingTime ?? position) / duration : 0;

  const height = useSharedValue(TRACK_HEIGHT);
  useEffect(() => {
    height.set(withTiming(isDragging ? 2 * TRACK_HEIGHT : TRACK_HEIGHT, { duration: 100 }));
  }, [isDragging, height]);
  const trackStyle = useAnimatedStyle(() => ({ height: height.value }));

  function drag({ nativeEvent }: GestureResponderEvent) {
    const offset = nativeEvent.pageX - left.current;
    const time = width > 0 && duration > 0 ? Math.min(Math.max(offset / width, 0), 1) * duration : 0;
    setPendingTime(time);
    return time;
  }
  function stop() {
    setPendingTime(undefined);
    onSeekingChange(false);
  }

  function nudge(direction: number) {
    if (duration > 0) onSeek(Math.min(Math.max(position + (direction * duration) / 10, 0), duration));
  }

  return (
    <View style={styles.margins}>
      <View
        {...getSliderProps(nudge)}
        aria-label="Position"
        aria-valuemin={0}
        aria-valuemax={Math.round(duration)}
        aria-valuenow={Math.round(position)}
        style={styles.touchArea}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onStartShouldSetResponder={() => true}
        onMoveShouldSetResponder={() => true}
        onResponderGrant={(event) => {
          left.current = event.nativeEvent.pageX - event.nativeEvent.locationX;
          onSeekingChange(true);
          drag(event);
        }}
        onResponderMove={drag}
        onResponderRelease={(event) => {
          onSeek(drag(event));
          stop();
        }}
        onResponderTerminate={stop}
      >
        <Animated.View style={[styles.track, trackStyle]}>
          <View style={[styles.fill, { width: `${fraction * 100}%` }]} />
        </Animated.View>
        {isDragging && <View style={[styles.thumb, { left: fraction * width - 6 }]} />}
      </View>
    </View>
  );
}

const TRACK_HEIGHT = 4;
const THUMB_SIZE = 20;

const styles = StyleSheet.create({
  margins: { paddingHorizontal: spacing['spacing-24'] },
  touchArea: { height: 40, justifyContent: 'center', cursor: 'pointer' },
  track: { borderRadius: 4, backgroundColor: 'rgba(255, 255, 255, 0.3)', overflow: 'hidden', pointerEvents: 'none' },
  fill: { height: '100%', backgroundColor: 'rgba(255, 255, 255, 0.9)' },
  thumb: {
    position: 'absolute',
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    backgroundColor: '#FFFFFF',
    pointerEvents: 'none',
  },
});
