// What stands beside the road of a learning path, and how it ends while more stories are on their way. One drawing serves all colours.
import { at, bar, curve, disc, drawing, line, oval, shape, soft } from '../art/kit.js';
import { pathRamps } from '../art/palette.js';

const crownOf = (points, dx = 0, dy = 0) => curve(points.map(([x, y, corner]) => [x + dx, y + dy, corner]));
/** A tree top in its shade, and again nearer to the light. */
const leaves = (c, points, [tone, dark] = [300, 400], depth = 14) => [shape(crownOf(points), c[dark]), shape(crownOf(points.map(([x, y, k], i) => [x - depth * (i % 2 ? 0.9 : 0.6), y - depth * 0.3, k])), c[tone])];
const trunk = (c, x, top, foot, width) => shape(`M${x - width * 0.3} ${top}L${x + width * 0.3} ${top}L${x + width * 0.6} ${foot}L${x - width * 0.6} ${foot}Z`, c[600]);

const pine = (c) => [
  trunk(c, 374, 96, 474, 18), line('M374 200L338 134M376 182L408 126', c[600], 7),
  leaves(c, [[374, 12], [418, 34], [440, 78], [412, 118], [374, 108], [330, 122], [296, 92], [320, 40]]),
];
const cypress = (c, x, foot, size) => at(x, foot, 0, size,
  bar(-5, -30, 10, 34, 2, c[600]),
  shape(curve([[0, -250, true], [26, -150], [30, -60], [0, -16], [-30, -60], [-26, -150]]), c[500]),
  shape(curve([[-2, -246, true], [12, -150], [14, -62], [-8, -24], [-28, -62], [-24, -150]]), c[400]));

/** They grow at the right edge; the app mirrors them for the left one. */
const trees = (c) => drawing(430, 536,
  oval(372, 486, 100, 20, c[300]),
  pine(c), cypress(c, 324, 488, 0.86), cypress(c, 414, 498, 0.7),
  at(366, 500, 0, 0.8, shape(curve([[-40, 0, true], [-34, -30], [-4, -44], [28, -34], [44, 0, true]]), c[500]), shape(curve([[-40, 0, true], [-34, -30], [-8, -42], [14, -30], [22, 0, true]]), c[400])),
  line('M276 504H290M366 512H388M322 511H328', c[400], 6));

const stones = (c, x, y, widths) => widths.map((width, i) => bar(x + widths.slice(0, i).reduce((sum, w) => sum + w + 3, 0), y, width, 19, 3, i % 3 === 1 ? c[200] : c[300]));

/** A tower that is still being built, at the far end of the road. */
const site = (c) => at(240, 372, 0, 1,
  oval(0, 18, 148, 34, c[400]), oval(0, 10, 148, 34, c[200]),
  shape('M-66 -112L-66 6A66 16 0 0 0 66 6L66 -72L40 -72L40 -96L4 -96L4 -120L-34 -120L-34 -112Z', c[400]),
  stones(c, -64, -110, [28]), stones(c, -64, -88, [22, 34, 40]), stones(c, -64, -66, [34, 28, 30, 26]), stones(c, -64, -44, [24, 36, 34, 24]), stones(c, -64, -22, [36, 28, 28, 26]),
  shape('M-18 20V-16A18 20 0 0 1 18 -16V20Z', c[700]),
  // The scaffold, and the crane with the next stone.
  line('M-92 22V-170M92 22V-130M-104 -60H104M-104 -128H-30', c[600], 7), line('M-92 -4L-66 -60M92 -4L66 -60', c[600], 5),
  line('M92 -130V-206M20 -206H120M92 -182L66 -206', c[600], 7), line('M30 -206V-164', c[600], 3),
  bar(14, -164, 33, 21, 3, c[500]), bar(14, -164, 29, 18, 3, c[300]),
  shape('M-92 -172L-58 -160L-92 -148Z', c[500]));

const hill = (points, color) => shape(curve([...points, [520, 900, true], [-40, 900, true]]), color);
const comingSoon = (c) => drawing(480, 854,
  bar(0, 0, 480, 854, 0, c[100]),
  disc(356, 150, 62, c[200]), disc(356, 150, 44, c[50]),
  [[70, 118, 1], [400, 244, 0.8]].map(([x, y, size]) => at(x, y, 0, size, shape(soft([[-60, 0], [-34, -22], [-6, -38], [26, -20], [62, 0], [62, 12], [-60, 12]], 12), c[50]))),
  hill([[-40, 330, true], [90, 290], [250, 330], [400, 284], [520, 320, true]], c[200]),
  cypress(c, 66, 372, 0.5), cypress(c, 96, 384, 0.38), cypress(c, 424, 372, 0.46),
  hill([[-40, 400, true], [120, 372], [300, 384], [520, 360, true]], c[300]),
  site(c),
  hill([[-40, 560, true], [110, 520], [300, 556], [520, 500, true]], c[400]),
  line('M236 402C250 440 330 452 300 500C268 548 150 560 176 640C196 700 300 720 280 860', c[50], 12, { strokeDasharray: '20 24' }),
  hill([[-40, 760, true], [130, 716], [340, 752], [520, 700, true]], c[500]));

const files = (names, draw, width) => Object.fromEntries(Object.entries(names).map(([name, color]) => [`assets/path/${name}.webp`, [draw(pathRamps[color]), { width, quality: 70 }]]));
export const path = {
  ...files({ 'coming-soon-path-mahogany': 'Bronze', 'coming-soon-path-amber': 'Amber', 'coming-soon-path-mustard': 'Mustard', 'coming-soon-path-violet': 'Lavender', 'coming-soon-path-azure': 'Blue' }, comingSoon, 960),
  ...files(Object.fromEntries(Object.keys(pathRamps).map((color) => [`background-trees-${color.toLowerCase()}`, color])), trees, 860),
};
