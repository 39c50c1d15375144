import type { ComponentProps } from 'react';
import type Animated from 'react-native-reanimated';
import { Easing, Keyframe } from 'react-native-reanimated';

const DELAY_MS = 200;
const easing = Easing.inOut(Easing.quad);

/** How one scene gives way to the next: both move at once. */
export type SceneTransition = Pick<ComponentProps<typeof Animated.View>, 'entering' | 'exiting'>;

/** For the `entering` and `exiting` of a view that is keyed by its scene. */
export const SCENE_TRANSITIONS = {
  /** The new scene rises into the place that the old one leaves. */
  upwards: {
    entering: new Keyframe({
      0: { opacity: 0, transform: [{ translateY: 200 }] },
      100: { opacity: 1, transform: [{ translateY: 0 }], easing },
    })
      .delay(DELAY_MS)
      .duration(300),
    exiting: new Keyframe({
      0: { opacity: 1, transform: [{ translateY: 0 }] },
      100: { opacity: 0, transform: [{ translateY: -200 }], easing },
    })
      .delay(DELAY_MS)
      .duration(300),
  },
  /** From right to left. */
  sideways: {
    entering: new Keyframe({
      0: { transform: [{ translateX: 400 }] },
      100: { transform: [{ translateX: 0 }], easing },
    })
      .delay(DELAY_MS)
      .duration(400),
    exiting: new Keyframe({
      0: { transform: [{ translateX: 0 }] },
      100: { transform: [{ translateX: -400 }], easing },
    })
      .delay(DELAY_MS)
      .duration(400),
  },
};
