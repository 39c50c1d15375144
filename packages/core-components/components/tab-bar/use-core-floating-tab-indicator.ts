/*
 * Keeps the state of the moving indicator and animates it. Layout reports fill two React states,
 * the focused item's frame and the bar's width, from which an effect measures the slots and
 * animates the left, right, top and height values. The animated style blends this resting shape
 * with the one under the finger, using the drag values that the gesture writes.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';

import { spacing } from '../../tokens/spacing';
import type { TabItemReport } from './core-floating-tab-bar-context';
import { measureSlots, noSlots, shapeIndicator } from './slot-geometry';

const easeOut = Easing.out(Easing.cubic);
const MOVE = { duration: 220, easing: easeOut };
/**
 * On a change of tab, STRETCH and SQUASH each run before a SETTLE. The height is back after 240 +
 * 260 = 500 ms, the sides only after 360 + 260 = 620 ms.
 */
const STRETCH = { duration: 360, easing: easeOut };
const SQUASH = { duration: 240, easing: Easing.out(Easing.quad) };
const SETTLE = { duration: 260, easing: easeOut };

type TabIndicatorOptions = {
  enableMovingActiveIndicator: boolean;
  enableDragIndicator?: boolean;
  /** Place of the focused tab among those that show; -1 while a hidden one is focused. */
  focusedSlot: number;
  slotCount: number;
};

/** The mark of the focused tab, which moves and stretches to the next one. */
export function useCoreFloatingTabIndicator({
  enableMovingActiveIndicator,
  enableDragIndicator = true,
  focusedSlot,
  slotCount,
}: TabIndicatorOptions) {
  // Both edges are stored instead of a left and a width, so that each can follow its own
  // animation.
  const activeIndicatorLeft = useSharedValue(0);
  const activeIndicatorRight = useSharedValue(0);
  const activeIndicatorY = useSharedValue(0);
  const activeIndicatorHeight = useSharedValue(0);
  const isDragging = useSharedValue(false);
  const dragX = useSharedValue(0);
  const dragProgress = useSharedValue(0);
  // The slots for code on the UI thread. The initial value has no slots, which makes a drop end
  // without a selection.
  const slotGeometrySV = useSharedValue(noSlots);

  const [focusedFrame, setFocusedFrame] = useState<LayoutRectangle>();
  const [barWidth, setBarWidth] = useState(0);
  // The slot of the effect's last full run. It begins at 0, so a first measurement with another
  // tab focused already takes the stretching path.
  const lastSlot = useRef(0);
  /** Where the last drag ended: the indicator is there already when that tab becomes the focused one. */
  const dragSnapSlotRef = useRef<number>(undefined);

  useEffect(() => {
    // Returning here leaves lastSlot alone, so after a hidden tab the next move is still judged
    // from the last visible one.
    if (!enableMovingActiveIndicator || !focusedFrame || focusedSlot < 0) return;
    const slots = measureSlots(focusedFrame, slotCount, barWidth);
    const { slotStartX, slotWidth, slotStep, slotHeight, slotY, leftBound, rightBound } = slots;
    // Keeps the whole indicator within the bar. With a start of 4, a step of 100, a width of 92
    // and a right bound of 296, slot 2 lies at 204, just at the limit.
    const left = Math.min(Math.max(slotStartX + focusedSlot * slotStep, leftBound), rightBound - slotWidth);
    const right = left + slotWidth;
    slotGeometrySV.set(slots);

    const previousSlot = lastSlot.current;
    lastSlot.current = focusedSlot;
    const isDropped = dragSnapSlotRef.current === focusedSlot;
    // The note is good for one arrival; a later visit to the same tab by a tap stretches as usual.
    if (isDropped) dragSnapSlotRef.current = undefined;

    // With an unchanged slot, only the measurements differ, for example after the bar got wider. A
    // dropped indicator is already near its goal, so both cases need just a short correction.
    if (isDropped || previousSlot === focusedSlot) {
      activeIndicatorLeft.set(withTiming(left, MOVE));
      activeIndicatorRight.set(withTiming(right, MOVE));
      activeIndicatorY.set(withTiming(slotY, MOVE));
      activeIndicatorHeight.set(withTiming(slotHeight, MOVE));
      return;
    }
    // For a slot of 92 by 56 the factors give a stretch of about 11 and a height of about 45. The
    // spacing tokens cap the stretch and keep the height from getting too small.
    const stretch = Math.min(0.12 * slotWidth, spacing['spacing-16']);
    const squashedHeight = Math.max(0.8 * slotHeight, spacing['spacing-32']);
    const isRightward = focusedSlot > previousSlot;
    // Only the leading edge overshoots. Going right, the right edge passes its goal by the stretch
    // while the left one heads straight for its own; going left, it is the other way round.
    const stretchedLeft = Math.max(isRightward ? left : left - stretch, leftBound + 2);
    const stretchedRight = Math.min(isRightward ? right + stretch : right, rightBound - 2);
    // Half of the lost height goes above, so the squashed shape keeps its vertical centre.
    const squashedY = slotY + (slotHeight - squashedHeight) / 2;
    activeIndicatorLeft.set(withSequence(withTiming(stretchedLeft, STRETCH), withTiming(left, SETTLE)));
    activeIndicatorRight.set(withSequence(withTiming(stretchedRight, STRETCH), withTiming(right, SETTLE)));
    activeIndicatorY.set(withSequence(withTiming(squashedY, SQUASH), withTiming(slotY, SETTLE)));
    activeIndicatorHeight.set(withSequence(withTiming(squashedHeight, SQUASH), withTiming(slotHeight, SETTLE)));
  }, [
    enableMovingActiveIndicator,
    focusedFrame,
    focusedSlot,
    slotCount,
    barWidth,
    activeIndicatorLeft,
    activeIndicatorRight,
    activeIndicatorY,
    activeIndicatorHeight,
    slotGeometrySV,
  ]);

  const animatedIndicatorStyle = useAnimatedStyle(() => {
    // The edges animate separately and might cross for a moment, so the width is held at 0 or
    // more.
    const rest = {
      left: activeIndicatorLeft.get(),
      top: activeIndicatorY.get(),
      width: Math.max(activeIndicatorRight.get() - activeIndicatorLeft.get(), 0),
      height: activeIndicatorHeight.get(),
    };
    const { left, top, width, height } = shapeIndicator(rest, dragX.get(), dragProgress.get(), slotGeometrySV.get());
    return { width, height, transform: [{ translateX: left }, { translateY: top }] };
  });

  // The focused item's frame is enough, as the slots are taken to be equal. Returning the known
  // object for an equal frame leaves the state unchanged, and the effect doesn't restart its
  // animation.
  const reportItemLayout = useCallback(({ layout, isFocused }: TabItemReport) => {
    if (isFocused) setFocusedFrame((known) => (known && isSameFrame(known, layout) ? known : layout));
  }, []);
  const handleTabBarBackgroundLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => {
    const { width } = nativeEvent.layout;
    // A change below half a unit, such as 390 to 390.3, is ignored, so that rounding doesn't set
    // off a new measurement.
    setBarWidth((known) => (Math.abs(known - width) < 0.5 ? known : width));
  }, []);

  // The context value is memoized, so a render of the bar alone doesn't make the items render
  // again. The indicator shows only once a focused frame is known, because before that it has no
  // size.
  return {
    sharedIndicatorContextValue: useMemo(
      () => ({ isSharedIndicatorEnabled: enableMovingActiveIndicator, reportItemLayout, isDragging }),
      [enableMovingActiveIndicator, reportItemLayout, isDragging],
    ),
    animatedIndicatorStyle,
    handleTabBarBackgroundLayout,
    shouldShowMovingIndicator: enableMovingActiveIndicator && !!focusedFrame,
    isDragEnabled: enableMovingActiveIndicator && enableDragIndicator,
    dragSnapSlotRef,
    activeIndicatorLeft,
    activeIndicatorRight,
    activeIndicatorY,
    activeIndicatorHeight,
    isDragging,
    dragX,
    dragProgress,
    slotGeometrySV,
  };
}

const isSameFrame = (a: LayoutRectangle, b: LayoutRectangle) =>
  a.x === b.x && a.y === b.y && a.width === b.width && a.height === b.height;
