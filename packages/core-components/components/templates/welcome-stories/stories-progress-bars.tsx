import { memo, type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { useStyles } from '../../../hooks/use-styles';
import { spacing } from '../../../tokens/spacing';
import { StoriesProgressBarItem, type StoriesProgressBarItemHandle } from './stories-progress-bar-item';

export type StoriesProgressBarsHandle = {
  start: (index: number) => void;
  pause: () => void;
  resume: () => void;
};

type StoriesProgressBarsProps = {
  ref?: Ref<StoriesProgressBarsHandle>;
  numberOfItems: number;
  currIndexSv: SharedValue<number>;
  /** The bar of this slide is full. By now another slide may be the current one. */
  moveToNextWorklet: (fullIndex: number) => void;
  duration?: number;
};

/** A bar for each slide. They keep the time. */
export const StoriesProgressBars = memo(function StoriesProgressBars({
  ref,
  numberOfItems,
  currIndexSv,
  moveToNextWorklet,
  duration,
}: StoriesProgressBarsProps) {
  const { styles } = useStyles(createStoriesProgressBarsStyles);
  const bars = useRef<(StoriesProgressBarItemHandle | null)[]>([]);

  useImperativeHandle(ref, () => {
    const finish = (index: number) => () => moveToNextWorklet(index);
    return {
      start(index) {
        bars.current[index]?.startProgress(finish(index));
        bars.current.forEach((bar, other) => other !== index && bar?.cancelProgress());
      },
      pause: () => bars.current[currIndexSv.get()]?.cancelProgress(),
      resume() {
        const index = currIndexSv.get();
        bars.current[index]?.resumeProgress(finish(index));
      },
    };
  }, [currIndexSv, moveToNextWorklet]);

  return (
    <View style={styles.row}>
      {Array.from({ length: numberOfItems }, (_, index) => (
        <StoriesProgressBarItem
          key={index}
          ref={(bar) => {
            bars.current[index] = bar;
          }}
          currIndexSv={currIndexSv}
          index={index}
          duration={duration}
        />
      ))}
    </View>
  );
});
StoriesProgressBars.displayName = 'StoriesProgressBars';

export const createStoriesProgressBarsStyles = () =>
  StyleSheet.create({
    row: { width: '100%', flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing['spacing-24'] },
  });
