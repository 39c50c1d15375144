/*
 * Moves a badge from an old win count to a new one, led by the pending flag and the previous count
 * in the store. One timer starts the swelling of the badge, another the fading of its number.
 * hasTurned swaps the number between fade-out and fade-in, and the end of the swelling dispatches
 * the clearing of the animation.
 */
import type { BattleTopic } from '@corvane/contract/battle';
import { useEffect, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withSequence, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { clearTopicAnimation, selectTopicPendingAnimation, selectTopicPreviousWinsCount } from '@/store/battle-slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

const DELAY = 1000;
const SPRING = { damping: 8, stiffness: 55, mass: 1 };
const FADE_DELAY = 200;
const FADE = { duration: 200 };

/**
 * After a win the badge of a topic first shows the count from before it. Then it swells, and the new count takes its
 * place. Several wins count up at once.
 */
export function useCountUp(topicId: BattleTopic, wins: number) {
  const dispatch = useAppDispatch();
  const isPending = useAppSelector(selectTopicPendingAnimation(topicId));
  const previousWins = useAppSelector(selectTopicPreviousWinsCount(topicId));
  const [hasTurned, setHasTurned] = useState(false);
  const scale = useSharedValue(1);
  const opacity = useSharedValue(1);

  // Pending alone isn't enough: until wins has passed the previous count, say 5 after 4, the old
  // number stays and nothing moves.
  const isDue = isPending && wins > previousWins;
  useEffect(() => {
    if (!isDue) return undefined;
    const finish = () => void dispatch(clearTopicAnimation({ topicId }));
    const turn = () => setHasTurned(true);
    const swelling = setTimeout(() => {
      // isDone is false for an animation that was cut off, and then nothing is cleared. The
      // callback runs on the UI thread, so the dispatch has to be sent back to the JS thread.
      const back = withSpring(1, SPRING, (isDone) => {
        if (isDone) scheduleOnRN(finish);
      });
      scale.set(withSequence(withSpring(2, SPRING), back));
    }, DELAY);
    const fading = setTimeout(() => {
      // Out from 1200 to about 1400 ms, then in again until about 1600: the number changes while
      // it can't be seen.
      const out = withTiming(0, FADE, (isDone) => {
        if (isDone) scheduleOnRN(turn);
      });
      opacity.set(withSequence(out, withTiming(1, FADE)));
    }, DELAY + FADE_DELAY);
    return () => {
      clearTimeout(swelling);
      clearTimeout(fading);
      // Undoes the swap, so that the next win starts from its old count again.
      setHasTurned(false);
    };
  }, [isDue, topicId, dispatch, scale, opacity]);

  return {
    shownWins: isPending && !hasTurned ? previousWins : wins,
    badgeStyle: useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] })),
    numberStyle: useAnimatedStyle(() => ({ opacity: opacity.value })),
  };
}
