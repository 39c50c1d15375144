import { act, renderHook } from '@testing-library/react';
import { useState } from 'react';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';
import { useSharedValue } from 'react-native-reanimated';

import { getShownIndex, useHourCursor } from './use-hour-cursor';

const layoutOf = (width: number) => ({ nativeEvent: { layout: { x: 0, y: 0, width, height: 24 } } }) as never;

/** The window is wider than the page's usual one, so only measuring tells where the bar is. */
const BAR_LEFT = 500;

/** On a bar as narrow as a small phone's. */
function openPicker({ stored = null as number | null, barWidth = 280 } = {}) {
  const illustrated: number[] = [];
  const { result } = renderHook(() => {
    const [selectedHourIndex, setSelectedIndex] = useState(stored);
    const selectedValue = useSharedValue(0);
    const [illustrationRef] = useState({
      current: { updateIllustrationByIndex: (index: number) => void illustrated.push(index) },
    });
    const cursor = useHourCursor({ selectedHourIndex, setSelectedIndex, selectedValue, illustrationRef });
    return { ...cursor, selectedHourIndex, selectedValue };
  });
  const picker = {
    measure: (width: number) => act(() => result.current.measureBar(layoutOf(width))),
    /** How far from the bar's left end the finger goes. */
    async drag(...places: number[]) {
      const [first, ...others] = places.map((place) => ({ absoluteX: BAR_LEFT + place }));
      const finger = createGestureController(result.current.gesture);
      await act(async () => {
        finger.begin(first);
        finger.activate(first);
        others.forEach((place) => finger.update(place));
        finger.end(others.at(-1) ?? first);
      });
    },
    tapLabel: (index: number) => act(async () => result.current.slideToIndex(index)),
    nudge: (direction: number) => act(async () => result.current.nudge(direction)),
    read() {
      const { selectedHourIndex, selectedValue, xValue } = result.current;
      const cursorAt = Math.floor(((xValue.get() + 8.5) / barWidth) * 17);
      return {
        stored: selectedHourIndex,
        shown: getShownIndex(selectedValue.get()),
        cursorAt,
        sky: illustrated.at(-1),
      };
    },
  };
  const element = document.createElement('div');
  element.getBoundingClientRect = () => new DOMRect(BAR_LEFT, 0, barWidth, 24);
  act(() => void result.current.bar(element as never));
  picker.measure(barWidth);
  return picker;
}

const agreedOn = (index: number) => ({ stored: index, shown: index, cursorAt: index, sky: index });

test('before a touch the picker shows 9 o’clock and has stored nothing', () => {
  expect(openPicker().read()).toEqual({ stored: null, shown: 3, cursorAt: 3, sky: undefined });
  expect(openPicker({ stored: -1 }).read()).toEqual({ stored: -1, shown: 3, cursorAt: 3, sky: undefined });
});

test.each<[string, (picker: ReturnType<typeof openPicker>) => Promise<void>, number]>([
  ['a drag past the left end', ({ drag }) => drag(60, -500), 0],
  ['a fast drag past the right end', ({ drag }) => drag(60, 5000), 16],
  ['a drag onto the line between two hours', ({ drag }) => drag(60, (280 / 17) * 5), 5],
  ['a label', ({ tapLabel }) => tapLabel(10), 10],
  [
    'a key, after a label',
    async ({ tapLabel, nudge }) => {
      await tapLabel(14);
      await nudge(1);
    },
    15,
  ],
  [
    'a key at the end of the bar',
    async ({ drag, nudge }) => {
      await drag(60, 5000);
      await nudge(1);
    },
    16,
  ],
])('%s shows the hour that it stores', async (_what, choose, index) => {
  const picker = openPicker();
  await choose(picker);
  expect(picker.read()).toEqual(agreedOn(index));
});

test('a stored hour is shown again, also after the window has changed', () => {
  const picker = openPicker({ stored: 15, barWidth: 728 });
  expect(picker.read()).toEqual(agreedOn(15));
  picker.measure(350);
  picker.measure(728);
  expect(picker.read()).toEqual(agreedOn(15));
});
