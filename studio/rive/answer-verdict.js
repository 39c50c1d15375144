// A verdict flashes over the question of a match. What plays ends on an empty frame, for it lies there until the next one.
import { line, lit, ring } from '../art/kit.js';
import { cream, gold, green, red, sky } from '../art/palette.js';
import { fromArt } from './from-art.js';
import { PHONE } from './parts.js';
import { animation, el, ellipse, fill, rectangle, stroke, writeRiv } from './write-riv.js';

const FRAMES = 54;
const [X, Y] = [195, 452];

const sealed = ([tone, shade], sign) => el('Node', { x: X, y: Y, scaleX: 0, scaleY: 0 }, fromArt([lit(ring(0, 0, 58), [tone, shade], 9), line(sign, cream, 15)]));
const wave = (color) => el('Shape', { x: X, y: Y, scaleX: 0, scaleY: 0, opacity: 0 }, [ellipse(300), stroke(color, 12)]);
const gone = (thing, keys) => [thing, { scaleX: keys, scaleY: keys }];

const write = (name, children, tracks) => {
  const play = animation('verdict', { frames: FRAMES }, tracks);
  return writeRiv({ artboards: [{ name, ...PHONE, animations: [play], children, machines: [{ name: 'State Machine 1', layers: [{ entry: 'verdict', states: { verdict: { play } } }] }] }] });
};

/** Scraps fly out of the sign in all directions, and fall. */
function scrap(i, count) {
  const a = (i * 2 * Math.PI) / count + 0.2, far = 130 + (i % 3) * 42;
  const piece = el('Shape', { x: X, y: Y, rotation: a, opacity: 0 }, [i % 3 ? rectangle(10, 17, 3) : ellipse(12), fill([gold[0], sky[0], red[0], cream][i % 4].toLowerCase())]);
  const [x, y] = [X + far * Math.cos(a), Y + far * Math.sin(a) * 1.15];
  return [piece, { x: [[8, X, 'out'], [30, x], [FRAMES, x + 8 * Math.cos(a)]], y: [[8, Y, 'out'], [30, y, 'in'], [FRAMES, y + 70]], rotation: [[8, a], [FRAMES, a + 4]], opacity: [[0, 0], [8, 0], [10, 1], [36, 1], [50, 0], [FRAMES, 0]] }];
}

export function correctAnswer() {
  const sign = sealed(green, 'M-25 2L-8 19L27 -19');
  const ripple = wave('#55aa71');
  const scraps = Array.from({ length: 18 }, (_, i) => scrap(i, 18));
  return write('Correct', [ripple, ...scraps.map(([piece]) => piece), sign], [
    [sign, { scaleX: [[0, 0, 'overshoot'], [14, 1], [34, 1, 'in'], [46, 0], [FRAMES, 0]], scaleY: [[0, 0, 'overshoot'], [14, 1], [34, 1, 'in'], [46, 0], [FRAMES, 0]], rotation: [[0, -0.5, 'out'], [14, 0]] }],
    gone(ripple, [[0, 0], [8, 0.2, 'out'], [36, 1.3]]), [ripple, { opacity: [[0, 0], [7, 0], [8, 0.9], [36, 0], [FRAMES, 0]] }],
    ...scraps,
  ]);
}

export function wrongAnswer() {
  const sign = sealed(red, 'M-20 -20L20 20M20 -20L-20 20');
  const edge = el('Shape', { x: PHONE.width / 2, y: PHONE.height / 2, opacity: 0 }, [rectangle(PHONE.width, PHONE.height), fill({ radial: true, from: [0, 0], to: [0, 470], stops: { 0.45: '#d0413100', 1: '#d04131cc' } })]);
  const shake = [12, 16, 20, 24, 28, 32].map((at, i) => [at, X + [0, -16, 14, -10, 7, 0][i], 'inOut']);
  return write('Wrong', [edge, sign], [
    [sign, { scaleX: [[0, 0, 'overshoot'], [12, 1], [36, 1, 'in'], [46, 0], [FRAMES, 0]], scaleY: [[0, 0, 'overshoot'], [12, 1], [36, 1, 'in'], [46, 0], [FRAMES, 0]], x: [[0, X], ...shake] }],
    [edge, { opacity: [[0, 0, 'out'], [8, 1, 'in'], [40, 0], [FRAMES, 0]] }],
  ]);
}
