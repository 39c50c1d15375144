/*
 * Pins down how links between the apps are read and how repeats are dropped. Two tables feed
 * queries to the parsers, and a third test drives one receiver through a sequence in which each
 * step depends on the links, tokens and time before it.
 */
import { createCrossAppLinkReceiver } from './cross-app-link-receiver';
import { extractT, parseCrossAppParams } from './read-link';

/**
 * Ends in a question mark so that a query can be appended. The first table also parses each query
 * bare, with the same result.
 */
const LINK = 'https://links.corvane.example/install?';

// An id at the end of location is split off only when custom-ad-id is absent: 'custom-ad-42' gives
// 'custom-ad' and '42', but stays whole beside custom-ad-id=7. Unknown source apps become null,
// and what follows a # is not read.
test.each([
  ['source-app=brenvik&location=apps-tab', ['brenvik', 'apps-tab', null]],
  ['source-app=BRENVIK&location=&custom-ad-id=7', [null, '', '7']],
  ['source-app=constructor#&location=x', [null, null, null]],
  ['location=custom-ad-42', [null, 'custom-ad', '42']],
  ['location=custom-ad-42&custom-ad-id=7', [null, 'custom-ad-42', '7']],
  ['location=custom-ad-', [null, 'custom-ad', null]],
  ['location=a&location=b+%C3%A9%26', [null, 'b+é&', null]],
  ['location=50%', [null, '50%', null]],
])('the query %s tells where somebody came from', (query, [sourceApp, location, customAdId]) => {
  expect(parseCrossAppParams(LINK + query)).toEqual({ sourceApp, location, customAdId });
  expect(parseCrossAppParams(query)).toEqual({ sourceApp, location, customAdId });
});

// The first t decides even when it is empty, and a value that cannot be decoded stays as it is.
test.each([
  ['t=a%20b&t=c', 'a b'],
  ['x=1&%74=a', 'a'],
  ['t=50%', '50%'],
  ['t=&t=c', null],
  ['t&u=1', null],
  ['x=1#&t=a', null],
])('the token of the query %s', (query, token) => expect(extractT(LINK + query)).toBe(token));

test('a repeated link is ignored for five seconds, and so is a token that comes with another link', async () => {
  jest.useFakeTimers();
  const performQTIDLogin = jest.fn(async () => ({ success: true }));
  const logCrossAppOpen = jest.fn();
  const captureCrossAppInstall = jest.fn();
  const receiver = createCrossAppLinkReceiver({ performQTIDLogin, logCrossAppOpen, captureCrossAppInstall });

  const signedIn = { loggedIn: true, created: false };
  const ignored = { loggedIn: false, created: false };
  expect(await receiver.handleDeepLink('?t=a')).toEqual(signedIn);
  expect(await receiver.handleDeepLink('?t=a')).toEqual(ignored);
  // The link differs and is logged, but its token was just used, so nobody is signed in again.
  expect(await receiver.handleDeepLink('?t=a&x')).toEqual(ignored);
  expect(logCrossAppOpen.mock.calls).toEqual([['?t=a'], ['?t=a&x']]);
  // The guard ignores a repeat only while less than 5000 ms have passed, so exactly 5000 lets the
  // token through.
  jest.advanceTimersByTime(5000);
  expect(await receiver.handleInstallAttribution('?t=a')).toEqual(signedIn);
  expect(await receiver.handleInstallAttribution('?t=a')).toEqual(ignored);
  // Installs are captured before the token is checked, so the ignored repeat counts as well.
  expect(captureCrossAppInstall).toHaveBeenCalledTimes(2);
  expect(performQTIDLogin.mock.calls).toEqual([
    ['a', { source: 'deepLink' }],
    ['a', { source: 'install' }],
  ]);
});
