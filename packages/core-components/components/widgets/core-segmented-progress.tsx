import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useStyles } from '../../hooks/use-styles';

export const PROGRESS_ROW_WIDTH = 382;
export const PROGRESS_ROW_HEIGHT = 8;
export const SEGMENT_GAP = 4;
export const ACTIVE_COLOR = '#0061AC';
export const INACTIVE_COLOR = '#DBDBDB';

type CoreSegmentedProgressProps = { currentStep: number; totalSteps: number };

/** How many steps are done. */
export const CoreSegmentedProgress = memo(function CoreSegmentedProgress({
  currentStep,
  totalSteps,
}: CoreSegmentedProgressProps) {
  const { styles } = useStyles(createCoreSegmentedProgressStyles);
  if (totalSteps <= 0) return null;
  return (
    <View
      role="progressbar"
      accessible
      aria-label="Progress"
      aria-valuemin={0}
      aria-valuemax={totalSteps}
      aria-valuenow={currentStep}
      style={styles.container}
    >
      {Array.from({ length: totalSteps }, (_, index) => (
        <View
          key={index}
          style={[styles.segment, index < currentStep ? styles.segmentActive : styles.segmentInactive]}
        />
      ))}
    </View>
  );
});
CoreSegmentedProgress.displayName = 'CoreSegmentedProgress';

export const createCoreSegmentedProgressStyles = () =>
  StyleSheet.create({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SEGMENT_GAP,
      width: PROGRESS_ROW_WIDTH,
      height: PROGRESS_ROW_HEIGHT,
    },
    segment: { flex: 1, height: PROGRESS_ROW_HEIGHT, borderRadius: PROGRESS_ROW_HEIGHT / 2, overflow: 'hidden' },
    segmentActive: { backgroundColor: ACTIVE_COLOR },
    segmentInactive: { backgroundColor: INACTIVE_COLOR },
  });
