import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Easing, useSharedValue, withRepeat, withSequence, withTiming } from 'react-native-reanimated';

import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { AppVibrations } from '@/foundation/device/app-vibrations';
import { useTimers } from '@/ui/use-timers';

import { FLIP_CARD_ANIMATION_DURATION, FLIP_CARD_ANIMATION_PERCENTAGE } from './flip-card-constants';
import { FlipCardContext } from './flip-card-context';

const START_DELAY = 250;
const REPORT_DELAY = START_DELAY + FLIP_CARD_ANIMATION_DURATION + 100;
/** Where the lift ends and the turn begins. */
export const FLIP_CUTOFF = (1 - FLIP_CARD_ANIMATION_PERCENTAGE) / 2;
const LIFT = { duration: FLIP_CARD_ANIMATION_DURATION * FLIP_CUTOFF, easing: Easing.bezier(0.15, 0.7, 0.6, 1) };
const TURN = {
  duration: FLIP_CARD_ANIMATION_DURATION * FLIP_CARD_ANIMATION_PERCENTAGE,
  easing: Easing.bezier(0.5, 0, 0.5, 1),
};
const SETTLE = {
  duration: FLIP_CARD_ANIMATION_DURATION * (1 - FLIP_CUTOFF),
  easing: Easing.bezier(0.4, 1.5, 0, 0.9),
};
const WHOLE_FLIP = START_DELAY + LIFT.duration + TURN.duration + SETTLE.duration;
const BREATH = { duration: 1500, easing: Easing.inOut(Easing.ease) };
const WHOOSH_VOLUME = 0.2;

type FlipCardProviderProps = {
  /** Told whether the back shows now. */
  onFlip?: (isFlipped: boolean) => void;
  children: ReactNode;
};

/** A card that is lifted, turned over and set down again. */
export function FlipCardProvider({ onFlip, children }: FlipCardProviderProps) {
  const [isCardFlipped, setIsCardFlipped] = useState(false);
  const [isCardFlipping, setIsCardFlipping] = useState(false);
  const [isFlipButtonVisible, setIsFlipButtonVisible] = useState(true);
  const isMoving = useRef(false);
  const timers = useTimers();
  const isCardFlippedSv = useSharedValue(0);
  const floatingScale = useSharedValue(1);
  useEffect(() => {
    floatingScale.set(withRepeat(withTiming(1.03, BREATH), -1, true));
  }, [floatingScale]);

  function flipCard() {
    if (isMoving.current) return;
    isMoving.current = true;
    const isBackNext = !isCardFlipped;
    floatingScale.set(withTiming(1, { duration: 300, easing: Easing.out(Easing.ease) }));
    setIsCardFlipping(true);
    setIsCardFlipped(isBackNext);

    timers.later(() => {
      const [lifted, turned, end] = isBackNext ? [FLIP_CUTOFF, 1 - FLIP_CUTOFF, 1] : [1 - FLIP_CUTOFF, FLIP_CUTOFF, 0];
      isCardFlippedSv.set(withSequence(withTiming(lifted, LIFT), withTiming(turned, TURN), withTiming(end, SETTLE)));
      void SoundsAndSoundtracks.getInstance().playFlipCardWhooshSound(WHOOSH_VOLUME);
      AppVibrations.triggerLightVibration();
    }, START_DELAY);
    timers.later(() => {
      setIsCardFlipping(false);
      onFlip?.(isBackNext);
    }, REPORT_DELAY);
    timers.later(() => {
      isMoving.current = false;
    }, WHOLE_FLIP);
  }

  const value = {
    isCardFlipped,
    isCardFlipping,
    isCardFlippedSv,
    floatingScale,
    flipCard,
    isFlipButtonVisible,
    setIsFlipButtonVisible,
  };
  return <FlipCardContext value={value}>{children}</FlipCardContext>;
}
