import { act, renderHook } from '@testing-library/react';

import { useMenuVisibility } from './use-menu-visibility';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a chosen action waits until the window has gone, and is dropped when the menu opens again before', () => {
  const { result, rerender } = renderHook(({ visible }) => useMenuVisibility(visible), {
    initialProps: { visible: true },
  });
  const action = jest.fn();
  const chooseAndClose = () => {
    result.current.runAfterClosing(action);
    rerender({ visible: false });
  };
  pass(300);

  chooseAndClose();
  pass(100);
  rerender({ visible: true });
  pass(1000);
  rerender({ visible: false });
  pass(1000);
  expect([action.mock.calls.length, result.current.isShown]).toEqual([0, false]);

  rerender({ visible: true });
  pass(300);
  chooseAndClose();
  pass(150);
  expect([action.mock.calls.length, result.current.isShown]).toEqual([0, true]);
  pass(100);
  expect(action).toHaveBeenCalledTimes(1);
});
