import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FlameStreakSvg } from '@/artwork/drawings';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { useStyles } from '@/ui/use-styles';

import { FloatingCelebrationSnackbar, type FloatingCelebrationSnackbarProps } from './floating-celebration-snackbar';

type GoalReachedSnackbarProps = Pick<
  FloatingCelebrationSnackbarProps,
  'onTimeout' | 'onSingleTap' | 'showViewLabel'
> & { goal?: number };

/** Celebrates the streak's day with which it appeared. */
export function GoalReachedSnackbar({ goal, ...props }: GoalReachedSnackbarProps) {
  const { styles } = useStyles(createStyleSheet);
  const [title] = useState(() => COMMON_STRINGS.snackbar.goalReached(goal));
  return (
    <FloatingCelebrationSnackbar
      {...props}
      contentTitle={title}
      contentSubtitle={COMMON_STRINGS.dailyGoalReached}
      illustrationComponent={
        <View style={styles.circle}>
          <FlameStreakSvg width={36} height={36} />
        </View>
      }
    />
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    circle: {
      width: 60,
      height: 60,
      borderRadius: 60,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: commonColor[colorScheme].text.primary,
    },
  });
