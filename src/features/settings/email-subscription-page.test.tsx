/*
 * Runs the mail settings page with the real store against a fake server. `account` plays the
 * server's record: the profile request reads it, and an accepted PATCH is merged into it, so the
 * test can compare what was stored with what the switches show.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';

import { fetchCurrentProfileInfo } from '@/store/session/session-thunks';
import { store } from '@/store/store';
import { CURRENT_USER, fakeServer, READER } from '@/testing/fake-server';
import { WithStore } from '@/testing/with-store';

import { EmailSubscriptionPage } from './email-subscription-page';

jest.mock('@/ui/use-close-page', () => ({ useClosePage: () => ({}) }));

const getSwitch = (name: string) => screen.getByRole('switch', { name });
const isOn = (name: string) => getSwitch(name).getAttribute('aria-checked') === 'true';

test('quick changes keep each other, and a refused one is taken back', async () => {
  const account = { daily_emails: false, subscribed: true, product_emails: false };
  // Read anew at each PATCH, so setting it to 500 further down makes the next save fail.
  let status = 200;
  fakeServer({
    ...READER,
    'GET /v1/current/': () => ({ body: { ...CURRENT_USER, ...account } }),
    'PATCH /v1/user/7/': ({ body = '' }) => {
      if (status === 200) Object.assign(account, JSON.parse(body));
      return { status };
    },
  });
  await store.dispatch(fetchCurrentProfileInfo());
  render(<EmailSubscriptionPage />, { wrapper: WithStore });

  fireEvent.click(getSwitch('Daily Recommendations'));
  fireEvent.click(getSwitch('Product Announcements'));
  await waitFor(() => expect(account).toMatchObject({ daily_emails: true, subscribed: true, product_emails: true }));

  status = 500;
  fireEvent.click(getSwitch('Daily Recommendations'));
  // The switch goes off at once, before the server has answered; the refusal then brings it back
  // on.
  expect(isOn('Daily Recommendations')).toBe(false);
  await waitFor(() => expect(isOn('Daily Recommendations')).toBe(true));
});
