// node studio/pictures/blurhash.mjs PICTURE …   prints each picture's blurhash, for tables that name pictures of a server.
import { createRequire } from 'node:module';
import { sharp } from './render.mjs';

const { encode } = createRequire(new URL('../media/package.json', import.meta.url))('blurhash');

for (const file of process.argv.slice(2)) {
  const { data, info } = await sharp(file).resize(32, 32, { fit: 'fill' }).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  console.log(`${encode(new Uint8ClampedArray(data), info.width, info.height, 4, 3)}  ${file}`);
}
