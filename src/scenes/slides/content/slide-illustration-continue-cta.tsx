import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { spacing } from '@/theme/spacing';
import { RiveStateName } from '@/ui/rive/rive-constants';

import { useSlidesSceneContext } from '../slides-scene-context';
import { ContinueButton } from './continue-button';
import { DeepDiveButton } from './deep-dive-button';
import { PauseButton } from './pause-button';
import { useCountdown } from './use-countdown';

type SlideIllustrationContinueCtaProps = {
  hasDeepDive: boolean;
  isDeepDiveOpen: boolean;
  /** In degrees. */
  deepDiveRotation: SharedValue<number>;
  /** An auto-advance ends with `onPress` unless it is stopped before. */
  autoAdvanceState: 'auto-advance' | 'stop';
  /** Nothing can be pressed while the slide's animation plays its end. */
  riveStateName?: string;
  onPress: () => void;
  onDeepDivePress: () => void;
  onStopAutoAdvance: () => void;
};

/** The way on, between the deep dive, where there is one, and the stop of a countdown, while one runs. */
export function SlideIllustrationContinueCta(props: SlideIllustrationContinueCtaProps) {
  const { hasDeepDive, autoAdvanceState, riveStateName, onPress } = props;
  const isExiting = riveStateName === RiveStateName.EXIT_ANIMATION;
  const { countdownDelay: delay } = useSlidesSceneContext().pace;
  const isRunning = autoAdvanceState === 'auto-advance' && !isExiting;
  const count = useCountdown({ isRunning, delay, onEnd: onPress });
  const isCounting = count !== undefined;
  const deepDiveProgress = useProgress(hasDeepDive, 300);
  const pauseButtonProgress = useProgress(isCounting, 200);
  const marginStyle = useAnimatedStyle(() => ({
    marginLeft: deepDiveProgress.value * spacing.xs,
    marginRight: pauseButtonProgress.value * spacing.xs,
  }));

  return (
    <View style={styles.row}>
      {hasDeepDive && (
        <DeepDiveButton
          isOpen={props.isDeepDiveOpen}
          progress={deepDiveProgress}
          rotation={props.deepDiveRotation}
          disabled={isExiting}
          onPress={props.onDeepDivePress}
        />
      )}
      <Animated.View style={[styles.continue, marginStyle]}>
        <ContinueButton count={count} isExiting={isExiting} onPress={onPress} />
      </Animated.View>
      <PauseButton
        isCounting={isCounting}
        progress={pauseButtonProgress}
        disabled={isExiting}
        onPress={props.onStopAutoAdvance}
      />
    </View>
  );
}

function useProgress(isOn: boolean, duration: number) {
  const progress = useSharedValue(isOn ? 1 : 0);
  useEffect(() => {
    progress.set(withTiming(isOn ? 1 : 0, { duration }));
  }, [isOn, duration, progress]);
  return progress;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: spacing.xxs,
  },
  continue: { flex: 1 },
});
