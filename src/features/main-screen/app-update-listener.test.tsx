import { act, render } from '@testing-library/react';

import { navigateToInAppAnnouncementsPage } from '@/navigation/navigation';
import { fetchCurrentProfileInfo } from '@/store/profile/fetch-current-profile-info';
import { store } from '@/store/store';
import { CURRENT_USER, fakeServer, READER } from '@/testing/fake-server';
import { WithStore } from '@/testing/with-store';

import { AppUpdateListener } from './app-update-listener';

jest.mock('@/navigation/navigation', () => ({ navigateToInAppAnnouncementsPage: jest.fn() }));

test('an announcement opens only once, though the main screen appears anew', async () => {
  const whats_new = { title: 'Battles are here', messages: [] };
  fakeServer({ ...READER, 'GET /v1/current/': () => ({ body: { ...CURRENT_USER, whats_new } }) });
  await store.dispatch(fetchCurrentProfileInfo());
  jest.useFakeTimers();
  for (let visit = 0; visit < 2; visit++) {
    const { unmount } = render(<AppUpdateListener />, { wrapper: WithStore });
    act(() => jest.advanceTimersByTime(1000));
    unmount();
  }
  expect(jest.mocked(navigateToInAppAnnouncementsPage).mock.calls).toEqual([[{ props: whats_new }]]);
});
