import { screen } from '@testing-library/react';

import { navigateToFullScreenLoadingPage, navigateToGoBack, navigateToSettingsPage } from '@/navigation/navigation';
import { getPlainPages, go, openHome, wait } from '@/testing/open-pages';

import { FullScreenLoadingPage } from './full-screen-loading-page';
import type { LoadingWork } from './use-loading-work';

jest.mock('@/artwork/lottie-player', () => ({ LottiePlayer: () => null }));

let end: Parameters<LoadingWork>[0];
const messages = { loadingMessage: 'Adding it', successMessage: 'All done', errorMessage: 'It failed' };

beforeEach(async () => {
  jest.useFakeTimers();
  await openHome({ 'bv.FullScreenLoadingPage': FullScreenLoadingPage });
  await go(() => navigateToSettingsPage());
  await go(() => navigateToFullScreenLoadingPage({ props: { messages, onLoading: (onEnd) => void (end = onEnd) } }));
});
afterEach(() => jest.useRealTimers());

test('the first final status shows after a moment, and then one page closes', async () => {
  end({ status: 'loading' });
  end({ status: 'success', onCloseDelay: 3000 });
  end({ status: 'failure' });
  await wait(1400);
  expect(screen.queryByText('Adding it')).not.toBeNull();
  await wait(200);
  expect(screen.queryByText('All done')).not.toBeNull();
  await wait(2500);
  expect(screen.queryByText('All done')).not.toBeNull();
  await wait(5000);
  expect(screen.queryByText('All done')).toBeNull();
  expect(getPlainPages()).toEqual(['Home', 'Settings']);
});

test('leaving early closes nothing else later', async () => {
  end({ status: 'success' });
  await go(navigateToGoBack);
  end({ status: 'success' });
  await wait(5000);
  expect(getPlainPages()).toEqual(['Home', 'Settings']);
});
