// Story pictures inside other pictures: drawn by the stories' own tool from posters.json or another book like it.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { node } from '../art/kit.js';
import { sharp } from './render.mjs';

const tool = fileURLToPath(new URL('../media/art/make.mjs', import.meta.url));

/** A finished picture as a part of a drawing: fills its box, with its left upper corner at 0, 0. */
export const inset = (png) => (width, height) => node('Image', { width, height, href: `data:image/png;base64,${png.toString('base64')}`, preserveAspectRatio: 'xMidYMid slice' });

/** The named pictures as parts of a drawing. */
export const posters = (...names) => postersOf('posters', names);
export async function postersOf(name, names) {
  const book = fileURLToPath(new URL(`${name}.json`, import.meta.url));
  const folder = mkdtempSync(join(tmpdir(), 'posters-'));
  execFileSync(process.execPath, [tool, book, folder, ...names], { stdio: ['ignore', 'ignore', 'inherit'] });
  const pictures = await Promise.all(names.map(async (name) => inset(await sharp(readFileSync(join(folder, `${name}.webp`))).png().toBuffer())));
  rmSync(folder, { recursive: true });
  return pictures;
}
