// The mascot with joints: the parts of its drawing that an animation may move.
import { mascot } from '../art/mascot.js';
import { fromArt } from './from-art.js';
import { el } from './write-riv.js';

/** Parts that turn about a joint: they hang on it, and it moves. */
const joint = (x, y, parts) => el('Node', { x, y }, [el('Node', { x: -x, y: -y }, parts)]);

/** Stands on 0, 0 and is 240 high; only poses with both arms behind the jar. What it has in hand is `held`, so that it can move. */
export function pithy({ pose = 'waving', app, face, held = [] } = {}) {
  const [{ kids }] = mascot({ pose, app, face, prop: null, extras: false }).kids;
  const parts = fromArt(kids);
  // As they are painted: arms, quill, legs, body, lip, face.
  const [arm, hand, rightArm, rightHand, feather, ...rest] = parts;
  const [features] = rest.slice(-1);
  const eyes = features.children.filter(({ type, children }) => type === 'Node' && children.length > 3);
  const left = joint(-17, -143, [arm, hand]);
  const right = joint(17, -143, [rightArm, rightHand]);
  const upper = joint(0, -30, [left, right, feather, ...rest.slice(-3), ...held]);
  return { body: el('Node', {}, [...rest.slice(0, -3), upper]), upper, left, right, feather, eyes };
}

/** Times of a blink within a loop, for each eye. */
export const blinking = (eyes, ...frames) => eyes.map((eye) => [eye, { scaleY: [[0, 1], ...frames.flatMap((at) => [[at, 1], [at + 4, 0.08], [at + 9, 1]])] }]);

/** The feather bends in the wind of its own thoughts. */
export const swaying = (feather, frames, by = 0.09) => {
  const { rotation = 0 } = feather.props;
  return [feather, { rotation: [[0, rotation, 'inOut'], [frames / 4, rotation + by, 'inOut'], [(frames * 3) / 4, rotation - by, 'inOut'], [frames, rotation]] }];
};
