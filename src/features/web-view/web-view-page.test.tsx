import { cleanup, fireEvent, screen } from '@testing-library/react';
import { router } from 'expo-router';

import { APP_HOSTS, APP_KEYS } from '@/foundation/build/app-keys';
import { navigateToWebViewPage } from '@/navigation/navigation';
import { getPlainPages, go, openHome, wait } from '@/testing/open-pages';

import { WebViewPage } from './web-view-page';

jest.mock('@gorhom/bottom-sheet', () => {
  const sheet = jest.requireActual('@/testing/bottom-sheet');
  const Sheet = ({ handleComponent: Handle, ...props }: { handleComponent: React.ComponentType }) => (
    <>
      <Handle />
      <sheet.default {...props} />
    </>
  );
  return { ...sheet, __esModule: true, default: Sheet };
});

beforeEach(async () => {
  jest.useFakeTimers();
  await openHome({ 'bv.WebViewPage': WebViewPage });
});
afterEach(() => {
  cleanup();
  jest.useRealTimers();
});

const getFrame = () => document.querySelector('iframe');
const openers = {
  app: (sourceUrl: string) => navigateToWebViewPage({ props: { sourceUrl } }),
  address: (sourceUrl: string) => router.push({ pathname: '/web-view-page', params: { sourceUrl } }),
};
const own = `https://${APP_HOSTS.webDomain}/help/`;

test.each([
  ['app', 'https://example.org/', true],
  ['app', 'javascript:alert(1)//https://example.org/', false],
  ['app', 'ftp://example.org/', false],
  ['address', own, true],
  ['address', 'https://example.org/', false],
  ['address', `https://${APP_HOSTS.webDomain}@example.org/`, false],
] as const)('opened by the %s, the page shows "%s": %s', async (opener, address, isShown) => {
  await go(() => openers[opener](address));
  expect(getFrame()?.src).toBe(isShown ? address : undefined);
  if (isShown) expect(getFrame()?.getAttribute('sandbox')).toMatch(/^(?!.*same-origin)/);
  else expect(getPlainPages()).toEqual(['Home']);
});

test('a connection to a social network hands over the address with which it returns, and the page closes', async () => {
  const onTwitterAuthorizeSuccess = jest.fn();
  const sourceUrl = `${APP_KEYS.TWITTER_CONNECTION_URL}?code=1`;
  await go(() => navigateToWebViewPage({ props: { sourceUrl, onTwitterAuthorizeSuccess } }));
  expect(onTwitterAuthorizeSuccess.mock.calls).toEqual([[sourceUrl]]);
  expect(getFrame()).toBeNull();
});

test('the cross closes the page', async () => {
  await go(() => openers.app(own));
  fireEvent.click(screen.getAllByRole('button', { name: 'Close' })[0]);
  await wait(1000);
  expect(getFrame()).toBeNull();
});
