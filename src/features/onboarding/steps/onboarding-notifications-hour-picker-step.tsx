import { useEffect } from 'react';

import { HourPickerSvg } from '@/artwork/drawings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { CorvanePromptBubble } from '@/ui/onboarding/corvane-prompt-bubble';
import {
  ONBOARDING_BACKGROUND_COLORS,
  ONBOARDING_INITIAL_NOTIFICATIONS_HOUR_INDEX,
} from '@/ui/onboarding/hour-picker/hour-picker-constants';
import { NotificationsHourPicker } from '@/ui/onboarding/hour-picker/notifications-hour-picker';

import { useOnboardingStepHelpers } from '../state/onboarding-context';

type OnboardingNotificationsHourPickerStepProps = {
  initialSelectedIndex: number | null;
  setSelectedIndex: (index: number) => void;
};

const { title, subtitle } = PAGES_STRINGS['bv.SetupWithLikesPage'].notificationsHourPicker;

/** Asks for the hour of the daily reminder, on a page in the colour of that hour. */
export function OnboardingNotificationsHourPickerStep({
  initialSelectedIndex,
  setSelectedIndex,
}: OnboardingNotificationsHourPickerStepProps) {
  const { backgroundAnimatedStyle, updateBackgroundAnimation } = useOnboardingStepHelpers();
  useEffect(() => () => updateBackgroundAnimation({ reset: true }), [updateBackgroundAnimation]);
  return (
    <NotificationsHourPicker
      selectedHourIndex={initialSelectedIndex}
      setSelectedIndex={setSelectedIndex}
      vibratesWhileDragging
      backgroundAnimatedStyle={backgroundAnimatedStyle}
      updateBackgroundAnimatedColor={updateBackgroundAnimation}
      firstColor={ONBOARDING_BACKGROUND_COLORS[initialSelectedIndex ?? ONBOARDING_INITIAL_NOTIFICATIONS_HOUR_INDEX]}
    >
      <CorvanePromptBubble title={title} subtitle={subtitle} icon={<HourPickerSvg />} />
    </NotificationsHourPicker>
  );
}
