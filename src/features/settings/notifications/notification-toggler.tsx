import { Analytics, Events } from '@/foundation/reports/analytics';

import { SectionSeparator } from '../separator';
import { ToggleRow } from '../toggle-setting';
import { DailyNotificationHour } from './daily-notification-hour';
import { useSavedSetting } from './use-saved-setting';

type NotificationTogglerProps = {
  type: 'daily' | 'streak-and-reading-habit';
  title: string;
  subtitle: string;
  storedValue: boolean;
  /** Tells whether the phone lets notifications through, after asking if need be. */
  obtainPermission: () => Promise<boolean>;
  save: (value: boolean, onFailure: () => void) => Promise<void>;
};

/** One kind of notifications. The daily ones come at an hour of one's own. */
export function NotificationToggler({
  type,
  title,
  subtitle,
  storedValue,
  obtainPermission,
  save,
}: NotificationTogglerProps) {
  const { value: isOn, change } = useSavedSetting(storedValue);

  const toggle = () =>
    change(!isOn, async (onFailure) => {
      if (!(await obtainPermission())) return;
      Analytics.logEvent(Events.configuration.changeNotifications, { switch: !isOn, type }, ['amplitude']);
      await save(!isOn, onFailure);
    });

  return (
    <>
      <ToggleRow title={title} description={subtitle} isOn={isOn} onToggle={() => void toggle()} />
      {type === 'daily' && <DailyNotificationHour isEnabled={isOn} />}
      <SectionSeparator />
    </>
  );
}
