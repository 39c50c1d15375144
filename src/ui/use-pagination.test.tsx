import { act, renderHook } from '@testing-library/react';

import { usePagination } from './use-pagination';

test.each([
  ['is empty', []],
  ['repeats what is there', [1, 2]],
])('a page that %s is the last, though it names another', async (_case, ids) => {
  const pages = [[1, 2], [3], ids];
  const getPage = jest.fn(async (next = 0) => ({ items: pages[next].map((id) => ({ id })), next: next + 1 }));
  const { result } = renderHook(() => usePagination<{ id: number }, number>(getPage));
  await act(async () => result.current.refresh());
  for (let times = 0; times < 5; times++) await act(async () => result.current.loadMore());
  expect(getPage).toHaveBeenCalledTimes(3);
  expect(result.current.data.map(({ id }) => id)).toEqual([1, 2, 3]);
});
