// For a profile that has no characters yet: three of them, still in the dark, and the mascot with the key.
import { at, bar, clipped, curve, disc, drawing, group, line, lit, nextId, node, oval, shape, soft } from '../art/kit.js';
import { mascot } from '../art/mascot.js';
import { cream, gold, ink, red, sand, sky } from '../art/palette.js';
import { people } from './people.mjs';

const box = (x, y, width, height, r) => soft([[x, y], [x + width, y], [x + width, y + height], [x, y + height]], r);

/** Only the outline of a picture, in one colour. */
const silhouette = (picture, color) => {
  const id = nextId();
  return [node('Filter', { id, x: 0, y: 0, width: 1, height: 1 }, node('FeFlood', { floodColor: color }), node('FeComposite', { in2: 'SourceAlpha', operator: 'in' })), group({ filter: `url(#${id})` }, picture)];
};
const lock = (x, y) => at(x, y, 0, 1, line('M-8 -6V-13C-8 -24 8 -24 8 -13V-6', sand, 5), lit(box(-15, -7, 30, 25, 6), gold, 4), disc(-0.6, 4, 3.6, ink), line('M-0.6 4V10', ink, 3.2));

const [WIDE, TALL] = [116, 174];
const card = (x, y, turn, [tone, shade], { figure }, ...more) => at(x, y, turn, 1,
  shape(box(-WIDE / 2 + 3, -TALL / 2 + 4, WIDE, TALL, 14), '#000000', { fillOpacity: 0.2 }), shape(box(-WIDE / 2, -TALL / 2, WIDE, TALL, 14), cream),
  clipped(box(-WIDE / 2 + 5, -TALL / 2 + 5, WIDE - 10, TALL - 10, 10), bar(-WIDE / 2, -TALL / 2, WIDE, TALL, 0, tone), at(-84, 84 - 168, 0, 1, silhouette(figure(168, 168), shade))), more);

const crowd = await people('genghis-khan', 'tupaia', 'marie-curie');
const locked = () => drawing(350, 280,
  shape(curve([[175, 6], [292, 30], [340, 132], [304, 242], [175, 268], [46, 242], [10, 132], [58, 30]]), gold[0], { fillOpacity: 0.18 }), oval(175, 268, 92, 9, '#8A6A45', { fillOpacity: 0.2 }),
  card(70, 136, -10, sky, crowd['genghis-khan'], lock(0, 56)), card(280, 136, 10, red, crowd['marie-curie'], lock(0, 56)), card(175, 100, 0, ['#9A83FC', '#7C60DC'], crowd.tupaia),
  at(88, 108, 0, 0.7, mascot({ pose: 'phone', prop: 'key', size: 168 }).kids));

export const profile = { 'images/empty_profile_state_default.webp': [locked(), { width: 875 }] };
