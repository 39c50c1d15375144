import { clearServiceCalls, getServiceCalls } from '@corvane/platform/service-calls';
import { act, fireEvent, screen } from '@testing-library/react';

import { fetchCurrentProfileInfoFulfilled } from '@/store/profile/profile-actions';
import { normalizeUser } from '@/store/users/user-normalisers';
import { fetchUserFulfilled } from '@/store/users/users-slice';
import { fakeServer } from '@/testing/fake-server';
import { renderWithStore } from '@/testing/with-store';

import { UserFriendsPage } from './user-friends-page';

jest.mock('@shopify/flash-list', () => ({ FlashList: jest.requireActual('react-native').FlatList }));

const READER_ID = 7;
const nobody = { objects: [], meta: { next: null } };

async function openPage(userId: number, initialScene?: 'followers' | 'following', status = 200) {
  const reply = () => ({ status, body: nobody });
  fakeServer({ [`GET /v1/user/${userId}/followers/`]: reply, [`GET /v1/user/${userId}/following/`]: reply });
  const { store } = renderWithStore(<UserFriendsPage userId={userId} initialScene={initialScene} />);
  const reader = { id: READER_ID };
  await act(async () => {
    store.dispatch(fetchCurrentProfileInfoFulfilled({ profile: reader, user: reader } as never));
    const people = [
      { id: 8, username: 'ines', first_name: 'Ines' },
      { id: 9, username: 'history_fan' },
    ];
    for (const person of people) {
      store.dispatch(fetchUserFulfilled({ userId: person.id, user: normalizeUser(person) }));
    }
  });
}
const hasText = (text: string) =>
  screen.queryAllByText((_, element) => element?.textContent?.replace(/[\u200e\u2068\u2069]/g, '') === text).length > 0;

test.each([
  [READER_ID, 'followers', "You don't have any followers."],
  [READER_ID, 'following', 'You are not following anyone.'],
  [8, 'followers', "Ines doesn't have any followers"],
  [9, 'followers', "@history_fan doesn't have any followers"],
  [9, 'following', "@history_fan isn't following anyone"],
] as const)('an empty list says whose it is (%i, %s)', async (userId, scene, text) => {
  await openPage(userId, scene);
  expect(hasText(text)).toBe(true);
});

test('a list that did not come claims nothing', async () => {
  await openPage(8, 'followers', 503);
  expect(screen.queryByText(/any followers/)).toBeNull();
});

test('the card beside one’s own people leads to the suggestions', async () => {
  clearServiceCalls();
  await openPage(READER_ID);
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: /^See suggested/ })));
  expect(await screen.findByText('No suggested users at the moment.')).toBeTruthy();
  expect(getServiceCalls('product-analytics').map(({ values }) => values)).toEqual([
    ['Open User Friends', { initialTab: 'following' }],
    ['Suggested Friends Card Tap', {}],
    ['Change User Friends Tab', { newTab: 'suggested' }],
  ]);
});
