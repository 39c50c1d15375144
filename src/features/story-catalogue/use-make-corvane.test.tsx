import { act, renderHook } from '@testing-library/react';

import { setOverlayController } from '@/foundation/controller-slots';
import { navigateToAuthPage } from '@/navigation/navigation';
import { postLogoutAction } from '@/store/profile/profile-actions';
import { fetchCurrentProfileInfo } from '@/store/profile/fetch-current-profile-info';
import { store } from '@/store/store';
import { EMPTY_STORY } from '@/store/stories/story-selectors';
import { CURRENT_USER, fakeServer, READER } from '@/testing/fake-server';
import { soundCard } from '@/testing/sound-card';
import { WithStore } from '@/testing/with-store';

import { useMakeCorvane } from './use-make-corvane';

jest.mock('@/navigation/navigation', () => ({ navigateToAuthPage: jest.fn() }));

const hero = { ...EMPTY_STORY.main_character, id: 5, name: 'Cleopatra' } as NonNullable<
  typeof EMPTY_STORY.main_character
>;
const showToast = jest.fn();

type Situation = { status?: number; chosen?: typeof hero; isOut?: boolean };

beforeEach(() => {
  jest.clearAllMocks();
  soundCard.listen();
  setOverlayController({ showToast } as never);
});

test.each([
  ['taken', { status: 200 }, { sent: 1, celebrations: 1, toasts: 0, signIns: 0, isChosen: true }],
  ['refused', { status: 500 }, { sent: 1, celebrations: 1, toasts: 1, signIns: 0, isChosen: false }],
  ['chosen already', { chosen: hero }, { sent: 0, celebrations: 0, toasts: 0, signIns: 0, isChosen: true }],
  ['signed out', { isOut: true }, { sent: 0, celebrations: 0, toasts: 0, signIns: 2, isChosen: false }],
])('two quick presses, %s', async (_case, { status = 200, chosen, isOut }: Situation, outcome) => {
  const server = fakeServer({
    ...READER,
    'GET /v1/current/': () => ({ body: { ...CURRENT_USER, chosen_character: chosen } }),
    'PATCH /v1/user/7/': () => ({ status }),
  });
  if (isOut) store.dispatch(postLogoutAction());
  else await store.dispatch(fetchCurrentProfileInfo());
  jest.useFakeTimers();
  const playBurst = jest.fn();
  const { result } = renderHook(() => useMakeCorvane(hero, playBurst), { wrapper: WithStore });
  act(() => [1, 2].forEach(() => result.current.onMakeCorvane()));
  await act(() => jest.advanceTimersByTimeAsync(1000));

  expect({
    sent: server.requests.filter(({ body }) => body?.includes('"chosen_character":5')).length,
    celebrations: playBurst.mock.calls.length,
    toasts: showToast.mock.calls.length,
    signIns: jest.mocked(navigateToAuthPage).mock.calls.length,
    isChosen: result.current.isChosenCharacter,
  }).toEqual(outcome);
  expect(soundCard.listen()).toHaveLength(outcome.celebrations);

  // Only what was refused can be tried again.
  act(() => result.current.onMakeCorvane());
  await act(() => jest.advanceTimersByTimeAsync(1000));
  jest.useRealTimers();
  expect(playBurst).toHaveBeenCalledTimes(status === 500 ? 2 : outcome.celebrations);
});
