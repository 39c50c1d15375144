/*
 * Runs the indicator and drag hooks together, without rendering the bar, and checks which tab a
 * drop opens. The focused item's layout has to be reported before the pan, because a drop without
 * measured slots selects nothing. The emitter and the navigation function record what they
 * receive.
 */
import { act, renderHook } from '@testing-library/react';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';

import { getVisibleRoutes } from './core-floating-tab-bar';
import { useCoreFloatingTabBarDragGesture } from './use-core-floating-tab-bar-drag-gesture';
import { useCoreFloatingTabIndicator } from './use-core-floating-tab-indicator';

/**
 * With an inset of 2 and a gap of 4, the three visible tabs get slots 92 wide, starting at 4, 104
 * and 204. Their centres lie at 50, 150 and 250.
 */
const ITEM = { x: 2, y: 2, width: 96, height: 60 };
const routes = ['home', 'draft', 'paths', 'profile'].map((key) => ({ key, name: key }));
const shown = { options: {} };
const hidden = { options: { tabBarItemStyle: { display: 'none' } } };
const descriptors = { home: shown, draft: hidden, paths: shown, profile: shown } as never;

test.each([
  { drop: -40, opens: 'home' },
  { drop: 149, opens: 'paths' },
  { drop: 200, opens: 'paths' }, // halfway between two tabs
  { drop: 900, opens: 'profile' },
  { drop: 149, opens: undefined, defaultPrevented: true },
])('the indicator dropped at $drop opens $opens, though a tab is hidden', async ({ drop, opens, ...answer }) => {
  const pressed: (string | undefined)[] = [];
  const opened: string[] = [];
  const { result } = renderHook(() => {
    const visibleRoutes = getVisibleRoutes({ state: { index: 0, routes }, descriptors });
    const indicator = useCoreFloatingTabIndicator({
      enableMovingActiveIndicator: true,
      focusedSlot: 0,
      slotCount: visibleRoutes.length,
    });
    const gesture = useCoreFloatingTabBarDragGesture({
      indicator,
      visibleRoutes,
      emitter: {
        emit(event) {
          pressed.push(event.target);
          // The answer of the table row comes last, so its defaultPrevented replaces the false
          // before it.
          return { ...event, defaultPrevented: false, preventDefault() {}, ...answer };
        },
      },
      navigateToTab: (key) => opened.push(key),
    });
    return { gesture, ...indicator };
  });
  act(() => result.current.sharedIndicatorContextValue.reportItemLayout({ layout: ITEM, isFocused: true }));

  const finger = createGestureController(result.current.gesture);
  // The drop is scheduled from the gesture's callback, so the awaited act gives it time to run
  // before the checks.
  await act(async () => {
    finger.begin({ x: 50 });
    finger.activate({ x: 60 });
    finger.update({ x: drop });
    finger.end({ x: drop });
  });
  // A prevented press is still emitted once; only the navigation is left out.
  expect(pressed).toHaveLength(1);
  expect(opened).toEqual(opens ? [opens] : []);
});
