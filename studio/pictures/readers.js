// Photos of the people who use the development server's app.
import { drawing } from '../art/kit.js';
import { posters } from './posters.mjs';

const READERS = ['ines', 'tomasz', 'amara', 'henrik', 'mei'];
const portraits = await posters(...READERS.map((name) => `reader-${name}`));

export const readers = Object.fromEntries(READERS.map((name, i) => [`people/${name}.webp`, [drawing(320, 320, portraits[i](320, 320)), { width: 320, quality: 60 }]]));
