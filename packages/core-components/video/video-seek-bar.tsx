import { useEffect } from 'react';
import { type DimensionValue, StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useStyles } from '../hooks/use-styles';
import { CONTROL_LABELS } from '../strings/control-labels';
import { spacing } from '../tokens/spacing';

type VideoSeekBarProps = {
  /** Gets the width of what can be touched. */
  onLayout: (width: number) => void;
  panHandlers: ViewProps;
  progressWidth: DimensionValue;
  /** Whether it is being dragged. */
  active: boolean;
  thumbPosition: number;
};

export function VideoSeekBar({ onLayout, panHandlers, progressWidth, active, thumbPosition }: VideoSeekBarProps) {
  const { styles } = useStyles(createVideoSeekBarStyles);
  const trackHeight = useSharedValue(TRACK_HEIGHT);
  useEffect(() => {
    trackHeight.set(withTiming(active ? 2 * TRACK_HEIGHT : TRACK_HEIGHT, { duration: 100 }));
  }, [active, trackHeight]);
  const trackStyle = useAnimatedStyle(() => ({ height: trackHeight.value }));

  return (
    <View style={styles.margins}>
      <View
        {...panHandlers}
        aria-label={CONTROL_LABELS.POSITION}
        style={styles.touchArea}
        onLayout={({ nativeEvent }) => onLayout(nativeEvent.layout.width)}
      >
        <Animated.View style={[styles.track, trackStyle]}>
          <View style={[styles.fill, { width: progressWidth }]} />
        </Animated.View>
        {active && <View style={[styles.thumb, { left: thumbPosition }]} />}
      </View>
    </View>
  );
}

const TRACK_HEIGHT = 4;
const THUMB_SIZE = 20;

export const createVideoSeekBarStyles = () =>
  StyleSheet.create({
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
