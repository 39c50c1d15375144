// Greets those who come from a sister app: one tale by night, seen by three jars, each in its own light.
import { at, bar, curve, disc, drawing, line, nextId, node, oval, shape } from '../art/kit.js';
import { headline, letters } from '../art/letters.js';
import { mascot } from '../art/mascot.js';
import { cream, gold, ramps } from '../art/palette.js';
import { random } from '../media/art/draw.mjs';

const WIDTH = 390, HEIGHT = 740;
const fade = (id, stops) => node('LinearGradient', { id, x1: 0, y1: 0, x2: 0, y2: 1 }, stops.map(([offset, stopColor, stopOpacity = 1]) => node('Stop', { offset, stopColor, stopOpacity })));
const chance = random(3);
const stars = Array.from({ length: 80 }, (_, i) => disc(chance(0, WIDTH), chance(0, 330), i % 5 ? 0.9 : 1.8, '#CEE9FF', { fillOpacity: i % 3 ? 0.6 : 0.95 }));

const ship = (x, y, scale) => at(x, y, 0, scale,
  line('M0 6V-92', '#2A1420', 4), shape(curve([[-40, -84, true], [0, -78], [40, -84, true], [46, -48], [38, -14, true], [0, -8], [-38, -14, true], [-46, -48]]), ramps.Vevudir[500]),
  [-24, 0, 24].map((at0) => shape(`M${at0 - 5} -82H${at0 + 5}L${at0 * 1.1 + 5} -10H${at0 * 1.1 - 5}Z`, ramps.Vevudir[400])), line('M-44 -86H44', '#2A1420', 4),
  shape('M-70 -16C-66 -2 -58 4 -46 6H48C62 4 70 -8 74 -28C78 -8 70 26 46 28H-42C-64 26 -74 6 -70 -16Z', '#4D2418'), line('M-58 14H60', gold[0], 3),
  [-36, -18, 0, 18, 36].map((at0) => line(`M${at0} 18L${at0 - 12} 40`, '#2A1420', 3)));

const beam = (x, y, color, id) => [
  node('LinearGradient', { id, x1: x, y1: y, x2: 195, y2: 300, gradientUnits: 'userSpaceOnUse' }, node('Stop', { offset: 0, stopColor: color, stopOpacity: 0.75 }), node('Stop', { offset: 1, stopColor: color, stopOpacity: 0.08 })),
  shape(`M${x - 5} ${y}L118 262L272 262L${x + 5} ${y}Z`, `url(#${id})`),
];
const jar = (app, pose, x, y, size, options) => at(x, y, 0, size / 240, mascot({ app, pose, size, extras: false, ...options }).kids);
const centred = (text, y, height, color, weight) => line(letters(text, WIDTH / 2 - letters(text, 0, 0, height, 6).width / 2, y, height, 6).d, color, weight);

function tale() {
  const [air, sea, foot, ...lights] = Array.from({ length: 6 }, nextId);
  return drawing(WIDTH, HEIGHT,
    fade(air, [[0, '#0A1128'], [0.5, '#2B3B78'], [1, '#814F86']]), fade(sea, [[0, '#3B5583'], [1, '#0A1128']]), fade(foot, [[0, '#000000', 0], [1, '#000000', 1]]),
    bar(0, 0, WIDTH, 384, 0, `url(#${air})`), stars, disc(195, 270, 122, '#FEDF89', { fillOpacity: 0.14 }), disc(195, 270, 92, '#FEDF89'), disc(195, 270, 92, cream, { fillOpacity: 0.4 }),
    shape(curve([[0, 366, true], [56, 330], [112, 360], [150, 384, true], [0, 384, true]]), '#4D3A6B'), shape(curve([[390, 350, true], [340, 322], [286, 352], [246, 384, true], [390, 384, true]]), '#4D3A6B'),
    bar(0, 382, WIDTH, HEIGHT - 382, 0, `url(#${sea})`), [[195, 396, 84], [195, 410, 62], [188, 426, 76], [202, 444, 46], [194, 462, 58]].map(([x, y, half]) => line(`M${x - half} ${y}H${x + half}`, '#FEDF89', 3, { strokeOpacity: 0.5 })),
    beam(78, 566, ramps.Coral[400], lights[0]), beam(195, 540, ramps.Vevudir[400], lights[1]), beam(312, 566, ramps.Green[400], lights[2]),
    ship(195, 372, 1.12),
    shape(curve([[0, 640, true], [80, 612], [195, 596], [310, 612], [390, 640, true], [390, 740, true], [0, 740, true]]), '#1B1430'),
    jar('brenvik', 'celebrating', -8, 524, 150), jar('sarnoth', 'thinking', 246, 528, 150), oval(195, 690, 62, 7, '#000000', { fillOpacity: 0.4 }), jar('corvane', 'waving', 104, 498, 194),
    bar(0, 600, WIDTH, 140, 0, `url(#${foot})`, { fillOpacity: 0.55 }),
    headline('ONE MYTH', { x: 62, width: 266, y: 62, height: 46, weight: 11, edge: 4.5, drop: 4, face: cream, ink: '#C85000', dropped: '#4D2418', gap: 7.4 }),
    centred('THREE LENSES', 126, 17, cream, 4));
}

/** The same night, wide. All of it happens in the upper half: a title of three lines lies on the sea. */
export function banner() {
  const [air, sea] = [nextId(), nextId()];
  return drawing(358, 230,
    fade(air, [[0, '#0A1128'], [0.6, '#2B3B78'], [1, '#814F86']]), fade(sea, [[0, '#3B5583'], [1, '#0A1128']]),
    bar(0, 0, 358, 104, 0, `url(#${air})`), stars.slice(0, 46), disc(302, 64, 58, '#FEDF89', { fillOpacity: 0.14 }), disc(302, 64, 43, '#FEE9AF'),
    bar(0, 102, 358, 128, 0, `url(#${sea})`), [[302, 110, 42], [304, 119, 30], [298, 129, 36], [306, 140, 20]].map(([x, y, half]) => line(`M${x - half} ${y}H${x + half}`, '#FEDF89', 2, { strokeOpacity: 0.5 })),
    ship(304, 96, 0.5), shape(curve([[0, 96, true], [90, 88], [206, 92], [262, 103, true], [160, 112], [0, 118, true]]), '#1B1430'),
    jar('brenvik', 'celebrating', 124, 44, 54), jar('corvane', 'waving', 158, 32, 66), jar('sarnoth', 'thinking', 206, 46, 52));
}

/** Behind the programme's title and before its trailer: the ship on its way out, between two capes. The lower third stays calm. */
export function poster() {
  const [air, sea] = [nextId(), nextId()];
  return drawing(390, 520,
    fade(air, [[0, '#0A1128'], [0.55, '#2B3B78'], [1, '#814F86']]), fade(sea, [[0, '#3B5583'], [1, '#0A1128']]),
    bar(0, 0, 390, 322, 0, `url(#${air})`), stars, disc(195, 196, 136, '#FEDF89', { fillOpacity: 0.14 }), disc(195, 196, 104, '#FEDF89'), disc(195, 196, 104, cream, { fillOpacity: 0.4 }),
    shape(curve([[0, 190, true], [30, 150], [62, 200], [96, 214], [120, 320, true], [0, 320, true]]), '#3A2C5E'), shape(curve([[390, 128, true], [350, 112], [318, 176], [300, 190], [276, 320, true], [390, 320, true]]), '#3A2C5E'),
    shape(curve([[0, 262, true], [40, 246], [74, 290], [96, 320, true], [0, 320, true]]), '#1B1430'), shape(curve([[390, 214, true], [362, 232], [336, 270], [322, 320, true], [390, 320, true]]), '#1B1430'),
    bar(0, 318, 390, 202, 0, `url(#${sea})`), [[195, 334, 92], [188, 350, 70], [202, 368, 84], [194, 388, 52], [198, 410, 66]].map(([x, y, half]) => line(`M${x - half} ${y}H${x + half}`, '#FEDF89', 3, { strokeOpacity: 0.45 })),
    ship(192, 308, 1.7));
}

export const campaign = { 'images/solvexa-welcome.png': [tale(), { width: 1080, format: 'png' }] };
