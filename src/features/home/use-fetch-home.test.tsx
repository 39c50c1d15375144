import { act, renderHook } from '@testing-library/react';

import { updateIsInternetConnectionAction } from '@/foundation/storage/view-object-actions';
import { fetchStoryAction } from '@/store/stories/stories-slice';
import { store } from '@/store/store';
import { fakeServer } from '@/testing/fake-server';
import { setPageFocus } from '@/testing/page-focus';
import { createStory, finishStory } from '@/testing/stories';
import { WithStore } from '@/testing/with-store';

import { useFetchHome } from './use-fetch-home';

jest.mock('expo-router', () => jest.requireActual('@/testing/page-focus'));

const section = (id: string) => ({ id, type: 'stories-small', objects: [] });

test('a feed that a lost connection kept away comes as soon as there is one', async () => {
  let reply: { status?: number; body?: object } = { status: 503 };
  fakeServer({ 'GET /v1/home/': () => reply });
  const { result } = renderHook(() => useFetchHome(), { wrapper: WithStore });
  const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  act(() => updateIsInternetConnectionAction({ value: false }));
  await settle();
  expect(result.current.sections).toEqual([]);
  reply = { body: { sections: [section('new')] } };
  act(() => updateIsInternetConnectionAction({ value: true }));
  await settle();
  expect(result.current.sections).toHaveLength(1);
});

test('the feed is asked for again when it no longer fits the reading, or when it failed, and keeps its sections', async () => {
  let reply: { status?: number; body?: object } = { status: 503 };
  const server = fakeServer({ 'GET /v1/home/': () => reply });
  const { result } = renderHook(() => useFetchHome(), { wrapper: WithStore });
  const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  const comeBack = async () => {
    setPageFocus(false);
    setPageFocus(true);
    await settle();
    return server.count('GET /v1/home/');
  };
  expect(result.current.requestStatus).toBe('initial-loading');
  await settle();
  expect(result.current.requestStatus).toBe('failure');
  reply = { body: { sections: [section('new')] } };
  expect(await comeBack()).toBe(2);
  expect(result.current.requestStatus).toBe('success');
  expect(await comeBack()).toBe(2);

  setPageFocus(false);
  act(() => void store.dispatch(fetchStoryAction({ story: createStory(3, { begun: 1 }) })));
  reply = { status: 503 };
  expect(await comeBack()).toBe(3);
  expect(result.current).toMatchObject({ requestStatus: 'failure', sections: [{ id: 'new' }] });

  reply = { body: { sections: [section('dive-right-back-in'), section('new')] } };
  expect(await comeBack()).toBe(4);
  expect(result.current.sections).toHaveLength(2);
  expect(await comeBack()).toBe(4);

  // The report of the last slide may be answered late.
  act(() => void store.dispatch(fetchStoryAction({ story: finishStory(createStory(3)) })));
  await settle();
  expect(server.count('GET /v1/home/')).toBe(5);
});
