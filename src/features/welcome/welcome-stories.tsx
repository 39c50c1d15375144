import { CONTROL_LABELS } from '@corvane/core-components/strings/control-labels';
import { getSliderProps } from '@corvane/core-components/utilities/slider-props';
import { StyleSheet, View } from 'react-native';
import {
  GestureDetector,
  useExclusiveGestures,
  useLongPressGesture,
  useTapGesture,
} from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';

import { screenWidth } from '@/foundation/constants';
import { spacing } from '@/theme/spacing';

import { CorvaneLogoAndTitle } from './corvane-logo-and-title';
import { useSlideShow } from './use-slide-show';
import { WelcomeFooter } from './welcome-footer';
import { WELCOME_SLIDES } from './welcome-slides';
import { WelcomeSlidesRow } from './welcome-slides-row';
import { WelcomeStoriesBars } from './welcome-stories-bars';

/** Tells what the app is in three pictures. A tap moves on or back, and a long press holds the picture. */
export function WelcomeStories({ onContinue }: { onContinue: () => void }) {
  const slideShow = useSlideShow(WELCOME_SLIDES.length);
  const { currentIndex, progress, shownIndex, isStarted, showNext, showPrevious, pause, resume } = slideShow;

  const hold = useLongPressGesture({
    enabled: isStarted,
    minDuration: 500,
    onActivate: () => scheduleOnRN(pause),
    onDeactivate: () => scheduleOnRN(resume),
  });
  const tap = useTapGesture({
    onDeactivate({ canceled, x }) {
      if (!canceled) scheduleOnRN(x < screenWidth / 2 ? showPrevious : showNext);
    },
  });
  const gestures = useExclusiveGestures(hold, tap);

  return (
    <View style={styles.page}>
      <View
        {...getSliderProps((direction) => (direction > 0 ? showNext() : showPrevious()))}
        aria-label={CONTROL_LABELS.SLIDE}
        aria-valuemin={1}
        aria-valuemax={WELCOME_SLIDES.length}
        aria-valuenow={shownIndex + 1}
        aria-valuetext={WELCOME_SLIDES[shownIndex].title}
        style={styles.bars}
      >
        <WelcomeStoriesBars numberOfItems={WELCOME_SLIDES.length} currentIndex={currentIndex} progress={progress} />
      </View>
      <GestureDetector gesture={gestures}>
        <View style={styles.slides}>
          <CorvaneLogoAndTitle />
          <WelcomeSlidesRow currentIndex={currentIndex} />
        </View>
      </GestureDetector>
      <WelcomeFooter hasSeenAll={slideShow.hasSeenAll} onContinue={onContinue} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: spacing.m },
  bars: { marginVertical: -4, paddingVertical: 4 }, // room for the ring that shows the focus
  slides: { flex: 1 },
});
