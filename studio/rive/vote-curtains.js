// Falls before the stage of a vote, and rises on its standings. Nothing is drawn behind it.
import { round } from '../art/kit.js';
import { PHONE } from './parts.js';
import { animation, el, fill, path, writeRiv } from './write-riv.js';

const { width: WIDTH, height: HEIGHT } = PHONE;
const HALF = WIDTH / 2 + 3.5; // the two overlap by their seams
const FOLDS = 6;
const velvet = { cloth: '#d04131', shade: '#a5291f', light: '#f26855', deep: '#7a1f1f' };
const gold = ['#fdb022', '#f79009', '#fedf89'];
const SECOND = 60;

const sheet = (d, color, props) => el('Shape', props ?? {}, [path(d), fill(color)]);
const column = (from, to, foot) => `M${from} -20H${to}V${foot}H${from}Z`;

/** One half, from its gathered edge at 0 inwards; every fold is lit from the left. */
function half(from) {
  const fold = HALF / FOLDS;
  const parts = Array.from({ length: FOLDS }, (_, i) => {
    const x = round(from + i * fold);
    const hem = (top, height) => `M${x} ${top}Q${x + fold / 2} ${top + 12} ${x + fold} ${top}V${top + height}Q${x + fold / 2} ${top + height + 12} ${x} ${top + height}Z`;
    return [
      sheet(`M${x} -20H${x + fold}V${HEIGHT}H${x}Z`, velvet.cloth), sheet(column(x + fold * 0.62, x + fold, HEIGHT), velvet.shade), sheet(column(x + fold * 0.88, x + fold, HEIGHT), velvet.deep), sheet(column(x + fold * 0.16, x + fold * 0.28, HEIGHT), velvet.light),
      sheet(hem(HEIGHT - 62, 14), gold[0]), sheet(hem(HEIGHT - 48, 5), gold[1]),
    ];
  }).flat();
  const seam = from ? from : HALF - 7;
  return [...parts, sheet(column(seam, seam + 7, HEIGHT), gold[0]), sheet(column(seam + 4.6, seam + 7, HEIGHT), gold[1])];
}

/** Hangs before both halves: five swags with a fringe. */
function pelmet() {
  const swag = WIDTH / 5;
  return Array.from({ length: 5 }, (_, i) => {
    const x = i * swag;
    const bow = (top, sag) => `M${x} -30V${top}Q${x + swag / 2} ${top + sag} ${x + swag} ${top}V-30Z`;
    return [sheet(bow(78, 66), gold[1]), sheet(bow(74, 64), gold[0]), sheet(bow(64, 60), velvet.shade), sheet(bow(46, 48), velvet.cloth), sheet(bow(26, 36), velvet.shade), sheet(bow(8, 26), velvet.cloth)];
  }).flat().concat([1, 2, 3, 4].map((i) => [
    sheet('M-8 -30H8V70L5 76H-5L-8 70Z', velvet.deep, { x: i * swag }), sheet('M-8 -30H5V72H-5L-8 68Z', velvet.cloth, { x: i * swag }), sheet('M-6 74H6L10 108H-10Z', gold[1], { x: i * swag }), sheet('M-6 74H4L6 108H-10Z', gold[0], { x: i * swag }), sheet('M-8 72H8V80H-8Z', gold[2], { x: i * swag }),
  ]).flat());
}

export function voteCurtains() {
  const [closed, opened] = ['curtains_closed', 'curtains_opened'].map((name) => el('Event', { name }));
  const left = el('Node', { x: 0, scaleX: 0 }, half(0)), right = el('Node', { x: WIDTH, scaleX: 0 }, half(-HALF)), top = el('Node', { y: -140 }, pelmet());
  // Gathered at the sides as in a theatre; the last bit of it leaves the picture.
  const drawn = (name, frames, wide, side, down) => animation(name, { frames }, [
    [left, { scaleX: wide, x: side }], [right, { scaleX: wide, x: side.map(([at, x, ease]) => [at, WIDTH - x, ease]) }], [top, { y: down }],
  ]);
  const close = drawn('close', SECOND, [[0, 0.12, 'inOut'], [50, 1.03, 'inOut'], [SECOND, 1]], [[0, -30, 'out'], [14, 0]], [[0, -140, 'out'], [34, 0]]);
  const hold = drawn('hold', SECOND / 2, [[0, 1]], [[0, 0]], [[0, 0]]);
  const open = drawn('open', SECOND, [[0, 1, 'inOut'], [52, 0.12]], [[0, 0], [44, 0, 'in'], [SECOND, -30]], [[0, 0], [26, 0, 'in'], [SECOND, -140]]);
  const gone = drawn('gone', 1, [[0, 0]], [[0, -30]], [[0, -140]]);
  return writeRiv({ artboards: [{
    name: 'Curtains', width: WIDTH, height: HEIGHT, children: [left, right, top], events: [closed, opened], animations: [close, hold, open, gone],
    machines: [{ name: 'exit_animation', layers: [{ entry: 'close', states: {
      close: { play: close, go: [{ to: 'hold', after: 100 }] },
      hold: { play: hold, fire: [closed], go: [{ to: 'open', after: 100 }] },
      open: { play: open, go: [{ to: 'gone', after: 100 }] },
      gone: { play: gone, fire: [opened] },
    } }] }],
  }] });
}
