// Heroes of a Greek legend: a leopard skin, a witch's veil, a king's circlet, and what their hands do.
import { box, curve, fill, joined, line, mix, oval, poly, random, shade, within } from '../draw.mjs';
import { both, cloth, flip, gold, hand, neckOf, side, torso } from './body.mjs';

const dark = (colour) => mix(colour, '#12080f', 0.6);
/** The rings of a leopard, over the box from (x, y) to (right, foot). */
const rosettes = (x, y, right, foot, seed = 4) => { const r = random(seed); const out = [];
  for (let row = 0; y + row * 40 < foot; row++) for (let px = x + (row % 2) * 24; px < right; px += 48) { const [cx, cy, w] = [px + r(-7, 7), y + row * 40 + r(-6, 6), r(12, 17)];
    out.push(line(oval(cx, cy, w, w * 0.84), '#4a2618', 8, `stroke-dasharray="${r(17, 24).toFixed(0)} 7"`) + fill(oval(cx, cy, w * 0.5, w * 0.42), '#a8652a')); }
  return out.join(''); };

/** A bare forearm from `from` to the fist at `to`. */
const forearm = (f, from, to, wide = 30) => { const long = Math.hypot(to[0] - from[0], to[1] - from[1]); const [dx, dy] = [(to[0] - from[0]) / long, (to[1] - from[1]) / long];
  const at = (t, w) => [from[0] + dx * long * t - dy * w, from[1] + dy * long * t + dx * w];
  const d = curve([at(0, wide), at(0.4, wide * 0.98), at(1, wide * 0.6), at(1, -wide * 0.6), at(0.4, -wide * 0.98), at(0, -wide)], true);
  return fill(d, f.skin) + shade(d, mix(f.skin, '#3d1526', 0.55), side(f), 0.7, 0.35); };

export const legendDress = {
  /** A leopard's skin over a close-fitting tunic, its paws knotted on the breast. `whole` lets it end above the knees. */
  leopard: (f) => {
    const b = f.build;
    const body = torso(f);
    const fur = '#dfa24c';
    const end = f.whole ? [[240 * b, 640], [206 * b, 800], [176 * b, 742], [150 * b, 790]] : [[276 * b, 1200], [152 * b, 1200]];
    const half = (s) => joined(flip(s, [[44, 178], [118, 200], [214 * b, 246], [256 * b, 340], [262 * b, 480], end[0]]), flip(s, end), flip(s, [end.at(-1), [146 * b, 560], [132 * b, 400], [92, 318], [40, 292], [44, 178]]));
    const paw = (s) => { const d = curve(flip(s, [[40, 282], [6, 318], [-34, 352], [-52, 398], [-34, 412], [-10, 386], [28, 346], [62, 320]]), true);
      return cloth(f, d, fur) + within(d, rosettes(-70, 290, 70, 420, 2)) + [-48, -38, -27].map((x) => line(`M${s * x} ${404 + Math.abs(x + 38)}v12`, '#f6ead0', 5)).join(''); };
    const tunic = poly([[-166 * b, 250], [166 * b, 250], [176 * b, f.whole ? 700 : 1200], [-176 * b, f.whole ? 700 : 1200]]);
    return (f.whole ? '' : fill(body, f.skin)) + cloth(f, tunic, f.cloth, 0.55) + [-92, -46, 0, 46, 92].map((x) => line(`M${x * 0.8} 330Q${x * 0.9} 480 ${x * 1.15} 720`, dark(f.cloth), 4, 'opacity=".35"')).join('')
      + fill(curve([[-60, 170], [-54, 268], [0, 312], [54, 268], [60, 170]], true), f.skin) + line(curve([[-56, 262], [0, 314], [56, 262]]), f.trim, 11) + neckOf(f, 52)
      + fill(box(-172 * b, 588, 344 * b, 34), '#6b3a22') + fill(box(-20, 582, 40, 46), gold)
      + [-1, 1].map((s) => cloth(f, half(s), fur, 0.7) + within(half(s), rosettes(s > 0 ? 30 : -290, 200, s > 0 ? 300 : -30, f.whole ? 830 : 1200, s + 5)) + shade(half(s), '#3a1a14', s === f.shadeSide ? (s > 0 ? 'right' : 'left') : 'down', 0.6, 0.45)
        + line(curve(flip(s, [[44, 290], [92, 318], [132 * b, 400], [146 * b, 560], end.at(-1)])), '#f4dcae', 6, 'opacity=".9"')).join('') + paw(-1) + paw(1) + cloth(f, oval(0, 334, 23, 20), fur);
  },
  /** A woollen cloak round both shoulders, over a long tunic with a woven hem: a Greek of rank. */
  himation: (f) => {
    const body = torso(f, 0.04);
    const b = f.build;
    const d = joined([[-56, 178], [-120, 202], [-222 * b, 252], [-270 * b, 400], [-282 * b, 980]], [[-282 * b, 980], [282 * b, 980]], [[282 * b, 980], [270 * b, 420], [222 * b, 256], [120, 204], [66, 184]],
      [[66, 184], [74, 290], [20, 410], [-70, 520], [-150, 580]], [[-150, 580], [-120, 420], [-84, 290], [-56, 178]]);
    return cloth(f, body, f.trim, 0.4) + [-60, -30, 0, 30].map((x) => line(`M${x * 0.6} 300Q${x} 420 ${x * 1.4} 560`, mix(f.trim, '#6a5040', 0.55), 4, 'opacity=".5"')).join('') + neckOf(f, 60)
      + line(curve([[-66, 196], [0, 270], [66, 196]]), f.hem ?? gold, 13) + cloth(f, d, f.cloth, 0.7)
      + within(d, [0, 1, 2, 3, 4].map((i) => line(curve([[80 + i * 30, 200 + i * 10], [92 + i * 36, 330], [30 + i * 50, 470 + i * 14], [-150 + i * 66, 620 + i * 24], [-160 + i * 74, 980]]), dark(f.cloth), 6, 'opacity=".45"')).join('')
        + line(`M-190 300Q-214 480 -200 980M-232 300Q-250 480 -240 980`, dark(f.cloth), 6, 'opacity=".4"')) + line(curve([[66, 184], [74, 290], [20, 410], [-70, 520], [-150, 580]]), f.hem ?? gold, 12)
      + fill(oval(-112 * b, 236, 20), gold) + fill(oval(-112 * b, 236, 9), '#8a5420');
  },
};

export const legendBeards = {
  /** The first one, and not much of it. */
  down: (f) => {
    const d = curve([[-101, 10], [-88, 70], [-52, 92], [-28, 78], [0, 82], [28, 78], [52, 92], [88, 70], [101, 10], [99, 74], [78, 126], [38, 160], [0, 166], [-38, 160], [-78, 126], [-99, 74]], true);
    return shade(d, f.hairColour, 'down', 0.62, 0) + shade(d, f.hairColour, side(f), 0.4, 0.2);
  },
};

export const legendHair = {
  /** Long and loose, in waves. */
  tresses: (f) => {
    const c = f.hairColour;
    const sheen = mix(c, '#ffd08a', 0.45);
    const edge = [[0, -178], [70, -168], [122, -118], [142, -50], [132, 10], [152, 66], [140, 124], [166, 184], [152, 244], [178, 306], [150, 360]];
    const lock = (s) => { const d = joined(flip(s, edge), flip(s, [[150, 360], [126, 392], [92, 352]]), flip(s, [[92, 352], [116, 300], [92, 240], [112, 180], [94, 124], [108, 60], [98, -20], [66, -90], [0, -128]]));
      return fill(d, c) + shade(d, sheen, s === f.shadeSide ? 'down' : 'up', 0.55, 0.45)
        + [0, 1, 2].map((i) => line(curve(flip(s, [[12 + i * 16, -160 + i * 6], [86 + i * 12, -96], [106 + i * 9, -10], [114 + i * 10, 60], [102 + i * 12, 120], [122 + i * 12, 186], [106 + i * 14, 250], [130 + i * 12, 330]])), sheen, 3,
          'opacity=".6"')).join(''); };
    return [fill(curve([...edge, ...edge.slice(1).reverse().map(([x, y]) => [-x, y])], true), mix(c, '#12080f', 0.45)), both(lock)];
  },
  /** Never cut: brushed back from the forehead, it falls over both shoulders. */
  mane: (f) => {
    const c = f.hairColour;
    const sheen = mix(c, '#c98a5a', 0.4);
    const back = [[0, -180], [80, -166], [126, -110], [136, -30], [132, 60], [152, 130], [150, 220], [170, 300], [0, 330]];
    const cap = joined([[-104, 20], [-130, -50], [-110, -138], [-52, -186], [16, -198], [84, -170], [124, -104], [130, -40], [104, 20]], [[104, 20], [98, -44], [84, -84], [46, -112], [2, -104], [-30, -120], [-76, -92], [-98, -44], [-104, 20]]);
    const lock = (s) => { const d = joined(flip(s, [[98, -50], [132, -50], [138, 20], [134, 80], [160, 140], [152, 200], [182, 262], [168, 330], [186, 386]]), flip(s, [[186, 386], [156, 396], [128, 350]]), flip(s, [[128, 350], [144, 290], [116, 230], [130, 170], [108, 110], [110, 40], [98, -50]]));
      return fill(d, c) + shade(d, sheen, s === f.shadeSide ? 'down' : 'up', 0.5, 0.5)
        + [0, 1, 2].map((i) => line(curve(flip(s, [[108 + i * 8, -30], [116 + i * 7, 50], [117 + i * 10, 112], [138 + i * 6, 170], [128 + i * 12, 232], [154 + i * 8, 296], [140 + i * 14, 360]])), sheen, 3, 'opacity=".6"')).join(''); };
    return [fill(curve([...back, ...back.slice(1, -1).reverse().map(([x, y]) => [-x, y])], true), mix(c, '#12080f', 0.45)), both(lock) + fill(cap, c) + shade(cap, mix(c, '#000000', 0.5), side(f), 0.6, 0.4)
      + [-84, -56, -28, 0, 28, 56, 84].map((x) => line(`M${x * 0.98} ${-118 + (x * x) / 190}Q${x * 1.16} ${-150 + (x * x) / 200} ${x * 0.84} ${-178 + (x * x) / 260}`, sheen, 3, 'opacity=".6"')).join('')];
  },
};

export const legendHeaddress = {
  /** A plain band of gold. */
  circlet: (f) => {
    const d = joined([[-110, -74], [-60, -103], [0, -112], [60, -103], [110, -74]], [[112, -50], [60, -80], [0, -88], [-60, -80], [-112, -50]]);
    return cloth(f, d, gold) + line(curve([[-108, -66], [-60, -95], [0, -104], [60, -95], [108, -66]]), '#fff0b8', 3, 'opacity=".8"');
  },
  /** A veil so thin that the hair shows through. */
  gauze: (f) => {
    const d = joined([[-104, -92], [-52, -142], [0, -154], [52, -142], [104, -92]], [[104, -92], [132, 20], [150, 190], [196, 300], [214, 410]], [[214, 410], [256, 404], [236, 250], [196, 120], [172, -20], [150, -110], [88, -190], [0, -212],
      [-88, -190], [-150, -110], [-172, -20], [-196, 120], [-236, 250], [-256, 404], [-214, 410]], [[-214, 410], [-196, 300], [-150, 190], [-132, 20], [-104, -92]]);
    const tone = f.veil ?? '#dfe9ee';
    return `<g opacity=".62">${fill(d, tone)}${shade(d, '#5f7f8a', side(f), 0.7, 0.3)}</g>` + line(curve([[-104, -92], [-52, -142], [0, -154], [52, -142], [104, -92]]), '#ffffff', 6)
      + both((s) => line(curve(flip(s, [[104, -92], [132, 20], [150, 190], [196, 300], [214, 410]])), '#ffffff', 5, 'opacity=".8"')
        + [0, 1].map((i) => line(curve(flip(s, [[116 + i * 16, -130 + i * 16], [152 + i * 10, 20], [176 + i * 14, 190], [222 + i * 10, 380]])), '#ffffff', 3, 'opacity=".5"')).join(''));
  },
  /** A helmet with the rays of the sun. */
  sunhelmet: (f) => {
    const dome = joined([[-118, -40], [-126, -110], [-88, -182], [0, -210], [88, -182], [126, -110], [118, -40]], [[118, -40], [60, -78], [0, -88], [-60, -78], [-118, -40]]);
    const ray = (i) => { const a = (i - 4) * 0.34; const at = (r, t) => [Math.sin(a + t) * r, -70 - Math.cos(a + t) * r]; return poly([at(118, -0.1), at(i % 2 ? 196 : 250, 0), at(118, 0.1)]); };
    const cheek = (s) => curve(flip(s, [[92, -60], [122, -50], [124, 40], [104, 96], [84, 60], [98, 10]]), true);
    return [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => cloth(f, ray(i), i % 2 ? '#f6cf6a' : gold, 0.4)).join('') + both((s) => cloth(f, cheek(s), gold)) + cloth(f, dome, gold)
      + line(curve([[-116, -58], [-60, -94], [0, -104], [60, -94], [116, -58]]), '#8a4a1c', 6) + cloth(f, oval(0, -140, 26), '#f9df8f') + line(oval(0, -140, 26), '#8a4a1c', 5);
  },
};

/** Legs under a short tunic; one foot has its sandal. */
const legs = (f) => {
  const leg = (s) => { const d = joined(flip(s, [[26, 760], [30, 960], [44, 1080], [40, 1210], [48, 1290]]), flip(s, [[48, 1290], [88, 1290]]), flip(s, [[88, 1290], [108, 1120], [100, 1010], [124, 880], [132, 760]]), flip(s, [[132, 760], [26, 760]]));
    const foot = curve(flip(s, [[44, 1272], [92, 1272], [112, 1312], [140, 1336], [136, 1352], [44, 1352]]), true);
    const strap = s < 0 ? fill(box(-146, 1346, 108, 15), '#5a2f1c') + line('M-48 1276L-94 1322M-92 1270L-58 1330M-50 1236L-92 1214M-90 1240L-50 1210M-52 1176L-94 1154M-96 1180L-48 1150', '#6b3a22', 9) : [104, 116, 127].map((x) => line(`M${x} 1338v10`, dark(f.skin), 3, 'opacity=".6"')).join('');
    return cloth(f, d, f.skin, 0.5) + cloth(f, foot, f.skin, 0.5) + line(curve(flip(s, [[58, 1000], [78, 1016], [98, 1000]])), dark(f.skin), 4, 'opacity=".4"') + strap; };
  const skirt = joined([[-172, 600], [-190, 760], [-196, 900]], [[-196, 900], [-100, 922], [0, 908], [100, 922], [196, 900]], [[196, 900], [190, 760], [172, 600]], [[172, 600], [-172, 600]]);
  return leg(-1) + leg(1) + cloth(f, skirt, f.cloth, 0.55) + [-120, -64, -10, 50, 110].map((x) => line(`M${x * 0.9} 640Q${x} 780 ${x * 1.15} 904`, dark(f.cloth), 5, 'opacity=".4"')).join('')
    + line(curve([[-195, 886], [-100, 908], [0, 894], [100, 908], [195, 886]]), f.trim, 14);
};

const spear = (x, lean, foot, top = -330) => line(`M${x} ${foot}L${x - lean} ${top}`, '#5a3018', 15) + line(`M${x + 3} ${foot}L${x + 3 - lean} ${top}`, '#b37a4c', 5)
  + fill(poly([[x - lean - 17, top + 8], [x - lean, top - 82], [x - lean + 17, top + 6]]), '#dfe6ea') + fill(poly([[x - lean, top + 8], [x - lean, top - 82], [x - lean + 17, top + 6]]), '#9fabb5');

export const legendProps = {
  /** Two spears in one hand, whose points reach up to `tip`. With `whole`, the person is seen down to the feet. */
  spears: (f) => f.whole ? [legs(f) + spear(-300, 4, 1350) + spear(-262, -18, 1350) + forearm(f, [-214, 560], [-282, 452], 34), cloth(f, curve([[-312, 420], [-262, 414], [-244, 446], [-258, 480], [-306, 482], [-322, 452]], true), f.skin)
    + [-14, 3, 20].map((dy) => line(`M-312 ${446 + dy}q22 -5 40 0`, mix(f.skin, '#3d1526', 0.55), 3, 'opacity=".7"')).join('')]
    : ['', spear(-226, 26, 700, f.tip) + spear(-190, -4, 700, f.tip) + hand(f, -206, 470)],
  /** Both hands open, palms up: it wasn't my fault. */
  explain: (f) => ['', both((s) => forearm(f, [s * 196, 590], [s * 262, 430], 38) + cloth(f, curve(flip(s, [[226, 432], [238, 392], [262, 372], [306, 364], [352, 340], [360, 352], [326, 384], [366, 378], [368, 392], [326, 408], [356, 414], [352, 428],
    [310, 430], [286, 452], [248, 458]]), true), f.skin, 0.5) + line(curve(flip(s, [[262, 420], [290, 408], [318, 408]])), mix(f.skin, '#3d1526', 0.55), 3, 'opacity=".6"'))],
  /** One half of an oar, held in both hands. */
  halfoar: (f) => { const fist = (x, y) => cloth(f, curve([[x - 38, y - 30], [x + 26, y - 38], [x + 42, y - 4], [x + 32, y + 34], [x - 26, y + 38], [x - 44, y + 6]], true), f.skin, 0.6) + [-16, 0, 16].map((dx) => line(`M${x + dx} ${y - 30}q6 22 0 44`, mix(f.skin, '#3d1526', 0.6), 3.4, 'opacity=".7"')).join('');
    return ['', forearm(f, [-200 * f.build, 640], [-128, 440], 46) + forearm(f, [200 * f.build, 610], [120, 380], 46) + `<g transform="translate(0 412) rotate(-14)">${cloth(f, poly([[-250, -15], [190, -15], [190, 15], [-244, 15], [-226, 6], [-276, 1], [-234, -5]]), '#b9814f', 0.6)}${fill(poly([[-250, -15], [-234, -5], [-276, 1], [-226, 6], [-244, 15], [-204, 15], [-214, -15]]), '#f6e0b4')}`
      + `${cloth(f, curve([[180, -15], [236, -40], [360, -44], [384, 0], [360, 44], [236, 40], [180, 15]], true), '#a8693c', 0.6)}${line('M-200 -4H372', '#e3b884', 4, 'opacity=".8"')}${line('M300 -42V42', '#b0382c', 14)}</g>` + fist(-118, 440) + fist(124, 380)]; },
  /** One arm raised, with a sprig of juniper. */
  sprig: (f) => { const r = random(3);
    const twig = Array.from({ length: 34 }, (_, i) => { const t = i / 33; const [x, y] = [286 + t * 36, -60 - t * 190]; const s = i % 2 ? 1 : -1; return line(`M${x.toFixed(0)} ${y.toFixed(0)}l${(s * r(26, 46) * (1.15 - t)).toFixed(0)} ${(-r(26, 42)).toFixed(0)}`, i % 3 ? '#5f9a6a' : '#3f7a56', 7); }).join('');
    return ['', forearm(f, [176 * f.build, 300], [300, 190], 42) + forearm(f, [296, 222], [286, 6], 36) + line('M280 20L322 -254', '#6b4326', 8) + twig + [[292, -92], [318, -150], [306, -196]].map(([x, y]) => fill(oval(x, y, 10), '#3a4a7a')).join('')
      + cloth(f, curve([[254, -2], [262, -34], [292, -42], [314, -22], [308, 14], [268, 22]], true), f.skin, 0.5)]; },
};
