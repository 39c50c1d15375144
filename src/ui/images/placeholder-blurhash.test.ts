import { DEFAULT_BLUR_HASH } from '@/foundation/constants';

import { getPlaceholderBlurhash } from './placeholder-blurhash';

const { light, dark } = DEFAULT_BLUR_HASH;

test.each([
  ['four columns and three rows', dark, dark],
  ['one colour', '00OZZy', '00OZZy'],
  ['none', null, light],
  ['an empty one', '', light],
  ['one that was cut off', dark.slice(0, -1), light],
  ['one that is too long', `${dark}0`, light],
  ['a foreign first letter', `ä${dark.slice(1)}`, light],
])('a placeholder from %s', (_case, blurhash, shown) => {
  expect(getPlaceholderBlurhash(blurhash, 'light')).toBe(shown);
});
