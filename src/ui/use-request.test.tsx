import { act, renderHook } from '@testing-library/react';

import { endSession } from '@/api/session-number';
import { updateIsInternetConnectionAction } from '@/foundation/storage/view-object-actions';

import { usePagination } from './use-pagination';
import { useRequest } from './use-request';

type Answer = { succeed: (reply: unknown) => void; fail: () => void };

/** Requests that wait until the test answers them. */
function createServer() {
  const questions: unknown[] = [];
  const answers: Answer[] = [];
  const ask = (question?: unknown) =>
    new Promise<never>((resolve, reject) => {
      questions.push(question);
      answers.push({ succeed: (reply) => resolve(reply as never), fail: () => reject({ status: 503, data: {} }) });
    });
  return {
    ask,
    questions,
    answer: (number: number, how: (answer: Answer) => void) => act(async () => how(answers[number])),
  };
}

const succeedWith = (reply: unknown) => (answer: Answer) => answer.succeed(reply);
const fail = (answer: Answer) => answer.fail();

function comeBackOnline() {
  act(() => updateIsInternetConnectionAction({ value: false }));
  act(() => updateIsInternetConnectionAction({ value: true }));
}

test('only the newest call counts, and one that failed is repeated with the connection', async () => {
  const { ask, questions, answer } = createServer();
  const replies: unknown[] = [];
  const { result, unmount } = renderHook(() => useRequest<string, string>(ask, (reply) => void replies.push(reply)));
  const getStatus = () => result.current.requestStatus;

  act(() => result.current.request('old'));
  act(() => result.current.request('new'));
  await answer(0, succeedWith('late'));
  expect([getStatus(), replies]).toEqual(['initial-loading', []]);
  await answer(1, fail);
  expect(getStatus()).toBe('failure');

  comeBackOnline();
  expect([getStatus(), questions]).toEqual(['initial-loading', ['old', 'new', 'new']]);
  comeBackOnline();
  await answer(2, fail); // it was sent before the second loss
  await answer(3, fail);
  expect([getStatus(), questions.length]).toEqual(['failure', 4]);

  comeBackOnline();
  await answer(4, succeedWith('found'));
  comeBackOnline();
  expect([getStatus(), replies, questions.length]).toEqual(['success', ['found'], 5]);

  act(() => result.current.request('again'));
  expect(getStatus()).toBe('loading');
  endSession();
  await answer(5, succeedWith('of somebody else'));
  act(() => result.current.request('once more'));
  unmount();
  await answer(6, succeedWith('too late'));
  expect(replies).toEqual(['found']);
});

test('a list grows page by page, each asked for once, and begins anew at a refresh', async () => {
  const { ask, questions, answer } = createServer();
  const { result } = renderHook(() => usePagination<{ id: number }>(ask));
  const getList = () => [result.current.requestStatus, ...result.current.data.map(({ id }) => id)];
  const reachEnd = () => act(() => [1, 2].forEach(() => result.current.loadMore()));
  const page = (ids: number[], next?: string) => succeedWith({ items: ids.map((id) => ({ id })), next });

  act(() => result.current.refresh());
  reachEnd();
  await answer(0, page([1, 2], 'second'));
  reachEnd();
  expect([questions, getList()]).toEqual([
    [undefined, 'second'],
    ['loading', 1, 2],
  ]);
  await answer(1, fail);
  expect(getList()).toEqual(['failure', 1, 2]);

  reachEnd();
  act(() => result.current.setData((shown) => shown.filter(({ id }) => id !== 1)));
  await answer(2, page([2, 3], 'third'));
  expect(getList()).toEqual(['success', 2, 3]);

  reachEnd();
  act(() => result.current.refresh());
  await answer(3, page([4]));
  expect(getList()).toEqual(['initial-loading', 2, 3]);
  await answer(4, page([5, 1]));
  reachEnd();
  expect([questions.length, getList()]).toEqual([5, ['success', 5, 1]]);
});
