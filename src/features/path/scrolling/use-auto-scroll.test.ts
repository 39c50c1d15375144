import { renderHook } from '@testing-library/react';

import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { pass } from '@/testing/clock-and-chance';
import { setPageFocus } from '@/testing/page-focus';

import { useAutoScroll } from './use-auto-scroll';

jest.mock('expo-router', () => jest.requireActual('@/testing/page-focus'));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the next node comes into view once, in sight of the reader, whatever replies come meanwhile', async () => {
  const whoosh = jest.spyOn(SoundsAndSoundtracks.getInstance(), 'playPathAutoscrollWooshSound').mockResolvedValue();
  const scrollTo = jest.fn();
  let shouldAutoScroll = true;
  const { rerender } = renderHook(() =>
    useAutoScroll({
      shouldAutoScroll,
      setShouldAutoScroll: (next) => void (shouldAutoScroll = next),
      findTarget: () => 900,
      getOffset: () => 400,
      scrollTo,
    }),
  );
  await pass(100);
  setPageFocus(false);
  await pass(5000);
  expect([whoosh.mock.calls, scrollTo.mock.calls]).toEqual([[], []]);

  setPageFocus(true);
  for (let reply = 0; reply < 12; reply++) {
    await pass(100);
    rerender();
  }
  expect(whoosh).toHaveBeenCalledTimes(1);
  expect(scrollTo.mock.calls).toEqual([[900]]);
});
