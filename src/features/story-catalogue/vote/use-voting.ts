import type { UpcomingStoryVoteChoice } from '@corvane/contract/vote';
import { useEffect, useState } from 'react';

import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { AppVibrations } from '@/foundation/device/app-vibrations';
import { useStateWithRef } from '@/foundation/value-hooks';
import { useLatest } from '@/ui/use-latest';
import { useTimers } from '@/ui/use-timers';

import {
  type BallotState,
  canCast,
  castBallot,
  clearBallot,
  countBallot,
  NEW_BALLOT,
  sendBallot,
  stampBallot,
} from './ballot-rules';
import { sendVote } from './send-vote';
import { useBallotMotion } from './use-ballot-motion';

/** From the stamp to the curtains: what the reader does with the ballot, and all that is seen and heard of it. */
export function useVoting(choices: UpcomingStoryVoteChoice[]) {
  const [ballot, setBallot, ballotRef] = useStateWithRef(NEW_BALLOT);
  const [areCurtainsShown, setAreCurtainsShown] = useState(false);
  const { later } = useTimers();
  const sounds = SoundsAndSoundtracks.getInstance();

  /** At once, not with the next render: a second tap may come before it. */
  function change(step: (current: BallotState) => BallotState) {
    const next = step(ballotRef.current);
    const hasChanged = next !== ballotRef.current;
    if (hasChanged) setBallot(next);
    return hasChanged;
  }

  const motion = useBallotMotion({
    canDrag: canCast(ballot),
    onFinalizeGesture(wasCanceled) {
      if (!wasCanceled) cast();
      else if (ballotRef.current.stage === 'open') motion.putBallotBack();
    },
  });

  function cast() {
    if (!change(castBallot)) return;
    sounds.playCastVoteSound();
    motion.dropBallot(showCurtainsWithDelay);
  }

  function send() {
    const choice = choices.find(({ id }) => id === ballotRef.current.choiceId);
    if (!choice || !change(sendBallot)) return false;
    void sendVote(choice).then((isCounted) => isCounted && change(countBallot));
    return true;
  }

  function showCurtainsWithDelay() {
    if (!send()) return; // the page has closed, and sent it
    AppVibrations.triggerMediumVibration();
    later(() => sounds.playCurtainCloseSound(), 700);
    later(() => setAreCurtainsShown(true), 1000);
  }

  const latestSend = useLatest(send);
  useEffect(() => () => void latestSend.current(), [latestSend]);

  return {
    ballot,
    motion,
    cast,
    areCurtainsShown,
    removeCurtains: () => setAreCurtainsShown(false),

    stamp(choiceId: number) {
      if (!change((current) => stampBallot(current, choiceId, Date.now()))) return;
      sounds.playInkStampSound();
      AppVibrations.triggerMediumVibration();
      motion.bringBox();
    },

    /** Wipes the stamp off. */
    clear: () => void change(clearBallot),
  };
}
