/*
 * Draws the strip laid over the top of the quiz scenes: a progress track with the streak label on
 * it, the hearts, the sound button and the close button. It is fed in two ways. The counts come
 * from the scene context and change with a render, while the colour flash and the streak label are
 * started from outside through the handle placed in `ref`. The animation hook supplies both that
 * handle and the animated styles it drives, so the two must come from the same call.
 */
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { CloseThickSvg, SpeakerIcon } from '@/artwork/drawings';
import { SCREEN_HEADER_MARGIN } from '@/foundation/constants';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor, type ColorScheme } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPercentageFromValueWithinRange } from '@/theme/value-range';
import { IconButton } from '@/ui/buttons/icon-button';
import { CorvaneText, LIMITED_GROWTH } from '@/ui/corvane-text';
import { ProgressTrack } from '@/ui/progress/progress-track';
import { useStyles } from '@/ui/use-styles';

import { useExitChapter } from '@/scenes/shared/use-exit-chapter';
import { QUIZZES_SCENE_PROGRESS_BAR_HEIGHT } from '../quiz-scene-layout';
import { type QuizzesProgressBarHandle, useQuizzesSceneContext } from './quizzes-scene-context';
import { QuizzesSceneProgressBarHearts } from './quizzes-scene-progress-bar-hearts';
import { useProgressAnimations } from './use-progress-animations';

const { quizProgress, quizStreak, soundSettings } = PAGES_STRINGS['bv.StoryPage'];

/** The strip above a chapter's quizzes: how many are passed, and the ways out. */
export function QuizzesSceneProgressBar({ ref }: { ref?: Ref<QuizzesProgressBarHandle> }) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const iconColor = commonColor[colorScheme].text.primary; // white can't be read on the light ground
  const context = useQuizzesSceneContext();
  const { numberOfContents, correctQuizIds, currentStreak, showSoundSettings, currentQuizIndex } = context;
  // Counts right answers, not positions. A wrong answer lets the position go on while this stays:
  // after five quizzes with one mistake the index may be 5, yet the track shows step 4.
  const passedCount = correctQuizIds.length;
  const { handle, fillStyle, streakStyle } = useProgressAnimations();
  const position = { quizIndex: currentQuizIndex };
  // The context is passed whole, with the scene's name and the quiz position added after the
  // spread, so these two win over fields of the same name.
  const { askToExit } = useExitChapter({ ...context, scene: 'quizzes', position });
  // The parent gets the very handle made by the animation hook. It keeps its identity for as long
  // as the strip is mounted, so the ref is not filled anew at every render.
  useImperativeHandle(ref, () => handle, [handle]);

  return (
    <View style={styles.container}>
      <ProgressTrack
        accessibilityLabel={quizProgress}
        step={passedCount}
        stepCount={numberOfContents}
        progress={getPercentageFromValueWithinRange({ input: passedCount, min: 0, max: numberOfContents })}
        fillStyle={fillStyle}
      >
        <Animated.View style={[styles.streakTextWrapper, streakStyle]} aria-hidden>
          <CorvaneText type="heading-20-extra-bold" {...LIMITED_GROWTH} numberOfLines={1} style={styles.streakText}>
            {currentStreak}
            {quizStreak}
          </CorvaneText>
        </Animated.View>
      </ProgressTrack>
      <QuizzesSceneProgressBarHearts />
      <IconButton accessibilityLabel={soundSettings} onPress={showSoundSettings}>
        <SpeakerIcon width={18} height={18} fill={iconColor} />
      </IconButton>
      <IconButton accessibilityLabel={ACTIONS_STRINGS.close} onPress={askToExit}>
        <CloseThickSvg width={18} height={18} stroke={iconColor} />
      </IconButton>
    </View>
  );
}

/**
 * The container is positioned absolutely and takes no room in the layout, so whatever lies below
 * has to keep its fixed height free. The streak label takes its colours from the scheme, which is
 * why the sheet is built by a function.
 */
const createStyleSheet = (colorScheme: ColorScheme) => {
  const { success } = commonColor[colorScheme];
  return StyleSheet.create({
    container: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      zIndex: 10,
      height: QUIZZES_SCENE_PROGRESS_BAR_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      paddingTop: SCREEN_HEADER_MARGIN,
      paddingHorizontal: spacing.l,
    },
    streakTextWrapper: { position: 'absolute', top: 22, left: 0, right: 0, alignItems: 'center' },
    // On a ground of its own, to be read on any scene. It just fits between the bar and the question.
    streakText: {
      paddingHorizontal: spacing.xs,
      borderRadius: 6,
      lineHeight: 20,
      backgroundColor: success.background,
      color: success.text,
      overflow: 'hidden',
    },
  });
};
