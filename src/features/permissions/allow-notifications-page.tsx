import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { AllowNotificationBellIllustration, AllowNotificationsIllustration } from '@/artwork/drawings';
import { getTintHex, hexToRgba } from '@/foundation/color-functions';
import { screenHeight, screenWidth } from '@/foundation/constants';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { navigateToNotificationsConfigPage } from '@/navigation/navigation';
import { useAppDispatch } from '@/store/hooks';
import { switchRemindersOn } from '@/store/notifications/notification-thunks';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { Dialog, DialogTitle } from '@/ui/dialog';
import { useBackHandler } from '@/ui/use-back-handler';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';
import { useSystemQuestion } from '@/ui/use-system-question';

import { obtainNotificationPermission } from './obtain-notification-permission';

const TEXTS = PAGES_STRINGS['bv.AllowNotificationsPage'];
const REASONS = [TEXTS.notification1, TEXTS.notification2, TEXTS.notification3];
const ORANGE = '#FFA600';
const WAVE_HEIGHT = 178;
const IS_LOW_SCREEN = screenHeight < 800;
const LIFT = IS_LOW_SCREEN ? 40 : 0;

/** Gives three reasons to be notified, and then has the system ask. */
export function AllowNotificationsPage() {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const dispatch = useAppDispatch();
  const { closePage } = useClosePage();
  const ask = useSystemQuestion();
  useBackHandler(closePage, [closePage]);
  useEffect(() => Analytics.logEvent(Events.configuration.allowNotificationPage, {}, ['amplitude']), []);

  const goOn = () =>
    ask(obtainNotificationPermission, (answer) => {
      if (answer === 'had-it') {
        void navigateToNotificationsConfigPage({ onPageClose: closePage }).catch(() => undefined);
        return;
      }
      if (answer === 'granted') void dispatch(switchRemindersOn());
      // An iPhone has no other way out, and asks only once.
      if (answer !== 'refused' || Platform.OS === 'ios') closePage();
    });

  const wash = getTintHex({ ogColor: ORANGE, opacity: 0.7, colorScheme });
  return (
    <Dialog style={styles.page}>
      <LinearGradient colors={[wash, hexToRgba(wash, 0)]} locations={[0, 0.5]} style={styles.wash} />
      <ScrollView
        tabIndex={0} // or a keyboard couldn't scroll it
        alwaysBounceVertical={false}
        contentContainerStyle={styles.content}
      >
        <View style={styles.picture}>
          <AllowNotificationsIllustration
            width={screenWidth}
            height={WAVE_HEIGHT}
            preserveAspectRatio="none"
            fill1={getTintHex({ ogColor: ORANGE, opacity: 0.6, colorScheme })}
            fill2={wash}
          />
          <View style={styles.bell}>
            <AllowNotificationBellIllustration />
          </View>
        </View>
        <View style={styles.texts}>
          <DialogTitle type="heading-40-regular" style={styles.title}>
            <CorvaneText type="heading-40-regular" style={styles.titleStart}>
              {TEXTS.titleStart}
            </CorvaneText>
            {'\n'}
            {TEXTS.titleEnd}
          </DialogTitle>
          <CorvaneText type="subtext-14-regular" style={styles.subtitle}>
            {TEXTS.subtitle}
          </CorvaneText>
          {REASONS.map((reason, index) => (
            <View key={reason} style={styles.reason}>
              <CorvaneText type="heading-40-regular" style={styles.number}>
                {index + 1}
              </CorvaneText>
              <CorvaneText type="heading-20-regular" style={styles.reasonText}>
                {reason}
              </CorvaneText>
            </View>
          ))}
        </View>
      </ScrollView>
      <View style={styles.footer}>
        <PrimaryButton text={ACTIONS_STRINGS.continue} colorScheme={colorScheme} onPress={goOn} />
      </View>
    </Dialog>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, { bottom }: EdgeInsets) => {
  const { surfaces, text } = commonColor[colorScheme];
  const inSize = (size: number) => ({ fontSize: scaleToFontSettings(size), lineHeight: scaleToFontSettings(size) });
  return StyleSheet.create({
    page: { flex: 1, backgroundColor: surfaces.background },
    wash: { position: 'absolute', top: WAVE_HEIGHT - LIFT, left: 0, right: 0, bottom: 0 },
    content: { paddingBottom: spacing.m },
    picture: { marginTop: -LIFT },
    bell: { position: 'absolute', top: 40, alignSelf: 'center' },
    texts: { paddingHorizontal: spacing.xl },
    title: { color: text.primary, ...inSize(IS_LOW_SCREEN ? 42 : 46) },
    titleStart: { color: ORANGE, ...inSize(IS_LOW_SCREEN ? 54 : 64) },
    subtitle: { marginVertical: spacing.s, color: text.secondary },
    reason: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.m,
      marginTop: IS_LOW_SCREEN ? spacing.xs : spacing.l,
    },
    number: { minWidth: 40, textAlign: 'center', color: text.disabled, ...inSize(64) },
    reasonText: { flex: 1, color: text.primary },
    footer: { alignItems: 'center', paddingTop: spacing.s, paddingBottom: getPageBottomPadding(bottom) },
  });
};
