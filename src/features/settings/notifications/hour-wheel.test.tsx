/*
 * Moves the wheel by a faked scroll position and checks its two answers: the handle follows at
 * once, the announced hour only after a rest.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';

import { pass } from '@/testing/clock-and-chance';

import { HourWheel, type HourWheelHandle, ITEM_TOTAL_HEIGHT } from './hour-wheel';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// An hour takes 56 points, so 15 * 56 + 20 = 860 rounds to 15 and 870 rounds to 16. The offsets
// -40 and 5000 lie beyond the ends and are held to 0 and 23.
test.each([
  [15, 15 * ITEM_TOTAL_HEIGHT + 20, '3 PM'],
  [16, 15 * ITEM_TOTAL_HEIGHT + 30, '4 PM'],
  [0, -40, '12 AM'],
  [23, 5000, '11 PM'],
])(
  'a wheel that still turns gives %i, the hour nearest to the band, and then comes to rest there',
  async (hour, top, name) => {
    const wheel = createRef<HourWheelHandle>();
    const { container } = render(<HourWheel ref={wheel} initialHour={9} />);
    const slider = screen.getByRole('slider');
    const getName = () => slider.getAttribute('aria-valuetext')?.replace('\u00a0', ' ');
    const scroller = container.querySelector('[aria-hidden]');
    if (!scroller) throw new Error('Nothing turns.');
    expect([wheel.current?.getHour(), getName()]).toEqual([9, '9 AM']);

    Object.defineProperty(scroller, 'scrollTop', { value: top });
    fireEvent.scroll(scroller);
    expect([wheel.current?.getHour(), getName()]).toEqual([hour, '9 AM']);
    // Longer than the 80 ms without scrolling after which the wheel counts as settled.
    await pass(100);
    expect(getName()).toBe(name);
  },
);
