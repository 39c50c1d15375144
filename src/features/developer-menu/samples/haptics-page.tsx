import { AppVibrations, type HapticType, triggerHaptic } from '@/foundation/device/app-vibrations';
import { PAGES_STRINGS } from '@/texts/pages-strings';

import { ButtonColumn } from '../kit/button-column';
import { DeveloperPage } from '../kit/developer-page';

const HAPTICS: HapticType[] = [
  'selection',
  'impactLight',
  'impactMedium',
  'impactHeavy',
  'rigid',
  'soft',
  'notificationSuccess',
  'notificationWarning',
  'notificationError',
  'clockTick',
  'contextClick',
  'keyboardPress',
  'keyboardRelease',
  'longPress',
  'textHandleMove',
  'virtualKey',
  'virtualKeyRelease',
  'effectClick',
  'effectDoubleClick',
  'effectHeavyClick',
  'effectTick',
];

export const DeveloperMenuHapticsPage = () => (
  <DeveloperPage pageName="bv.DeveloperMenuHapticsPage" title={PAGES_STRINGS['bv.DeveloperMenuPage'].haptics}>
    <ButtonColumn
      gap={32}
      buttons={[
        ['(custom) Victory Haptics', AppVibrations.triggerVictoryPattern],
        ['(custom) Success haptics', AppVibrations.triggerSuccessPattern],
        ['(custom) Failure haptics', AppVibrations.triggerFailurePattern],
        ...HAPTICS.map((type) => [`${type} haptics`, () => void triggerHaptic(type)] as const),
      ]}
    />
  </DeveloperPage>
);
