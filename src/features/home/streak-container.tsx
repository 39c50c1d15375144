import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { DisabledStreakIllustration, DoneStreakIllustration, FreezeStreakIllustration } from '@/artwork/drawings';
import { prefetchOldUsersProgressiveOnboardingImages } from '@/foundation/remote-images';
import { navigateToOldUsersProgressiveOnboardingPage } from '@/navigation/navigation';
import { fetchUserProgress } from '@/store/profile/fetch-user-progress';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateOnboardingTooltip } from '@/store/profile/profile-map-thunks';
import { selectCurrentUserStreaks, selectOnboardingTooltips } from '@/store/profile/profile-selectors';
import { HOME_TEXTS } from '@/texts/pages/home';
import { commonColor } from '@/theme/common-color';
import { CorvaneText } from '@/ui/corvane-text';
import { useRootTabsContext } from '@/ui/root-tabs/root-tabs-context';
import { useStyles } from '@/ui/use-styles';

import { HeaderCounter } from './header-counter';

/** The days in a row, and whether today's goal is reached. */
export function StreakContainer() {
  const { colorScheme } = useStyles();
  const dispatch = useAppDispatch();
  const { topSheetRef } = useRootTabsContext();
  const { currentStreak, freezeOpportunityDays, goalReachedToday } = useAppSelector(selectCurrentUserStreaks);
  const { streakProgressiveOnboarding } = useAppSelector(selectOnboardingTooltips);
  const Flame = FLAMES[getFlameState(freezeOpportunityDays, goalReachedToday)];

  useFocusEffect(useCallback(() => void dispatch(fetchUserProgress()), [dispatch]));

  async function openStreak() {
    if (streakProgressiveOnboarding !== false) {
      prefetchOldUsersProgressiveOnboardingImages();
      await navigateToOldUsersProgressiveOnboardingPage().catch(() => {});
      void dispatch(updateOnboardingTooltip({ key: 'streak_progressive_onboarding', value: false }));
    }
    topSheetRef.current?.show({ content: 'progress' });
  }

  return (
    <HeaderCounter
      icon={<Flame width={24} height={24} />}
      accessibilityLabel={HOME_TEXTS.streakCounter(currentStreak)}
      onPress={() => void openStreak()}
    >
      <CorvaneText type="body-16-semi-bold" style={{ color: commonColor[colorScheme].text.secondary }}>
        {currentStreak}
      </CorvaneText>
    </HeaderCounter>
  );
}

const FLAMES = {
  freeze: FreezeStreakIllustration,
  done: DoneStreakIllustration,
  disabled: DisabledStreakIllustration,
};

function getFlameState(freezeOpportunityDays: number, isGoalReachedToday?: boolean) {
  if (freezeOpportunityDays > 0) return 'freeze';
  return isGoalReachedToday ? 'done' : 'disabled';
}
