import { act, renderHook } from '@testing-library/react';

import { useFlipAnimation } from './use-flip-animation';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a turn that is taken back early shows the same face all the time', () => {
  const { result } = renderHook(() => useFlipAnimation());
  const { flipToBack, flipToFront, frontOpacity, backOpacity, rotateY } = result.current;
  const onTurned = jest.fn();
  flipToBack(onTurned);
  pass(200);
  flipToFront();
  for (const _moment of [1, 2, 3, 4, 5, 6, 7]) {
    pass(100);
    expect([frontOpacity.get(), backOpacity.get()]).toEqual([1, 0]);
  }
  expect(rotateY.get()).toBe(0);
  expect(onTurned).not.toHaveBeenCalled();
});
