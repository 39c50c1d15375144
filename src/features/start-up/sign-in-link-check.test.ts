import { getInstallReferrer } from '@corvane/platform/install-referrer';
import { clearServiceCalls, getServiceCalls } from '@corvane/platform/service-calls';

import { getStorageValue, storage } from '@/foundation/storage/storage';

import { checkJotUrlLogin, jotUrlComplete } from './sign-in-link-check';

jest.mock('@corvane/platform/install-referrer', () => ({ getInstallReferrer: jest.fn() }));

const NOW = new Date('2027-03-01T09:00:00Z');
const SIGN_IN = 'https://go.corvane.example/install?email=%20ada%40rome.example&token=123456';
const params = { email: 'ada@rome.example', token: '123456' };

const ageOf = (seconds: number) => NOW.getTime() / 1000 - seconds;
const countEvents = () => getServiceCalls('product-analytics').filter(({ values }) => values[0] === 'Open Joturl Link');
const serviceAnswers = (reply: object) => {
  globalThis.fetch = jest.fn(async () => ({ ok: true, json: async () => reply }) as Response);
};

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  storage.clearAll();
  clearServiceCalls();
  jest.mocked(getInstallReferrer).mockReset().mockResolvedValue(undefined);
});

test.each([
  ['a fresh link', { tl: SIGN_IN, created: ageOf(3600) }, true, 1],
  ['a link without a date', { tl: SIGN_IN }, true, 1],
  ['a link that is a second too old', { tl: SIGN_IN, created: ageOf(3601) }, false, 0],
  ['no link', {}, false, 0],
  ['a link with a short token', { tl: SIGN_IN.slice(0, -1) }, false, 1],
  ['a link without an address', { tl: SIGN_IN.replace('%40', '') }, false, 1],
])('the link service knows %s', async (_, reply, signsIn, events) => {
  serviceAnswers(reply);
  const initialRoute = { screen: 'bv.OtpAuthLoadingPage', params: { ...params, linkType: 'joturl' } };
  expect(await checkJotUrlLogin()).toEqual(signsIn ? { initialRoute } : { skipped: true });
  expect(getStorageValue('is_joturl_failed')).toBe(signsIn ? undefined : true);
  expect(getStorageValue('opened_from_web_funnel')).toBeUndefined(); // the server hasn't accepted the link yet
  expect(getInstallReferrer).toHaveBeenCalledTimes(signsIn ? 0 : 1);
  expect(countEvents()).toHaveLength(events);

  expect(await checkJotUrlLogin()).toEqual({ skipped: true });
  expect(fetch).toHaveBeenCalledTimes(1);
});

test.each([
  ['after a "&" or "?"', 'utm=x&email=ada@rome.example&token=123456', true],
  ['at the very start, where no name is read', 'email=ada@rome.example&token=123456', false],
])('the install referrer names the address %s', async (_, referrer, signsIn) => {
  serviceAnswers({});
  jest.mocked(getInstallReferrer).mockResolvedValue(referrer);
  const { initialRoute } = await checkJotUrlLogin();
  expect(initialRoute?.params).toEqual(signsIn ? { ...params, linkType: 'install_referrer' } : undefined);
  expect(countEvents()).toHaveLength(signsIn ? 1 : 0);
});

test('services that never answer hold the start up for five seconds each', async () => {
  globalThis.fetch = jest.fn(() => new Promise<Response>(() => {}));
  jest.mocked(getInstallReferrer).mockReturnValue(new Promise(() => {}));
  const check = checkJotUrlLogin();
  await jest.advanceTimersByTimeAsync(5000);
  expect(getStorageValue('is_joturl_failed')).toBe(true);
  expect(getInstallReferrer).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(5000);
  expect(await check).toEqual({ error: 'Install referrer timeout' });
  await jotUrlComplete;
});
