// The welcome picture: the mascot, still unpainted, rises out of a two-tone blob, among badges of what the app holds.
import { at, bar, curve, disc, drawing, line, nextId, node, shape, soft, star } from '../kit.js';
import { mascot } from '../mascot.js';

const ways = { down: [0, 0, 0, 1], across: [0, 0, 1, 1] };
const fade = (colors, way = 'down') => {
  const id = nextId();
  const [x1, y1, x2, y2] = ways[way];
  return { fill: `url(#${id})`, def: node('LinearGradient', { id, x1, y1, x2, y2 }, colors.map((stopColor, i) => node('Stop', { offset: i / (colors.length - 1), stopColor }))) };
};
const faded = (d, colors, way) => { const { fill, def } = fade(colors, way); return [def, shape(d, fill)]; };
const box = (x, y, width, height, r) => soft([[x, y], [x + width, y], [x + width, y + height], [x, y + height]], r);
const badge = (x, y, size, ...kids) => [bar(x - size / 2, y - size / 2, size, size, size / 2, '#E7E4DF', { fillOpacity: 0.9 }), at(x, y, 0, 1, kids)];
const ring = (r) => `M0 ${-r}A${r} ${r} 0 1 1 0 ${r}A${r} ${r} 0 1 1 0 ${-r}Z`;

const noPicture = [
  faded(box(-9, -8, 18, 16, 3), ['#D6D6D6', '#ABABAB']), shape(box(-7.4, -6.4, 14.8, 12.8, 2), '#F2F2F2'), shape('M-7 5L-2 -1L1.6 3L4 0.6L7 4.4V6H-7Z', '#C4C4C4'),
  shape(`${ring(10)}${ring(7.6)}`, '#E2352B', { fillRule: 'evenodd' }), line('M-6 -6L6 6', '#B5201C', 2.6),
];
const scroll = [
  faded(box(-6, -8, 13, 16, 1.6), ['#8FD3F5', '#4BA8DC']), faded('M-9 5H4A3 3 0 0 1 4 10H-6A3 3 0 0 1 -9 5Z', ['#319CD9', '#237CAE']), line('M-3 -4.4H3.6M-3 -1H3.6M-3 2.2H1', '#057093', 1.1),
  faded('M9.6 -10L11.4 -8.6L3 4L0.6 5.2L1 2.6Z', ['#2C86B8', '#1B6188']),
];
const sheet = [faded(box(-7, -7.4, 12, 14.6, 2), ['#5AB34D', '#3D8B37'], 'across'), shape(box(-4.6, -5.6, 11.6, 12.8, 1.4), '#fff'), ...[-3, -0.4, 2.2, 4.8].map((y) => faded(box(-2.6, y, 7.6, 1.3, 0.5), ['#BFE6B8', '#5AB34D'], 'across'))];
const clock = [faded(ring(8.4), ['#C9CCD1', '#8E949C']), disc(0, 0, 6.8, '#F7F8F9'), line('M0 1.6L2.6 -4', '#D83B01', 0.5), line('M0 0V-4.4M0 0L3.4 1.8', '#45494D', 1), disc(0, 0, 0.9, '#1E2021')];
const bookmark = [
  ...['#E0A878', '#C98A58', '#A96A3C', '#8A4F2A'].map((fill, i) => shape(`M${-15 + i * 5} -20H${-10 + i * 5}V${[18, 13, 13, 18][i]}L${-15 + i * 5} ${[23, 18, 8, 13][i]}Z`, fill)),
  at(8, 4, 0, 1, faded(star(0, 0, 16, 0.52), ['#FFE34C', '#F5A623'])),
];
const frost = [
  [0, 60, 120].map((turn) => at(-2, 1, turn, 1, line('M0 -14V14M-4 -11L0 -7L4 -11M-4 11L0 7L4 11', '#4FB8C4', 2.6))),
  faded(curve([[0, -9, true], [6, -1], [6, 7], [-1, 11], [-9, 7], [-8, 0], [-4, -3]]), ['#1F8A99', '#0E5C6B']), faded(curve([[-1, 0, true], [3, 5], [-1, 9], [-5, 5]]), ['#8FDCE4', '#4FB8C4']),
  line('M12 -15V-7M8 -11H16', '#F5B53D', 3),
];
const music = [
  faded('M-12 -15H12A5 5 0 0 1 17 -10V6A5 5 0 0 1 12 11H0L-8 18V11H-12A5 5 0 0 1 -17 6V-10A5 5 0 0 1 -12 -15Z', ['#C3CDD8', '#93A3B5']),
  disc(-4.4, 4, 3.8, '{color2}'), shape('M-2.6 -10H0.4V4H-2.6Z', '{color2}'), faded('M0.4 -10C4 -9.4 7.6 -7.4 7 -1.6C5 -4.6 3 -5 0.4 -5Z', ['#319CD9', '#1B6188']),
];
const key = [
  shape(box(-13, -9, 9, 20, 3), '#AEA48A'), shape(box(-9, -12, 14, 22, 3), '#C7C0AF'), bar(-6, -8, 8, 2.4, 1.2, '#999280'), bar(-6, -4, 6, 2.4, 1.2, '#999280'),
  faded(`M4 -9A6.4 6.4 0 1 1 4 3.8A6.4 6.4 0 1 1 4 -9ZM4 -5A2.4 2.4 0 1 0 4 -0.2A2.4 2.4 0 1 0 4 -5Z`, ['#FFE07A', '#EBAB23']), faded('M2.4 3.4H5.8V15H2.4ZM5.8 9H9.2V11.6H5.8ZM5.8 12.8H8V15H5.8Z', ['#F7C64A', '#D9951A']),
];

export const welcome = {
  WelcomeToCorvaneSvg: { ...drawing(293, 196,
    badge(15.5, 110, 30, noPicture), badge(278.5, 98, 28, scroll), badge(226, 84, 22, sheet), badge(58, 82, 21, clock),
    shape(`${curve([[92, 96], [66, 80], [46, 100], [42, 130], [60, 168], [100, 176, true]])}${curve([[190, 110], [222, 92], [246, 108], [251, 138], [232, 170], [180, 176, true]])}`, '{color1}', { fillRule: 'evenodd' }),
    at(58, 3, 0, 0.7, mascot({ clay: ['#FFFFFF', '#FFFDF6', '#D3C5A6', '#B9AB8C'], extras: false }).kids),
    shape(curve([[30, 138, true], [52, 122], [84, 134], [116, 122], [150, 132], [184, 120], [216, 132], [244, 122], [266, 140, true], [250, 176], [206, 170], [160, 186], [110, 174], [64, 182], [38, 168]]), '{color2}', { fillRule: 'evenodd' }),
    badge(118, 165, 59, bookmark), badge(57, 150, 44, frost), badge(182, 168, 50, music), badge(237, 150, 40, key)),
  viewBox: false, own: { color1: '#F79009', color2: '#FDB022' } },
};
