import { act } from '@testing-library/react';

/** Lets the test's clock run, and the screen follow it. */
export const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

/** Leaves every shuffled list as it is. */
export const keepOrder = () => jest.spyOn(Math, 'random').mockReturnValue(0.999);
