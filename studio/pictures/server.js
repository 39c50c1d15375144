// Pictures that the app loads from its static host; the development server sends them.
import { flame } from '../art/emblems.js';
import { at, bar, clipped, curve, disc, drawing, line, lit, oval, ring, shape, soft, star } from '../art/kit.js';
import { letters } from '../art/letters.js';
import { mascot } from '../art/mascot.js';
import { cream, gold, green, ice, ink, red, sand, sky } from '../art/palette.js';
import { oneDayStill } from '../rive/one-day.js';
import { banner } from './campaign.js';
import { people, storyPicture } from './people.mjs';
import { portrait } from './portrait.js';
import { posters } from './posters.mjs';
import { day, emblem, view } from './view.js';

const light = { wash: '#FBE3C4', card: '#FFFFFF', edge: '#E3D2B6', text: ink, quiet: '#B9AB8C' };
const dark = { wash: '#3D4B5C', card: '#4E6076', edge: '#2A3645', text: '#FFFFFF', quiet: '#9FB0C1' };

const jar = (x, y, size, options) => at(x, y, 0, size / 240, mascot({ size, extras: false, ...options }).kids);
const written = (text, x, y, height, color, weight) => line(letters(text, x - letters(text, 0, 0, height).width / 2, y, height).d, color, weight);
const blob = (color) => shape(curve([[171, 8], [270, 24], [326, 98], [300, 190], [180, 226], [60, 202], [14, 120], [66, 34]]), color);
const ground = (x, y, rx) => oval(x, y, rx, 7, '#000000', { fillOpacity: 0.14 });

/** A week of days read, and the prize that waits for thirty of them. */
const readingGoal = (page) => drawing(342, 244, blob(page.wash), ground(96, 222, 60),
  at(206, 92, 3, 1, shape(soft([[-112, -52], [118, -52], [118, 60], [-112, 60]], 16), page.edge), shape(soft([[-114, -56], [114, -56], [114, 54], [-114, 54]], 16), page.card),
    ['M', 'T', 'W', 'T', 'F', 'S', 'S'].map((day, i) => [written(day, -90 + i * 30, -40, 10, page.quiet, 2.2), i < 5 ? emblem(-90 + i * 30, -10, 0, 0.52, flame()) : disc(-90 + i * 30, -10, 10, page.edge)]),
    bar(-96, 20, 192, 12, 6, page.edge), bar(-96, 20, 136, 12, 6, green[0]), at(96, 25, 0, 1, lit(star(0, 0, 15), gold, 3))),
  jar(0, 58, 168, { pose: 'reading' }), emblem(304, 186, 10, 1.4, flame({ state: 'big' })));

/** The flame sleeps in ice, and the mascot keeps watch. */
const streakFreezes = (page) => drawing(342, 244, blob(page.wash), ground(218, 222, 74), ground(92, 222, 50),
  at(214, 132, 0, 1, lit(soft([[0, -104], [86, -56], [86, 42], [0, 90], [-86, 42], [-86, -56]], 18), [ice[0], ice[1]], 12),
    shape(soft([[0, -84], [68, -46], [68, 32], [0, 70], [-68, 32], [-68, -46]], 14), ice[2], { fillOpacity: 0.5 }), emblem(0, -8, 0, 2.2, flame()),
    line('M-56 -30L-30 -46M-56 -12L-20 -34', '#FFFFFF', 7, { strokeOpacity: 0.8 })),
  [[320, 60, 9], [40, 50, 7], [306, 204, 7]].map(([x, y, r]) => line([0, 60, 120].map((turn) => { const a = (turn * Math.PI) / 180; return `M${x - r * Math.sin(a)} ${y - r * Math.cos(a)}L${x + r * Math.sin(a)} ${y + r * Math.cos(a)}`; }).join(''), ice[0], 3.4)),
  jar(8, 76, 148, { pose: 'waving' }));

const step = (x, height, [tone, shade], place) => [
  shape(soft([[x, 222 - height], [x + 84, 222 - height], [x + 84, 222], [x, 222]], 5), shade), shape(soft([[x, 222 - height], [x + 78, 222 - height], [x + 78, 222], [x, 222]], 5), tone),
  written(place, x + 39, 213 - height / 2, 18, cream, 5),
];
const leaderboard = (page) => drawing(342, 244, blob(page.wash), ground(171, 226, 140),
  jar(38, 64, 104, { app: 'orvellin', pose: 'waving' }), jar(200, 80, 104, { app: 'brenvik', pose: 'waving' }), jar(110, 12, 122, { pose: 'celebrating' }),
  step(50, 56, sky, '2'), step(212, 40, red, '3'), step(131, 92, gold, '1'));

/** Two jars and a letter between them. */
const invitation = () => drawing(344, 240, blob('#F3A155'), disc(172, 112, 82, '#FEDF89', { fillOpacity: 0.6 }), ground(92, 222, 56), ground(256, 222, 56),
  jar(4, 64, 170, { pose: 'waving' }), jar(172, 64, 170, { app: 'orvellin', pose: 'celebrating' }),
  at(172, 62, -6, 1, shape(soft([[-34, -22], [37, -22], [37, 28], [-34, 28]], 6), sand), shape(soft([[-36, -25], [34, -25], [34, 25], [-36, 25]], 6), cream), line('M-34 -22L-1 6L32 -22', '#B9AB8C', 4), disc(-1, 8, 8, red[0])));

const motifs = [
  (color) => line('M-30 16V-16H18V8H-10V-4', color, 5), // a Greek key
  (color) => [line('M-17 -8C-38 -12 -38 14 -18 12M17 -8C38 -12 38 14 18 12', color, 5), shape('M-10 -30H10L7 -20C26 -12 26 10 10 30H-10C-26 10 -26 -12 -7 -20Z', color)],
  (color) => [shape('M-34 -4L0 -26L34 -4Z', color), [-26, -9, 8].map((x) => bar(x, 0, 10, 22, 2, color)), bar(-32, 25, 64, 6, 2, color)],
];
/** A quiet pattern in two shades of one colour. */
const pattern = (paper, print, motif) => drawing(390, 585, bar(0, 0, 390, 585, 0, paper),
  clipped('M0 0H390V585H0Z', Array.from({ length: 35 }, (_, i) => { const row = Math.floor(i / 5); return at((i % 5) * 98 + (row % 2 ? 0 : 49) - 2, row * 96 + 6, row % 2 ? -12 : 12, 0.9, motif(print)); })));
const tints = { cyan: ['#DBEEF7', '#C9E3F0'], gray: ['#E5E4E3', '#D8D6D4'], green: ['#D2E0D3', '#C2D4C4'], purple: ['#D1DAED', '#C0CCE4'], red: ['#FADAD8', '#F3C8C5'], yellow: ['#F0EECE', '#E5E2B8'] };

/** At the top, with a flag: the goal is set. */
const goalSelected = () => drawing(390, 390, view(day, day.hills, [300, 104]), clipped(ring(195, 196, 168),
  shape('M-10 390L120 232L158 262L196 196L236 252L262 236L400 390Z', '#C27A4C'), shape('M196 196L236 252L262 236L400 390H214Z', '#A15F36'), shape('M196 196L158 262L174 256L190 272L204 254L220 264L236 252Z', cream),
  line('M96 392C150 356 250 372 236 336C226 312 168 322 176 296', cream, 7, { strokeDasharray: '10 14' })),
  at(276, 222, 8, 1, line('M0 22V-118', '#8A6A45', 8), lit(curve([[4, -118, true], [34, -110], [74, -120, true], [62, -92], [74, -66, true], [34, -60], [4, -68, true]]), red, 6), shape(star(34, -91, 15), cream)),
  jar(74, 18, 236, { pose: 'celebrating' }));

const setup = ['era-ancient-world', 'era-middle-ages', 'era-renaissance', 'era-modern-times', 'person-cleopatra', 'person-joan-of-arc', 'person-sherlock-holmes', 'person-don-quixote'];
const setupPictures = await posters(...setup);

const TOPICS = ['ancient_rome', 'britain', 'colonial_america', 'united_states'];
const topics = await posters(...TOPICS);

const [maker] = await posters('maker');

const covers = { '45/covers/1746706163': 'bessie-coleman', '32/covers/1741957642': 'harriet-tubman', '44/covers/1746632289': 'diogenes' };
const announced = await Promise.all(Object.entries(covers).map(async ([path, story]) => [`stories/${path}.png`, [drawing(390, 585, (await storyPicture(story, 'cover'))(390, 585)), { width: 585, format: 'png' }]]));
/** Square, for the cards that the developers' menu fills. */
const squares = Object.values(await people('murasaki-shikibu', 'mansa-musa', 'joan-of-arc', 'tupaia', 'marie-curie')).map(({ back, figure }) => drawing(300, 300, back(300, 300), figure(300, 300)));

const png = (width) => ({ width, format: 'png' });
const both = (name, draw) => ({ [`images/${name}_light.png`]: [draw(light), png(1026)], [`images/${name}_dark.png`]: [draw(dark), png(1026)] });

export const serverPictures = {
  ...both('reading_goal', readingGoal),
  ...both('streak_freezes', streakFreezes),
  ...both('weekly_leaderboard', leaderboard),
  'illustrations/invite_friends_illustration.png': [invitation(), png(1032)],
  'mock/vevired/operation_kivo_banner.png': [banner(), png(1074)],
  'images/setup/goal-selected.webp': [goalSelected(), { width: 780 }],
  ...Object.fromEntries(setup.map((name, i) => [`images/setup/${name}.webp`, [drawing(390, 390, setupPictures[i](390, 390)), { width: 640, quality: 70 }]])),
  'images/team-member.webp': [drawing(96, 96, maker(96, 96)), { width: 192, quality: 70 }],
  ...Object.fromEntries(announced),
  'stories/images/6/32/250-1724856523.png': [oneDayStill(), png(780)],
  ...Object.fromEntries(squares.map((square, i) => [`images/early-access/${i + 1}.webp`, [square, { width: 480, quality: 70 }]])),
  'images/topics/user_corvane_placeholder.png': [portrait(), png(900)],
  ...Object.fromEntries(TOPICS.map((name, i) => [`images/topics/topic_${name}_v3.png`, [drawing(390, 390, topics[i](390, 390)), png(640)]])),
  ...Object.fromEntries(Object.entries(tints).flatMap(([word, [paper, print]]) => motifs.map((motif, i) => [`Stories/story_bg_${word}_${i + 1}.png`, [pattern(paper, print, motif), png(780)]]))),
};
