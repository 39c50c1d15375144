// What stands above the result of a battle, in a low wide box.
import { crown } from '../art/emblems.js';
import { curve, shape, star } from '../art/kit.js';
import { cream, gold, red, sky } from '../art/palette.js';
import { fromArt } from './from-art.js';
import { pop } from './parts.js';
import { blinking, pithy, swaying } from './pithy.js';
import { animation, el, ellipse, fill, rectangle, writeRiv } from './write-riv.js';

const HEIGHT = 160, LOOP = 240;

/** It comes in, and stays until the page closes. */
const write = (name, width, children, enter, stay) => writeRiv({ artboards: [{
  name, width, height: HEIGHT, children, animations: [enter, stay],
  machines: [{ name: 'State Machine 1', layers: [{ entry: 'enter', states: { enter: { play: enter, go: [{ to: 'stay', after: 100 }] }, stay: { play: stay } } }] }],
}] });

const part = (x, y, scale, ...kids) => el('Node', { x, y, scaleX: scale, scaleY: scale }, [el('Node', {}, fromArt(kids))]);
const still = (thing, ...names) => [thing, Object.fromEntries(names.map((name) => [name, [[0, thing.props[name]]]]))];

/** Falls past again and again, each piece at its own time. */
function confetti(i, width) {
  const x = 10 + ((i * 127) % (width - 20)), life = LOOP / 2, begin = (i * 17) % life;
  const piece = el('Shape', { x, y: -12, rotation: i }, [i % 3 ? rectangle(6, 10, 2) : ellipse(7), fill([gold[0], sky[0], red[0], cream][i % 4].toLowerCase())]);
  const fall = [0, life].flatMap((from) => [[from, -12 + (182 * (life - begin)) / life], [from + begin, 172], [from + begin + 1, -12], [from + life - 1, -12 + (182 * (life - begin - 1)) / life]]);
  return { piece, fall: [piece, { y: begin ? fall : [[0, -12], [life - 1, 172], [life, -12], [LOOP, 172]], rotation: [[0, i], [LOOP, i + (i % 2 ? 12 : -12)]] }] };
}

/** The mascot is crowned. */
export function battleWon() {
  const width = 310, middle = width / 2;
  const { body, upper, feather, eyes } = pithy({ pose: 'celebrating' });
  const figure = el('Node', { x: middle, y: 156, scaleX: 0.56, scaleY: 0.56 }, [body]);
  const stars = [[52, 92, 17], [72, 44, 11], [258, 92, 17], [238, 44, 11]].map(([x, y, r]) => part(x, y, 1, shape(star(1.4, 1.6, r), gold[1]), shape(star(0, 0, r), gold[0])));
  const pieces = Array.from({ length: 22 }, (_, i) => confetti(i, width));
  const hop = (height) => Array.from({ length: 9 }, (_, k) => [(k * LOOP) / 8, k % 2 ? 156 - height : 156, k % 2 ? 'in' : 'out']);
  return write('Won', width, [...pieces.map(({ piece }) => piece), ...stars, figure],
    animation('enter', { frames: 40 }, [[figure, { y: [[0, 330, 'out'], [22, 140, 'inOut'], [34, 156]] }], ...stars.map((one, i) => pop(one, 16 + i * 4, { frames: 10 })), ...pieces.map(({ piece }) => [piece, { y: [[0, -12]] }])]),
    animation('cheer', { frames: LOOP, loop: 'loop' }, [[figure, { y: hop(9) }], [upper, { rotation: [[0, 0, 'inOut'], [LOOP / 4, 0.05, 'inOut'], [(LOOP * 3) / 4, -0.05, 'inOut'], [LOOP, 0]] }], swaying(feather, LOOP), ...blinking(eyes, 90, 190),
      ...stars.map((one, i) => [one, { scaleX: [[0, 1, 'inOut'], [60 + i * 20, 1.25, 'inOut'], [160 + i * 10, 0.9, 'inOut'], [LOOP, 1]], scaleY: [[0, 1, 'inOut'], [60 + i * 20, 1.25, 'inOut'], [160 + i * 10, 0.9, 'inOut'], [LOOP, 1]] }]),
      ...pieces.map(({ fall }) => fall)]));
}

/** The mascot stands in the rain. */
export function battleLost() {
  const width = 310, middle = width / 2;
  const { body, upper, feather, eyes } = pithy({ pose: 'sad' });
  const figure = el('Node', { x: middle - 8, y: 158, scaleX: 0.52, scaleY: 0.52 }, [body]);
  const cloudLine = curve([[-66, 16, true], [-72, 0], [-50, -14], [-34, -30], [-8, -28], [12, -38], [38, -26], [46, -12], [68, -6], [70, 10], [62, 16, true]]);
  const cloud = part(middle + 4, 38, 0.86, shape(cloudLine, '#7F95AB', { transform: 'translate(2 3)' }), shape(cloudLine, '#B9CAD9'));
  const drops = Array.from({ length: 9 }, (_, i) => el('Shape', { x: middle - 52 + i * 13, y: 52, rotation: 0.16, opacity: 0 }, [rectangle(3.4, 13, 1.7), fill('#85b8ff')]));
  const rain = drops.map((drop, i) => {
    const step = 48, begin = (i * 19) % (step - 8);
    const times = Array.from({ length: LOOP / step }, (_, k) => k * step + begin);
    return [drop, { y: [[0, 52], ...times.flatMap((from) => [[from, 52, 'in'], [from + 28 > LOOP ? LOOP : from + 28, 158, 'hold']])], opacity: [[0, 0, 'hold'], ...times.flatMap((from) => [[from, 0.95, 'hold'], [from + 26 > LOOP ? LOOP : from + 26, 0, 'hold']])] }];
  });
  return write('Lost', width, [...drops, figure, cloud],
    animation('enter', { frames: 40 }, [[figure, { y: [[0, 330, 'out'], [26, 158]] }], [cloud, { x: [[0, -90, 'out'], [40, middle + 4]] }], ...drops.map((drop) => still(drop, 'opacity'))]),
    animation('rain', { frames: LOOP, loop: 'loop' }, [[cloud, { x: [[0, middle + 4, 'inOut'], [LOOP / 2, middle - 6, 'inOut'], [LOOP, middle + 4]] }], [upper, { scaleY: [[0, 1, 'inOut'], [LOOP / 2, 0.975, 'inOut'], [LOOP, 1]] }], swaying(feather, LOOP, 0.04), ...blinking(eyes, 60, 170), ...rain]));
}

/** The crown has slipped, and comes to rest where it fell. */
export function crownLost() {
  const width = 270, middle = width / 2;
  const prize = el('Node', { x: middle, y: -60 }, [part(0, 0, 1.5, crown())]);
  const shadow = el('Shape', { x: middle + 4, y: 148, scaleX: 0 }, [ellipse(96, 12), fill('#08302c88')]);
  const puffs = [-1, 1].map((side) => el('Shape', { x: middle + side * 40, y: 142, opacity: 0 }, [ellipse(22, 15), fill('#d1ebf0')]));
  const rest = { y: 112, rotation: 0.3 };
  return write('Crown', width, [shadow, ...puffs, prize],
    animation('enter', { frames: 70 }, [
      [prize, { y: [[0, -60, 'in'], [24, 108, 'out'], [38, 62, 'in'], [52, 110, 'out'], [59, 98, 'in'], [66, rest.y]], x: [[0, middle - 40], [24, middle - 14], [52, middle + 2], [70, middle + 4]], rotation: [[0, -0.9], [24, -0.2], [52, 0.42, 'inOut'], [62, 0.24, 'inOut'], [70, rest.rotation]] }],
      [shadow, { scaleX: [[0, 0], [24, 1, 'out'], [38, 0.6, 'in'], [52, 1]] }],
      ...puffs.map((puff, i) => [puff, { x: [[24, middle + (i ? 40 : -40), 'out'], [50, middle + (i ? 92 : -92)]], opacity: [[0, 0], [23, 0], [24, 0.9], [50, 0]] }]),
    ]),
    animation('rest', { frames: LOOP, loop: 'loop' }, [[prize, { y: [[0, rest.y]], x: [[0, middle + 4]], rotation: [[0, rest.rotation, 'inOut'], [LOOP / 2, rest.rotation + 0.04, 'inOut'], [LOOP, rest.rotation]] }], [shadow, { scaleX: [[0, 1]] }]]));
}
