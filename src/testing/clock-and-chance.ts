import { act } from '@testing-library/react';

/** Lets the test's clock run, and the screen follow it. */
export const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

/** For a chain of answers and timers, each of which starts the next one. */
export async function passInSteps(milliseconds: number) {
  for (let step = 0; step < 10; step++) await pass(milliseconds / 10);
}

/** Leaves every shuffled list as it is. */
export const keepOrder = () => jest.spyOn(Math, 'random').mockReturnValue(0.999);
