import * as locale from '@corvane/platform/locale';

import { getLocalDay } from './local-day';

test.each([
  ['Europe/Berlin', '2026-10-24T22:30:00Z', '2026-10-25', -120],
  ['Europe/Berlin', '2026-10-25T23:30:00Z', '2026-10-26', -60],
  ['America/Los_Angeles', '2027-03-02T01:30:00Z', '2027-03-01', 480],
  ['Pacific/Kiritimati', '2026-12-31T10:00:00Z', '2027-01-01', -840],
  ['Asia/Kathmandu', '2027-01-01T18:15:00Z', '2027-01-02', -345],
])('in %s at %s it is %s', (zone, time, date, offset) => {
  jest.spyOn(locale, 'getTimeZone').mockReturnValue(zone);
  expect(getLocalDay(new Date(time))).toEqual({ date, offset });
});

test('a zone without a known name leaves the time as the engine has it', () => {
  jest.spyOn(locale, 'getTimeZone').mockReturnValue('Mars/Olympus_Mons');
  const time = new Date('2027-03-02T12:00:00Z');
  expect(getLocalDay(time).offset).toBe(time.getTimezoneOffset());
});
