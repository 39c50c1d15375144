import { useEffect, useState } from 'react';
import { Easing, useSharedValue, withDelay, withSequence, withTiming } from 'react-native-reanimated';

import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';

const SOUND_DELAY = 1350;
const SOUND_VOLUME = 0.2;
/** The dark has gone by then. */
const CARD_DELAY = 1200;
const HINT_DELAY = CARD_DELAY + 1000;
/** Each is lower and shorter than the one before. */
const BOUNCES = { numberOfBounces: 3, height: 0.15, heightDecay: 0.3, duration: 150, durationDecay: 0.7 };

/** The scene comes out of the dark, and the card out of the distance. */
export function useLessonEntrance() {
  const fadeSv = useSharedValue(0);
  const titleOpacitySv = useSharedValue(0);
  const cardScaleSv = useSharedValue(0.3);
  const cardOpacitySv = useSharedValue(0);
  const hintOpacitySv = useSharedValue(0);
  const [isShown, setIsShown] = useState(false);

  useEffect(() => {
    fadeSv.set(withTiming(1, { duration: 1000 }));
    titleOpacitySv.set(withDelay(CARD_DELAY, withTiming(1, { duration: 600 })));
    cardOpacitySv.set(withDelay(CARD_DELAY, withTiming(1, { duration: 800 })));
    cardScaleSv.set(
      withDelay(
        CARD_DELAY,
        withSequence(withTiming(1, { duration: 250, easing: Easing.in(Easing.quad) }), ...createBounces()),
      ),
    );
    hintOpacitySv.set(withDelay(HINT_DELAY, withTiming(1, { duration: 400 })));
    const timer = setTimeout(() => {
      setIsShown(true);
      void SoundsAndSoundtracks.getInstance().playEnterUnlockCharacterSound(SOUND_VOLUME);
    }, SOUND_DELAY);
    return () => clearTimeout(timer);
  }, [fadeSv, titleOpacitySv, cardOpacitySv, cardScaleSv, hintOpacitySv]);

  return { isShown, fadeSv, titleOpacitySv, cardScaleSv, cardOpacitySv, hintOpacitySv };
}

const createBounces = () =>
  Array.from({ length: BOUNCES.numberOfBounces }, (_, index) => {
    const peak = 1 + BOUNCES.height * BOUNCES.heightDecay ** index;
    const duration = BOUNCES.duration * BOUNCES.durationDecay ** index;
    return [
      withTiming(peak, { duration, easing: Easing.out(Easing.quad) }),
      withTiming(1, { duration, easing: Easing.in(Easing.quad) }),
    ];
  }).flat();
