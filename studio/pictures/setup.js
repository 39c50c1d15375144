// What the first questions show: answers, the people to meet, and what lies under the ground.
import { rating, sword } from '../art/emblems.js';
import { onboarding } from '../art/catalogue/onboarding.js';
import { at, bar, clipped, curve, disc, drawing, line, lit, ring, shape, soft, star } from '../art/kit.js';
import { mascot } from '../art/mascot.js';
import { cream, gold, red, sand, sky } from '../art/palette.js';
import { people } from './people.mjs';
import { emblem } from './view.js';

const box = (x, y, width, height, r) => soft([[x, y], [x + width, y], [x + width, y + height], [x, y + height]], r);

// ------------------------------------------------------------------ answers, 32 points on screen
const skin = ['#E5A071', '#C27A4C'];
const dark = ['#8A5738', '#6B3F26'];
const violet = ['#9A83FC', '#7C60DC'];
const steel = ['#B4C2D0', '#8195AB', gold[1], '#93370D'];
const answer = (...kids) => drawing(48, 48, kids);
const head = (x, y, size, coat) => at(x, y, 0, size, lit(curve([[-13, 14, true], [-11, 3], [0, -1], [11, 3], [13, 14, true]]), coat, 4), lit(ring(0, -9, 7.6), skin, 2.6));
const blade = (x, y, turn, size) => at(x, y, 0, size, sword(turn, steel));
const pan = (x, y) => [line(`M${x} ${y}L${x - 7.6} ${y + 15}M${x} ${y}L${x + 7.6} ${y + 15}`, gold[1], 2), lit(curve([[x - 10, y + 14, true], [x + 10, y + 14, true], [x + 5, y + 21], [x - 5, y + 21]]), gold, 3)];
const fingers = [12, 18.6, 25.2, 31.8].map((x, i) => lit(box(x, i % 3 ? 6 : 8, 6.4, 17, 3), skin, 2));

const answers = {
  people: answer(head(12, 30, 0.86, red), head(36, 30, 0.86, gold), head(24, 32, 1.12, sky)),
  'chat-bubble': answer(lit(curve([[24, 3], [43, 11], [43, 28], [27, 36], [14, 46, true], [15, 34], [5, 27], [5, 11]]), sky, 4), shape(star(23.4, 19.6, 12), gold[2])),
  court: answer(lit('M24 2L45 15H3Z', gold, 4), bar(9, 16, 30, 23, 0, '#93370D'), [8, 20.6, 33.2].map((x) => [bar(x, 16, 7, 23, 1, cream), bar(x + 4.6, 16, 2.4, 23, 1, sand)]), bar(5, 38, 38, 4, 1.4, gold[0]), bar(2, 42, 44, 4, 1.4, gold[1])),
  swords: answer(blade(24, 24, 45, 1.34), blade(24, 24, -45, 1.34)),
  handshake: answer(
    lit(soft([[22, 13], [41, 14], [41, 33], [22, 35]], 5), dark, 3), lit(soft([[7, 14], [24, 12], [28, 24], [24, 34], [7, 33]], 5), skin, 3),
    [33.4, 28.6, 23.8, 19].map((y, i) => [line(`M20 ${y + 1.2}H${[31, 34, 35, 33][i]}`, skin[1], 5.2), line(`M20 ${y}H${[31, 34, 35, 33][i]}`, skin[0], 4.4)]), line('M34 13.6L21 15.4', dark[1], 6.4), line('M34 12.8L21 14.4', dark[0], 5.4),
    lit(box(0, 10, 10, 27, 2.6), sky, 3), lit(box(38, 10, 10, 27, 2.6), red, 3)),
  books: onboarding.BooksIllustration,
  crown: answer(lit(soft([[3, 13], [14, 22], [24, 6], [34, 22], [45, 13], [40, 38], [8, 38]], 3), gold, 4), bar(8, 34, 32, 7, 2.4, gold[1]), [[3, 12], [24, 6], [45, 12]].map(([x, y]) => disc(x, y, 3.4, gold[2])), [[15, 37.4], [33, 37.4]].map(([x, y]) => disc(x, y, 2.2, sky[0])), shape(soft([[24, 33], [28, 37.4], [24, 42], [20, 37.4]], 1), red[0])),
  'single-sword': answer(blade(23, 24, 40, 1.62)),
  star: rating(),
  'magic-globe': answer(lit(soft([[14, 36], [34, 36], [39, 46], [9, 46]], 2.4), gold, 4), lit(ring(24, 20, 18), violet, 5), shape(star(24, 21, 8.6), cream), line('M12 17C13 12 16 9 20 8', '#E6E1FF', 3)),
  balance: answer(bar(22, 6, 4, 36, 1.6, gold[1]), line('M8 13L24 10L40 13', gold[0], 4), pan(8, 12), pan(40, 12), disc(24, 7, 4, gold[0]), lit(soft([[15, 40], [33, 40], [37, 46], [11, 46]], 2), sky, 3)),
  fist: answer(lit(box(14, 34, 20, 13, 2.4), red, 4), lit(soft([[11, 16], [38, 16], [38, 30], [32, 37], [16, 37], [11, 30]], 5), skin, 4), fingers, lit(soft([[9, 21], [28, 23], [28, 30], [12, 30]], 3.4), ['#F0B488', '#C27A4C'], 2)),
};

// ------------------------------------------------------------------ people who stand out of their frames
/** A card around x with its foot at y; whoever is in it rises over its edge. */
const card = ({ back, figure }, x, y, width, height, rise) => {
  const [left, top, r, side] = [x - width / 2, y - height, width * 0.13, height + rise + 4];
  const open = `M${left - 40} ${top - rise - 9}H${left + width + 40}V${top + r * 1.6}H${left + width}V${y - r}C${left + width} ${y - r * 0.45} ${left + width - r * 0.55} ${y} ${left + width - r} ${y}H${left + r}C${left + r * 0.45} ${y} ${left} ${y - r * 0.55} ${left} ${y - r}V${top + r * 1.6}H${left - 40}Z`;
  return [clipped(box(left, top, width, height, r), at(x - height / 2, top, 0, 1, back(height, height))), clipped(open, at(x - side / 2, y + 4 - side, 0, 1, figure(side, side)))];
};
const row = (width, height, [wide, tall, rise], names) =>
  drawing(width, height, names.map((name, i) => card(crowd[name], (width / names.length) * (i + 0.5), height - 2, wide, tall, rise)));

const crowd = await people('cleopatra', 'diogenes', 'bessie-coleman', 'genghis-khan', 'murasaki-shikibu', 'mansa-musa', 'joan-of-arc', 'tupaia', 'marie-curie', 'harriet-tubman', 'ibn-al-haytham', 'caesar');
const carousel = row(1803, 240, [164, 200, 34], ['cleopatra', 'diogenes', 'bessie-coleman', 'genghis-khan', 'murasaki-shikibu', 'mansa-musa', 'joan-of-arc', 'tupaia', 'marie-curie', 'harriet-tubman']);
const small = [106, 140, 24];
const upperRow = row(700, 170, small, ['mansa-musa', 'joan-of-arc', 'ibn-al-haytham', 'murasaki-shikibu', 'diogenes', 'harriet-tubman']);
const lowerRow = row(700, 170, small, ['marie-curie', 'genghis-khan', 'cleopatra', 'tupaia', 'bessie-coleman', 'caesar']);

/** Warriors and visionaries, in two rows before the rising sun. */
const company = () => {
  const stand = (name, x, y, size) => at(x - size / 2, y, 0, 1, crowd[name].figure(size, size));
  const rays = Array.from({ length: 18 }, (_, i) => { const [a, b] = [i, i + 0.5].map((turn) => (turn * Math.PI) / 9); return shape(`M195 190L${195 + 300 * Math.cos(a)} ${190 + 300 * Math.sin(a)}L${195 + 300 * Math.cos(b)} ${190 + 300 * Math.sin(b)}Z`, '#FFE2A9'); });
  return drawing(390, 312,
    clipped(box(14, 88, 362, 216, 30), bar(0, 80, 390, 230, 0, '#FEC96B'), rays),
    clipped('M0 0H390V130H376V274C376 291 363 304 346 304H44C27 304 14 291 14 274V130H0Z',
      stand('genghis-khan', 100, 14, 224), stand('mansa-musa', 290, 14, 224), stand('murasaki-shikibu', 195, 18, 236),
      stand('cleopatra', 62, 104, 206), stand('joan-of-arc', 328, 102, 208), stand('marie-curie', 148, 108, 204), stand('bessie-coleman', 242, 108, 204)));
};

// ------------------------------------------------------------------ under the ground
const earth = ['#C2561E', '#963B1F', '#6F2A18', '#4D1D14'];
const shell = (x, y, size) => at(x, y, 0, size, disc(0, 0, 13, sand), line('M9 0C9 -9 -9 -9 -9 1C-9 9 5 8 5 0C5 -5 -4 -5 -4 1', '#B9A47C', 3.2));
const coin = (x, y) => [lit(ring(x, y, 9), gold, 3), shape(star(x - 0.6, y, 5), cream)];
const bone = (x, y, turn) => at(x, y, turn, 1, line('M-13 0H13', cream, 6), [[-14, -4], [-14, 4], [14, -4], [14, 4]].map(([a, b]) => disc(a, b, 4.4, cream)));
const urn = (x, y, turn, size) => at(x, y, turn, size, line('M-11 -13C-24 -14 -22 4 -14 4M11 -13C24 -14 22 4 14 4', gold[1], 4), lit(curve([[-8, -24, true], [8, -24, true], [7, -15], [16, -2], [12, 14], [6, 22, true], [-6, 22, true], [-12, 14], [-16, -2], [-7, -15]]), gold, 5), line('M-14 2L-7 -4L0 2L7 -4L14 2', '#93370D', 3));

const discovery = () => drawing(390, 390, clipped(ring(195, 200, 178),
  bar(0, 0, 390, 390, 0, '#FBE3C4'), disc(292, 92, 40, '#FFFCF0'), disc(292, 92, 56, '#FFFCF0', { fillOpacity: 0.4 }),
  shape(curve([[0, 190, true], [60, 152], [140, 176], [240, 148], [390, 184, true], [390, 230, true], [0, 230, true]]), '#F6CF9C'),
  shape(curve([[0, 204, true], [90, 194], [195, 202], [300, 192], [390, 204, true], [390, 390, true], [0, 390, true]]), earth[0]),
  shape(curve([[0, 250, true], [100, 262], [220, 246], [390, 262, true], [390, 390, true], [0, 390, true]]), earth[1]),
  shape(curve([[0, 312, true], [120, 300], [250, 316], [390, 300, true], [390, 390, true], [0, 390, true]]), earth[2]),
  shape(curve([[0, 202, true], [90, 192], [195, 200], [300, 190], [390, 202, true], [390, 212, true], [300, 201], [195, 211], [90, 203], [0, 213, true]]), '#7CC794'),
  shell(84, 290, 1), coin(300, 244), bone(316, 294, -24), coin(98, 246), shell(290, 338, 0.8), bone(112, 338, 18),
  // The pit, and the light that comes out of it.
  shape('M146 198L100 0H290L244 198Z', '#FEDF89', { fillOpacity: 0.55 }), shape('M166 198L142 0H248L224 198Z', '#FFFCF0', { fillOpacity: 0.6 }),
  shape(soft([[138, 192, 2], [252, 192, 2], [244, 348], [146, 348]], 12), earth[3]), shape(soft([[146, 192, 1], [244, 192, 1], [237, 340], [153, 340]], 8), '#F5B53D'), shape(soft([[166, 192, 1], [224, 192, 1], [219, 340], [171, 340]], 4), '#FEDF89')),
  // What was dug out already.
  at(306, 202, 0, 1, lit(curve([[-44, 0, true], [-30, -16], [-10, -30], [12, -24], [30, -12], [46, 0, true]]), [earth[0], earth[1]], 6), at(8, -22, 24, 1, line('M0 0V-42', '#BF9312', 6), line('M-8 -44H8', '#BF9312', 6))),
  urn(196, 300, -8, 1.3), emblem(197, 202, 5, 0.96, onboarding.IllustrationDevelopReadingHabit), emblem(195, 92, -4, 1.4, onboarding.IllustrationOvercomeInformationOverload),
  at(-18, 28, 0, 0.78, mascot({ pose: 'phone', prop: 'trowel', extras: false }).kids));

const wide = (drawn, width = 1170) => [drawn, { width, quality: 82 }];
const portraits = 'assets/setup/historical-figures/HistoricFigures';
export const setup = {
  'assets/setup/welcome-benefit-uncovering.webp': wide(discovery()),
  'assets/setup/welcome-benefit-corvane.webp': wide(company()),
  [`${portraits}Carousel.webp`]: wide(carousel, 3606),
  [`${portraits}UpperRow.webp`]: wide(upperRow, 1400),
  [`${portraits}LowerRow.webp`]: wide(lowerRow, 1400),
  ...Object.fromEntries(Object.entries(answers).map(([name, icon]) => [`assets/setup/story-questions/${name}-icon.webp`, [icon, { width: 96, quality: 90 }]])),
};
