import { act, render, renderHook } from '@testing-library/react';
import { createElement } from 'react';
import { ReducedMotionConfig, ReduceMotion } from 'react-native-reanimated';

import { useSlideShow } from './use-slide-show';

beforeEach(() => jest.useFakeTimers());

test('slides take their time even without motion, can be held and turned back, and the last one stays', async () => {
  jest.spyOn(console, 'warn').mockReturnValue(); // the library announces the setting
  render(createElement(ReducedMotionConfig, { mode: ReduceMotion.Always }));
  const { result } = renderHook(() => useSlideShow(3));
  const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
  const index = () => result.current.currentIndex.get();

  await wait(300 + 2000);
  act(() => result.current.pause());
  await wait(6000);
  expect(index()).toBe(0);
  act(() => result.current.resume());
  await wait(2900);
  expect(index()).toBe(0);
  await wait(200);
  expect(index()).toBe(1);
  expect(result.current.hasSeenAll).toBe(false);

  act(() => result.current.showNext());
  act(() => result.current.showNext());
  expect(index()).toBe(2);
  act(() => result.current.showPrevious());
  expect(index()).toBe(1);
  expect(result.current.hasSeenAll).toBe(true);
  await wait(12_000);
  expect(index()).toBe(2);
});
