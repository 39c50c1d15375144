import { memo, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { whenFinished } from '../../../animation/when-finished';
import { type StyleContext, useStyles } from '../../../hooks/use-styles';
import { spacing } from '../../../tokens/spacing';
import { hexToRgba } from '../../../utilities/colors';

export type StoriesProgressBarItemHandle = {
  /** From empty. */
  startProgress: (onEnd: () => void) => void;
  /** From where it stands, in the time that is left. */
  resumeProgress: (onEnd: () => void) => void;
  cancelProgress: () => void;
};

type StoriesProgressBarItemProps = {
  ref?: Ref<StoriesProgressBarItemHandle>;
  currIndexSv: SharedValue<number>;
  index: number;
  /** Milliseconds. */
  duration?: number;
};

/** Fills while its slide is the current one; before that it is empty, and full afterwards. */
export const StoriesProgressBarItem = memo(function StoriesProgressBarItem({
  ref,
  currIndexSv,
  index,
  duration = 5000,
}: StoriesProgressBarItemProps) {
  const { styles } = useStyles(createStoriesProgressBarItemStyles);
  const progress = useSharedValue(0);

  useImperativeHandle(ref, () => {
    const fill = (time: number, onEnd: () => void) =>
      progress.set(withTiming(100, { duration: time, easing: Easing.linear }, whenFinished(onEnd)));
    return {
      startProgress(onEnd) {
        progress.set(0);
        fill(duration, onEnd);
      },
      resumeProgress: (onEnd) => fill(duration * (1 - progress.get() / 100), onEnd),
      cancelProgress: () => cancelAnimation(progress),
    };
  }, [duration, progress]);

  const fillStyle = useAnimatedStyle(() => {
    const current = currIndexSv.get();
    return { width: `${current === index ? progress.get() : current > index ? 100 : 0}%` };
  });
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.fill, fillStyle]} />
    </View>
  );
});
StoriesProgressBarItem.displayName = 'StoriesProgressBarItem';

export const createStoriesProgressBarItemStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    track: {
      flex: 1,
      height: 4,
      marginHorizontal: spacing['spacing-2'],
      borderRadius: 2,
      backgroundColor: hexToRgba(colors.text.inverted, 0.25), // the page's own tones hardly differ from the fill
      overflow: 'hidden',
    },
    fill: { height: '100%', backgroundColor: colors.text.inverted },
  });
