import { createCrossAppLinkReceiver } from './cross-app-link-receiver';

const NOW = 1_800_000_000;
const LINK = 'https://links.corvane.example/install?t=link';
const REFERRER = 't=referrer';

test.each([
  ['a fresh link', { tl: LINK, created: NOW - 3600 }, [LINK, REFERRER], ['link', 'referrer']],
  ['a link that signs in', { tl: `${LINK}-good` }, [`${LINK}-good`, REFERRER], ['link-good']],
  ['an old link', { tl: LINK, created: NOW - 3601 }, [REFERRER], ['referrer']],
  ['no link', {}, [REFERRER], ['referrer']],
  ['no answer', undefined, [REFERRER], ['referrer']],
])('with %s, the link service and then the store tell of an installation', async (_name, reply, sources, tokens) => {
  jest.useFakeTimers({ now: NOW * 1000 });
  globalThis.fetch = jest.fn(async () => ({ ok: Boolean(reply), json: async () => reply }) as Response);
  const captureCrossAppInstall = jest.fn();
  const performQTIDLogin = jest.fn(async (token: string) => ({ success: token.endsWith('good') }));
  const receiver = createCrossAppLinkReceiver({
    performQTIDLogin,
    captureCrossAppInstall,
    logCrossAppOpen: () => {},
  });
  const start = {
    joturl: { baseURL: 'https://links.corvane.example', publicKey: '0f' },
    getAndroidInstallReferrer: async () => REFERRER,
  };
  const { loggedIn } = await receiver.fetchAndHandleInstallAttribution(start);
  expect(captureCrossAppInstall.mock.calls).toEqual(sources.map((source) => [source]));
  expect(performQTIDLogin.mock.calls.map(([token]) => token)).toEqual(tokens);
  expect(loggedIn).toBe(tokens[0] === 'link-good');
});
