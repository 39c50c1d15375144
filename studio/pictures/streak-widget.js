// The streak on the home screen of a phone, cut off below.
import { flame } from '../art/emblems.js';
import { bar, clipped, disc, drawing, line } from '../art/kit.js';
import { letters } from '../art/letters.js';
import { cream, gold, green, ice, ink, red, sky } from '../art/palette.js';
import { emblem } from './view.js';

const SCREEN = 'M30 14H170C177 14 182 19 182 26V200H18V26C18 19 23 14 30 14Z';
const apps = [red[0], green[0], '#814F86', gold[0]];

const phone = ({ frame, wall, hill, card, text, soft }) => drawing(200, 200,
  bar(12, 8, 176, 220, 24, frame),
  clipped(SCREEN, bar(18, 14, 164, 190, 0, wall), disc(146, 190, 74, hill), disc(54, 208, 70, hill, { fillOpacity: 0.6 })),
  bar(84, 19, 32, 7, 3.5, frame),
  bar(32, 37, 136, 72, 16, card),
  emblem(69, 71, 0, 1.02, flame({ state: 'big' })),
  line(letters('12', 103, 54, 24, 6).d, text, 5.4), line(letters('DAYS', 104, 87, 9, 3.4).d, soft, 2),
  apps.map((color, i) => bar(34 + i * 35.4, 122, 26, 26, 8, color)),
);

export const streakWidget = {
  'assets/streak-widget-image-light.webp': [phone({ frame: ink, wall: ice[0], hill: sky[0], card: cream, text: ink, soft: '#71829A' }), { width: 600, quality: 85 }],
  'assets/streak-widget-image.webp': [phone({ frame: '#0E1724', wall: '#2D4566', hill: '#3B5583', card: '#222B36', text: cream, soft: '#9DAABB' }), { width: 600, quality: 85 }],
};
