// What people wear who live out of doors: pilots, walkers, a philosopher in a jar.
import { box, curve, fill, joined, line, mirrored, mix, oval, poly, random, shade, within } from '../draw.mjs';
import { both, cloth, flip, neckOf, side, torso } from './body.mjs';

const dark = (colour) => mix(colour, '#12080f', 0.6);
/** Strands that stick out along an edge, as uncombed hair does. */
const tufted = (points, reach, seed) => { const r = random(seed);
  return curve(points.flatMap(([x, y], i) => { const [nx, ny] = points[(i + 1) % points.length]; const out = reach * r(0.5, 1.1);
    const long = Math.hypot(nx - x, ny - y) || 1;
    return [[x, y], [(x + nx) / 2 + (ny - y) / long * out, (y + ny) / 2 - (nx - x) / long * out]]; }), true); };

export const outdoorHair = {
  /** Nothing on top, and too much at the sides. */
  bald: (f) => {
    const c = f.hairColour;
    const tuft = (s) => { const d = curve(flip(s, [[92, -84], [128, -112], [120, -78], [158, -82], [134, -48], [172, -34], [140, -14], [170, 16], [136, 22],
      [156, 58], [122, 52], [98, 70], [88, 10]]), true);
      return fill(d, c) + shade(d, dark(c), s === f.shadeSide ? 'up' : 'down', 0.6, 0.4)
        + [[-70, -92], [-40, -70], [-8, -34], [24, 8]].map(([y, to]) => line(`M${s * 98} ${y}Q${s * 122} ${(y + to) / 2} ${s * 146} ${to}`, mix(c, '#ffffff', 0.5), 2.6,
          'opacity=".7"')).join(''); };
    return [both(tuft), fill(oval(-f.shadeSide * 34, -108, 30, 13), '#fff6e0', 'opacity=".4"')];
  },
  /** Short waves, parted at the side, about 1920. */
  waves: (f) => {
    const c = f.hairColour;
    const sheen = mix(c, '#c98a5a', 0.45);
    const back = mirrored([[0, -180], [86, -166], [136, -104], [142, -10], [134, 60], [104, 96], [60, 92], [0, 92]]);
    const lock = (s) => { const d = curve(flip(s, [[s > 0 ? 26 : -8, -150], [70, -166], [126, -108], [138, -30], [136, 40], [116, 82], [94, 66], [102, 22], [90, -10], [100, -46],
      [78, -80], [46, -96]]), true); return fill(d, c) + shade(d, sheen, s === f.shadeSide ? 'down' : 'up', 0.5, 0.5)
        + [0, 1, 2].map((i) => line(curve(flip(s, [[44 + i * 14, -140 + i * 6], [88 + i * 12, -96], [86 + i * 14, -52], [112 + i * 8, -14], [104 + i * 9, 40]])), sheen, 2.6,
          'opacity=".7"')).join(''); };
    return [fill(back, dark(c)), lock(-1) + lock(1)];
  },
};

export const outdoorBeards = {
  /** Never combed. */
  wild: (f) => {
    const c = f.hairColour;
    const r = random(11);
    const edge = [[-100, 10], [-120, 70], [-126, 130], [-112, 190], [-84, 246], [-46, 292], [0, 318], [46, 292], [84, 246], [112, 190], [126, 130], [120, 70],
      [100, 10]];
    const d = tufted([...edge, [80, 60], [52, 82], [26, 76], [0, 82], [-26, 76], [-52, 82], [-80, 60]].reverse(), 17, 3);
    return fill(d, c) + shade(d, dark(c), side(f), 0.7, 0.4) + within(d, Array.from({ length: 60 }, () => { const [x, y] = [r(-112, 112), r(60, 270)];
      return line(`M${x.toFixed(0)} ${y.toFixed(0)}q${(x / 9 + r(-7, 7)).toFixed(0)} 22 ${(x / 16).toFixed(0)} ${r(34, 54).toFixed(0)}`, r() > 0.45 ? mix(c, '#ffffff', 0.5)
        : dark(c), 2.8, 'opacity=".55"'); }).join(''))
      + fill(curve([[-30, 104], [0, 112], [30, 104], [18, 124], [-18, 124]], true), mix(f.skin, '#7a2a30', 0.5))
      + both((s) => { const lip = curve(flip(s, [[0, 74], [26, 74], [58, 88], [84, 122], [62, 120], [70, 140], [34, 112], [0, 100]]), true);
        return fill(lip, mix(c, '#ffffff', 0.14)) + line(curve(flip(s, [[8, 84], [36, 90], [60, 110]])), dark(c), 2.4, 'opacity=".4"'); });
  },
};

export const outdoorHeaddress = {
  /** A leather flying helmet, the goggles pushed up. */
  aviator: (f) => {
    const leather = f.leather ?? '#6b3d22';
    const cap = joined([[-60, 146], [-112, 110], [-136, 20], [-134, -84], [-92, -164], [0, -194], [92, -164], [134, -84], [136, 20], [112, 110], [60, 146]],
      [[60, 146], [48, 132], [70, 96], [90, 40], [96, -10], [90, -52], [60, -80], [0, -90], [-60, -80], [-90, -52], [-96, -10], [-90, 40], [-70, 96], [-48, 132], [-60, 146]]);
    const lens = (s) => { const d = curve(flip(s, [[8, -118], [18, -146], [50, -152], [84, -136], [92, -108], [74, -86], [36, -82], [12, -94]]), true);
      return line(d, '#2a1714', 19) + line(d, '#c9873f', 9) + fill(d, '#7fc4cf') + shade(d, '#17455a', 'down', 0.8, 0.25)
        + line(`M${s * 50 - 20} -106L${s * 50 + 2} -138M${s * 50 - 2} -100L${s * 50 + 18} -130`, '#f4fffb', 6, 'opacity=".75"'); };
    return cloth(f, cap, leather, 0.7) + line(curve([[-74, 134], [-44, 168], [0, 180], [44, 168], [74, 134]]), dark(leather), 15)
      + line(curve([[-74, 133], [-44, 167], [0, 179], [44, 167], [74, 133]]), mix(leather, '#e0a060', 0.25), 8)
      + both((s) => line(curve(flip(s, [[30, -190], [98, -140], [124, -60]])), dark(leather), 3, 'opacity=".6"') + cloth(f, oval(s * 116, 34, 20, 30), mix(leather, '#e0a060', 0.18))
        + line(oval(s * 116, 34, 12, 20), dark(leather), 3)) + line(curve([[-124, -88], [-70, -118], [0, -128], [70, -118], [124, -88]]), '#2a1714', 24) + both(lens)
      + fill(box(-9, -124, 18, 12), '#c9873f');
  },
  /** A scarf round the head, knotted at the neck. */
  kerchief: (f) => {
    const c = f.trim;
    const tail = (d) => cloth(f, d, mix(c, '#12080f', 0.18));
    const d = joined([[-108, 34], [-128, -40], [-124, -126], [-78, -192], [0, -212], [78, -192], [124, -126], [128, -40], [108, 34]],
      [[108, 34], [100, -34], [62, -82], [0, -98], [-62, -82], [-100, -34], [-108, 34]]);
    return tail(curve([[104, 24], [140, 34], [166, 90], [160, 150], [138, 118], [122, 132], [112, 76]], true)) + tail(curve([[100, 30], [126, 10], [152, 26], [140, 54], [112, 54]], true))
      + cloth(f, d, c) + within(d, [0, 1, 2, 3].map((i) => both((s) => line(curve(flip(s, [[0, -112 - i * 26], [62 + i * 8, -104 - i * 18], [112 + i * 5, -50 - i * 12], [124, 20]])),
        dark(c), 4, 'opacity=".3"'))).join('')) + line(curve([[-100, -34], [-62, -82], [0, -98], [62, -82], [100, -34]]), mix(c, '#fff4d8', 0.45), 5, 'opacity=".8"');
  },
  /** A cloth tied over the eyes. */
  blindfold: (f) => {
    const d = joined([[-112, -30], [-50, -38], [0, -34], [50, -38], [112, -30]], [[112, -30], [114, 22]], [[114, 22], [52, 30], [0, 26], [-52, 30], [-114, 22]], [[-114, 22], [-112, -30]]);
    return cloth(f, curve([[108, -10], [150, -2], [172, 48], [150, 44], [142, 70], [120, 24]], true), f.band ?? '#e9dcc2', 0.5) + cloth(f, d, f.band ?? '#e9dcc2', 0.45)
      + line('M-110 -12Q-40 4 0 -6T110 -12M-110 6Q-30 18 20 8T110 6', dark('#c9b48c'), 3, 'opacity=".45"');
  },
  /** A soldier's folded cap, worn over one ear. */
  sidecap: (f) => {
    const d = joined([[-116, -66], [-92, -168], [-20, -214], [70, -214], [126, -128]], [[126, -128], [122, -74]], [[122, -74], [40, -104], [-40, -100], [-116, -66]]);
    return `<g transform="rotate(5)">${cloth(f, d, f.cloth)}${line(curve([[-108, -96], [-30, -142], [50, -146], [124, -104]]), dark(f.cloth), 5)}${fill(oval(66, -128, 11), '#c9963f')}</g>`;
  },
  /** A round hard hat. */
  bowler: (f) => {
    const crown = mirrored([[0, -252], [66, -240], [106, -190], [112, -104], [0, -112]]);
    const rim = curve([[-158, -112], [-120, -118], [0, -122], [120, -118], [158, -112], [132, -84], [60, -82], [0, -86], [-60, -82], [-132, -84]], true);
    const c = f.hat ?? '#3a2c34';
    return cloth(f, crown, c) + line(curve([[-112, -118], [0, -126], [112, -118]]), dark(c), 22) + cloth(f, rim, mix(c, '#ffffff', 0.08));
  },
};

export const outdoorDress = {
  /** A leather coat and a silk scarf. */
  flyer: (f) => {
    const body = torso(f, 0.05);
    const deep = dark(f.cloth);
    const collar = (s) => curve(flip(s, [[48, 176], [104, 168], [170, 236], [196, 330], [120, 316], [78, 400], [34, 330]]), true);
    const scarf = curve([[-72, 150], [-84, 214], [-40, 270], [0, 284], [40, 270], [84, 214], [72, 150], [0, 196]], true);
    return neckOf(f, 50) + cloth(f, body, f.cloth, 0.7) + line('M26 330Q34 520 22 700', deep, 6) + both((s) => [410, 500, 590].map((y) => fill(oval(s * 62 + 12, y, 12), deep)
      + fill(oval(s * 62 + 10, y - 2, 8), '#c9873f')).join('') + line(`M${s * 176} 396Q${s * 172} 540 ${s * 190} 700`, deep, 7, 'opacity=".6"'))
      + within(body, fill(box(-300, 618, 600, 36), deep)) + fill(box(-26, 612, 52, 48), '#c9873f') + fill(box(-14, 624, 28, 24), deep)
      + cloth(f, poly([[-30, 250], [34, 250], [52, 420], [10, 448], [-22, 416]]), f.trim, 0.4) + both((s) => cloth(f, collar(s), mix(f.cloth, '#e0a060', 0.16), 0.7)
      + line(curve(flip(s, [[54, 200], [126, 216], [172, 304]])), deep, 3, 'opacity=".5"')) + cloth(f, scarf, f.trim, 0.4)
      + line('M-76 186Q-10 262 66 236M-72 212Q-20 260 30 262', mix(f.trim, '#5b4a66', 0.5), 4, 'opacity=".5"');
  },
  /** A plain dress under a woollen shawl. */
  shawl: (f) => {
    const body = torso(f);
    const wool = f.wool ?? '#4a5a5c';
    const half = (s) => curve(flip(s, [[50, 168], [120, 190], [216 * f.build, 252], [262 * f.build, 400], [236, 560], [120, 520], [10, 430], [-30, 400], [26, 300]]), true);
    const tassels = (s) => Array.from({ length: 11 }, (_, i) => line(`M${s * (16 + i * 22)} ${436 + i * 11 - (i > 7 ? (i - 7) * 6 : 0)}v34`, wool, 6)).join('');
    const panel = (s) => tassels(s) + cloth(f, half(s), wool, 0.7) + within(half(s), [0, 1, 2, 3, 4].map((i) => line(curve(flip(s, [[70 + i * 32, 180], [110 + i * 30, 300], [60 + i * 36, 470]])),
      dark(wool), 5, 'opacity=".4"')).join('')) + line(curve(flip(s, [[236, 540], [120, 500], [8, 412]])), mix(wool, '#f0d9a8', 0.5), 7, 'opacity=".8"');
    return cloth(f, body, f.cloth) + [-80, -40, 0, 40, 80].map((x) => line(`M${x * 0.7} 400Q${x} 560 ${x * 1.3} 700`, dark(f.cloth), 5, 'opacity=".6"')).join('') + neckOf(f, 50)
      + cloth(f, curve([[-56, 156], [-66, 208], [0, 262], [66, 208], [56, 156], [0, 208]], true), f.collar ?? '#efe4cf', 0.4) + panel(-1) + panel(1);
  },
  /** One rough cloth over one shoulder, and nothing else; `patched` unless it is newer. */
  mantle: (f) => {
    const body = torso(f);
    const skin = mix(f.skin, '#5a1f2a', 0.45);
    const d = curve([[40, 186], [120, 200], [216 * f.build, 252], [262 * f.build, 400], [268, 720], [-262, 720], [-250, 600], [-150, 520], [-40, 420], [30, 300]], true);
    const patch = poly([[88, 470], [160, 456], [174, 530], [98, 542]]);
    return fill(body, f.skin) + shade(body, skin, side(f), 0.8, 0.4) + line(curve([[-150, 372], [-90, 402], [-30, 380]]), skin, 5, 'opacity=".5"')
      + line(`M-168 392Q-178 480 -166 560`, skin, 5, 'opacity=".5"') + neckOf(f, 54) + cloth(f, d, f.cloth, 0.7)
      + within(d, [0, 1, 2, 3, 4, 5].map((i) => line(curve([[70 + i * 30, 196 + i * 8], [50 + i * 44, 330 + i * 14], [-30 + i * 52, 450 + i * 22], [-200 + i * 56, 570 + i * 30]]),
        dark(f.cloth), 6, 'opacity=".45"')).join('')) + (f.patched === false ? '' : cloth(f, patch, f.trim, 0.5) + line(patch, '#efe0c0', 4, 'stroke-dasharray="9 8" opacity=".8"'));
  },
  /** Collarless shirt and braces. */
  braces: (f) => {
    const body = torso(f);
    return neckOf(f, 54) + cloth(f, body, f.cloth, 0.45) + fill(curve([[-40, 206], [0, 330], [40, 206], [0, 246]], true), mix(f.skin, '#5a1f2a', 0.3))
      + line(curve([[-70, 196], [-36, 262], [0, 336], [36, 262], [70, 196]]), mix(f.cloth, '#ffffff', 0.35), 12) + line('M0 336V700', dark(f.cloth), 4, 'opacity=".4"')
      + both((s) => line(curve(flip(s, [[118, 214], [112, 420], [92, 700]])), dark(f.trim), 30) + line(curve(flip(s, [[118, 214], [112, 420], [92, 700]])), f.trim, 23)
        + line(`M${s * 176} 396Q${s * 172} 540 ${s * 190} 700`, dark(f.cloth), 6, 'opacity=".45"'));
  },
  /** The white coat of a barber's shop. */
  smock: (f) => {
    const body = torso(f);
    const deep = mix(f.cloth, '#4a3a5a', 0.55);
    return neckOf(f, 48) + cloth(f, body, f.cloth, 0.4) + line('M0 330V700', deep, 4) + [370, 450, 530, 610].map((y) => fill(oval(16, y, 9), f.trim)).join('')
      + both((s) => cloth(f, poly(flip(s, [[44, 186], [92, 210], [116, 286], [62, 290], [0, 344], [0, 316]])), mix(f.cloth, '#ffffff', 0.4), 0.35)
        + line(poly(flip(s, [[44, 186], [92, 210], [116, 286], [62, 290], [0, 344], [0, 316]])), deep, 3, 'opacity=".6"') + line(`M${s * 168} 396Q${s * 166} 540 ${s * 180} 700`, deep, 6, 'opacity=".5"'))
      + cloth(f, box(66, 430, 84, 90), mix(f.cloth, '#ffffff', 0.3), 0.3) + line('M66 446H150', deep, 3, 'opacity=".6"');
  },
  /** A soldier's tunic of the First World War. */
  khaki: (f) => {
    const body = torso(f);
    const deep = dark(f.cloth);
    return neckOf(f, 54) + cloth(f, body, f.cloth) + line('M0 240V700', deep, 5) + [300, 380, 460, 540, 620].map((y) => fill(oval(14, y, 10), '#c9963f')).join('')
      + both((s) => cloth(f, box(s * 110 - 52, 372, 104, 112), mix(f.cloth, '#ffffff', 0.07)) + line(poly([[s * 110 - 54, 372], [s * 110 + 54, 372], [s * 110 + 54, 400], [s * 110, 420],
        [s * 110 - 54, 400]]), deep, 4) + fill(oval(s * 110, 406, 8), '#c9963f') + cloth(f, poly(flip(s, [[112, 222], [196, 252], [208, 278], [120, 250]])), mix(f.cloth, '#ffffff', 0.1)))
      + cloth(f, curve([[-64, 146], [-80, 214], [0, 254], [80, 214], [64, 146], [0, 182]], true), f.cloth) + line('M0 184V252', deep, 4)
      + both((s) => fill(oval(s * 44, 212, 9), '#c9963f'));
  },
};
