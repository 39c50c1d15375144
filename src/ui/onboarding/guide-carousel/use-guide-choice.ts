import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { AppVibrations } from '@/foundation/device/app-vibrations';
import { type HistoricalFigure, SETUP_STORY_PICK_CONTROLLER } from '@/store/onboarding/setup-story-pick-controller';
import { useTimers } from '@/ui/use-timers';

import { CONTENT_PICKS_CARD_SIZE } from './guide-card';
import { CLOSE_UP_DELAY_MS } from './use-guide-reveal';

const SETTLE_MS = 50;
const LEAVE_MS = 3100;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

type GuideChoiceOptions = {
  figures: HistoricalFigure[];
  /** Whoever the carousel rests on counts as chosen, until the press that makes it final. */
  onSelect?: (figure: HistoricalFigure) => void;
  /** When the close-up fills the page. */
  onCloseUp?: () => void;
  /** Once, when the close-up has been seen. */
  onLeave: () => void;
  /** Whether a second press cuts the close-up short. */
  canHurry?: boolean;
};

export type GuideChoice = ReturnType<typeof useGuideChoice>;

/** What a carousel of guides and the button below it share. The main screen opens the story of whoever was chosen. */
export function useGuideChoice({ figures, onSelect, onCloseUp, onLeave, canHurry = false }: GuideChoiceOptions) {
  const [centredIndex, setCentredIndex] = useState(0);
  const [isChosen, setIsChosen] = useState(false);
  // Presses and scroll events may come several in one turn, before anything is drawn.
  const state = useRef({ scrolledIndex: 0, centredIndex: 0, isChosen: false, hasLeft: false });
  const cancelSettling = useRef(() => {});
  const rewardTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { later } = useTimers();

  // Whoever hurries on hears the reward all the same.
  useEffect(() => () => (state.current.hasLeft ? undefined : clearTimeout(rewardTimer.current)), []);

  function centre(index: number) {
    cancelSettling.current();
    state.current.centredIndex = index;
    setCentredIndex(index);
    SETUP_STORY_PICK_CONTROLLER.setSetupChosenCharacter(figures[index]);
    onSelect?.(figures[index]);
  }

  function leave() {
    if (state.current.hasLeft) return;
    state.current.hasLeft = true;
    onLeave();
  }

  return {
    figures,
    centredIndex,
    isChosen,
    onScroll(event: ScrollEvent) {
      const index = getIndex(event);
      if (state.current.isChosen || !(index in figures) || index === state.current.scrolledIndex) return;
      state.current.scrolledIndex = index;
      cancelSettling.current();
      cancelSettling.current = later(() => centre(index), SETTLE_MS);
    },
    /** Browsers don't tell. */
    onMomentumScrollEnd(event: ScrollEvent) {
      const index = getIndex(event);
      if (state.current.isChosen || !(index in figures) || index === state.current.centredIndex) return;
      AppVibrations.triggerLightVibration();
      state.current.scrolledIndex = index;
      centre(index);
    },
    choose() {
      if (!(state.current.scrolledIndex in figures)) return;
      if (state.current.isChosen) {
        if (canHurry) leave();
        return;
      }
      state.current.isChosen = true;
      setIsChosen(true);
      AppVibrations.triggerMediumVibration();
      centre(state.current.scrolledIndex);
      const playReward = () => void SoundsAndSoundtracks.getInstance().playCharacterRewardSound();
      rewardTimer.current = setTimeout(playReward, CLOSE_UP_DELAY_MS);
      later(() => onCloseUp?.(), CLOSE_UP_DELAY_MS);
      later(leave, LEAVE_MS);
    },
  };
}

const getIndex = ({ nativeEvent }: ScrollEvent) =>
  Math.round(nativeEvent.contentOffset.x / CONTENT_PICKS_CARD_SIZE.width);
