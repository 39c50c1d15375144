/*
 * Walks through TrustPilotReviewPage from the stars to the page that opens, once on each side of
 * the limit between improving and reviewing. Timers are faked, so `wait` moves the clock past the
 * scene's delay and the fades.
 */
import { cleanup, fireEvent, screen } from '@testing-library/react';

import { FEEDBACK_PAGES } from '@/foundation/build/app-keys';
import { Analytics } from '@/foundation/reports/analytics';
import { navigateToTrustPilotRatePage } from '@/navigation/navigation';
import { go, openHome, wait } from '@/testing/open-pages';

import { TrustPilotReviewPage } from './trust-pilot-review-page';

const logEvent = jest.spyOn(Analytics, 'logEvent');
const openWindow = jest.spyOn(window, 'open').mockReturnValue(null);

beforeEach(() => {
  jest.useFakeTimers();
  // Clears the recorded calls but keeps the mocked return value, so `window.open` still opens
  // nothing in the second case.
  jest.clearAllMocks();
});
afterEach(() => {
  cleanup();
  jest.useRealTimers();
});

/**
 * Clicks twice on purpose: a repeated press must not choose again, open a second window or log
 * twice.
 */
async function press(name: string) {
  const control = screen.getByLabelText(name); // its role counts only once it has faded in, which nothing draws here
  fireEvent.click(control);
  fireEvent.click(control);
  await wait(1200);
}

// 3 and 4 are the neighbours of the limit. The third column is the address to open, the last the
// events that follow the first two.
test.each([
  [3, 'I want to help', FEEDBACK_PAGES.improve, []],
  [
    4,
    'Share your experience',
    FEEDBACK_PAGES.review,
    [
      ['Trust Pilot Review Page Has Appeared', {}],
      ['Give Rate Trust Pilot Modal', {}],
    ],
  ],
])('%d stars lead to "%s"', async (stars, button, address, events) => {
  await openHome({ 'bv.TrustPilotReviewAlertPage': TrustPilotReviewPage });
  await go(() => navigateToTrustPilotRatePage());
  await press(`${stars} of 5`);
  await press(button);
  expect(openWindow.mock.calls.map(([opened]) => opened)).toEqual([address]);
  expect(screen.queryByRole('dialog')).toBeNull();
  // Compares the whole list in order, so an extra event fails the test too. The third argument of
  // `logEvent` is left out.
  expect(logEvent.mock.calls.map(([name, properties]) => [name, properties])).toEqual([
    ['TrustPilot Rate Alert Appeared', {}],
    ['Give Rate Custom Rate Modal', { location: 'rate', stars }],
    ...events,
  ]);
});
