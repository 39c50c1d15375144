// Dress, hair and headgear of a scholar in Cairo, a navigator of the Pacific, the court of Kyoto, and Renaissance Rome.
import { box, curve, fill, glow, joined, line, mirrored, mix, oval, poly, random, shade, within } from '../draw.mjs';
import { both, cloth, flip, gold, neckOf, side, torso } from './body.mjs';
import { todayDress, todayHair, todayHeaddress } from './today.mjs';

const folds = (xs, colour) => xs.map((x) => line(`M${x * 0.72} 300Q${x * 1.05} 470 ${x * 1.15} 700`, colour, 4, 'opacity=".45"')).join('');

export const wardrobe = {
  ...todayDress,
  /** A wide mantle over a light tunic, with a woven band at the neck: a scholar about 1000. */
  scholar: (f) => {
    const body = torso(f, 0.1);
    const dark = mix(f.cloth, '#0c0a1c', 0.6);
    const half = (s) => joined(flip(s, [[58, 182], [126, 206], [214 * f.build, 256], [262, 400], [272, 720]]), flip(s, [[272, 720], [78, 720]]),
      flip(s, [[78, 720], [64, 520], [88, 340], [58, 182]]));
    return cloth(f, body, f.trim, 0.35) + [-30, 0, 30].map((x) => line(`M${x * 0.6} 300Q${x} 480 ${x * 1.4} 700`, mix(f.trim, '#6a5040', 0.5), 4,
      'opacity=".5"')).join('') + neckOf(f, 52) + line(curve([[-62, 196], [0, 268], [62, 196]]), gold, 20)
      + line(curve([[-62, 196], [0, 268], [62, 196]]), '#7a3c14', 3, 'stroke-dasharray="7 9"')
      + [1, -1].map((s) => cloth(f, half(s), f.cloth) + line(curve(flip(s, [[58, 184], [88, 340], [64, 520], [78, 720]])), gold, 9)
      + [150, 200, 236].map((x, i) => line(curve(flip(s, [[x * 0.72, 250 + i * 10], [x * 0.9, 430], [x * 0.96, 710]])), dark, 5,
      'opacity=".55"')).join('')).join('');
  },

  /** A poncho of bark cloth with printed ferns, and the crescent of feathers and white hair that chiefs wore on the Society Islands. */
  tapa: (f) => {
    const body = torso(f);
    const dark = mix(f.skin, '#2a0f1c', 0.5);
    const poncho = mirrored([[0, 250], [70, 226], [128 * f.build, 226], [176 * f.build, 300], [182 * f.build, 460], [196 * f.build, 720], [0, 720]]);
    const fern = (x, y, turn) => `<g transform="translate(${x} ${y}) rotate(${turn})">${line('M0 40V-40', f.trim, 5)}${[-28, -14, 0, 14,
      28].map((dy) => line(`M0 ${dy + 8}L-17 ${dy - 6}M0 ${dy + 8}L17 ${dy - 6}`, f.trim, 5)).join('')}</g>`;
    const band = (s, y) => within(body, line(`M${s * 170} ${y}L${s * 270} ${y + 8}`, '#2f2230', 9, 'opacity=".75"')
      + line(Array.from({ length: 9 }, (_, i) => `${i ? 'L' : 'M'}${s * (176 + i * 11)} ${y + (i % 2 ? 16 : 32)}`).join(''), '#2f2230', 5,
      'opacity=".75"'));
    const arc = (r, low) => curve(Array.from({ length: 9 }, (_, i) => { const a = Math.PI * (0.02 + i / 8 * 0.96);
      return [Math.cos(a) * r, 214 + Math.sin(a) * r * low]; }));
    const hairs = Array.from({ length: 43 }, (_, i) => { const a = Math.PI * (0.01 + i / 42 * 0.98);
      const [x, y] = [Math.cos(a) * 138, 214 + Math.sin(a) * 158];
      return line(`M${x.toFixed(0)} ${y.toFixed(0)}l${(Math.cos(a) * 26).toFixed(0)} ${(14 + Math.sin(a) * 30).toFixed(0)}`, '#fbf6ea', 9); }).join('');
    return fill(body, f.skin) + shade(body, dark, side(f), 0.8, 0.4) + both((s) => band(s, 392) + band(s, 462)) + cloth(f, poncho, f.cloth, 0.4)
      + within(poncho, [[-104, 560, 14], [-36, 610, -8], [36, 560, 8], [104, 610, -14], [-150, 660, 6], [150, 520, -10], [-150, 450, 12],
      [152, 400, -6]].map(([x, y, turn]) => fern(x, y, turn)).join('')) + neckOf(f, 56) + hairs
      + [[122, 1.16, '#3a2430', 34], [104, 1.14, '#c9862f', 9], [88, 1.12, '#3a2430', 22], [74, 1.1, '#c9862f', 8]].map(([r, low, colour, width]) =>
      line(arc(r, low), colour, width)).join('')
      + Array.from({ length: 15 }, (_, i) => { const a = Math.PI * (0.06 + i / 14 * 0.88);
      return fill(poly([[-5, -8], [5, -8], [0, 10]].map(([dx, dy]) => [Math.cos(a) * 122 + dx, 214 + Math.sin(a) * 142 + dy])), '#f7f0e0'); }).join('');
  },
  /** A loincloth, and all of him who wears it: he swims, and feels his way with his hands. */
  maro: (f) => {
    const dark = mix(f.skin, '#2a0f1c', 0.5);
    const lit = (d, tone = f.skin) => fill(d, tone) + shade(d, mix(tone, '#2a0f1c', 0.5), side(f), 0.8, 0.35) + shade(d, mix(tone, '#fff1cf', 0.4), side(f, true), 0.4, 0.7);
    /** An outline round a middle line of [x, y, half the width there]. */
    const limb = (points) => { const edge = (s) => points.map(([x, y, wide], i) => { const [[ax, ay], [bx, by]] = [points[Math.max(0, i - 1)], points[Math.min(points.length - 1, i + 1)]];
      const long = Math.hypot(bx - ax, by - ay); return [x - s * wide * (by - ay) / long, y + s * wide * (bx - ax) / long]; });
      return curve([...edge(1), ...edge(-1).reverse()], true); };
    /** Open, the fingers up; `s` is the side of the thumb. */
    const palm = (x, y, turn, s) => { const fingers = [[-27, -62, 44, -16, 19], [-10, -72, 58, -5, 21], [9, -72, 60, 4, 21], [27, -64, 50, 13, 20], [30, -22, 48, 48, 22]].map(([px, py, long, lean, wide]) => {
      const a = lean * Math.PI / 180; return [`M${s * px} ${py}l${s * Math.sin(a) * long} ${-Math.cos(a) * long}`, wide]; });
      const back = curve([[-24, 10], [-36, -28], [-37, -66], [0, -78], [36, -66], [37, -26], [24, 10]], true);
      return `<g transform="translate(${x} ${y}) rotate(${turn})">${fingers.map(([d, wide]) => line(d, dark, wide + 7)).join('')}${fingers.map(([d, wide]) => line(d, f.skin, wide)).join('')}${lit(back)}`
        + `${[-18, 0, 18].map((px) => line(`M${px} -70v22`, dark, 3, 'opacity=".6"')).join('')}</g>`; };
    const foot = (x, y, turn) => `<g transform="translate(${x} ${y}) rotate(${turn})">${lit(curve([[-26, -20], [-30, 30], [-40, 96], [-30, 150], [4, 162], [30, 148], [34, 90], [26, 30], [24, -20]], true))}`
      + `${[-18, -4, 10].map((px) => line(`M${px} 156v-18`, dark, 3, 'opacity=".6"')).join('')}</g>`;
    /** The body trails behind the head. */
    const trail = (points) => points.map(([x, y]) => [x - Math.max(0, y - 270) * 0.42, y]);
    const chest = curve(trail([[-60, 196], [-150, 226], [-206, 270], [-196, 360], [-176, 470], [-170, 600], [-190, 740], [-180, 850], [-40, 880], [90, 830], [84, 720], [84, 600], [126, 470], [172, 350], [180, 268],
      [130, 214], [60, 196]]), true);
    const wrap = curve(trail([[-196, 700], [-60, 734], [88, 690], [108, 780], [104, 880], [-30, 930], [-140, 920], [-204, 830]]), true);
    const crease = (points, wide, opacity) => line(curve(trail(points)), dark, wide, `opacity="${opacity}"`);
    return lit(limb([[-350, 830, 80], [-470, 950, 80], [-580, 1030, 62], [-700, 1050, 60], [-880, 1030, 33]])) + foot(-880, 1030, 84)
      + lit(limb([[-210, 830, 92], [-222, 1000, 88], [-262, 1140, 68], [-360, 1230, 64], [-520, 1330, 35]])) + foot(-520, 1330, 54)
      + lit(limb([[-170, 284, 52], [-300, 350, 50], [-390, 380, 42], [-470, 350, 41], [-590, 270, 25]])) + palm(-588, 272, -58, 1)
      + lit(limb([[84, 300, 30], [152, 246, 50], [232, 142, 50], [272, 20, 43], [272, -80, 41], [248, -230, 25]])) + palm(248, -226, -4, -1)
      + lit(chest) + neckOf(f, 54) + crease([[-152, 392], [-90, 420], [-20, 396]], 5, 0.5) + crease([[24, 396], [80, 416], [132, 380]], 5, 0.5) + crease([[0, 430], [-30, 560], [-40, 676]], 4, 0.35)
      + fill(oval(-206, 660, 6, 9), dark, 'opacity=".7"') + lit(wrap, f.cloth) + [0, 1, 2].map((i) => line(curve(trail([[-192, 744 + i * 40], [-60, 778 + i * 44], [100, 734 + i * 46]])), mix(f.cloth, '#5b4a66', 0.5), 4,
      'opacity=".5"')).join('') + [[-104, -186, 13], [-138, -250, 20], [-96, -318, 15]].map(([x, y, r]) => fill(oval(x, y, r), '#e6fff6', 'opacity=".45"') + line(oval(x, y, r), '#f2fff6', 5)).join('');
  },

  /** Robe over robe, each a little wider than the last: a lady at the court of Kyoto. `layers` are the colours from inside out. */
  layers: (f) => {
    const tones = f.layers ?? ['#fbf3ea', '#e7b3c4', '#d1799f', '#9a5aa5', '#6b4a9a'];
    const body = mirrored([[0, 190], [70, 196], [150, 226], [262 * f.build, 300], [318 * f.build, 460], [340 * f.build, 720], [0, 720]]);
    const dark = mix(f.cloth, '#120a22', 0.6);
    const collar = (i, s) => curve(flip(s, [[60 + i * 17, 172 + i * 11], [48 + i * 17, 262 + i * 15], [-6 + i * 6, 372 + i * 27],
      [-70 + i * 5, 470 + i * 34]]));
    const edges = (s) => [...tones.keys()].reverse().map((i) => line(collar(i, s), tones[i], 25) + line(collar(i, s), mix(tones[i], '#2a1430', 0.3), 2,
      `opacity=".5" transform="translate(${s * 12} 3)"`)).join('');
    const blossom = (x, y, k) => [0, 1, 2, 3, 4].map((i) => { const a = i * 1.257 - 1.57;
      return fill(oval(x + Math.cos(a) * 11 * k, y + Math.sin(a) * 11 * k, 8 * k), f.trim, 'opacity=".8"'); }).join('') + fill(oval(x, y, 5 * k), gold);
    const sleeve = (s) => tones.map((tone, i) => line(curve(flip(s, [[150 + i * 13, 720], [140 + i * 13, 610], [176 + i * 12, 520]])), tone, 15)).join('');
    return cloth(f, body, f.cloth) + within(body, folds([-250, 250], dark) + [[-206, 380, 1.3], [-236, 520, 1], [208, 430, 1.2], [262, 600, 1],
      [-250, 650, 1.2], [172, 330, 0.9]].map(([x, y, k]) => blossom(x, y, k)).join('') + both(sleeve)) + neckOf(f, 46)
      + edges(-1) + within(body, fill(joined([[72 + tones.length * 17, 150], [60 + tones.length * 17, 262 + tones.length * 15], [20, 472],
      [-70, 600], [-150, 720]], [[-150, 720], [400, 720], [400, 150]]), f.cloth)) + edges(1) + within(body, blossom(150, 470, 1.3)
      + blossom(60, 620, 1.1) + blossom(214, 600, 1));
  },

  /** The stiff round-collared coat of a courtier in Kyoto. */
  courtier: (f) => {
    const body = mirrored([[0, 180], [70, 188], [160, 214], [276 * f.build, 262], [322 * f.build, 420], [336 * f.build, 720], [0, 720]]);
    const light = mix(f.cloth, '#c9c4e0', 0.3);
    const crest = (x, y) => line(oval(x, y, 22), light, 4) + [0, 1, 2, 3].map((i) => fill(oval(x + Math.cos(i * 1.571) * 9, y
      + Math.sin(i * 1.571) * 9, 6), light)).join('');
    return neckOf(f, 52) + cloth(f, body, f.cloth) + within(body, `<g opacity=".7">${[[-190, 330], [-120, 440], [-210, 520], [-80, 590], [190, 330],
      [120, 440], [210, 520], [60, 620], [-170, 650], [180, 660]].map(([x, y]) => crest(x, y)).join('')}</g>`)
      + line(curve([[-72, 178], [-56, 232], [0, 252], [56, 232], [72, 178]]), f.trim, 24)
      + line(curve([[-72, 190], [-54, 246], [0, 266], [54, 246], [72, 190]]), mix(f.cloth, '#000000', 0.5), 4)
      + line('M60 250Q86 470 78 720', mix(f.cloth, '#000000', 0.5), 5) + fill(oval(58, 240, 9), gold);
  },

  /** A sculptor's linen smock, and what has dripped on it. */
  workshirt: (f) => {
    const body = torso(f, 0.08);
    const r = random(11);
    const inks = ['#3f8f8a', '#d9733f', '#7a5a9f', '#e0b04a', '#5f8f4a', '#c0473f'];
    const drops = Array.from({ length: 44 }, () => { const [x, y, k] = [r(-250, 250), r(250, 690), r(3, 12)];
      const tone = inks[Math.floor(r() * 6)];
      return fill(oval(x, y, k, k * 1.1), tone) + (k > 9 ? line(`M${x.toFixed(0)} ${y.toFixed(0)}v${r(18, 50).toFixed(0)}`, tone, k * 0.7) : ''); }).join('');
    const apron = poly([[-126, 380], [126, 380], [160, 720], [-160, 720]]);
    const shadow = mix(f.cloth, '#6a5070', 0.5);
    return cloth(f, body, f.cloth, 0.45) + folds([-200, -150, 150, 200], shadow) + neckOf(f, 58)
      + both((s) => cloth(f, poly(flip(s, [[52, 182], [104, 214], [76, 292], [0, 300], [34, 250]])), mix(f.cloth, '#ffffff', 0.35), 0.35))
      + line('M0 300V380', shadow, 5) + [318, 350].map((y) => line(`M-14 ${y}l28 12M14 ${y}l-28 12`, f.trim, 4)).join('')
      + both((s) => line(`M${s * 122} 384L${s * 92} 226`, mix(f.trim, '#000000', 0.2), 14)) + cloth(f, apron, f.trim)
      + line('M-126 384H126', mix(f.trim, '#ffe2a8', 0.4), 6) + within(body, drops)
      + both((s) => line(`M${s * 188} 400Q${s * 172} 540 ${s * 190} 700`, shadow, 6, 'opacity=".6"'));
  },

  /** An Englishman's coat about 1770, open over a waistcoat; with `braid` it is a captain's. */
  coat: (f) => {
    const body = torso(f, 0.02);
    const edge = (s) => joined(flip(s, [[56, 186], [120, 210], [216 * f.build, 256], [240, 400], [250, 720]]), flip(s, [[250, 720], [96, 720]]),
      flip(s, [[96, 720], [72, 540], [70, 380], [56, 186]]));
    const hem = (s) => curve(flip(s, [[58, 200], [74, 380], [76, 540], [100, 720]]));
    return cloth(f, body, f.trim, 0.35) + line('M0 330V700', mix(f.trim, '#4a3a4a', 0.5), 4)
      + [360, 410, 460, 510, 560, 610, 660].map((y) => fill(oval(10, y, 8), gold)).join('') + neckOf(f, 52)
      + [1, -1].map((s) => cloth(f, edge(s), f.cloth) + line(hem(s), f.braid ? gold : mix(f.cloth, '#ffffff', 0.18), f.braid ? 20 : 12)
      + [300, 370, 440, 510, 580, 650].map((y, i) => (f.braid ? line(`M${s * (92 + i * 3)} ${y}h${s * 46}`, gold, 9) : '')
      + fill(oval(s * (98 + i * 3), y, 9), f.braid ? '#f7dc92' : mix(f.cloth, '#ffffff', 0.35))).join('')).join('')
      + cloth(f, curve([[-58, 142], [-64, 204], [0, 240], [64, 204], [58, 142], [0, 176]], true), '#fbf7ec', 0.3)
      + cloth(f, curve([[-22, 216], [22, 216], [40, 300], [20, 348], [0, 330], [-20, 348], [-40, 300]], true), '#fbf7ec', 0.3)
      + line('M-14 230Q-22 290 -14 330M12 230Q20 290 12 330', '#a59aaa', 3, 'opacity=".7"');
  },
};

export const hairdos = {
  ...todayHair,
  /** Straight hair to the ground, parted in the middle, with the sidelocks and the painted brows of a court lady. */
  flowing: (f) => {
    const c = f.hairColour;
    const sheen = mix(c, '#8f9fe0', 0.45);
    const back = mirrored([[0, -182], [92, -168], [146, -96], [166, 40], [186, 220], [214, 420], [236, 720], [0, 720]]);
    const lock = (s) => { const d = joined(flip(s, [[0, -176], [72, -168], [128, -108], [140, 0], [138, 130]]), flip(s, [[138, 130], [100, 128]]),
      flip(s, [[100, 128], [102, 20], [86, -62], [44, -118], [0, -140]])); return fill(d, c) + shade(d, sheen, s === f.shadeSide ? 'down' : 'up', 0.5,
      0.55) + [0, 1, 2].map((i) => line(curve(flip(s, [[14 + i * 14, -152 + i * 2], [86 + i * 10, -92 - i * 6], [110 + i * 9, 10],
      [108 + i * 9, 122]])), sheen, 2.4, 'opacity=".55"')).join(''); };
    return [fill(back, c) + both((s) => [0, 1, 2, 3, 4].map((i) => line(curve(flip(s, [[128 + i * 7, 60], [150 + i * 9, 300], [150 + i * 18, 710]])),
      sheen, 2.6, 'opacity=".4"')).join('')), both(lock) + both((s) => fill(oval(s * 42, -82, 19, 8), mix(f.skin, '#3a2a44', 0.62), 'opacity=".8"'))];
  },

  /** Combed back and tied, with a roll over each ear; white when powdered. */
  rolls: (f) => {
    const c = f.hairColour;
    const dark = mix(c, '#1f1420', 0.45);
    const cap = joined([[-108, -30], [-116, -90], [-86, -158], [0, -186], [86, -158], [116, -90], [108, -30]],
      [[108, -30], [92, -70], [52, -112], [0, -124], [-52, -112], [-92, -70], [-108, -30]]);
    const roll = (s, y) => { const d = oval(s * 120, y, 26, 17); return fill(d, c) + shade(d, dark, 'down', 0.8, 0.3)
      + line(`M${s * 120 - 15} ${y}q15 -10 30 0`, dark, 2.6); };
    const tail = curve([[-96, 60], [-128, 120], [-116, 210], [-84, 240], [84, 240], [116, 210], [128, 120], [96, 60]], true);
    return [fill(tail, mix(c, '#3a2a3a', 0.3)), fill(cap, c) + shade(cap, dark, side(f), 0.7, 0.4)
      + [-72, -48, -24, 0, 24, 48, 72].map((x) => line(`M${x} ${-112 + (x * x) / 150}Q${x} -146 ${x * 0.6} -176`, dark,
      2.4, 'opacity=".45"')).join('') + both((s) => roll(s, 14) + roll(s, -16))];
  },
};

export const headgear = {
  ...todayHeaddress,
  /** The great turban of a scholar, its end hanging over one shoulder. */
  scholar: (f) => {
    const wrap = curve([[-106, -58], [-150, -88], [-166, -146], [-138, -206], [-72, -246], [0, -256], [72, -246], [138, -206], [166, -146], [150, -88],
      [106, -58], [54, -84], [0, -92], [-54, -84]], true);
    const tail = curve([[112, -84], [150, -70], [166, 40], [158, 170], [176, 290], [126, 300], [116, 170], [122, 40]], true);
    const fold = mix(f.turban ?? f.trim, '#5a4466', 0.45);
    const tone = f.turban ?? f.trim;
    const dome = mirrored([[0, -290], [44, -276], [64, -236], [0, -226]]);
    return cloth(f, tail, tone, 0.45) + line('M134 -60Q148 60 140 170T152 290', fold, 4, 'opacity=".6"') + [246, 262, 278].map((y) =>
      line(`M126 ${y}L172 ${y - 3}`, '#a8452f', 6)).join('') + cloth(f, dome, '#a8452f') + cloth(f, wrap, tone, 0.5)
      + within(wrap, [0, 1, 2, 3, 4].map((i) => line(`M-180 ${-92 - i * 34}Q${-30 + i * 10} ${-118 - i * 40} 180 ${-196 - i * 22}`, fold, 5,
      'opacity=".65"')).join('') + [0, 1, 2].map((i) => line(`M180 ${-84 - i * 26}Q40 ${-96 - i * 18} -60 ${-160 - i * 40}`, fold, 4,
      'opacity=".45"')).join(''));
  },

  /** A paper cap with a candle, for carving at night; by day it is `unlit`. */
  candlecap: (f) => {
    const cap = joined([[-116, -70], [-104, -150], [-92, -206]], [[-92, -206], [0, -222], [92, -206]], [[92, -206], [104, -150], [116, -70]],
      [[116, -70], [60, -96], [0, -104], [-60, -96], [-116, -70]]);
    const brim = joined([[-122, -62], [-60, -92], [0, -100], [60, -92], [122, -62]], [[122, -62], [118, -100]], [[118, -100], [60, -128], [0, -136],
      [-60, -128], [-118, -100]], [[-118, -100], [-122, -62]]);
    return (f.unlit ? '' : glow(0, -330, 210, '#ffb45a', 0.85)) + cloth(f, cap, '#e9d3a4', 0.5) + line('M-30 -218L-44 -104M34 -218L52 -106', '#a8855a', 3, 'opacity=".7"')
      + cloth(f, brim, '#f4e2b8', 0.45) + fill(oval(0, -214, 40, 9), '#8a5a2c') + cloth(f, box(-15, -290, 30, 76), '#fbf3dc', 0.35)
      + line('M-15 -270q-9 14 -3 34M15 -262q8 16 2 34', '#fbf3dc', 8) + line('M0 -290v-12', '#3a2a20', 4)
      + (f.unlit ? '' : fill(curve([[0, -366], [17, -326], [11, -300], [0, -294], [-11, -300], [-17, -326]], true), '#ffae45')
      + fill(curve([[0, -342], [8, -318], [0, -300], [-8, -318]], true), '#fff3c4'));
  },

  /** The red winter cap of a pope, edged with white fur. */
  camauro: (f) => {
    const d = joined([[-116, 10], [-126, -80], [-96, -158], [0, -190], [96, -158], [126, -80], [116, 10]],
      [[116, 10], [98, -50], [56, -96], [0, -108], [-56, -96], [-98, -50], [-116, 10]]);
    return cloth(f, d, f.hat ?? '#b0302c') + line(curve([[-114, 14], [-98, -50], [-56, -97], [0, -109], [56, -97], [98, -50], [114, 14]]), '#fbf6ea', 20)
      + line(curve([[-114, 14], [-98, -50], [-56, -97], [0, -109], [56, -97], [98, -50], [114, 14]]), '#b9aebc', 3, 'stroke-dasharray="2 10"');
  },

  /** A soft cap with its brim turned up: Italy about 1500. */
  beret: (f) => {
    const tone = f.hat ?? f.trim;
    const crown = curve([[-116, -84], [-146, -130], [-112, -184], [-20, -208], [80, -196], [146, -150], [128, -92], [0, -112]], true);
    const brim = joined([[-114, -52], [-60, -84], [0, -94], [60, -84], [114, -52]], [[114, -52], [118, -104]], [[118, -104], [60, -130], [0, -138],
      [-60, -130], [-118, -104]], [[-118, -104], [-114, -52]]);
    return cloth(f, crown, tone) + cloth(f, brim, mix(tone, '#ffffff', 0.1)) + fill(oval(70, -112, 13), gold) + fill(oval(70, -112, 6), '#7a3c14');
  },

  /** A deerstalker: a peak before and behind, the ear flaps tied on top. */
  deerstalker: (f) => {
    const c = f.hat ?? '#a8794a';
    const crown = joined([[-118, -72], [-124, -150], [-70, -212], [0, -226], [70, -212], [124, -150], [118, -72]], [[118, -72], [60, -100], [0, -108],
      [-60, -100], [-118, -72]]);
    const flap = (s) => curve(flip(s, [[118, -88], [130, -150], [84, -212], [12, -240], [20, -206], [70, -160], [88, -96]]), true);
    const peak = curve([[-114, -70], [-60, -106], [0, -114], [60, -106], [114, -70], [82, -40], [0, -60], [-82, -40]], true);
    const checks = within(crown, [-90, -50, -10, 30, 70].map((x) => line(`M${x} -240Q${x * 1.3} -150 ${x * 1.2} -60`, '#5a3a28', 5, 'opacity=".5"')).join('')
      + [-190, -150, -112].map((y) => line(`M-130 ${y + 18}Q0 ${y - 16} 130 ${y + 18}`, '#5a3a28', 5, 'opacity=".5"')).join(''));
    return cloth(f, crown, c) + checks + both((s) => cloth(f, flap(s), mix(c, '#3a2418', 0.2))) + cloth(f, peak, mix(c, '#3a2418', 0.34))
      + both((s) => line(`M0 -240Q${s * 34} -272 ${s * 40} -244Q${s * 24} -232 0 -240`, '#5a3a28', 7));
  },

  /** A barber's brass basin, worn as a helmet. */
  basin: (f) => {
    const bowl = mirrored([[0, -226], [72, -212], [114, -154], [118, -100], [0, -112]]);
    const rim = curve([[-178, -92], [-112, -126], [0, -136], [112, -126], [178, -92], [116, -66], [56, -62], [44, -90], [4, -92], [-6, -64], [-112, -68]], true);
    return cloth(f, bowl, gold) + line(curve([[-60, -204], [-84, -168], [-92, -130]]), '#fff0b8', 8, 'opacity=".8"') + cloth(f, rim, mix(gold, '#fff0b8', 0.25))
      + line(curve([[-150, -94], [-100, -114], [0, -122], [100, -114], [150, -94]]), '#8a5420', 4, 'opacity=".6"');
  },

  /** The lacquered cap of a courtier in Kyoto, with its upright tail. */
  lacquer: (f) => {
    const tail = curve([[20, -210], [34, -330], [60, -366], [86, -350], [80, -250], [56, -176]], true);
    const cap = joined([[-108, -66], [-100, -150], [-64, -186], [0, -194], [64, -186], [100, -150], [108, -66]], [[108, -66], [56, -92], [0, -102],
      [-56, -92], [-108, -66]]);
    const knob = mirrored([[0, -250], [30, -244], [36, -180], [0, -172]]);
    return cloth(f, tail, '#2a2634') + line('M40 -210Q48 -300 62 -350', '#6a6480', 4) + cloth(f, knob, '#23202c') + cloth(f, cap, '#1d1a26')
      + line(curve([[-104, -84], [-56, -110], [0, -120], [56, -110], [104, -84]]), '#6a6480', 4);
  },

  /** A plaited band, with white flowers on one side and the long feathers of a tropicbird. */
  feathers: (f) => {
    const band = curve([[-110, -60], [-56, -96], [0, -106], [56, -96], [110, -60]]);
    const plume = (x, y, lean, tone) => { const d = curve([[x, y], [x + lean * 0.3 - 13, y - 76], [x + lean, y - 168], [x + lean * 0.4 + 14, y - 76]], true);
      return cloth(f, d, tone, 0.4) + line(`M${x} ${y}Q${x + lean * 0.35} ${y - 80} ${x + lean} ${y - 164}`, '#b04a3a', 3); };
    const flower = (x, y, k) => [0, 1, 2, 3, 4, 5].map((i) => { const a = i * 1.047;
      return fill(oval(x + Math.cos(a) * 13 * k, y + Math.sin(a) * 13 * k, 9 * k), '#fffaf0'); }).join('') + fill(oval(x, y, 6 * k), gold);
    return plume(-34, -180, -62, '#fbf6ea') + plume(34, -180, 62, '#fbf6ea') + plume(0, -190, 0, '#d8553f') + line(band, '#5a2f1c', 28)
      + line(band, f.trim, 5, 'stroke-dasharray="10 9"') + flower(96, -74, 1.25) + flower(110, -38, 0.9);
  },
};

/** A curled beard that parts below the chin. */
export const forked = (f) => {
  const r = random(8);
  const c = f.hairColour;
  const d = curve([[-102, 20], [-92, 60], [-56, 82], [-30, 80], [0, 82], [30, 80], [56, 82], [92, 60], [102, 20], [104, 92], [84, 158], [46, 222],
    [18, 206], [0, 176], [-18, 206], [-46, 222], [-84, 158], [-104, 92]], true);
  const lips = curve([[-30, 96], [0, 101], [30, 96], [14, 115], [-14, 115]], true);
  return fill(d, c) + within(d, Array.from({ length: 64 }, () => { const [x, y] = [r(-100, 100), r(60, 215)];
    return line(`M${x.toFixed(0)} ${y.toFixed(0)}q${r(4, 9).toFixed(0)} -10 ${r(12, 17).toFixed(0)} 1`, mix(c, '#e0b08a', r(0.15, 0.45)), 3.2); }).join(''))
    + shade(d, mix(c, '#0a0610', 0.6), side(f), 0.6, 0.4) + fill(lips, mix(f.skin, '#8a2f38', 0.55)) + line('M-32 97Q-14 104 0 102Q14 104 32 97',
    mix(f.skin, '#2a0a16', 0.75), 3);
};

export const gestures = {
  /** An arm stretched out to the side, with a pointing finger. */
  point: (f) => {
    const dark = mix(f.skin, '#2a0f1c', 0.5);
    const arm = joined([[150, 300], [250, 290], [330, 200], [392, 104]], [[392, 104], [428, 126]], [[428, 126], [384, 236], [296, 372], [186, 420]], [[186, 420], [150, 300]]);
    const fist = curve([[388, 112], [398, 70], [424, 58], [448, 78], [444, 112], [420, 134]], true);
    return ['', fill(arm, f.skin) + shade(arm, dark, 'down', 0.75, 0.35) + within(arm, line('M318 190L372 250M300 212L352 276', '#2f2230', 8, 'opacity=".75"'))
      + line('M434 76L494 14', f.skin, 17) + fill(fist, f.skin) + shade(fist, dark, 'down', 0.7, 0.4)
      + line('M412 96l22 12M406 110l20 12', dark, 3, 'opacity=".7"')];
  },
};
