import { MascotHourPickerSvg } from '@/artwork/drawings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { CorvanePromptBubble } from '@/ui/onboarding/corvane-prompt-bubble';
import { NotificationsHourPicker } from '@/ui/onboarding/hour-picker/notifications-hour-picker';

import { useSetupMascotContext } from './setup-mascot-context';

const { title, subtitle } = PAGES_STRINGS['bv.SetupWithLikesPage'].notificationsHourPicker;

export function NotificationsHourPickerScene() {
  const setup = useSetupMascotContext();
  return (
    <NotificationsHourPicker
      selectedHourIndex={setup.selectedHourIndex}
      setSelectedIndex={setup.setSelectedHourIndex}
      backgroundAnimatedStyle={setup.backgroundAnimatedStyle}
      updateBackgroundAnimatedColor={setup.updateBackgroundAnimatedColor}
    >
      <CorvanePromptBubble icon={<MascotHourPickerSvg />} title={title} subtitle={subtitle} />
    </NotificationsHourPicker>
  );
}
