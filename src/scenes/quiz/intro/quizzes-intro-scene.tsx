/*
 * Plays a timed sequence once it mounts: the background turns, the title slides in and out, a
 * sound plays and the next scene is asked for. A single effect starts it all. Reanimated delays
 * handle the turn and the entrance, and timers handle the rest, all counted from the same moment.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

import { QuizzesIntroSvg } from '@/artwork/drawings';
import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { AppVibrations } from '@/foundation/device/app-vibrations';
import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { useLatest } from '@/ui/use-latest';

import { CelebrationBackground } from '../celebration-background';
import type { SceneNavigation } from '@/scenes/shared/flow-props';

/**
 * The turn is longer than the scene: by 3800 ms it has run for 3500 of its 7500 ms, about 168 of
 * the 360 degrees.
 */
const TURN = { delay: 300, duration: 7500 };
/**
 * Control values above 1 carry the title a little past its resting place before it settles.
 */
const TITLE_IN = { delay: 1500, duration: 1500, easing: Easing.bezier(0.41, 1.46, 0.89, 1.06) };
/**
 * The exit begins at 2800 ms, 200 ms before the entrance would end at 3000, and is still running
 * when the scene moves on at 3800.
 */
const TITLE_OUT = { delay: 1300 + 1500, duration: 1500, easing: Easing.bezier(0.98, 0.1, 1, 0.82) };
const SOUND_DELAY = 2000;
const SCENE_DURATION = 3800;

/** A short fanfare between a chapter's slides and its quizzes. It moves on by itself. */
export function QuizzesIntroScene({ navigation }: { navigation: Pick<SceneNavigation, 'moveToNextScene'> }) {
  const { width, height } = SCREEN_DIMENSIONS_CONTROLLER;
  // Read through a ref, so a new navigation object doesn't restart the sequence.
  const latestNavigation = useLatest(navigation);
  const angle = useSharedValue(0);
  // One screen height down, so the title starts out of sight.
  const titleOffset = useSharedValue(height);

  useEffect(() => {
    angle.set(withDelay(TURN.delay, withTiming(360, { duration: TURN.duration, easing: Easing.linear })));
    titleOffset.set(withDelay(TITLE_IN.delay, withTiming(0, TITLE_IN)));
    // The exit needs a timer because a second animation set on titleOffset right away would
    // replace the entrance before it began.
    const steps = [
      setTimeout(() => titleOffset.set(withTiming(height, TITLE_OUT)), TITLE_OUT.delay),
      setTimeout(() => void SoundsAndSoundtracks.getInstance().playQuizStartSound(), SOUND_DELAY),
      setTimeout(() => {
        AppVibrations.triggerMediumVibration();
        latestNavigation.current.moveToNextScene();
      }, SCENE_DURATION),
    ];
    // Without this, leaving early would still play the sound and later call moveToNextScene from a
    // scene that has gone.
    return () => steps.forEach(clearTimeout);
  }, [angle, titleOffset, height, latestNavigation]);

  const titleStyle = useAnimatedStyle(() => ({ transform: [{ translateY: titleOffset.value }] }));

  return (
    <View style={styles.scene}>
      <CelebrationBackground angleSv={angle} />
      <Animated.View
        accessible
        role="img"
        aria-label={PAGES_STRINGS['bv.StoryPage'].quizzesIntro}
        style={[styles.title, titleStyle]}
      >
        <QuizzesIntroSvg width={0.8 * width} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  scene: { flex: 1, overflow: 'hidden' },
  title: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
