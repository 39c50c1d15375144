import { PAGES_STRINGS } from '@/texts/pages-strings';
import { NotificationsHourPicker } from '@/ui/onboarding/hour-picker/notifications-hour-picker';
import { OnboardingTitle } from '@/ui/onboarding/onboarding-title';

import { useSetupWebFunnelContext } from './setup-web-funnel-context';

const { title } = PAGES_STRINGS['bv.SetupWithLikesPage'].notificationsHourPicker;

export function NotificationsHourPickerScene() {
  const setup = useSetupWebFunnelContext();
  return (
    <NotificationsHourPicker
      selectedHourIndex={setup.selectedHourIndex}
      setSelectedIndex={setup.setSelectedHourIndex}
      backgroundAnimatedStyle={setup.backgroundAnimatedStyle}
      updateBackgroundAnimatedColor={setup.updateBackgroundAnimatedColor}
    >
      <OnboardingTitle title={title} />
    </NotificationsHourPicker>
  );
}
