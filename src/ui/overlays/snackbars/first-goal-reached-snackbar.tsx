import { COMMON_STRINGS } from '@/texts/common-strings';
import { ReadCircularProgress } from '@/ui/progress/read-circular-progress';

import { ProgressiveSnackbar, type SnackbarKindProps } from './progressive-snackbar';

const { title, subtitle } = COMMON_STRINGS.dailyReadingGoal.readingHabit.firstRead;

export const FirstGoalReachedSnackbar = (props: SnackbarKindProps) => (
  <ProgressiveSnackbar
    {...props}
    title={title}
    subtitle={subtitle}
    leftComponent={<ReadCircularProgress size={40} delay={750} />}
  />
);
