import { renderHook } from '@testing-library/react';

import { timeSince } from './texts/date-functions';
import { hasChangedInsideMention, normalizeMentionsStrings } from './texts/mentions';
import { setStorageValue } from './storage/storage';
import { useForceUpdateApp } from './build/use-force-update-app';
import {
  breakDownDeeplink,
  getDomain,
  getDomainName,
  getForceUpdateAppAction,
  getUrlQueryParams,
  roundUpNumber,
  validateUrl,
} from './utilities';

test.each([
  ['2.10.0', '2.9.0', true],
  ['2.10.0', '3.0.0', false],
  ['2.10.0', '2.10', false],
  ['2.1.0', '2.0.9', true],
  ['soon', '1.0.0', false],
])('minimum %s blocks version %s: %s', (minimum, version, isBlocked) => {
  expect(getForceUpdateAppAction(minimum, version, true) === 'set-force-update-app-as-root').toBe(isBlocked);
  expect(getForceUpdateAppAction(minimum, version, false)).toBe('app-up-to-date');
});

test('the update is forced only while the switch is on and a minimum is set', () => {
  const isRequired = () => renderHook(useForceUpdateApp).result.current.isForceUpdateRequired;
  setStorageValue('minimum_app_version', '999.0.0');
  expect(isRequired()).toBe(false);
  setStorageValue('is_force_app_update_enabled', true);
  expect(isRequired()).toBe(true);
  setStorageValue('minimum_app_version', '');
  expect(isRequired()).toBe(false);
});

test.each([
  ['HTTPS://Example.COM', true],
  ['http://example.com:/a//b/?q=é#x/y?z', true],
  ['ftp://user:pw@127.0.0.1:4000/', true],
  ['https://sub.example.co.uk./%20', true],
  ['http://localhost/', false],
  ['http://256.0.0.1/', false],
  ['http://01.0.0.1/', false],
  ['https://example.com//a', false],
  ['https://example.com/a b', false],
  ['https://example.com/%2', false],
  ['https://-example.com', false],
  ['mailto:a@example.com', false],
  [`http://${'a.'.repeat(50_000)}!`, false],
])('%.40s is a valid address: %s', (address, isValid) => {
  expect(validateUrl(address)).toBe(isValid);
});

test('links are taken apart', () => {
  expect(getUrlQueryParams('app://x?a=1&b&c=a%20b&d=%E0%A4%A&a=2#e&f=a=b?')).toEqual({
    a: '2',
    b: 'true',
    c: 'a b',
    d: '%E0%A4%A',
    f: 'a=b?',
  });
  expect(getDomain('https://www2.a.example.co.uk/x')).toBe('example.co.uk');
  expect(getDomain('https://localhost:1')).toBe('localhost');
  expect(getDomainName('https://www.bbc.co.uk/news')).toBe('co');
  expect(getDomainName('https://user@news.example.com')).toBe('example');
  expect(getDomainName('https://bad.example/@bank.example')).toBe('bad');
  expect(breakDownDeeplink('https://corvane.example/reset/id/token/')).toEqual(['', 'reset', 'id', 'token', '']);
  expect(breakDownDeeplink('https://corvane.example/reset/id/token')).toEqual([]);
});

test('a typed text is cut into plain runs, mentions and links', () => {
  const text = 'hi @ada see https://brenvik.example/idea/7 and www.example.com #rome';
  expect(normalizeMentionsStrings(text).map(({ type, value }) => [type, value])).toEqual([
    ['normal', 'hi '],
    ['user-mention', '@ada'],
    ['normal', ' see '],
    ['internal-link', 'https://brenvik.example/idea/7'],
    ['normal', ' and '],
    ['web-link', 'www.example.com'],
    ['normal', ' '],
    ['normal', '#rome'],
  ]);
  expect(hasChangedInsideMention(text, 7)).toEqual({
    type: 'user-mention',
    text: 'ada',
    startPointMention: 4,
    endPointMention: 7,
  });
  expect(hasChangedInsideMention(text, 3)).toBeUndefined();
});

test.each([
  [null, ''],
  [999, '999'],
  [1_050, '1.1K'],
  [9_999, '10K'],
  [999_999, '999K'],
  [1_250_000, '1.2M'],
  [12_345_678, '12M'],
])('%s is shown as "%s"', (count, text) => {
  expect(roundUpNumber(count)).toBe(text);
});

test('the age of a notification does not depend on how the server writes UTC', () => {
  jest.useFakeTimers({ now: Date.parse('2026-03-08T12:00:00Z') });
  for (const time of [
    '2026-03-08T09:30:00',
    '2026-03-08 09:30:00',
    '2026-03-08T09:30:00Z',
    '2026-03-08T11:30:00+02:00',
  ]) {
    expect(timeSince({ time })).toBe('2 h');
  }
  expect(timeSince({ time: '2026-03-08T11:59:01Z' })).toBe('<1m');
  expect(timeSince({})).toBe('<1m');
  jest.useRealTimers();
});
