// The people of the stories, cut out and with the ground that they stand before.
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { inset } from './posters.mjs';
import { sharp } from './render.mjs';

const content = fileURLToPath(new URL('../../server/content/stories/', import.meta.url));

/** By the story's folder: { back, figure }, each a part of a drawing with its left upper corner at 0, 0. */
export async function people(...stories) {
  const found = await Promise.all(stories.map(async (story) => {
    const { main_character: person } = JSON.parse(readFileSync(`${content}${story}/story.json`, 'utf8'));
    const part = async (path) => inset(await sharp(`${content}${story}/${path}`).resize({ width: 640 }).png().toBuffer());
    return [story, { back: await part(person.background_image_url), figure: await part(person.no_background_image_url) }];
  }));
  return Object.fromEntries(found);
}

/** A finished picture of a story, as a part of a drawing. */
export const storyPicture = async (story, name) => inset(await sharp(`${content}${story}/media/${name}.webp`).png().toBuffer());
