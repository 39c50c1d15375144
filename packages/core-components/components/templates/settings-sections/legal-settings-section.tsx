import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import FileText from 'lucide-react-native/icons/file-text';
import Shield from 'lucide-react-native/icons/shield';
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { SETTINGS_STRINGS } from '../../../strings/settings-strings';
import type { ThemeName } from '../../../tokens/palettes';
import { SettingsRow } from './settings-row';
import { SettingsSection } from './settings-section';

/** Each handler shows its row. */
export type LegalSettingsSectionProps = {
  onTermsPress?: () => void;
  onPrivacyPress?: () => void;
  onFaqPress?: () => void;
  headerTitle?: string;
  termsLabel?: string;
  privacyLabel?: string;
  faqLabel?: string;
  theme?: ThemeName;
  style?: StyleProp<ViewStyle>;
};

export const LegalSettingsSection = memo(function LegalSettingsSection({
  onTermsPress,
  onPrivacyPress,
  onFaqPress,
  headerTitle = SETTINGS_STRINGS.LEGAL,
  termsLabel = SETTINGS_STRINGS.TERMS_OF_SERVICE,
  privacyLabel = SETTINGS_STRINGS.PRIVACY_POLICY,
  faqLabel = SETTINGS_STRINGS.FAQ,
  theme,
  style,
}: LegalSettingsSectionProps) {
  if (!onTermsPress && !onPrivacyPress && !onFaqPress) return null;
  return (
    <SettingsSection header={{ title: headerTitle, theme }} style={style}>
      {onTermsPress && <SettingsRow icon={FileText} title={termsLabel} onPress={onTermsPress} theme={theme} />}
      {onPrivacyPress && <SettingsRow icon={Shield} title={privacyLabel} onPress={onPrivacyPress} theme={theme} />}
      {onFaqPress && <SettingsRow icon={CircleQuestionMark} title={faqLabel} onPress={onFaqPress} theme={theme} />}
    </SettingsSection>
  );
});
LegalSettingsSection.displayName = 'LegalSettingsSection';
