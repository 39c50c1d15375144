// The app's face outside the app: launcher icon, its layers for Android, splash and browser tab.
import { appIcon, mark, retroIcon } from '../art/brand.js';
import { at, bar, disc, drawing, nextId, node, shape } from '../art/kit.js';
import { mascot } from '../art/mascot.js';
import { components } from './components.mjs';

const dusk = ['#4D2F50', '#D04131', '#FDB022'];

/** Android cuts its own shape out of 108 points, of which the middle 66 always show. */
const backdrop = () => {
  const id = nextId();
  return drawing(108, 108,
    node('LinearGradient', { id, x1: 0, y1: 0, x2: 0, y2: 1 }, dusk.map((stopColor, i) => node('Stop', { offset: [0.1, 0.55, 0.9][i], stopColor }))),
    bar(0, 0, 108, 108, 0, `url(#${id})`), disc(54, 56, 31, '#FEDF89'), shape('M0 79C30 72 78 72 108 79V108H0Z', dusk[0]));
};
const centred = (side, figure) => drawing(108, 108, at(54 - side / 2, 54 - side / 2, 0, side / 56, figure.kids));

const { AppIconWildfireSvg, AppIconEternalFlameSvg } = await components('brand/flame-app-icons.tsx');
/** The icons to choose from. Android cuts its shape out of the middle 72 of 108 points and moves the picture a little in it. */
const choice = (name, picture, background) => {
  const middle = typeof picture === 'string'
    ? drawing(108, 108, node('Image', { x: 15, y: 15, width: 78, height: 78, href: `data:image/svg+xml;base64,${Buffer.from(picture).toString('base64')}` }))
    : drawing(108, 108, at(15, 15, 0, 78 / 128, picture.kids));
  return { [`images/icon-${name}.png`]: [picture, { width: 1024, format: 'png', background }], [`images/icon-${name}-foreground.png`]: [middle, { width: 432, format: 'png' }] };
};

export const launcher = {
  'images/icon.png': [appIcon(), { width: 1024, format: 'png', background: '#4D2F50' }],
  ...choice('wildfire', AppIconWildfireSvg, '#FF6A00'),
  ...choice('eternal', AppIconEternalFlameSvg, '#FF6A00'),
  ...choice('retro', retroIcon(), '#FBE3B6'),
  'images/adaptive-icon-background.png': [backdrop(), { width: 432, format: 'png', background: '#4D2F50' }],
  'images/adaptive-icon-foreground.png': [centred(58, mark()), { width: 432, format: 'png' }],
  'images/adaptive-icon-monochrome.png': [centred(54, mark({ color: '#FFFFFF' })), { width: 432, format: 'png' }],
  'images/notification-icon.png': [drawing(64, 64, at(4, 4, 0, 1, mark({ color: '#FFFFFF' }).kids)), { width: 96, format: 'png' }],
  'images/favicon.png': [mark(), { width: 48, format: 'png' }],
  'images/splash-icon-ios.png': [mascot({ pose: 'bust', size: 200 }), { width: 600, format: 'png' }],
};
