// Turns a drawing into the bytes of a picture file.
import { createRequire } from 'node:module';
import { toSvg } from '../art/kit.js';

// The story pictures are made with the same library: `npm install` in studio/media brings it.
export const sharp = createRequire(new URL('../media/package.json', import.meta.url))('sharp');

/**
 * `width` is in pixels: twice the size on screen for pictures, three times for small ones.
 * A drawing may also be SVG text with a width of its own. `smooth` keeps a PNG's gradients free of steps.
 */
export async function render(drawing, { width, format = 'webp', quality = 80, background, lossless = false, smooth = false }) {
  const svg = typeof drawing === 'string' ? drawing : toSvg(drawing, { w: width, h: (width * drawing.height) / drawing.width });
  let picture = sharp(Buffer.from(svg)).resize({ width });
  if (background) picture = picture.flatten({ background });
  return format === 'png'
    ? picture.png({ palette: !background && !smooth, quality: 90, effort: 10, compressionLevel: 9 }).toBuffer()
    : picture.webp({ quality, lossless, alphaQuality: 90, effort: 6 }).toBuffer();
}
