/*
 * Turns a pan over the bar into a move of the indicator and the choice of a tab. The gesture's
 * callbacks write the indicator's shared values, and a drop is then handed to the React Native
 * thread, where the latest selectTab runs. The drag flag is set on activation and cleared after
 * that selection, or at once if no slots are measured.
 */
import type { BottomTabBarProps, BottomTabViewRoute } from 'expo-router/js-tabs';
import { useCallback, useLayoutEffect, useRef } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { cancelAnimation, Easing, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { findClosestSlot, shapeIndicator } from './slot-geometry';
import type { useCoreFloatingTabIndicator } from './use-core-floating-tab-indicator';

const DRAG_ATTACH_DURATION = 180;
const DRAG_SNAP_DURATION = 200;
const easing = Easing.out(Easing.cubic);

type DragOptions = Pick<BottomTabBarProps, 'emitter' | 'navigateToTab'> & {
  indicator: ReturnType<typeof useCoreFloatingTabIndicator>;
  /** The tabs that show, in their order. */
  visibleRoutes: BottomTabViewRoute[];
};

/** Takes the indicator along with the finger, and opens the tab on which it is dropped. */
export function useCoreFloatingTabBarDragGesture({ indicator, visibleRoutes, emitter, navigateToTab }: DragOptions) {
  const { isDragEnabled, isDragging, dragX, dragProgress, slotGeometrySV, dragSnapSlotRef } = indicator;
  const { activeIndicatorLeft, activeIndicatorRight, activeIndicatorY, activeIndicatorHeight } = indicator;

  // The slot is noted before navigating, so that the indicator's effect can recognise the new
  // focus as the result of a drop.
  function selectTab(slot: number) {
    dragSnapSlotRef.current = slot;
    // The list may have become shorter since the drop was scheduled; a slot past its end gives
    // undefined.
    const route = visibleRoutes.at(slot);
    if (!route) return;
    // Listeners hear of the press first, and one that prevents the default keeps the tab from
    // opening.
    const { defaultPrevented } = emitter.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (!defaultPrevented) navigateToTab(route.key);
  }
  // The tabs may change while the finger is down.
  const latestSelect = useRef(selectTab);
  // Runs after each render, so handleDrop keeps its identity and still reaches the current routes.
  useLayoutEffect(() => {
    latestSelect.current = selectTab;
  });
  const handleDrop = useCallback(
    (slot: number) => {
      latestSelect.current(slot);
      // The timeout leaves the flag set a little longer, so that a press the browser sends on
      // release is still ignored.
      setTimeout(() => isDragging.set(false));
    },
    [isDragging],
  );

  return usePanGesture({
    enabled: isDragEnabled,
    onActivate({ x }) {
      // A move still running would go on changing the resting shape during the drag.
      for (const edge of [activeIndicatorLeft, activeIndicatorRight, activeIndicatorY, activeIndicatorHeight]) {
        cancelAnimation(edge);
      }
      isDragging.set(true);
      dragX.set(x);
      dragProgress.set(withTiming(1, { duration: DRAG_ATTACH_DURATION, easing }));
    },
    onUpdate({ x }) {
      dragX.set(x);
    },
    onDeactivate({ x }) {
      const slots = slotGeometrySV.get();
      const left = activeIndicatorLeft.get();
      const rest = {
        left,
        top: activeIndicatorY.get(),
        width: activeIndicatorRight.get() - left,
        height: activeIndicatorHeight.get(),
      };
      // Has to be computed before dragProgress is reset, since at progress 0 shapeIndicator
      // returns the resting shape.
      const shown = shapeIndicator(rest, x, dragProgress.get(), slots);
      dragProgress.set(0);
      // handleDrop isn't scheduled on this path, so the flag must be cleared here.
      if (slots.slotCount === 0 || slots.slotWidth === 0) {
        isDragging.set(false);
        return;
      }

      // It goes on from the shape that shows now.
      const slot = findClosestSlot(x, slots);
      const snapLeft = slots.slotStartX + slot * slots.slotStep;
      const timing = { duration: DRAG_SNAP_DURATION, easing };
      // These plain values are the starting points of the animations below. Without them the
      // indicator would jump back to its resting place and move from there.
      activeIndicatorLeft.set(shown.left);
      activeIndicatorRight.set(shown.left + shown.width);
      activeIndicatorY.set(shown.top);
      activeIndicatorHeight.set(shown.height);
      activeIndicatorLeft.set(withTiming(snapLeft, timing));
      activeIndicatorRight.set(withTiming(snapLeft + slots.slotWidth, timing));
      activeIndicatorY.set(withTiming(slots.slotY, timing));
      activeIndicatorHeight.set(withTiming(slots.slotHeight, timing));
      scheduleOnRN(handleDrop, slot);
    },
  });
}
