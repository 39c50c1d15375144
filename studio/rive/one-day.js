// A slide to try players with: morning, noon and night of one day, forwards and back.
import { at, bar, curve, disc, drawing, oval, shape } from '../art/kit.js';
import { mascot } from '../art/mascot.js';
import { fromArt } from './from-art.js';
import { blinking, pithy, swaying } from './pithy.js';
import { animation, el, writeRiv } from './write-riv.js';

const WIDTH = 390, HEIGHT = 585, LOOP = 240, FEET = 496;
const hours = [
  { sky: ['#FBE3C4', '#F6CF9C', '#F1BFA8'], hills: ['#F2B877', '#E8994A', '#C2561E'], light: [96, 236], pose: 'waving' },
  { sky: ['#CEE9FF', '#ADD4FF', '#E6F7FF'], hills: ['#A8D9B5', '#7CC794', '#55AA71'], light: [195, 112], pose: 'celebrating' },
  { sky: ['#223550', '#2D4566', '#3B5583'], hills: ['#3B5583', '#2F4468', '#1B2A44'], light: [296, 150], pose: 'sleeping', stars: true },
];

const stars = [[40, 60], [92, 132], [150, 52], [214, 96], [342, 48], [60, 214], [196, 196], [360, 236], [130, 262], [250, 30]].map(([x, y], i) => disc(x, y, i % 3 ? 2 : 3.2, '#FEDF89'));
const land = ({ sky, hills, light: [x, y], stars: isNight }) => [
  bar(0, 0, WIDTH, HEIGHT, 0, sky[0]), disc(x, y, 150, sky[1]), disc(x, y, 96, sky[2]), isNight && stars,
  disc(x, y, 44, isNight ? '#FFFCF0' : '#FDB022'), isNight && disc(x + 18, y - 12, 38, sky[2]),
  shape(curve([[0, 372, true], [80, 318], [176, 366], [276, 310], [390, 356, true], [390, 585, true], [0, 585, true]]), hills[0]),
  shape(curve([[0, 430, true], [110, 396], [230, 434], [390, 388, true], [390, 585, true], [0, 585, true]]), hills[1]),
  shape(curve([[0, 500, true], [130, 470], [270, 482], [390, 462, true], [390, 585, true], [0, 585, true]]), hills[2]), oval(195, FEET, 78, 11, '#000000', { fillOpacity: 0.2 }),
];

/** What shows where the animation can't play. */
export const oneDayStill = () => drawing(WIDTH, HEIGHT, land(hours[0]), at(195 - 120 * 1.1, FEET - 230 * 1.1, 0, 1.1, mascot({ pose: 'waving' }).kids));

export function oneDay() {
  const lands = hours.map((hour) => el('Node', {}, fromArt(land(hour))));
  const jars = hours.map(({ pose }) => pithy({ pose }));
  const figures = jars.map(({ body }) => el('Node', { x: 195, y: FEET, scaleX: 1.1, scaleY: 1.1 }, [body]));
  const event = (name) => el('Event', { name });
  const [began, ended, left] = ['entry_animation', 'exit_animation', 'ExitState'].map(event);
  const contents = hours.map((_, i) => event(`content_${i}`));

  // Each hour is a pose; the player blends from one into the next.
  const poses = hours.map((_, now) => animation(`hour ${now}`, { frames: 1 }, [
    ...lands.map((one, i) => [one, { opacity: [[0, i <= now ? 1 : 0]] }]), ...figures.map((one, i) => [one, { scaleX: [[0, i === now ? 1.1 : 0]], scaleY: [[0, i === now ? 1.1 : 0]] }]),
  ]));
  const leave = animation('leave', { frames: 30 }, [[figures.at(-1), { scaleX: [[0, 1.1, 'in'], [30, 0]], scaleY: [[0, 1.1, 'in'], [30, 0]] }]]);
  const always = animation('always', { frames: LOOP, loop: 'loop' }, [
    ...jars.flatMap(({ feather, eyes }) => [swaying(feather, LOOP), ...blinking(eyes, 70, 180)]),
    [jars[0].right, { rotation: [[0, 0, 'inOut'], [24, 0.2, 'inOut'], [48, -0.1, 'inOut'], [72, 0.2, 'inOut'], [100, 0, 'inOut'], [LOOP, 0]] }],
    [figures[1], { y: Array.from({ length: 9 }, (_, k) => [(k * LOOP) / 8, k % 2 ? FEET - 14 : FEET, k % 2 ? 'in' : 'out']) }],
    [jars[2].upper, { scaleY: [[0, 1, 'inOut'], [LOOP / 2, 1.04, 'inOut'], [LOOP, 1]] }],
  ]);
  const go = (i) => [i < 2 ? { to: `hour ${i + 1}`, when: { trigger_next: true }, mix: 600 } : { to: 'leave', when: { trigger_next: true } }, ...(i ? [{ to: `hour ${i - 1}`, when: { trigger_prev: true }, mix: 600 }] : [])];
  const states = { begin: { play: poses[0], fire: [began, contents[0]], go: go(0) }, ...Object.fromEntries(poses.map((play, i) => [`hour ${i}`, { play, fire: [contents[i]], go: go(i) }])), leave: { play: leave, fire: [ended], go: [{ to: 'exit', after: 100 }], fireAtEnd: [left] } };
  return writeRiv({ artboards: [{
    name: 'Day', width: WIDTH, height: HEIGHT, children: [...lands, ...figures], events: [began, ended, left, ...contents], animations: [...poses, leave, always],
    machines: [{ name: 'State Machine 1', inputs: { trigger_next: 'trigger', trigger_prev: 'trigger' }, layers: [{ entry: 'begin', states }, { entry: 'always', states: { always: { play: always } } }] }],
  }] });
}
