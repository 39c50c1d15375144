import type { ImageSource } from 'expo-image';

import { DIGITS } from './placeholder-blurhash';

const SIZE = 16;
const HEADER_BYTES = 54;

const sources = new Map<string, ImageSource>();

/**
 * A blurred placeholder, for a picture's `placeholder`. Left to the image library, each one shown would take two
 * canvases and a PNG of 160 × 160, which a feed pays for with dropped frames. Here each is drawn once, and tiny.
 */
export function getBlurhashSource(blurhash: string) {
  let source = sources.get(blurhash);
  if (!source) sources.set(blurhash, (source = { uri: toBitmapUri(decode(blurhash)) }));
  return source;
}

type Colour = [red: number, green: number, blue: number];

/** The colours of all points, row by row. Each is a sum of cosine waves, more of them for a livelier picture. */
function decode(blurhash: string): Colour[] {
  const size = readNumber(blurhash, 0, 1);
  const columns = (size % 9) + 1;
  const strength = (readNumber(blurhash, 1, 2) + 1) / 166;
  const waves = Array.from({ length: (blurhash.length - 4) / 2 }, (_, index) =>
    index === 0
      ? readAverage(readNumber(blurhash, 2, 6))
      : readWave(readNumber(blurhash, 4 + 2 * index, 6 + 2 * index), strength),
  );
  return Array.from({ length: SIZE * SIZE }, (_, point) => {
    const colour: Colour = [0, 0, 0];
    waves.forEach((wave, index) => {
      const weight =
        COSINES[index % columns][point % SIZE] * COSINES[Math.floor(index / columns)][Math.floor(point / SIZE)];
      for (let channel = 0; channel < 3; channel++) colour[channel] += wave[channel] * weight;
    });
    return colour;
  });
}

/** Of up to nine waves, at each point of a row or column. */
const COSINES = Array.from({ length: 9 }, (_wave, wave) =>
  Array.from({ length: SIZE }, (_point, point) => Math.cos((Math.PI * wave * point) / SIZE)),
);

function readNumber(blurhash: string, from: number, to: number) {
  let value = 0;
  for (const digit of blurhash.slice(from, to)) value = value * DIGITS.length + DIGITS.indexOf(digit);
  return value;
}

const readAverage = (value: number) => [value >> 16, (value >> 8) & 255, value & 255].map(toLight) as Colour;

/** Each channel has 19 steps, of which the middle one is none. */
const readWave = (value: number, strength: number) =>
  [Math.floor(value / 361), Math.floor(value / 19) % 19, value % 19].map((step) => {
    const share = (step - 9) / 9;
    return Math.sign(share) * share ** 2 * strength;
  }) as Colour;

const toLight = (byte: number) => (byte <= 10 ? byte / 255 / 12.92 : ((byte / 255 + 0.055) / 1.055) ** 2.4);

function toByte(light: number) {
  const value = Math.min(Math.max(light, 0), 1);
  return Math.round(255 * (value <= 0.0031308 ? 12.92 * value : 1.055 * value ** (1 / 2.4) - 0.055));
}

/** A bitmap file: the only format that takes no packing. It begins with the lowest row, and has blue before red. */
function toBitmapUri(colours: Colour[]) {
  const file = new DataView(new ArrayBuffer(HEADER_BYTES + 3 * colours.length));
  file.setUint16(0, 0x424d); // "BM"
  file.setUint32(2, file.byteLength, true);
  file.setUint32(10, HEADER_BYTES, true);
  file.setUint32(14, 40, true); // what follows of the header
  file.setInt32(18, SIZE, true);
  file.setInt32(22, SIZE, true);
  file.setUint16(26, 1, true);
  file.setUint16(28, 24, true); // bits of a point
  colours.forEach((colour, point) => {
    const row = SIZE - 1 - Math.floor(point / SIZE);
    const at = HEADER_BYTES + 3 * (row * SIZE + (point % SIZE));
    colour.forEach((light, channel) => file.setUint8(at + 2 - channel, toByte(light)));
  });
  return `data:image/bmp;base64,${btoa(String.fromCharCode(...new Uint8Array(file.buffer)))}`;
}
