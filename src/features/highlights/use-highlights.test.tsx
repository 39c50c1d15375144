import { act, renderHook } from '@testing-library/react';

import { updateIsInternetConnectionAction } from '@/foundation/storage/view-object-actions';
import { fakeServer } from '@/testing/fake-server';

import { useHighlights } from './use-highlights';

/** Every second film of the second page, and all of the third, can't be played. */
const isPlayable = (id: number) => id < 10 || (id < 20 && id % 2 === 0) || id >= 30;

function startServer() {
  const state = { isUp: true, isEndless: false };
  const { requests } = fakeServer({
    'GET /v1/highlight/': ({ address }) => {
      const offset = Number(address.searchParams.get('offset'));
      const highlights = Array.from({ length: offset === 30 ? 2 : 10 }, (_, index) => ({
        id: offset + index,
        video_id: 'film',
        story_id: 14,
        title: 'The Queen in the Sack',
        description: '',
        video_url: !state.isEndless && isPlayable(offset + index) ? 'film.mp4' : null,
      }));
      const next = offset < 30 || state.isEndless ? 'more' : undefined;
      return state.isUp ? { body: { highlights, meta: { seed: 'dice', next } } } : { status: 500 };
    },
  });
  return { state, getQueries: () => requests.map(({ address }) => address.search) };
}

const settle = () => act(async () => void (await new Promise((resolve) => setTimeout(resolve, 20))));

test('the next page is asked for once near the end, and again after a failure', async () => {
  const { state, getQueries } = startServer();
  const { result } = renderHook(() => useHighlights());
  await settle();
  const look = async (index: number) => {
    act(() => [1, 2].forEach(() => result.current.checkPrefetch(index)));
    await settle();
  };

  await look(6);
  expect(getQueries()).toEqual(['?limit=10&offset=0']);
  state.isUp = false;
  await look(7);
  expect([result.current.requestStatus, result.current.highlights.length]).toEqual(['failure', 10]);
  state.isUp = true;
  await look(8);
  await look(7);
  const second = '?limit=10&offset=10&seed=dice';
  expect(getQueries().slice(1)).toEqual([second, second]);
  expect(result.current.highlights.at(-1)).toMatchObject({ id: '18', url: 'film.mp4', captionsUrl: undefined });

  await look(14);
  expect(getQueries().slice(3)).toEqual(['?limit=10&offset=20&seed=dice', '?limit=10&offset=30&seed=dice']);
  await look(16);
  expect([getQueries().length, result.current.highlights.length]).toEqual([5, 17]);
});

test('a tab that stayed empty asks again when somebody comes back to it, or the connection does', async () => {
  const { state, getQueries } = startServer();
  state.isUp = false;
  const { result, rerender } = renderHook((isTabFocused: boolean) => useHighlights({ isTabFocused }), {
    initialProps: true,
  });
  await settle();
  expect(result.current).toMatchObject({ requestStatus: 'failure', error: 'Failed to load highlights' });
  rerender(false);
  rerender(true);
  await settle();
  expect(getQueries()).toHaveLength(2);

  state.isUp = true;
  act(() => updateIsInternetConnectionAction({ value: false }));
  act(() => updateIsInternetConnectionAction({ value: true }));
  await settle();
  expect(result.current).toMatchObject({ requestStatus: 'success', error: undefined });
  rerender(false);
  rerender(true);
  await settle();
  expect(getQueries()).toHaveLength(3);
});

test('a feed without end and without a film to play is given up', async () => {
  const { state, getQueries } = startServer();
  state.isEndless = true;
  const { result } = renderHook(() => useHighlights());
  await settle();
  act(() => result.current.checkPrefetch(0));
  await settle();
  expect([result.current.requestStatus, getQueries().length]).toEqual(['success', 5]);
});
