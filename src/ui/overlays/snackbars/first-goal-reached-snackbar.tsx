import { COMMON_STRINGS } from '@/texts/common-strings';

import { EmptyReadingRing } from './empty-reading-ring';
import { ProgressiveSnackbar, type SnackbarKindProps } from './progressive-snackbar';

const { title, subtitle } = COMMON_STRINGS.dailyReadingGoal.readingHabit.firstRead;

export const FirstGoalReachedSnackbar = (props: SnackbarKindProps) => (
  <ProgressiveSnackbar {...props} title={title} subtitle={subtitle} leftComponent={<EmptyReadingRing size={40} />} />
);
