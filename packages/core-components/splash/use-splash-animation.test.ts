import { act, renderHook } from '@testing-library/react';

import { isSplashAnimationComplete, onSplashAnimationComplete } from './splash-completion';
import { useSplashAnimation } from './use-splash-animation';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('an exit that starts anew ends once, and tells those who wait before its host', async () => {
  const told: string[] = [];
  const tell = (who: string) => () => void told.push(who);
  onSplashAnimationComplete(tell('first to wait'));
  onSplashAnimationComplete(tell('gone'))();
  onSplashAnimationComplete(tell('second to wait'));

  const { rerender } = renderHook(({ isReady, end }) => useSplashAnimation(isReady, end), {
    initialProps: { isReady: false, end: tell('old host') },
  });
  pass(5000);
  rerender({ isReady: true, end: tell('old host') });
  pass(1200);
  rerender({ isReady: true, end: tell('host') });
  pass(1600);
  expect([told, isSplashAnimationComplete()]).toEqual([[], false]);
  pass(200);
  expect(told).toEqual(['first to wait', 'second to wait', 'host']);

  onSplashAnimationComplete(tell('late'));
  expect(told).not.toContain('late');
  await act(async () => {});
  expect(told).toContain('late');
});
