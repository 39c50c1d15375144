// What the sister apps offer, as their pages here show it: covers, and a picture for each thing that they promise.
import { readFileSync } from 'node:fs';
import { swords } from '../art/emblems.js';
import { at, bar, clipped, curve, disc, drawing, line, lit, oval, shape, soft } from '../art/kit.js';
import { mascot } from '../art/mascot.js';
import { cream, gold, green, ink, ramps, red, sand, sky } from '../art/palette.js';
import { people, storyPicture } from './people.mjs';
import { postersOf } from './posters.mjs';
import { emblem } from './view.js';

const names = Object.keys(JSON.parse(readFileSync(new URL('sister-covers.json', import.meta.url), 'utf8')).pictures);
const drawn = await postersOf('sister-covers', names);
const picture = Object.fromEntries(names.map((name, i) => [name, drawn[i]]));

const box = (x, y, width, height, r) => soft([[x, y], [x + width, y], [x + width, y + height], [x, y + height]], r);
const jar = (app, x, y, size, options) => at(x, y, 0, size / 240, mascot({ app, size, extras: false, ...options }).kids);
const ground = (x, y, rx) => oval(x, y, rx, 5, '#000000', { fillOpacity: 0.2 });
const card = (inside, x, y, turn, width) => at(x, y, turn, 1, shape(box(-width / 2 + 2, -width * 0.75 + 4, width, width * 1.5, 9), '#000000', { fillOpacity: 0.25 }),
  shape(box(-width / 2, -width * 0.75, width, width * 1.5, 9), cream), clipped(box(-width / 2 + 3, -width * 0.75 + 3, width - 6, width * 1.5 - 6, 7), at(-width / 2, -width * 0.75, 0, 1, inside(width, width * 1.5))));
/** Three things side by side, the middle one in front. */
const fan = ([left, right, middle], width = 84) => [card(left, 88, 90, -9, width), card(right, 222, 90, 9, width), card(middle, 155, 84, 0, width * 1.08)];

const [cleopatra, tupaia, zheng] = await Promise.all(['cleopatra', 'tupaia', 'zheng-yi-sao'].map((story) => storyPicture(story, 'cover')));
const crowd = await people('joan-of-arc', 'genghis-khan', 'mansa-musa', 'murasaki-shikibu', 'marie-curie', 'caesar');
const stand = (name, x, y, size) => at(x - size / 2, y, 0, 1, crowd[name].figure(size, size));

const signpost = (x, y) => at(x, y, 0, 1, bar(-4, -96, 8, 98, 3, '#8A6A45'), lit(soft([[-8, -92], [44, -92], [58, -80], [44, -68], [-8, -68]], 3), gold, 4), lit(soft([[8, -62], [-44, -62], [-58, -50], [-44, -38], [8, -38]], 3), sky, 4));
const profile = (x, y) => {
  const points = (far) => far.map((r, i) => { const a = (i * Math.PI * 2) / 5; return [r * Math.sin(a), -r * Math.cos(a), true]; });
  return at(x, y, 0, 1, shape(box(-56, -62, 118, 128, 14), '#000000', { fillOpacity: 0.2 }), shape(box(-60, -66, 118, 128, 14), cream),
    [46, 31, 16].map((r) => line(curve(points([r, r, r, r, r])), sand, 2)), shape(curve(points([42, 26, 38, 18, 34])), green[0], { fillOpacity: 0.75 }), points([42, 26, 38, 18, 34]).map(([a, b]) => disc(a, b, 4, green[1])));
};
const openBook = (x, y, scale) => at(x, y, 0, scale, shape('M-64 -30C-40 -40 -16 -36 0 -24C16 -36 40 -40 64 -30V36C40 28 16 30 0 42C-16 30 -40 28 -64 36Z', red[1]), shape('M-58 -36C-38 -44 -16 -40 0 -28V34C-16 24 -38 22 -58 28Z', cream), shape('M58 -36C38 -44 16 -40 0 -28V34C16 24 38 22 58 28Z', '#F4E8CC'),
  line('M-46 -22C-34 -26 -22 -24 -12 -18M-46 -8C-34 -12 -22 -10 -12 -4M-46 6C-34 2 -22 4 -12 10M46 -22C34 -26 22 -24 12 -18M46 -8C34 -12 22 -10 12 -4', sand, 4));
const clock = (x, y, r) => at(x, y, 0, 1, lit(curve([[0, -r], [r, 0], [0, r], [-r, 0]]), [gold[0], gold[1]], 4), disc(0, 0, r * 0.76, cream), shape(`M0 0V${-r * 0.76}A${r * 0.76} ${r * 0.76} 0 0 1 ${r * 0.38} ${-r * 0.658}Z`, red[0]), line(`M0 ${-r * 0.52}V0L${r * 0.26} ${-r * 0.44}`, ink, 4));
/** Nobody looks at it any more. */
const sleepingPhone = (x, y) => at(x, y, -12, 1, lit(box(-24, -42, 48, 84, 9), ['#8195AB', '#5A6B80'], 4), bar(-18, -33, 36, 62, 4, '#3A4A5E'), line('M-9 -2C-7 2 -3 2 -1 -2M5 -2C7 2 11 2 13 -2', '#9FB0C1', 3), line('M26 -54H36L26 -42H36M40 -74H54L40 -58H54', '#9FB0C1', 4));

const panel = (paper, ...kids) => drawing(310, 166, bar(0, 0, 310, 166, 0, paper), kids);
const panels = {
  corvane: [
    panel(ramps.Vevudir[300], disc(155, 86, 104, ramps.Vevudir[200]), fan([tupaia, zheng, cleopatra])),
    panel('#814F86', shape('M0 0H186L124 166H0Z', '#D04131'), stand('genghis-khan', 72, 14, 172), stand('joan-of-arc', 238, 14, 172), emblem(155, 84, 0, 1.7, swords())),
    panel('#FEC96B', disc(155, 100, 96, '#FFE2A9'), stand('mansa-musa', 94, 4, 170), stand('murasaki-shikibu', 218, 8, 170), stand('caesar', 38, 52, 136), stand('marie-curie', 274, 52, 136), stand('genghis-khan', 156, 36, 146)),
  ],
  sarnoth: [
    panel(ramps.Green[200], shape(curve([[0, 74, true], [80, 60], [170, 72], [250, 56], [310, 68, true], [310, 166, true], [0, 166, true]]), ramps.Green[300]),
      shape('M166 166C176 128 168 104 118 68H130C186 92 206 108 210 122C214 106 232 88 276 62H288C248 96 240 124 254 166Z', cream), signpost(210, 112), ground(92, 150, 36), jar('sarnoth', 28, 14, 138, { pose: 'thinking' })),
    panel(ramps.Green[300], disc(214, 84, 92, ramps.Green[200]), profile(216, 84), ground(92, 150, 34), jar('sarnoth', 28, 16, 136, { pose: 'pointing' })),
    panel('#17756B', disc(155, 86, 104, '#2B8F82'), fan([picture['sarnoth-1'], picture['sarnoth-3'], picture['sarnoth-2']])),
  ],
  brenvik: [
    panel(ramps.Coral[200], disc(206, 84, 86, '#FFF6F2'), openBook(206, 96, 0.96), clock(258, 42, 27), ground(82, 150, 36), jar('brenvik', 16, 14, 138, { pose: 'reading' })),
    panel('#F4E0D8', disc(84, 88, 70, '#E6CFC6'), sleepingPhone(78, 92), disc(222, 84, 74, '#FFF6F2'), ground(222, 150, 36), jar('brenvik', 152, 10, 142, { pose: 'celebrating' }), openBook(222, 134, 0.5)),
    panel('#A5291F', disc(155, 86, 104, '#D04131'), [['brenvik-5', 34, -8], ['brenvik-4', 276, 8], ['brenvik-3', 92, -4], ['brenvik-2', 218, 4], ['brenvik-1', 155, 0]].map(([name, x, turn]) => card(picture[name], x, 88 + Math.abs(turn), turn, 76))),
  ],
};

const cover = (name, width = 450) => [drawing(300, 450, picture[name](300, 450)), { width, quality: 62 }];
export const sisterCovers = {
  ...Object.fromEntries(['brenvik', 'velquar', 'sarnoth', 'orvellin'].flatMap((app) => [1, 2, 3, 4, 5].map((i) => [`apps/${app}/${i}.webp`, cover(`${app}-${i}`)]))),
  ...Object.fromEntries(['argonautica', 'the-heroes', 'life-and-death-of-jason', 'choice-heracles', 'choice-stranger'].map((name) => [`solvexa/${name}.webp`, cover(name)])),
  'solvexa/medea.webp': cover('medea', 720),
  'solvexa/step-into-the-myth.webp': [drawing(390, 600, picture['step-into-the-myth'](390, 600)), { width: 585, quality: 60 }],
  ...Object.fromEntries(Object.entries(panels).flatMap(([app, three]) => three.map((one, i) => [`apps/${app}/panel-${i + 1}.webp`, [one, { width: 775, quality: 76 }]]))),
};
