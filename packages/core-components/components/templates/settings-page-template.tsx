import { openAddress } from '@corvane/platform/open-address';
import { memo, type ReactNode, useMemo } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { useCoreConfig } from '../../provider/core-context';
import { SETTINGS_STRINGS } from '../../strings/settings-strings';
import { palettes, type ThemeName } from '../../tokens/palettes';
import { spacing } from '../../tokens/spacing';
import { CloseButton } from '../buttons/icon-buttons';
import { NavigationHeader } from '../headers/navigation-header';
import {
  AccountManagementSection,
  type AccountManagementSectionProps,
} from './settings-sections/account-management-section';
import { AppVersionSection, type AppVersionSectionProps } from './settings-sections/app-version-section';
import { LegalSettingsSection, type LegalSettingsSectionProps } from './settings-sections/legal-settings-section';
import { SupportSettingsSection, type SupportSettingsSectionProps } from './settings-sections/support-settings-section';

type SettingsPageTemplateProps = {
  title?: string;
  onClose?: () => void;
  developerMenuSection?: ReactNode;
  customSections?: ReactNode;
  /** Each of these shows its section. Links and addresses that it lacks come from the configuration. */
  supportSection?: SupportSettingsSectionProps | null;
  legalSection?: LegalSettingsSectionProps | null;
  accountSection?: AccountManagementSectionProps | null;
  versionSection?: AppVersionSectionProps | null;
  theme?: ThemeName;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** A whole settings page. */
export const SettingsPageTemplate = memo(function SettingsPageTemplate({
  title = SETTINGS_STRINGS.TITLE,
  onClose,
  developerMenuSection,
  customSections,
  supportSection,
  legalSection,
  accountSection,
  versionSection,
  theme = 'Gray',
  style,
  contentContainerStyle,
}: SettingsPageTemplateProps) {
  const { styles } = useStyles(createSettingsPageTemplateStyles, theme);
  const configured = useConfiguredActions();

  return (
    <View style={[styles.page, style]}>
      <NavigationHeader
        left={<CloseButton variant="transparent" onPress={onClose} theme={theme} />}
        middle={{ type: 'section-title', props: { title } }}
        theme={theme}
        style={styles.header}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, contentContainerStyle]}
        style={styles.scroll}
      >
        {!!developerMenuSection && <View style={styles.block}>{developerMenuSection}</View>}
        {!!customSections && <View style={styles.block}>{customSections}</View>}
        {supportSection && (
          <View style={styles.block}>
            <SupportSettingsSection
              {...supportSection}
              onContactUsPress={supportSection.onContactUsPress ?? configured.writeMail}
              theme={theme}
            />
          </View>
        )}
        {legalSection && (
          <View style={styles.block}>
            <LegalSettingsSection
              {...legalSection}
              onTermsPress={legalSection.onTermsPress ?? configured.openTerms}
              onPrivacyPress={legalSection.onPrivacyPress ?? configured.openPrivacy}
              onFaqPress={legalSection.onFaqPress ?? configured.openFaq}
              theme={theme}
            />
          </View>
        )}
        {accountSection && <AccountManagementSection {...accountSection} theme={theme} />}
        {versionSection && (
          <View style={styles.version}>
            <AppVersionSection {...versionSection} theme={theme} />
          </View>
        )}
      </ScrollView>
    </View>
  );
});
SettingsPageTemplate.displayName = 'SettingsPageTemplate';

/** What the rows do for a caller who gives only the links; nothing without a link. */
function useConfiguredActions() {
  const { appName, settings } = useCoreConfig();
  const { termsOfService, privacyPolicy, faq, contactEmail } = settings?.links ?? {};
  const subject = `${settings?.appName || appName || 'App'} Feedback`;
  return useMemo(
    () => ({
      openTerms: opens(termsOfService),
      openPrivacy: opens(privacyPolicy),
      openFaq: opens(faq),
      writeMail: opens(contactEmail && `mailto:${contactEmail}?subject=${encodeURIComponent(subject)}`),
    }),
    [termsOfService, privacyPolicy, faq, contactEmail, subject],
  );
}

const opens = (address?: string) => (address ? () => void openAddress(address).catch(() => undefined) : undefined);

export const createSettingsPageTemplateStyles = ({ insets }: StyleContext) =>
  StyleSheet.create({
    page: { flex: 1, paddingTop: insets.top, backgroundColor: palettes.Gray[100] },
    header: { paddingHorizontal: spacing['spacing-16'], paddingBottom: spacing['spacing-16'] },
    scroll: { flex: 1 },
    content: { paddingHorizontal: spacing['spacing-16'], paddingBottom: insets.bottom },
    block: { paddingBottom: spacing['spacing-24'] },
    version: { paddingTop: spacing['spacing-24'] },
  });
