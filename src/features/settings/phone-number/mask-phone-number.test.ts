import { maskPhoneNumber } from './mask-phone-number';

test.each([
  [undefined, ''],
  ['123456', ' 123  456'],
  ['1234567', ' 123 * 567'],
  ['1234567890', ' 123 *** * 890'],
  ['+12025550123', ' +12 *** *** 123'],
])('%s shows as "%s"', (number, shown) => {
  expect(maskPhoneNumber(number)).toBe(shown);
});
