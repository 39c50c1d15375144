import { usePanGesture, useTapGesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue, withDecay } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** In a value that is an offset. */
export const NONE = -999999;
/** How far the panel can be pulled before it follows. */
const SLACK = 32;
const FLING = -1000;

export type TopSheetValues = {
  containerHeightSv: SharedValue<number>;
  gestureStartYSv: SharedValue<number>;
  translateYSv: SharedValue<number>;
  exitAnimationStartSv: SharedValue<number>;
  exitAnimationTranslateVs: SharedValue<number>;
};

/** The panel leaves with an upward fling; below it, it follows the finger at once, and a tap closes it. */
export function useTopSheetGestureHandler({
  hide,
  containerHeightSv,
  gestureStartYSv,
  translateYSv,
  exitAnimationStartSv,
  exitAnimationTranslateVs,
}: TopSheetValues & { hide: () => void }) {
  const isBelowPanelSv = useSharedValue(false);

  const disarm = () => {
    'worklet';
    exitAnimationStartSv.set(NONE);
    exitAnimationTranslateVs.set(NONE);
  };

  const panGesture = usePanGesture({
    // The months and milestones in the panel are turned sideways.
    activeOffsetY: [-10, 10],
    failOffsetX: [-15, 15],
    onActivate({ y }) {
      isBelowPanelSv.value = y >= containerHeightSv.value;
      gestureStartYSv.set(translateYSv.value);
    },
    onUpdate({ translationY }) {
      if (isBelowPanelSv.value) {
        exitAnimationTranslateVs.set(Math.min(0, translationY));
        return;
      }
      const y = translationY + gestureStartYSv.value;
      if (y >= -SLACK) {
        disarm();
        translateYSv.set(Math.min(0, y));
        return;
      }
      translateYSv.set(-SLACK);
      if (exitAnimationStartSv.value === NONE) exitAnimationStartSv.set(-SLACK);
      else exitAnimationTranslateVs.set(y - exitAnimationStartSv.value);
    },
    onDeactivate({ velocityY }) {
      const isArmed = exitAnimationStartSv.value !== NONE || exitAnimationTranslateVs.value !== NONE;
      if (!isArmed) translateYSv.set(withDecay({ velocity: velocityY, clamp: [-SLACK, 0] }));
      else if (velocityY < FLING) scheduleOnRN(hide);
      else disarm();
    },
  });
  const tapGesture = useTapGesture({
    requireToFail: panGesture,
    onDeactivate({ canceled }) {
      if (!canceled) scheduleOnRN(hide);
    },
  });
  return { panGesture, tapGesture };
}
