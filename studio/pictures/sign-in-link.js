// A mail with the link that signs its reader in.
import { logo } from '../art/brand.js';
import { at, bar, drawing, line, lit, shape, soft } from '../art/kit.js';
import { letters } from '../art/letters.js';
import { cream, gold, ice, sand } from '../art/palette.js';

const centred = (text, y, height) => line(letters(text, 120 - letters(text, 0, 0, height, 4).width / 2, y, height, 4).d, cream, 3);

const mail = () => drawing(240, 360, bar(0, 0, 240, 360, 24, ice[2]),
  shape(soft([[22, 190], [120, 112], [218, 190], [218, 320], [22, 320]], 12), gold[1]),
  lit(soft([[44, 40], [196, 40], [196, 300], [44, 300]], 12), [cream, sand], 8),
  at(62, 60, 0, 0.58, logo().kids),
  [[62, 112, 164], [62, 126, 140]].map(([x, y, end]) => line(`M${x} ${y}H${end}`, '#C5BDA9', 5)),
  lit(soft([[60, 148], [180, 148], [180, 188], [60, 188]], 20), ['#EB7318', '#C2561E'], 4), centred('SIGN IN', 160, 15),
  lit(soft([[22, 192], [120, 262], [218, 192], [218, 322], [22, 322]], 12), [gold[0], gold[1]], 8),
  line('M30 314L96 250M210 314L144 250', gold[1], 4));

export const signInLink = { 'images/deep-link-email-login-2.png': [mail(), { width: 720, format: 'png' }] };
