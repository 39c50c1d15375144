import { useEffect } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { Easing, useAnimatedStyle, useSharedValue, withDelay, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { screenHeight, screenWidth } from '@/foundation/constants';
import { SCREEN_DIMENSION_SIZE_TYPE } from '@/ui/buttons/page-paddings';

import { BALLOT_BOX_RAISED_Y, BALLOT_BOX_SIZE } from './ballot-box';

type BallotMotionOptions = {
  /** A name is stamped, and the ballot not cast. */
  canDrag: boolean;
  /** The system can take the finger away, for a call as an example. */
  onFinalizeGesture: (wasCanceled: boolean) => void;
};

/** Where the ballot rests: over the feet of the candidates. */
const BALLOT_BEFORE_VOTE_OFFSET_Y = screenHeight <= 780 ? -120 : -64;
/** Into the box, which stands the further below the ballot the taller the screen is. */
const BALLOT_IN_BOX_OFFSET_Y = Math.max(200, screenHeight - screenWidth - 165);
const REST = { mass: 1, damping: 12, stiffness: 100 };

const DRAG_START = 50;
const DRAG_LIMIT = SCREEN_DIMENSION_SIZE_TYPE === 'small' ? 80 : 120;
/** The finger has gone a good way before the ballot may follow. */
const CATCH_UP = { duration: 80, easing: Easing.out(Easing.quad) };

/** How ballot, box and candidates move. */
export function useBallotMotion({ canDrag, onFinalizeGesture }: BallotMotionOptions) {
  const charactersContainerTranslateYSV = useSharedValue(0);
  const ballotOffsetYSV = useSharedValue(screenHeight);
  const ballotScaleSV = useSharedValue(1);
  const voteBoxOffsetYSV = useSharedValue(BALLOT_BOX_SIZE);
  const fingerStartYSV = useSharedValue(0);

  useEffect(() => {
    const timer = setTimeout(() => {
      ballotOffsetYSV.set(withSpring(BALLOT_BEFORE_VOTE_OFFSET_Y, REST));
      voteBoxOffsetYSV.set(withDelay(1000, withSpring(100, { mass: 1, damping: 20, stiffness: 100 })));
    }, 300);
    return () => clearTimeout(timer);
  }, [ballotOffsetYSV, voteBoxOffsetYSV]);

  const gesture = usePanGesture({
    minDistance: DRAG_START,
    onBegin({ absoluteY }) {
      fingerStartYSV.set(absoluteY);
    },
    onUpdate({ absoluteY }) {
      const way = absoluteY - fingerStartYSV.value;
      if (!canDrag || way <= 0 || way >= DRAG_LIMIT) return;
      ballotOffsetYSV.set(withTiming(BALLOT_BEFORE_VOTE_OFFSET_Y + way, CATCH_UP));
    },
    onDeactivate({ canceled }) {
      scheduleOnRN(onFinalizeGesture, canceled);
    },
  });

  return {
    gesture,
    charactersStyle: useAnimatedStyle(() => ({ transform: [{ translateY: charactersContainerTranslateYSV.value }] })),
    ballotStyle: useAnimatedStyle(() => ({
      transform: [{ translateY: ballotOffsetYSV.value }, { scale: ballotScaleSV.value }],
    })),
    boxStyle: useAnimatedStyle(() => ({ transform: [{ translateY: voteBoxOffsetYSV.value }] })),

    putBallotBack: () => ballotOffsetYSV.set(withSpring(BALLOT_BEFORE_VOTE_OFFSET_Y, REST)),

    /** Closer, so that the ballot can reach it. */
    bringBox: () => voteBoxOffsetYSV.set(withDelay(1500, withTiming(BALLOT_BOX_RAISED_Y, { duration: 1000 }))),

    dropBallot(onFinalizeVote: () => void) {
      ballotOffsetYSV.set(withSpring(BALLOT_IN_BOX_OFFSET_Y, { mass: 5, damping: 15, stiffness: 100 }));
      ballotScaleSV.set(
        withSpring(0.2, undefined, (isAtRest) => {
          'worklet';
          if (!isAtRest) return; // the page has closed
          charactersContainerTranslateYSV.set(withTiming(120, { duration: 2000, easing: Easing.out(Easing.quad) }));
          scheduleOnRN(onFinalizeVote);
        }),
      );
    },
  };
}
