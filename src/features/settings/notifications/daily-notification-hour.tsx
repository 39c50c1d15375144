/*
 * Shows the hour of the daily notification in a sentence and on a button that opens the hour
 * picker. The stored hour passes through `useSavedSetting` to both labels. The picker starts from
 * the shown hour and gives the chosen one to `save`, which hands it back to `useSavedSetting`
 * together with the thunk that stores it.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { ACTIVE_OPACITY } from '@/foundation/constants';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { navigateToHourPickerDrawer } from '@/navigation/navigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateNotificationsTime } from '@/store/notifications/notification-thunks';
import { selectProfileProperty } from '@/store/profile/profile-selectors';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { getHourLabel } from './hour-labels';
import { useSavedSetting } from './use-saved-setting';

const DEFAULT_HOUR = 9;
const { start, end } = PAGES_STRINGS['bv.NotificationsConfigPage'].timeDaily.description;

/**
 * `isEnabled` only blocks and dims the button; the sentence goes on showing the hour.
 */
export function DailyNotificationHour({ isEnabled }: { isEnabled: boolean }) {
  const { styles } = useStyles(createStyleSheet);
  const dispatch = useAppDispatch();
  // The default fills in for a missing hour only. A stored 0, midnight, is kept, which `||` would
  // have turned into 9.
  const storedHour = useAppSelector(selectProfileProperty('notificationsTime')) ?? DEFAULT_HOUR;
  const { value: shownHour, change } = useSavedSetting(storedHour);
  const label = getHourLabel(shownHour);

  function save(hour: number) {
    // Nobody waits for the save here; a failure comes back through `onFailure`, which `change`
    // supplies and the thunk receives.
    void change(hour, (onFailure) => dispatch(updateNotificationsTime({ hour, onFailure })));
    // Logged when the hour is chosen, without waiting for the save to succeed.
    Analytics.logEvent(Events.configuration.changeNotificationsTime, { hour }, ['amplitude']);
  }

  // The catch on the button's navigation keeps a drawer that fails to open from raising an
  // unhandled rejection; the hour then stays as it was.
  return (
    <View style={styles.row}>
      <CorvaneText type="body-16-regular" style={styles.sentence}>
        {start}
        <CorvaneText type="body-16-semi-bold"> {label} </CorvaneText>
        {end}
      </CorvaneText>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${start} ${label}`}
        activeOpacity={ACTIVE_OPACITY}
        disabled={!isEnabled}
        onPress={() =>
          void navigateToHourPickerDrawer({ props: { initialHour: shownHour, onSavePress: save } }).catch(() => {})
        }
        style={[styles.button, !isEnabled && styles.disabled]}
      >
        <CorvaneText type="subtext-14-semi-bold" style={styles.hour}>
          {label}
        </CorvaneText>
      </TouchableOpacity>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, marginTop: spacing.m },
    sentence: { flex: 1, color: text.primary },
    button: {
      minHeight: 44,
      paddingHorizontal: spacing.m,
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: 10,
      borderColor: text.primary,
    },
    disabled: { opacity: 0.4 },
    hour: { fontSize: scaleToFontSettings(15), color: text.primary },
  });
};
