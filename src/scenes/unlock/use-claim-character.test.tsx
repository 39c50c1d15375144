import { act, renderHook } from '@testing-library/react';

import { setOverlayController, setTabBarController } from '@/foundation/controller-slots';
import { fetchCurrentProfileInfo } from '@/store/profile/fetch-current-profile-info';
import { store } from '@/store/store';
import { EMPTY_STORY } from '@/store/stories/story-selectors';
import { fakeServer, READER } from '@/testing/fake-server';
import { WithStore } from '@/testing/with-store';

import { useClaimCharacter } from './use-claim-character';

const hero = { ...EMPTY_STORY.main_character, id: 5, name: 'Cleopatra' } as NonNullable<
  typeof EMPTY_STORY.main_character
>;
const navigation = { moveToNextScene: jest.fn(), closePage: jest.fn(), goBackToPreviousPage: jest.fn() };
const changeTab = jest.fn();

async function openScene(routes = {}) {
  const server = fakeServer({ ...READER, ...routes });
  await store.dispatch(fetchCurrentProfileInfo());
  jest.useFakeTimers();
  setTabBarController({ changeTab });
  const scene = {
    navigation,
    storyData: { story: { ...EMPTY_STORY, main_character: hero }, isCurrentChapterTheLastOne: true },
    completionCallbacks: { markStoryReadyForRating: jest.fn() },
    playBurst: jest.fn(),
  };
  return { server, ...renderHook(() => useClaimCharacter(scene), { wrapper: WithStore }) };
}

const sentCharacters = ({ requests }: ReturnType<typeof fakeServer>) =>
  requests.flatMap(({ method, body = '' }) => (method === 'PATCH' ? (JSON.parse(body).chosen_character ?? []) : []));

beforeEach(() => jest.clearAllMocks());
afterEach(() => jest.useRealTimers());

test('three quick presses claim the character once, and lead to the profile', async () => {
  const { server, result } = await openScene();
  for (let press = 0; press < 3; press++) result.current.onMakeCorvanePress();
  result.current.onClaimPress();
  await act(() => jest.advanceTimersByTimeAsync(10_000));

  expect(sentCharacters(server)).toEqual([5]);
  expect(store.getState().profile.currentUser?.chosenCharacter?.name).toBe('Cleopatra');
  expect(changeTab.mock.calls).toEqual([['profile']]);
  expect(navigation.closePage).toHaveBeenCalledTimes(1);
});

test('who leaves during the celebration keeps the character, and the page closes no second time', async () => {
  const { server, result, unmount } = await openScene();
  result.current.onMakeCorvanePress();
  unmount();
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(sentCharacters(server)).toEqual([5]);
  expect(navigation.closePage).not.toHaveBeenCalled();
});

test('a refused choice is told, though the scene has gone', async () => {
  const showToast = jest.fn();
  setOverlayController({ showToast } as never);
  const { result, unmount } = await openScene({ 'PATCH /v1/user/7/': () => ({ status: 500 }) });
  result.current.onMakeCorvanePress();
  unmount();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(showToast).toHaveBeenCalledTimes(1);
});

test('a mere claim leaves the profile alone', async () => {
  const { server, result } = await openScene();
  result.current.onClaimPress();
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(sentCharacters(server)).toEqual([]);
  expect(navigation.closePage).toHaveBeenCalledTimes(1);
});
