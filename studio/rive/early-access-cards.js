// Five cards with pictures that the host gives, dealt onto the page and never quite still.
import { gold } from '../art/palette.js';
import { glow } from './parts.js';
import { animation, el, fill, framed, image, path, rectangle, writeRiv } from './write-riv.js';

const LOOP = 300, SIDE = 132;
const places = [[103, 142, -0.16], [287, 134, 0.14], [97, 440, 0.13], [293, 448, -0.15], [195, 290, -0.03]];
// In the order in which they are dealt, with the ids by which phones know them.
const slots = [['img1', 3937670], ['img2', 3937672], ['img3', 3937671], ['img4', 3937673], ['img5', 3937674]];

function card(picture, [x, y, rotation], size) {
  const window = el('Shape', { y: -12 }, [rectangle(SIDE, SIDE, 9)]);
  return el('Node', { x, y, rotation, scaleX: size, scaleY: size }, [
    el('Shape', { x: 4, y: 6 }, [rectangle(SIDE + 18, SIDE + 46, 15), fill('#00000033')]), el('Shape', {}, [rectangle(SIDE + 18, SIDE + 46, 15), fill('#fffcf0')]),
    el('Shape', { y: -12 }, [rectangle(SIDE, SIDE, 9), fill('#e0d3b6')]), window, el('Node', {}, [el('ClippingShape', { sourceId: window }), framed(picture, SIDE, SIDE, { y: -12 })]),
    el('Shape', { y: SIDE / 2 + 8 }, [rectangle(62, 8, 4), fill('#e0d3b6')]),
  ]);
}

/** A star with four points, as light glints. */
const glint = (x, y, r, color) => el('Shape', { x, y, scaleX: 0, scaleY: 0 }, [path(`M0 ${-r}Q${r * 0.14} ${-r * 0.14} ${r} 0Q${r * 0.14} ${r * 0.14} 0 ${r}Q${-r * 0.14} ${r * 0.14} ${-r} 0Q${-r * 0.14} ${-r * 0.14} 0 ${-r}Z`), fill(color)]);

export function earlyAccessCards() {
  const assets = slots.map(([name, id]) => image(name, 900, 900, undefined, id));
  const cards = places.map((place, i) => card(assets[i], place, i === 4 ? 1.16 : 0.94));
  const light = glow(195, 292, 280, gold[0].toLowerCase(), '77');
  const glints = [[196, 52, 20], [36, 290, 15], [356, 296, 18], [196, 540, 16]].map(([x, y, r], i) => glint(x, y, r, [gold[0], gold[2]][i % 2].toLowerCase()));

  const deal = animation('deal', { frames: 96 }, [
    ...cards.map((one, i) => {
      const { x, y, rotation } = one.props, from = i * 13;
      return [one, { x: [[from, 195, 'out'], [from + 32, x]], y: [[from, 760, [0.2, 1.1, 0.4, 1]], [from + 38, y]], rotation: [[from, rotation * 9, 'out'], [from + 38, rotation]] }];
    }),
    [light, { opacity: [[30, 0], [96, 1]] }], ...glints.map((one) => [one, { scaleX: [[0, 0]], scaleY: [[0, 0]] }]),
  ]);
  const float = animation('float', { frames: LOOP, loop: 'loop' }, [
    ...cards.map((one, i) => {
      const { x, y, rotation } = one.props, lift = i % 2 ? 7 : -7, sway = i % 2 ? 0.025 : -0.025;
      return [one, { x: [[0, x]], y: [[0, y, 'inOut'], [LOOP / 2, y + lift, 'inOut'], [LOOP, y]], rotation: [[0, rotation, 'inOut'], [LOOP / 2, rotation + sway, 'inOut'], [LOOP, rotation]] }];
    }),
    [light, { opacity: [[0, 1, 'inOut'], [LOOP / 2, 0.7, 'inOut'], [LOOP, 1]] }],
    ...glints.map((one, i) => { const keys = [[0, 0], [i * 60 + 20, 0, 'out'], [i * 60 + 44, 1, 'in'], [i * 60 + 72, 0]]; return [one, { scaleX: keys, scaleY: keys }]; }),
  ]);
  return writeRiv({
    assets,
    artboards: [{
      name: 'Cards', width: 390, height: 585, children: [light, ...cards, ...glints], animations: [deal, float],
      machines: [{ name: 'State Machine 1', layers: [{ entry: 'deal', states: { deal: { play: deal, go: [{ to: 'float', after: 100 }] }, float: { play: float } } }] }],
    }],
  });
}
