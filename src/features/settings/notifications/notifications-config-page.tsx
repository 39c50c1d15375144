/*
 * Lists the notification switches and a button that opens the phone's settings, with one
 * permission state behind all the switches. The permission is read on mount and again at app state
 * changes. A switch calls `obtainPermission` before it saves: this answers at once when the
 * permission is known, and otherwise asks the system. `settle` then updates the state, answers
 * everyone who waits and, after a refusal, may open a page that explains the way.
 */
import { addAppStateListener } from '@corvane/platform/app-state';
import { openAppSettings } from '@corvane/platform/open-address';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { NotificationService } from '@/api/notification-service';
import { CaretRightSvg } from '@/artwork/drawings';
import { ACTIVE_OPACITY } from '@/foundation/constants';
import { isOverAndroid13 } from '@/foundation/device/device';
import { navigateToDevicePermissionsPage } from '@/navigation/navigation';
import { useNotificationsSettings } from '@/store/notifications/use-notifications-settings';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';
import { useSystemQuestion } from '@/ui/use-system-question';

import { SettingsScreen } from '../settings-screen';
import { NotificationToggler } from './notification-toggler';

/** What somebody is notified of, and at what hour. Without the phone's permission every switch is off. */
export function NotificationsConfigPage() {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { notificationSettings } = useNotificationsSettings();
  const { isAllowed, obtainPermission } = useNotificationPermission();
  // The permission masks the stored value without changing it: a stored true shows as off while
  // the permission is missing, and as on again once it is there, with no save in between.
  return (
    <SettingsScreen
      pageName="bv.NotificationsConfigPage"
      title={PAGES_STRINGS['bv.NotificationsConfigPage'].title}
      contentStyle={styles.content}
    >
      {notificationSettings.map(({ initialValue, onChange, ...setting }) => (
        <NotificationToggler
          key={setting.type}
          {...setting}
          storedValue={isAllowed && initialValue}
          obtainPermission={obtainPermission}
          save={onChange}
        />
      ))}
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={ACTIVE_OPACITY}
        onPress={() => void openAppSettings()}
        style={styles.deviceSettings}
      >
        <CorvaneText type="heading-20-semi-bold" style={styles.deviceSettingsText}>
          {ACTIONS_STRINGS.openSettings}
        </CorvaneText>
        <CaretRightSvg width={20} height={20} fill={commonColor[colorScheme].text.primary} />
      </TouchableOpacity>
    </SettingsScreen>
  );
}

/** Follows the phone's settings, which the reader may visit meanwhile. */
function useNotificationPermission() {
  // False until the first reading arrives, so the switches start off rather than show something
  // the phone may not allow.
  const [isAllowed, setIsAllowed] = useState(false);
  const ask = useSystemQuestion();
  // The resolvers of the promises still open. A ref lets `settle` find them all, whichever render
  // they were added in.
  const waiting = useRef<((isGranted: boolean) => void)[]>([]);

  // What `addAppStateListener` returns is passed on as the effect's clean-up, so the listening
  // ends with the page.
  useEffect(() => {
    const read = () => void NotificationService.areNotificationsEnabled().then(setIsAllowed);
    read();
    return addAppStateListener(read);
  }, []);

  async function settle(isGranted: boolean) {
    setIsAllowed(isGranted);
    // `splice(0)` empties the list while taking it, so each promise is answered once and the next
    // question starts with nobody waiting. This comes before the explaining page, so no switch has
    // to wait for that page to open.
    waiting.current.splice(0).forEach((answer) => answer(isGranted));
    // Newer systems ask only once, so a page explains the way.
    if (isGranted || !isOverAndroid13() || (await NotificationService.areNotificationsEnabled())) return;
    // A page that fails to open is passed over, since the switches already have their answer.
    await navigateToDevicePermissionsPage({ props: { type: 'notifications' } }).catch(() => undefined);
  }

  /** The system is asked one question at a time: whoever comes meanwhile gets the same answer. */
  const obtainPermission = () =>
    isAllowed
      ? Promise.resolve(true)
      : new Promise<boolean>((resolve) => {
          // Joins the list before asking, so that a press during an open question is answered by
          // the `settle` of that question. If no answer ever comes, the promise stays open.
          waiting.current.push(resolve);
          // An undefined result counts as a refusal through the default of `isGranted`.
          ask(
            () => NotificationService.requestPermissions({ location: 'notifications-config-page' }),
            (isGranted = false) => void settle(isGranted),
          );
        });

  return { isAllowed, obtainPermission };
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    content: { paddingTop: spacing.xxl, paddingHorizontal: spacing.l, paddingBottom: 50 },
    deviceSettings: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.m },
    deviceSettingsText: { flexShrink: 1, color: commonColor[colorScheme].text.primary },
  });
