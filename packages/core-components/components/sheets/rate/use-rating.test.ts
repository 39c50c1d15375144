import { act, renderHook } from '@testing-library/react';

import { useRating } from './use-rating';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('the second step comes when the stars have filled, counted from the last press', () => {
  const { result } = renderHook(() => useRating({ onSubmit: jest.fn() }));
  act(() => result.current.chooseRating(5));
  pass(400);
  act(() => result.current.chooseRating(2));
  pass(349);
  expect(result.current.step).toBe('step-1');
  pass(1);
  expect(result.current).toMatchObject({ step: 'step-2', band: 'low' });
});

test.each([
  [3, 4, ['Decent']],
  [4, 5, []],
])('after a change from %d to %d stars the chosen tags are %j', (before, after, tags) => {
  const { result } = renderHook(() => useRating({ onSubmit: jest.fn() }));
  act(() => result.current.chooseRating(before));
  act(() => result.current.toggleTag('Decent'));
  act(() => result.current.chooseRating(after));
  expect(result.current.tags).toEqual(tags);
});

test('two quick presses submit once, and a submission that fails can be repeated', () => {
  const onSubmit = jest.fn().mockImplementationOnce(() => {
    throw new Error('no connection');
  });
  const { result } = renderHook(() => useRating({ onSubmit }));
  act(() => result.current.chooseRating(1));
  pass(300);
  act(() => ['Lacking details', 'Rushed'].forEach(result.current.toggleTag));
  act(() => result.current.setComment('  slow  '));
  act(() => result.current.submit());
  pass(1000);
  expect(result.current.step).toBe('step-2');

  act(() => result.current.submit());
  act(() => result.current.submit());
  pass(50);
  expect(onSubmit).toHaveBeenCalledTimes(2);
  expect(onSubmit).toHaveBeenLastCalledWith({
    rating: 1,
    tags: ['lacking details', 'rushed'],
    additionalComments: 'slow',
  });
  expect(result.current.step).toBe('step-3');
  act(() => result.current.reset());
  expect(result.current).toMatchObject({ step: 'step-1', rating: 0, tags: [], comment: '' });
});
