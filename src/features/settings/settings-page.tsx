import { openAddress } from '@corvane/platform/open-address';
import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { DrawingProps } from '@/artwork/create-drawing';
import {
  ArticleSvg,
  BellSvg,
  ConfigureSvg,
  ImageSvg,
  LockSvg,
  MailSvg,
  PersonDeleteSvg,
  PersonSvg,
  PhoneSvg,
  PrivacySvg,
  SignOutSvg,
  StarSvg,
  UnlockSvg,
} from '@/artwork/drawings';
import { APP_KEYS } from '@/foundation/build/app-keys';
import { APP_ENV } from '@/foundation/build/environment';
import { getCurrentVersion, getDisplayBuildNumber, getStoreUrl, needUpdate } from '@/foundation/build/installed-build';
import { rateApp } from '@/foundation/device/device-prompts';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { openLinkInAppBrowser } from '@/foundation/use-open-link-in-browser';
import {
  navigateToAppIconPage,
  navigateToChangePasswordInAppPage,
  navigateToDeleteAccountPage,
  navigateToDeveloperMenuPage,
  navigateToEmailSubscriptionPage,
  navigateToNotificationsConfigPage,
  navigateToPersonalInfoPage,
  navigateToPreferencesPage,
  onLogout,
} from '@/navigation/navigation';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUserType } from '@/store/profile/profile-selectors';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { SettingsOption } from '@/ui/templates/settings-option';
import { useStyles } from '@/ui/use-styles';

import { SettingsScreen } from './settings-screen';

const TEXTS = PAGES_STRINGS['bv.SettingsPage'];
const { sections, developerSection, contentSection, accountSection, supportSection, legalSection } = TEXTS;

type Row = {
  title: string;
  icon: ComponentType<DrawingProps>;
  /** Under which a tap is counted. */
  element?: string;
} & ({ openPage: () => Promise<void> } | { onPress: () => void });

type Section = { title?: string; rows: Row[] };

const DEVELOPER_SECTION: Section = {
  title: sections.developer,
  rows: [{ title: developerSection.developerMenu, icon: UnlockSvg, openPage: navigateToDeveloperMenuPage }],
};

const SECTIONS: Section[] = [
  {
    title: sections.content,
    rows: [
      {
        title: contentSection.notifications,
        icon: BellSvg,
        element: 'notifications',
        openPage: navigateToNotificationsConfigPage,
      },
      {
        title: contentSection.emailSubscription,
        icon: MailSvg,
        element: 'email-sub',
        openPage: navigateToEmailSubscriptionPage,
      },
    ],
  },
  {
    title: sections.account,
    rows: [
      {
        title: accountSection.personalInformation,
        icon: PersonSvg,
        element: 'personal-info',
        openPage: navigateToPersonalInfoPage,
      },
      {
        title: accountSection.preferences,
        icon: ConfigureSvg,
        element: 'preferences',
        openPage: navigateToPreferencesPage,
      },
      { title: accountSection.appIcon, icon: ImageSvg, element: 'app-icon', openPage: navigateToAppIconPage },
      {
        title: accountSection.changePassword,
        icon: LockSvg,
        element: 'change-password',
        openPage: navigateToChangePasswordInAppPage,
      },
    ],
  },
  {
    title: sections.support,
    rows: [
      { title: supportSection.rateApp, icon: StarSvg, element: 'rate', onPress: openRating },
      { title: supportSection.contactUs, icon: PhoneSvg, element: 'contact-us', onPress: writeToSupport },
    ],
  },
  {
    title: sections.legal,
    rows: [
      {
        title: legalSection.termsOfService,
        icon: ArticleSvg,
        element: 'terms-of-service',
        onPress: () => void openLinkInAppBrowser(APP_KEYS.TOS_LINK),
      },
      {
        title: legalSection.privacyPolicy,
        icon: PrivacySvg,
        element: 'privacy-policy',
        onPress: () => void openLinkInAppBrowser(APP_KEYS.PRIVACY_LINK),
      },
    ],
  },
  {
    rows: [
      { title: TEXTS.logout, icon: SignOutSvg, element: 'log-out', onPress: signOut },
      { title: TEXTS.deleteAccount, icon: PersonDeleteSvg, onPress: () => void navigateToDeleteAccountPage() },
    ],
  },
];

/** The list that leads to everything around the account. */
export function SettingsPage() {
  const { styles } = useStyles(createStyleSheet);
  const isDeveloper = useAppSelector(selectCurrentUserType) === 'developer';
  return (
    <SettingsScreen pageName="bv.SettingsPage" title={TEXTS.header.title} contentStyle={styles.content}>
      {(isDeveloper ? [DEVELOPER_SECTION, ...SECTIONS] : SECTIONS).map(({ title, rows }) => (
        <View key={title ?? ''}>
          {title && (
            <CorvaneText type="body-16-semi-bold" role="heading" style={styles.sectionTitle}>
              {title}
            </CorvaneText>
          )}
          {rows.map((row) => (
            <SettingsRow key={row.title} row={row} />
          ))}
        </View>
      ))}
      <VersionBlock />
    </SettingsScreen>
  );
}

function SettingsRow({ row }: { row: Row }) {
  const { colorScheme } = useStyles();
  const { title, icon: Icon, element } = row;
  const leadsToPage = 'openPage' in row;

  function press() {
    if (element) logTap(element);
    if (leadsToPage) void row.openPage();
    else row.onPress();
  }

  return (
    <SettingsOption
      title={title}
      icon={<Icon width={20} height={20} fill={commonColor[colorScheme].text.primary} />}
      expandable={leadsToPage}
      onPress={press}
    />
  );
}

const logTap = (element: string) => Analytics.logEvent(Events.consumption.settingsTap, { element }, ['amplitude']);

function openRating() {
  if (APP_ENV === 'main') rateApp(false);
}

function writeToSupport() {
  openOutside(`mailto:${APP_KEYS.SUPPORT_EMAIL}?subject=${encodeURIComponent('Corvane App Feedback')}`);
}

function signOut() {
  Analytics.logEvent(Events.configuration.logout, {}, ['amplitude']);
  onLogout();
}

/** Where nothing is installed that opens the address, nothing happens. */
const openOutside = (address: string) => void openAddress(address).catch(() => undefined);

function VersionBlock() {
  const { styles } = useStyles(createStyleSheet);
  const isUpdateAvailable = useIsUpdateAvailable();

  async function openStore() {
    logTap('update');
    openOutside(await getStoreUrl());
  }

  return (
    <View style={styles.versions}>
      <CorvaneText style={styles.version}>Corvane v{getCurrentVersion()}</CorvaneText>
      <CorvaneText type="subtext-14-semi-bold" style={styles.version}>
        Build {getDisplayBuildNumber()}
      </CorvaneText>
      {isUpdateAvailable && (
        <>
          <CorvaneText type="subtext-14-semi-bold" style={styles.update}>
            {TEXTS.update.description}
          </CorvaneText>
          <PrimaryButton text={TEXTS.update.btnText} onPress={() => void openStore()} />
        </>
      )}
    </View>
  );
}

function useIsUpdateAvailable() {
  const [isAvailable, setIsAvailable] = useState(false);
  useEffect(() => {
    let isOpen = true;
    void needUpdate().then((answer) => isOpen && answer && setIsAvailable(answer.isNeeded));
    return () => {
      isOpen = false;
    };
  }, []);
  return isAvailable;
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    content: { gap: spacing.xl, paddingTop: spacing.l, paddingBottom: spacing.xxxxl },
    sectionTitle: { marginHorizontal: spacing.l, textTransform: 'uppercase', color: text.disabled },
    versions: { alignItems: 'center' },
    version: { color: text.disabled },
    update: { marginVertical: spacing.m, color: text.primary },
  });
};
