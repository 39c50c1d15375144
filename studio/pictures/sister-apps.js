// What the design system shows of the five apps and of their programme.
import { appIcon } from '../art/brand.js';
import { at, bar, drawing, nextId, node, oval } from '../art/kit.js';
import { family, mascot } from '../art/mascot.js';
import { ramps } from '../art/palette.js';
import { poster } from './campaign.js';

const APPS = Object.keys(family);
const jar = (app, pose, x, y, size, options) => at(x, y, 0, size / 240, mascot({ app, pose, size, extras: false, ...options }).kids);

/** Looks over the button below it. */
const leaning = (app) => drawing(120, 58, jar(app, 'leaning', 24, 0, 72));

const company = () => drawing(342, 90, oval(171, 86, 150, 4, '#000000', { fillOpacity: 0.5 }),
  jar('orvellin', 'waving', 8, 22, 66), jar('sarnoth', 'celebrating', 268, 22, 66), jar('velquar', 'thinking', 70, 12, 76), jar('brenvik', 'pointing', 196, 12, 76), jar('corvane', 'celebrating', 129, 2, 84));

/** Light that fades away; the files keep every step of it. */
const light = (width, height, stops) => {
  const id = nextId();
  return drawing(width, height, node('RadialGradient', { id, cx: 0.5, cy: 0.5, r: 0.5 }, stops.map(([offset, stopColor, stopOpacity]) => node('Stop', { offset, stopColor, stopOpacity }))), bar(0, 0, width, height, 0, `url(#${id})`));
};
const glow = (color, strength = 0.85) => [[0, strength], [0.35, strength * 0.7], [0.7, strength * 0.2], [1, 0]].map(([offset, opacity]) => [offset, color, opacity]);

const png = (width, more) => ({ width, format: 'png', ...more });
export const sisterApps = {
  ...Object.fromEntries(APPS.flatMap((app) => [[`logos/${app}-app-icon.png`, [appIcon(app), png(192)]], [`quillotta-mascots/${app}-mascot-button.png`, [leaning(app), png(360)]]])),
  'quillotta-apps-tab-header.png': [company(), png(1026)],
  'radial-glow.png': [light(560, 560, glow('#7C60DC', 0.6)), png(560, { smooth: true })],
  ...Object.fromEntries([['corvane', 'Vevudir'], ['sarnoth', 'Green'], ['brenvik', 'Coral']].map(([app, ramp]) => [`${app}-card-glow.png`, [light(480, 600, glow(ramps[ramp][500])), png(480, { smooth: true })]])),
  'solvexa/solvexa-trailer-poster.png': [poster(), png(780)],
};
