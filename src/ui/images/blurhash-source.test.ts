import { getBlurhashSource } from './blurhash-source.web';

/** Red, green and blue of a point in the lowest row, where a bitmap begins. */
function readPoint(blurhash: string, column: number) {
  const { uri = '' } = getBlurhashSource(blurhash);
  const file = Buffer.from(uri.split(',')[1], 'base64');
  return [...file.subarray(54 + 3 * column, 57 + 3 * column)].reverse();
}

test.each([
  ['one colour', '005?}k', [0x33, 0x66, 0x99], [0x33, 0x66, 0x99]],
  ['grey with red on its left', '1~Eyb[|c', [220, 128, 128], [0, 128, 128]],
])('a browser shows %s', (_what, blurhash, left, right) => {
  expect(readPoint(blurhash, 0)).toEqual(left);
  expect(readPoint(blurhash, 15)).toEqual(right);
});
