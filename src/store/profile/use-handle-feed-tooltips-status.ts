import { useAppSelector } from '../hooks';
import { selectOnboardingTooltips } from './profile-selectors';

export const useHandleFeedTooltipsStatus = () => ({
  isStreakCalendarTooltipVisible: useAppSelector(selectOnboardingTooltips).streakCalendarTooltip === true,
});
