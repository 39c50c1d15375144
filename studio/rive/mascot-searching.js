// Who could it be? One face after the other passes over the mascot, which looks at each through its glass.
import { at, clipped, drawing, shape, soft } from '../art/kit.js';
import { cream } from '../art/palette.js';
import { props } from '../art/props.js';
import { people } from '../pictures/people.mjs';
import { render } from '../pictures/render.mjs';
import { fromArt } from './from-art.js';
import { blinking, pithy } from './pithy.js';
import { animation, el, ellipse, fill, framed, image, writeRiv } from './write-riv.js';

const LOOP = 840, SIZE = [72, 92];
const box = (inset, radius) => soft([[inset, inset], [SIZE[0] - inset, inset], [SIZE[0] - inset, SIZE[1] - inset], [inset, SIZE[1] - inset]], radius);
const found = Object.entries(await people('cleopatra', 'ibn-al-haytham', 'joan-of-arc', 'genghis-khan', 'bessie-coleman', 'michelangelo', 'murasaki-shikibu', 'mansa-musa'));
const portraits = await Promise.all(found.map(async ([name, { back, figure }]) => {
  const card = drawing(...SIZE, shape(box(0, 13), cream), clipped(box(4, 10), at(-10, 0, 0, 1, back(92, 92)), at(-11, 9, 0, 1, figure(94, 94))));
  return image(name, SIZE[0] * 3, SIZE[1] * 3, await render(card, { width: SIZE[0] * 3, quality: 72 }));
}));

/** Over the mascot from left to right, largest in the middle; then out of sight until its next turn. */
function passing(card, turn) {
  const at = (frame) => {
    const way = ((frame / LOOP + turn) % 1) / 0.62;
    const angle = Math.PI * (1 - Math.min(1, way));
    const high = Math.sin(angle);
    return { x: 170 + 138 * Math.cos(angle), y: 172 - 118 * high, rotation: 0.32 * Math.cos(angle), scale: 0.5 + 0.55 * high ** 2, opacity: way < 1 ? Math.min(1, high * 3) : 0 };
  };
  const frames = Array.from({ length: 61 }, (_, i) => (i * LOOP) / 60);
  const keys = (name) => frames.map((frame) => [frame, at(frame)[name]]);
  return [card, { x: keys('x'), y: keys('y'), rotation: keys('rotation'), scaleX: keys('scale'), scaleY: keys('scale'), opacity: keys('opacity') }];
}

export function mascotSearching() {
  const glass = el('Node', { x: 42, y: -84 }, fromArt(props.magnifier()));
  const { body, upper, feather, eyes } = pithy({ pose: 'searching', held: [glass] });
  const figure = el('Node', { x: 166, y: 308, scaleX: 0.86, scaleY: 0.86 }, [body]);
  const shadow = el('Shape', { x: 168, y: 306, opacity: 0.2 }, [ellipse(130, 15), fill('#8a6a45')]);
  const cards = portraits.map((portrait) => el('Node', {}, [framed(portrait, ...SIZE)]));
  const search = animation('search', { frames: LOOP, loop: 'loop' }, [
    ...cards.map((card, i) => passing(card, i / cards.length)),
    [upper, { rotation: [[0, -0.05, 'inOut'], [LOOP / 4, 0.06, 'inOut'], [LOOP / 2, -0.05, 'inOut'], [(LOOP * 3) / 4, 0.06, 'inOut'], [LOOP, -0.05]] }],
    [glass, { x: [[0, 42, 'inOut'], [LOOP / 4, 46, 'inOut'], [LOOP / 2, 42, 'inOut'], [(LOOP * 3) / 4, 46, 'inOut'], [LOOP, 42]] }],
    [feather, { rotation: Array.from({ length: 13 }, (_, i) => [(i * LOOP) / 12, feather.props.rotation + (i % 2 ? 0.08 : -0.08), 'inOut']) }], ...blinking(eyes.slice(0, 1), 190, 520, 760),
  ]);
  return writeRiv({
    assets: portraits,
    artboards: [{ name: 'Search', width: 340, height: 320, children: [shadow, ...cards, figure], animations: [search], machines: [{ name: 'State Machine 1', layers: [{ entry: 'search', states: { search: { play: search } } }] }] }],
  });
}
