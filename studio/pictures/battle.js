// Pictures of the battles: the topics' lettering and ribbons, the results, and the rules before the first battle.
import { crown, flame, swords } from '../art/emblems.js';
import { at, bar, clipped, curve, disc, drawing, line, lit, mirrored, ring, round, shape, soft, star } from '../art/kit.js';
import { headline, letters } from '../art/letters.js';
import { mascot } from '../art/mascot.js';
import { cream, gold, green, ice, ink, red, sand, sky } from '../art/palette.js';
import { portrait } from './portrait.js';
import { emblem } from './view.js';

const purple = ['#814F86', '#4D2F50'];
const centred = (text, x, y, height, color, weight, gap) => line(letters(text, x - letters(text, 0, 0, height, gap).width / 2, y, height, gap).d, color, weight);

// ------------------------------------------------------------ a sign for each topic, around 0, 0 and some 50 high
const helmet = () => [
  shape(curve([[-26, -8, true], [-22, -30], [0, -38], [22, -30], [26, -8, true], [16, -20], [0, -25], [-16, -20]]), red[0]), line('M-15 -25L-13 -32M0 -27V-35M15 -25L13 -32', red[1], 3),
  lit(mirrored([[0, -24], [14, -19], [19, -4], [19, 12, true], [12, 24, true], [9, 10], [0, 4]]), [gold[0], gold[1]], 5), shape(soft([[-15, -2], [-3, 1], [-3, 9], [-13, 7]], 2), '#93370D'), shape(soft([[15, -2], [3, 1], [3, 9], [13, 7]], 2), '#93370D'), line('M0 -13V-4', gold[1], 3.4),
];
const tricorn = () => [
  lit(curve([[-32, 6, true], [-17, -10], [-12, -24], [0, -28], [12, -24], [17, -10], [32, 6, true], [14, 14], [0, 21, true], [-14, 14]]), ['#3B5583', '#2B3F63'], 5),
  line('M-30 5C-16 1 -8 8 0 18C8 8 16 1 30 5', gold[0], 4), shape(star(-13, -6, 7), cream),
];
const bell = () => [
  bar(-20, -29, 40, 8, 3, '#FFBE94'), line('M0 18V23', gold[1], 5), disc(0, 24, 4.6, gold[1]),
  lit(mirrored([[0, -21], [10, -20], [13, -6], [16, 8], [23, 17, true], [0, 19]]), [gold[0], gold[1]], 5), line('M5 17L2 9L6 4L3 -2', '#B54708', 2.6),
];
const TOPICS = {
  ancient_rome: { lines: ['ANCIENT', 'ROME'], sign: helmet },
  britain: { lines: ['BRITAIN'], sign: crown },
  colonial_america: { lines: ['COLONIAL', 'AMERICA'], sign: tricorn },
  united_states: { lines: ['UNITED', 'STATES'], sign: bell },
};

const medal = (x, y, size, ...kids) => at(x, y, 0, size / 40, disc(1, 2, 40, '#08302C', { fillOpacity: 0.5 }), disc(0, 0, 40, gold[0]), disc(0.8, 0.8, 35.4, gold[1]), disc(0, 0, 34, purple[1]), disc(-1.4, -1.2, 32, purple[0]), kids);

const leaf = (x, y, turn) => at(x, y, turn, 1, shape(curve([[0, -9, true], [5, 0], [0, 9, true], [-5, 0]]), gold[0]), shape(curve([[0, -9, true], [5, 0], [0, 9, true]]), gold[1]));
/** Two branches that meet below. */
const laurel = (x, y, r) => [-1, 1].map((side) => Array.from({ length: 8 }, (_, i) => {
  const a = 0.34 + i * 0.3;
  return [r - 5, r + 6].map((far, k) => leaf(x + side * far * Math.sin(a), y + far * Math.cos(a), side * ((-a * 180) / Math.PI + (k ? 58 : 118))));
}));

const lettering = { edge: 6, drop: 5, face: cream, ink, gap: 7 };

/** As wide as a phone. What follows below stands close to it. */
function header({ lines: [first, second], sign }) {
  const words = second ? [
    headline(first, { x: 24, width: 292, y: 118, height: 46, weight: 10.5, ...lettering }),
    headline(second, { x: 36, width: 268, y: 173, height: 52, weight: 12, ...lettering }),
  ] : [headline(first, { x: 10, width: 320, y: 134, height: 68, weight: 14.5, ...lettering })];
  return drawing(340, 240, at(17, 2, 0, 0.9, laurel(170, 60, 56), medal(170, 60, 46, at(0, 2, 0, 1, sign())), words));
}

const defaultHeader = () => drawing(340, 240, at(17, 2, 0, 0.9, laurel(170, 60, 56), medal(170, 60, 46, at(-30, -30, 0, 1.5, swords().kids.slice(2))),
  headline('TOPIC', { x: 90, width: 160, y: 116, height: 36, weight: 9, ...lettering, face: gold[0] }), headline('BATTLE', { x: 26, width: 288, y: 162, height: 66, weight: 15, ...lettering })));

/** Lies before the result's animation, and ribbonBehind in the back of it. */
const ribbon = ({ lines }) => drawing(265, 210,
  bar(6, 104, 253, 48, 8, '#DC6803'), bar(4, 100, 257, 46, 8, gold[0]), line('M16 107H249M16 139H249', gold[2], 2),
  headline(lines.join(' '), { x: 22, width: lines.length > 1 ? 221 : 150, y: 113, height: 20, weight: 5.4, edge: 0, face: ink, gap: 7 }).map((part) => part && (lines.length > 1 ? part : at(35.5, 0, 0, 1, part))));
const ribbonBehind = () => drawing(370, 160, disc(185, 74, 70, '#08302C', { fillOpacity: 0.35 }), laurel(185, 70, 66),
  shape('M80 112H7L23 134L7 156H80ZM290 112H363L347 134L363 156H290Z', '#B54708'));

const bulb = () => lit(curve([[0, -17], [13, -11], [15, 2], [8, 12], [7, 18, true], [-7, 18, true], [-8, 12], [-15, 2], [-13, -11]]), [gold[2], gold[0]], 4);
const hint = () => drawing(80, 36, line('M8 18H20M60 18H72M13 6L22 10M67 6L58 10M13 30L22 26M67 30L58 26', gold[0], 3.4), at(40, 16, 0, 0.82, bulb(), bar(-6, 17, 12, 6, 2, '#9FB0C1'), line('M-4 4L0 0L4 4M0 0V16', '#B54708', 2.6)));

// ------------------------------------------------------------ results
const outcome = (word, face) => drawing(195, 100, headline('YOU', { x: 48, width: 99, y: 5, height: 29, weight: 8, edge: 4.4, drop: 3.4, face: cream, ink, gap: 7 }), headline(word, { x: 8, width: 179, y: 39, height: 49, weight: 12.5, edge: 5, drop: 4, face, ink, gap: 7 }));
const roundel = ([tone, shade], ...kids) => drawing(24, 24, lit(ring(12, 12, 11.4), [tone, shade], 2), kids);

const plate = ([tone, shade], rim) => [disc(39, 39, 37.6, rim[1]), disc(38.4, 38, 36.6, rim[0]), disc(39, 39, 31.4, shade), disc(38, 38, 29.4, tone)];
/** The crown leans towards the portrait behind it. */
const winnerScore = (tones, lean) => drawing(78, 113, at(0, 35, 0, 1, plate(tones, [gold[0], gold[1]])), at(39 + lean, 27, lean * 2, 0.8, crown()));

// ------------------------------------------------------------ the rules
const WIDTH = 266, HEIGHT = 190;
const light = Array.from({ length: 12 }, (_, i) => [i, i + 0.5].map((at0) => `L${round(133 + 260 * Math.cos((at0 * Math.PI) / 6))} ${round(95 + 260 * Math.sin((at0 * Math.PI) / 6))}`).join('')).map((edge) => `M133 95${edge}Z`).join('');
const scene = (...kids) => drawing(WIDTH, HEIGHT, clipped(soft([[0, 0], [WIDTH, 0], [WIDTH, HEIGHT], [0, HEIGHT]], 22), bar(0, 0, WIDTH, HEIGHT, 0, '#17756B'), shape(light, '#1F8579'), kids));
const jar = (app, x, y, size, pose) => at(x, y, 0, size / 240, mascot({ app, pose, size, extras: false }).kids);
const card = (x, y, turn, ...kids) => at(x, y, turn, 1, shape(soft([[-39, -50], [43, -50], [43, 58], [-39, 58]], 10), '#08302C', { fillOpacity: 0.4 }), shape(soft([[-41, -54], [41, -54], [41, 54], [-41, 54]], 10), cream), kids);

const questions = () => scene(
  jar('corvane', -6, 78, 118, 'bust'), jar('orvellin', 154, 78, 118, 'bust'),
  card(118, 84, -9), card(148, 84, 9), card(133, 80, 0, headline('10', { x: -32, width: 64, y: -43, height: 46, weight: 12, edge: 0, face: red[0], gap: 8 }), line('M-26 14H26', sand, 3), centred('?', 0, 23, 22, ink, 6)));

const combos = () => scene([[48, 128, 1.4, '+25'], [122, 108, 1.9, '+30'], [208, 84, 2.5, '+35']].map(([x, y, size, text], i) => [
  emblem(x, y, 0, size, flame({ state: 'big' })), headline(text, { x: x - 24 - i * 5, width: 48 + i * 10, y: y + size * 19, height: 22 + i * 3, weight: 6, edge: 3.4, drop: 2.4, face: cream, ink, gap: 7 }),
]), line('M22 66H58M34 50H84M18 34H64', ice[2], 5, { strokeOpacity: 0.7 }));

const clock = () => scene(
  bar(12, 50, 242, 30, 8, cream), bar(20, 57, 72, 16, 5, gold[0]), bar(174, 57, 40, 16, 5, red[0]),
  disc(133, 66, 43, '#08302C', { fillOpacity: 0.4 }), disc(133, 62, 42, cream), disc(133, 62, 35, purple[0]), shape('M133 62V27A35 35 0 0 1 167.6 67Z', '#A877AE'), headline('7', { x: 120, width: 26, y: 45, height: 34, weight: 8, edge: 0, face: cream }),
  Array.from({ length: 8 }, (_, i) => bar(22 + i * 28.4, 116, 22, 8, 4, i < 3 ? green[0] : '#0C4942')),
  disc(150, 84, 26, 'none', { stroke: cream, strokeWidth: 4, strokeOpacity: 0.75 }), disc(150, 84, 38, 'none', { stroke: cream, strokeWidth: 3, strokeOpacity: 0.4 }),
  at(152, 82, -18, 1, lit(soft([[-11, 0], [11, 0], [11, 52], [34, 62], [34, 130], [-24, 130], [-30, 74], [-11, 62]], 11), ['#FFBE94', '#EB9A6A'], 6), bar(-5.6, 5, 11, 13, 5, '#FFF0E2')));

const badge = () => drawing(98, 24, bar(0, 1.6, 98, 22.4, 11, purple[1]), bar(0, 0, 98, 22.4, 11, purple[0]), centred('HOW TO PLAY', 49, 7, 8, cream, 2, 3));

/** The back of a card, as the heroes have one. */
const cardBack = () => {
  const [w, h] = [198, 300], frame = (inset, r) => soft([[inset, inset], [w - inset, inset], [w - inset, h - inset], [inset, h - inset]], r);
  const tiles = Array.from({ length: 45 }, (_, i) => at((i % 5) * 44 + (Math.floor(i / 5) % 2 ? 0 : 22), Math.floor(i / 5) * 38, 0, 1, shape(soft([[0, -11], [9, 0], [0, 11], [-9, 0]], 2), '#93598F')));
  return drawing(w, h, shape(frame(0, 16), purple[1]), shape(frame(5, 12), gold[0]), clipped(frame(9, 9), bar(0, 0, w, h, 0, purple[0]), tiles), at(w / 2, h / 2, 0, 1, disc(0, 0, 54, gold[0]), disc(0, 0, 49, purple[1]), at(-42, -42, 0, 2.1, swords().kids.slice(2))));
};

const small = { width: 156, quality: 88 }, wide = { width: 900, quality: 80 };
const inBattle = (pictures) => Object.fromEntries(Object.entries(pictures).map(([name, picture]) => [`assets/${name}.webp`, picture]));

export const battle = {
  'assets/multiplayer/header_default.png': [defaultHeader(), { width: 900, format: 'png' }],
  ...inBattle({
    ...Object.fromEntries(Object.entries(TOPICS).flatMap(([name, topic]) => [[`multiplayer/header_${name}`, [header(topic), wide]], [`multiplayer/ribbon_${name}`, [ribbon(topic), { width: 700, quality: 82 }]]])),
    'multiplayer/ribbon_behind': [ribbonBehind(), { width: 900, quality: 80 }],
    'multiplayer/hint_icon': [hint(), { width: 240, quality: 88 }],
    'boss-battle/you-won': [outcome('WON!', gold[0]), { width: 585, quality: 82 }],
    'boss-battle/you-lost': [outcome('LOST', '#F9A08F'), { width: 585, quality: 82 }],
    'boss-battle/correct-answer': [roundel(green, line('M7 12.4L10.6 16L17 8.6', cream, 2.8)), small],
    'boss-battle/speed-answer': [roundel(sky, shape(soft([[13.6, 4.4], [6.8, 13.4], [11.2, 13.4], [10.2, 19.6], [17.2, 10.4], [12.6, 10.4]], 0.7), cream)), small],
    'boss-battle/streak-answer': [drawing(24, 24, at(0, 0, 0, 0.5, flame().kids)), small],
    'boss-battle/user-winner-score': [winnerScore([green[1], '#2F6B44'], 3), { width: 240, quality: 85 }],
    'boss-battle/opponent-winner-score': [winnerScore([red[1], '#A5291F'], -3), { width: 240, quality: 85 }],
    'boss-battle/simple-score': [drawing(78, 78, plate(['#3B5583', '#2B3F63'], ['#C9D5E0', '#9FB0C1'])), { width: 240, quality: 85 }],
    'boss-battle-onboarding/10-questions-each': [questions(), { width: 800, quality: 80 }],
    'boss-battle-onboarding/combo-multiplier': [combos(), { width: 800, quality: 80 }],
    'boss-battle-onboarding/tap-header-pause': [clock(), { width: 800, quality: 80 }],
    'boss-battle-onboarding/gamified-tutorial-badge': [badge(), { width: 294, quality: 88 }],
    'user-corvane-placeholder': [portrait(), { width: 640, quality: 82 }],
    chapter_preview_card: [cardBack(), { width: 520, quality: 78 }],
  }),
};
