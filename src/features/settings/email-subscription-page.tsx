/*
 * Shows two mail switches, each of which saves its own value as soon as it changes. A switch gets
 * the stored value only as its starting point, so a refused save has to reset it on purpose: the
 * failure callback raises a counter that serves as the key, and React mounts the switch afresh.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { overlayController } from '@/foundation/controller-slots';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateUserPreferences } from '@/store/profile/account-thunks';
import { selectCurrentUserProperties } from '@/store/profile/profile-selectors';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { spacing } from '@/theme/spacing';

import { SectionSeparator } from './separator';
import { SettingsScreen } from './settings-screen';
import { ToggleSetting } from './toggle-setting';

const TEXTS = PAGES_STRINGS['bv.EmailSubscriptionPage'];

/** Which mails the product sends. */
export const EmailSubscriptionPage = () => (
  <SettingsScreen pageName="bv.EmailSubscriptionPage" title={TEXTS.title} contentStyle={styles.content}>
    <MailSetting mail="daily" loggedName="daily" />
    <SectionSeparator />
    <MailSetting mail="product" loggedName="weekly" />
  </SettingsScreen>
);

const selectMailSettings = selectCurrentUserProperties(['id', 'emailSubscribed']);

function MailSetting({ mail, loggedName }: { mail: 'daily' | 'product'; loggedName: string }) {
  const dispatch = useAppDispatch();
  const { id = -1, emailSubscribed } = useAppSelector(selectMailSettings);
  // Counts the saves of this one switch. It is a ref because the failure callback must see the
  // newest number, not the one of its own render.
  const saves = useRef(0);
  const [refusals, setRefusals] = useState(0);

  function save(isOn: boolean) {
    const changed = [`${loggedName}-${isOn ? 'on' : 'off'}`];
    Analytics.logEvent(Events.configuration.changeMailingFrequency, { changed }, ['amplitude']);
    const number = ++saves.current;
    const onFailure = () => {
      overlayController?.showToast({ type: 'error-toast', errorText: COMMON_STRINGS.somethingWentWrong });
      // Only the latest save may reset the switch. If save 1 is refused after save 2 has begun,
      // `number` is 1 and `saves.current` is 2, so the newer choice stays; the toast shows either
      // way.
      if (number === saves.current) setRefusals((count) => count + 1);
    };
    // Sends just the mail that changed, so it can't carry an outdated value of the other switch.
    void dispatch(updateUserPreferences({ id, emailSubscribed: { [mail]: isOn } }, onFailure));
  }

  return (
    <ToggleSetting
      key={refusals} // starts anew from what is stored
      {...TEXTS[mail]}
      initialValue={emailSubscribed?.[mail] ?? false}
      onValueChange={save}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: spacing.xxl, paddingHorizontal: spacing.l, paddingBottom: spacing.xxxxl },
});
