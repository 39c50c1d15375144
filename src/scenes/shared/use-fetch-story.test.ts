import { act, renderHook, waitFor } from '@testing-library/react';

import { updateIsInternetConnectionAction } from '@/foundation/storage/view-object-actions';
import { fakeServer } from '@/testing/fake-server';
import { STORY } from '@/testing/stories';
import { WithStore } from '@/testing/with-store';

import { useFetchStory } from './use-fetch-story';

test('a story that was opened without a connection comes as soon as there is one', async () => {
  let isOnline = false;
  const server = fakeServer({
    'GET /v1/story/3/': () => (isOnline ? { body: { story: STORY } } : Promise.reject(new Error('No connection'))),
  });
  act(() => updateIsInternetConnectionAction({ value: false }));
  const { result } = renderHook(() => useFetchStory({ storyId: 3 }), { wrapper: WithStore });
  await waitFor(() => expect(result.current.error).toBe(true));
  isOnline = true;
  act(() => updateIsInternetConnectionAction({ value: true }));
  await waitFor(() => expect(result.current.requestStatus).toBe('success'));
  expect(server.count('GET /v1/story/3/')).toBe(2);
});
