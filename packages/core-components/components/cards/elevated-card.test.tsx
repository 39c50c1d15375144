import { playImpact } from '@corvane/platform/haptics';
import { act, fireEvent, render, screen } from '@testing-library/react';

import { ElevatedCard } from './elevated-card';

jest.mock('@corvane/platform/haptics');

test('a run of taps acts each time and is felt once, and not after the card has gone', () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  const { unmount } = render(<ElevatedCard onPress={onPress} />);
  const tap = () => fireEvent.click(screen.getByRole('button'));
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  tap();
  pass(50);
  tap();
  pass(99);
  expect([onPress.mock.calls.length, jest.mocked(playImpact).mock.calls.length]).toEqual([2, 0]);
  pass(1);
  expect(playImpact).toHaveBeenCalledTimes(1);
  tap();
  unmount();
  pass(1000);
  expect(playImpact).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
