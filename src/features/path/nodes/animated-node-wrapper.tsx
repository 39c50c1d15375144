import { type ReactNode, useEffect, useRef, useState } from 'react';
import Animated, {
  type EasingFunctionFactory,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import type { PathNodeState } from '@/theme/palettes';
import { useLatest } from '@/ui/use-latest';

import {
  ANCHOR_Y_PERCENT,
  anticipateEasing,
  NODE_HEIGHT,
  overshootEasing,
  SCALE_DOWN_DURATION,
  SCALE_UP_DURATION,
  SCALE_UP_PEAK,
  SPRING_BACK,
  UNLOCK_ANIMATION_DELAY,
} from './node-constants';

type AnimatedNodeWrapperProps = {
  nodeState: PathNodeState;
  renderIcon: (displayedState: PathNodeState) => ReactNode;
};

/** Keeps showing a node's old state until a pop hides the change. Hardly a node ever changes: the others stay plain. */
export function AnimatedNodeWrapper({ nodeState, renderIcon }: AnimatedNodeWrapperProps) {
  const [firstState] = useState(nodeState);
  const [hasChanged, setHasChanged] = useState(false);
  if (!hasChanged && nodeState !== firstState) setHasChanged(true);
  return hasChanged ? <ChangingNode {...{ firstState, nodeState, renderIcon }} /> : renderIcon(nodeState);
}

function ChangingNode({ firstState, nodeState, renderIcon }: AnimatedNodeWrapperProps & { firstState: PathNodeState }) {
  const [displayedState, setDisplayedState] = useState(firstState);
  const latestState = useLatest(nodeState);
  const previousState = useRef(firstState);
  const hasCompleted = useRef(false);
  const scale = useSharedValue(1);

  useEffect(() => {
    const previous = previousState.current;
    previousState.current = nodeState;
    if (previous === nodeState) return;

    const showLatest = () => setDisplayedState(latestState.current);
    const pop = (peak: number, duration: number, easing: EasingFunctionFactory) => {
      const change = withTiming(peak, { duration, easing }, (isDone) => {
        if (isDone) scheduleOnRN(showLatest);
      });
      scale.set(withSequence(change, withSpring(1, SPRING_BACK)));
    };
    if (previous === 'unlocked' && nodeState === 'completed' && !hasCompleted.current) {
      hasCompleted.current = true;
      void SoundsAndSoundtracks.getInstance().playPathNodeCompletedSound();
      pop(0, SCALE_DOWN_DURATION, anticipateEasing);
    } else if (previous === 'locked' && nodeState === 'unlocked') {
      const timer = setTimeout(() => pop(SCALE_UP_PEAK, SCALE_UP_DURATION, overshootEasing), UNLOCK_ANIMATION_DELAY);
      return () => clearTimeout(timer);
    } else setDisplayedState(nodeState);
  }, [latestState, nodeState, scale]);

  const scaleStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: ANCHOR_Y }, { scale: scale.get() }, { translateY: -ANCHOR_Y }],
  }));
  return <Animated.View style={scaleStyle}>{renderIcon(displayedState)}</Animated.View>;
}

/** Below the middle. */
const ANCHOR_Y = (ANCHOR_Y_PERCENT - 0.5) * NODE_HEIGHT;
