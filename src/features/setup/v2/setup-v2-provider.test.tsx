import { existsSync } from 'node:fs';

import { act } from '@testing-library/react';
import { useEffect } from 'react';

import { APP_HOSTS } from '@/foundation/build/app-keys';
import { fakeServer } from '@/testing/fake-server';
import { renderWithStore } from '@/testing/with-store';

import { SETUP_V2_IMAGES } from './setup-v2-constants';
import { type SetupV2ContextValue, useSetupV2Context } from './setup-v2-context';
import { SetupV2Provider } from './setup-v2-provider';

const setup = {} as SetupV2ContextValue;
function Scene() {
  const value = useSetupV2Context();
  useEffect(() => void Object.assign(setup, value), [value]);
  return null;
}

test.each([
  ['a reader who chose no hour is reminded at nine', true],
  ['nothing is sent for somebody without an account', false],
])('%s', async (_outcome, isLoggedIn) => {
  const server = fakeServer({});
  renderWithStore(
    <SetupV2Provider>
      <Scene />
    </SetupV2Provider>,
    { isLoggedIn },
  );
  const onFinally = jest.fn();
  await act(async () => {
    setup.dispatchUpdateNotificationsTime();
    await setup.requestNotificationsPermission({ onFinally });
  });
  expect(onFinally).toHaveBeenCalledTimes(1);
  const hours = server.requests.map(({ body }) => JSON.parse(body ?? '{}').daily_notification_time);
  expect([hours.length > 0, hours.includes(9)]).toEqual([isLoggedIn, isLoggedIn]);
});

test('the file host has every picture', () => {
  const files = SETUP_V2_IMAGES.map((address) => address.replace(APP_HOSTS.staticAddress, 'server/static'));
  expect(files.filter((file) => !existsSync(file))).toEqual([]);
  expect(new Set(files).size).toBe(9);
});
