import { act, renderHook } from '@testing-library/react';

import { useSystemQuestion } from './use-system-question';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a step goes on once, with the answer or at a second press, and a late answer is no answer to the next question', async () => {
  const answers: ((answer: string) => void)[] = [];
  const ask = () => new Promise<string>((resolve) => answers.push(resolve));
  const goOn = jest.fn();
  const { result, unmount } = renderHook(() => useSystemQuestion());
  const press = () => result.current(ask, goOn);
  const pressLater = () => {
    jest.advanceTimersByTime(1000);
    press();
  };
  const answer = (number: number) => act(async () => answers[number](`answer ${number}`));

  press();
  await answer(0);
  expect(goOn.mock.calls).toEqual([['answer 0']]);

  press();
  press(); // a double tap
  expect(goOn).toHaveBeenCalledTimes(1);
  pressLater();
  expect(goOn.mock.calls.slice(1)).toEqual([[undefined]]);
  press();
  await answer(1);
  expect(goOn).toHaveBeenCalledTimes(2);
  await answer(2);
  expect(goOn.mock.calls.slice(2)).toEqual([['answer 2']]);

  press();
  unmount();
  await answer(3);
  expect([answers.length, goOn.mock.calls.length]).toEqual([4, 3]);
});
