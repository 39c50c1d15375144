import { createContext, use } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';

type FlipCardContextValue = {
  /** From the tap on, while the card still turns. */
  isCardFlipped: boolean;
  isCardFlipping: boolean;
  /** From 0, the front, to 1, the back. */
  isCardFlippedSv?: SharedValue<number>;
  /** The card breathes until somebody turns it. */
  floatingScale?: SharedValue<number>;
  flipCard: () => void;
  isFlipButtonVisible: boolean;
  setIsFlipButtonVisible: (isVisible: boolean) => void;
};

export const FlipCardContext = createContext<FlipCardContextValue>({
  isCardFlipped: false,
  isCardFlipping: false,
  flipCard: EMPTY_FUNCTION,
  isFlipButtonVisible: true,
  setIsFlipButtonVisible: EMPTY_FUNCTION,
});

export const useFlipCardContext = () => use(FlipCardContext);
