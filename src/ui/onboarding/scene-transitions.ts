import type { ComponentProps } from 'react';
import type Animated from 'react-native-reanimated';
import { Easing, Keyframe } from 'react-native-reanimated';

/** How one scene gives way to the next: both move at once. */
export type SceneTransition = Pick<ComponentProps<typeof Animated.View>, 'entering' | 'exiting'>;

type Way = { axis: 'x' | 'y'; distance: number; duration: number; fades: boolean };

const DELAY_MS = 200;
const easing = Easing.inOut(Easing.quad);

/** The new scene comes into the place that the old one leaves, upwards or to the left. */
function createTransition({ axis, distance, duration, fades }: Way): SceneTransition {
  const place = (offset: number) => ({
    opacity: fades && offset !== 0 ? 0 : 1,
    transform: [axis === 'x' ? { translateX: offset } : { translateY: offset }],
  });
  const move = (from: number, to: number) =>
    new Keyframe({ 0: place(from), 100: { ...place(to), easing } }).delay(DELAY_MS).duration(duration);
  return { entering: move(distance, 0), exiting: move(0, -distance) };
}

/** For the `entering` and `exiting` of a view that is keyed by its scene. */
export const SCENE_TRANSITIONS = {
  upwards: createTransition({ axis: 'y', distance: 200, duration: 300, fades: true }),
  sideways: createTransition({ axis: 'x', distance: 400, duration: 400, fades: false }),
  sidewaysFading: createTransition({ axis: 'x', distance: 200, duration: 300, fades: true }),
};
