import { useNativeGesture, usePanGesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue, withDecay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** How far a drag on the panel goes before the panel follows. */
const DEAD_ZONE = 32;
const CLOSING_VELOCITY = -1000;

type HudGestureOptions = {
  hide: () => void;
  containerHeightSv: SharedValue<number>;
  /** How far the panel's content can still scroll: a drag on it does that first. */
  scrollRoomSv: SharedValue<number>;
};

/** Pulls the panel up after the finger, and hides it after a fast pull. */
export function useSoundSettingsHudGestureHandler({ hide, containerHeightSv, scrollRoomSv }: HudGestureOptions) {
  /** How far the panel is pulled up: 0 or less. */
  const pullSv = useSharedValue(0);
  /** Holds the dead zone, and is never drawn. A drag goes on in it where the last one ended. */
  const translateYSv = useSharedValue(0);
  const gestureStartYSv = useSharedValue(0);
  const tapFromOutside = useSharedValue(false);

  const scrollGesture = useNativeGesture({});

  const panGesture = usePanGesture({
    activeOffsetY: [-10, 10],
    simultaneousWith: scrollGesture,
    onActivate({ y }) {
      tapFromOutside.value = y >= containerHeightSv.value;
      gestureStartYSv.value = translateYSv.value + scrollRoomSv.value;
    },
    onUpdate({ translationY }) {
      const offset = translationY + gestureStartYSv.value;
      if (!tapFromOutside.value) translateYSv.value = Math.min(0, Math.max(-DEAD_ZONE, offset));
      pullSv.value = Math.min(0, tapFromOutside.value ? translationY : offset + DEAD_ZONE);
    },
    onDeactivate({ velocityY }) {
      if (pullSv.value === 0) translateYSv.value = withDecay({ velocity: velocityY, clamp: [-DEAD_ZONE, 0] });
      else if (velocityY < CLOSING_VELOCITY) scheduleOnRN(hide);
      else pullSv.value = withTiming(0);
    },
  });

  function resetDrag() {
    'worklet';
    pullSv.value = 0;
    translateYSv.value = 0;
  }

  return { panGesture, scrollGesture, pullSv, resetDrag };
}
