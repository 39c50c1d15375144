import { dropClickAfterDrag } from '@corvane/platform/end-of-drag';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { TrashSvg } from '@/artwork/drawings';
import { ACTIVE_OPACITY, screenWidth } from '@/foundation/constants';
import { commonColor } from '@/theme/common-color';

import { ROW_FADE_MS } from './use-notification-list';

type SwipeRowProps = {
  /** Of what it shows now: the list uses a row again for another notification. */
  id: number;
  /** Whether the panel behind it may stay open. */
  isSwiped: boolean;
  isLeaving: boolean;
  onSwipe: () => void;
  onRemove: () => void;
  children: ReactNode;
};

const PANEL_WIDTH = 0.3 * screenWidth;
const SIDEWAYS: [number, number] = [-10, 10];
const UP_AND_DOWN: [number, number] = [-10, 10];

/** Follows the finger to the left, off a button that removes it. The row's menu has the same for everybody else. */
export function SwipeRow({ id, isSwiped, isLeaving, onSwipe, onRemove, children }: SwipeRowProps) {
  // Until it is first swiped there is nothing behind the row, and it costs the moving list no transform.
  const [isMovable, setIsMovable] = useState(false);
  if (isLeaving && !isMovable) setIsMovable(true);
  const [isMoved, setIsMoved] = useState(false);
  const offset = useSharedValue(0);
  const startOffset = useSharedValue(0);
  const opacity = useSharedValue(1);

  function begin() {
    dropClickAfterDrag();
    setIsMovable(true);
    setIsMoved(true);
  }
  const moveTo = (target: number) => {
    'worklet';
    offset.value = withTiming(target, undefined, (isFinished) => {
      if (isFinished && target === 0) scheduleOnRN(setIsMoved, false);
    });
  };
  const swipe = {
    touchAction: 'pan-y', // browsers have to be told, and forget what the detector says
    activeOffsetX: SIDEWAYS,
    failOffsetY: UP_AND_DOWN,
    onActivate() {
      'worklet';
      startOffset.value = offset.value;
      scheduleOnRN(begin);
    },
    onUpdate({ translationX }: { translationX: number }) {
      'worklet';
      offset.value = Math.min(0, Math.max(-PANEL_WIDTH, startOffset.value + translationX));
    },
    onDeactivate() {
      'worklet';
      const opens = offset.value < -PANEL_WIDTH / 2;
      moveTo(opens ? -PANEL_WIDTH : 0);
      if (opens) scheduleOnRN(onSwipe);
    },
  };
  const pan = usePanGesture(swipe);

  function pressPanel() {
    moveTo(0);
    onRemove();
  }
  const close = useEffectEvent(() => {
    if (isMovable) moveTo(0);
  });
  useEffect(() => {
    if (!isSwiped) close();
  }, [isSwiped, id]);
  const fade = useEffectEvent(() => {
    if (isMovable) opacity.set(withTiming(isLeaving ? 0 : 1, { duration: ROW_FADE_MS }));
  });
  useEffect(() => fade(), [isLeaving, id]);

  const fadeStyle = useAnimatedStyle(() => ({ opacity: opacity.value }));
  const moveStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
  return (
    <Animated.View style={isMovable && fadeStyle}>
      {isMovable && (
        <View aria-hidden style={styles.panel}>
          <TouchableOpacity focusable={false} activeOpacity={ACTIVE_OPACITY} onPress={pressPanel} style={styles.button}>
            <TrashSvg fill={commonColor.light.text.inverted} />
          </TouchableOpacity>
        </View>
      )}
      <GestureDetector gesture={pan}>
        <Animated.View style={isMovable && moveStyle}>
          {children}
          {/* A press on the rest of the row puts it back. */}
          {isMoved && (
            <TouchableOpacity aria-hidden focusable={false} onPress={() => moveTo(0)} style={StyleSheet.absoluteFill} />
          )}
        </Animated.View>
      </GestureDetector>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, alignItems: 'flex-end', backgroundColor: commonColor.light.error.primary },
  button: { flex: 1, width: PANEL_WIDTH, alignItems: 'center', justifyContent: 'center' },
});
