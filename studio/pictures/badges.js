// Small emblems that lie on other pictures: answers of a quiz, the vote and its winner.
import { at, bar, clipped, curve, disc, drawing, line, lit, shape, soft, star } from '../art/kit.js';
import { headline, letters } from '../art/letters.js';
import { cream, gold, ink, red, sand, sky } from '../art/palette.js';

const symbol = (d, shade) => drawing(48, 48, line(d, shade, 9.5, { transform: 'translate(1.4 2)' }), line(d, cream, 9.5));

const scallop = (r) => curve(Array.from({ length: 28 }, (_, i) => { const a = (i * Math.PI) / 14, q = r * (i % 2 ? 0.9 : 1); return [q * Math.sin(a), -q * Math.cos(a)]; }));

/** A ballot on its way into the box. Small in its frame, which lies over people's faces. */
const vote = () => drawing(156, 110, at(4, 38.5, 0, 0.62,
  clipped('M0 0H156V52H0Z', at(82, 40, -7, 1,
    shape(soft([[-26, -34], [28, -34], [28, 40], [-26, 40]], 4), sand), shape(soft([[-28, -35], [26, -35], [26, 40], [-28, 40]], 4), cream),
    shape(star(-13, -17, 10), red[0]), line('M3 -21H16M3 -13H12', sand, 4), line('M-21 3H15', sand, 4))),
  lit(soft([[14, 48], [142, 48], [136, 104], [20, 104]], 8), [red[0], red[1]], 6),
  bar(8, 42, 140, 14, 5, red[1]), bar(7, 41, 138, 11, 5, red[0]), bar(46, 45, 66, 4.6, 2.3, '#A5291F'),
  at(0, 0, -3, 1, headline('VOTE!', { x: 20, width: 110, y: 66, height: 32, weight: 8, edge: 3.4, drop: 2.6, face: cream, ink, gap: 7 }))));

/** The rosette of a character that won. */
const medal = () => drawing(117, 110,
  shape('M36 56L22 106L40 98L50 108L62 60Z', sky[1]), shape('M80 56L95 106L77 98L67 108L55 60Z', sky[1]), shape('M36 56L22 106L40 98L52 60ZM64 60L77 98L67 108L55 62Z', sky[0]),
  at(58.5, 42, 0, 1, lit(scallop(41), [gold[0], gold[1]], 6), disc(0, 0, 28, gold[1]), disc(-0.8, -0.8, 26.6, gold[2]),
    shape(star(1, 2.4, 21), gold[1]), shape(star(-0.6, 0.6, 21), cream)));

/** Seen from above, its slot open. The plate stays empty: the page writes on it, and dims the box until somebody has chosen. */
const ballotBox = () => drawing(256, 256,
  lit(soft([[14, 102, 6], [242, 102, 6], [232, 252], [24, 252]], 14), [red[0], red[1]], 10),
  shape(soft([[44, 40], [212, 40], [246, 92], [10, 92]], 10), red[0]), shape(soft([[74, 58], [182, 58], [192, 76], [64, 76]], 7), '#A5291F'), shape(soft([[80, 62], [176, 62], [183, 74], [73, 74]], 5), ink),
  bar(6, 86, 244, 22, 9, '#A5291F'), bar(6, 84, 244, 19, 9, red[1]), bar(14, 87, 96, 4, 2, '#FF9381'),
  bar(36, 111, 184, 30, 9, '#A5291F'), shape('M16.4 154H232L231.4 163H17.2Z', cream), shape('M232 154H239.6L239 163H231.4Z', sand),
  [48, 101, 154, 207].map((x) => [shape(star(x + 1.4, 204, 17), '#A5291F'), shape(star(x, 202, 17), cream)]));

/** The stamp's mark on a ribbon that hangs from a card's corner. */
const voted = () => drawing(72, 36,
  bar(20, 6, 60, 25, 0, red[1]), bar(20, 5, 60, 22.4, 0, red[0]), line(letters('VOTED', 38.4, 11.4, 9.4, 4, 0.58).d, cream, 2),
  disc(19.8, 17.2, 15, red[1]), disc(19, 16, 15, red[0]), disc(19, 16, 12.6, 'none', { stroke: cream, strokeWidth: 1.4 }), shape(star(19, 16.4, 8.8), cream));

const small = { width: 192, quality: 85 };
export const badges = {
  'assets/quiz/true-button-option.webp': [symbol('M9 25L19.5 35.5L39 13.5', '#0E77A8'), small],
  'assets/quiz/false-button-option.webp': [symbol('M12 12L36 36M36 12L12 36', red[1]), small],
  'assets/lets-vote-badge.webp': [vote(), { width: 468, quality: 85 }],
  'assets/vote-character-box.webp': [ballotBox(), { width: 768, quality: 85 }],
  'assets/voted-sign.webp': [voted(), { width: 216, quality: 90 }],
  'assets/vote-winner-medal.webp': [medal(), { width: 351, quality: 85 }],
};
