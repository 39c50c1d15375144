// What people wear today: readers of the app, and those who make it.
import { curve, fill, joined, line, mirrored, mix, oval, random, shade, within } from '../draw.mjs';
import { both, cloth, flip, gold, neckOf, side, torso } from './body.mjs';

const dark = (colour) => mix(colour, '#12080f', 0.5);
const sleeves = (f) => both((s) => line(`M${s * 172} 392Q${s * 168} 540 ${s * 186} 700`, dark(f.cloth), 6, 'opacity=".45"'));

/** The neck in a round opening, with its knitted edge. */
const collar = (f, colour) => {
  const edge = joined([[-72, 190], [-62, 222], [0, 266], [62, 222], [72, 190]], [[57, 181], [48, 204], [0, 234], [-48, 204], [-57, 181]]);
  return within(curve([[-60, 160], [-52, 206], [0, 244], [52, 206], [60, 160]], true), neckOf(f, 50)) + cloth(f, edge, colour, 0.4);
};

export const todayDress = {
  /** A round-necked jumper; `knit` gives it the yoke of a northern one. */
  jumper: (f) => {
    const body = torso(f, 0.06);
    const row = (y, sag, colour, width, dashes) => line(`M-290 ${y - sag * 0.6}Q0 ${y + sag} 290 ${y - sag * 0.6}`, colour, width, dashes ? `stroke-dasharray="${dashes}"` : '');
    const yoke = () => within(body, row(300, 46, f.trim, 60) + row(300, 46, f.cloth, 26, '.1 40') + row(348, 52, f.trim, 12, '.1 26') + row(384, 58, f.trim, 12, '.1 26'));
    return neckOf(f, 50) + cloth(f, body, f.cloth) + (f.knit ? yoke() : '') + sleeves(f) + collar(f, f.knit ? f.trim : mix(f.cloth, '#ffffff', 0.16));
  },
  /** A hooded top, its hood down. */
  hoodie: (f) => {
    const body = torso(f, 0.08);
    const hood = (s) => joined(flip(s, [[0, 336], [64, 306], [140, 254], [146, 190], [96, 124]]), flip(s, [[96, 124], [78, 190], [52, 244], [0, 288]]));
    return cloth(f, curve([[-100, 120], [-128, 200], [0, 260], [128, 200], [100, 120], [0, 100]], true), dark(f.cloth)) + neckOf(f, 50) + cloth(f, body, f.cloth) + sleeves(f)
      + fill(curve([[-84, 160], [-54, 240], [0, 292], [54, 240], [84, 160]], true), f.trim) + collar(f, f.trim)
      + [1, -1].map((s) => cloth(f, hood(s), mix(f.cloth, '#ffffff', 0.08))).join('') + both((s) => line(`M${s * 30} 312Q${s * 36} 380 ${s * 28} 440`, '#f7f2e6', 9) + fill(oval(s * 28, 446, 8, 14), '#f7f2e6'));
  },
  /** An open shirt over a plain one. */
  overshirt: (f) => {
    const body = torso(f, 0.06);
    const half = (s) => joined(flip(s, [[58, 184], [126, 206], [220 * f.build, 256], [252, 400], [262, 720]]), flip(s, [[262, 720], [92, 720]]), flip(s, [[92, 720], [78, 480], [66, 320], [58, 184]]));
    const flap = (s) => joined(flip(s, [[52, 150], [92, 172], [138, 244]]), flip(s, [[138, 244], [82, 316]]), flip(s, [[82, 316], [62, 240], [52, 150]]));
    return neckOf(f, 50) + cloth(f, body, f.trim, 0.35) + collar(f, mix(f.trim, '#8a7a8a', 0.18))
      + [1, -1].map((s) => cloth(f, half(s), f.cloth) + cloth(f, flap(s), mix(f.cloth, '#ffffff', 0.12))).join('')
      + both((s) => [380, 460, 540].map((y) => fill(oval(s * (90 + (y - 340) * 0.04), y, 7), mix(f.cloth, '#ffffff', 0.5))).join('')) + sleeves(f);
  },
};

export const todayHair = {
  /** A cloud of close curls. */
  afro: (f) => {
    const c = f.hairColour;
    const r = random(11);
    const puff = (x, y, s) => fill(oval(x, y, s), mix(c, '#b98a5a', r(0, 0.14))) + line(`M${(x - s * 0.4).toFixed(1)} ${(y + s * 0.1).toFixed(1)}q${(s * 0.4).toFixed(1)} ${(-s * 0.7).toFixed(1)} ${(s * 0.8).toFixed(1)} 0`, mix(c, '#c99a6a', 0.3), 2.6);
    const ring = (count, radius, from, s) => Array.from({ length: count }, (_, i) => { const a = ((i / (count - 1)) * 2 - 1) * from; return puff(Math.sin(a) * radius, -60 - Math.cos(a) * radius * 0.96, s * r(0.9, 1.15)); }).join('');
    return [fill(oval(0, -60, 168, 162), c) + ring(25, 158, 2.3, 26) + ring(21, 126, 2.2, 25), ring(17, 112, 1.32, 25) + ring(13, 92, 1.02, 22)];
  },
  /** Short at the sides, swept up in front. */
  quiff: (f) => {
    const c = f.hairColour;
    const sheen = mix(c, '#fff0c8', 0.4);
    const sides = joined([[-106, 16], [-116, -60], [-96, -130], [0, -160], [96, -130], [116, -60], [106, 16]], [[106, 16], [96, -30], [84, -84], [0, -112], [-84, -84], [-96, -30], [-106, 16]]);
    const top = joined([[-98, -84], [-112, -136], [-66, -186], [14, -206], [84, -188], [116, -140], [96, -86]], [[96, -86], [58, -108], [4, -96], [-50, -112], [-98, -84]]);
    return ['', fill(sides, mix(c, '#2a1a14', 0.3)) + fill(top, c) + shade(top, dark(c), side(f), 0.7, 0.4)
      + [-66, -38, -10, 18, 46, 72].map((x, i) => line(`M${x} ${-106 + (i % 2) * 6}Q${x - 10} -158 ${x + 26} ${-182 + Math.abs(x) * 0.16}`, sheen, 3, 'opacity=".6"')).join('')];
  },
};

/** Wire glasses, and what is worn with them. */
const lenses = (f) => both((s) => line(oval(s * 46, 2, 35, 32), f.frame ?? gold, 7) + line(`M${s * 81} -4L${s * 104} -12`, f.frame ?? gold, 7)) + line('M-12 -4Q0 -12 12 -4', f.frame ?? gold, 7);

export const todayHeaddress = {
  glasses: lenses,
  earrings: (f) => both((s) => line(oval(s * 110, 76, 17, 21), f.frame ?? gold, 8)),
  beanie: (f) => {
    const cap = joined([[-116, -58], [-120, -140], [-64, -204], [0, -214], [64, -204], [120, -140], [116, -58]], [[116, -58], [0, -96], [-116, -58]]);
    const brim = joined([[-122, -40], [-126, -88], [0, -132], [126, -88], [122, -40]], [[122, -40], [0, -80], [-122, -40]]);
    return cloth(f, cap, f.hat) + [-72, -36, 0, 36, 72].map((x) => line(`M${x * 1.1} -120Q${x} -170 ${x * 0.5} -206`, dark(f.hat), 4, 'opacity=".45"')).join('') + cloth(f, brim, mix(f.hat, '#ffffff', 0.16))
      + [-90, -60, -30, 0, 30, 60, 90].map((x) => line(`M${x} ${-112 + x * x * 0.0044}v34`, dark(f.hat), 4, 'opacity=".35"')).join('');
  },
  headphones: (f) => line(curve([[-122, 0], [-128, -90], [-76, -160], [0, -182], [76, -160], [128, -90], [122, 0]]), f.hat, 17)
    + both((s) => cloth(f, mirrored([[0, -38], [22, -30], [26, 10], [22, 50], [0, 58]], s * 120), f.hat) + line(`M${s * 104} -22V40`, dark(f.hat), 10)),
};
