import Phone from 'lucide-react-native/icons/phone';
import Star from 'lucide-react-native/icons/star';
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { SETTINGS_STRINGS } from '../../../strings/settings-strings';
import type { ThemeName } from '../../../tokens/palettes';
import { SettingsRow } from './settings-row';
import { SettingsSection } from './settings-section';

/** Each handler shows its row. */
export type SupportSettingsSectionProps = {
  onContactUsPress?: () => void;
  onRateAppPress?: () => void;
  headerTitle?: string;
  contactUsLabel?: string;
  rateAppLabel?: string;
  theme?: ThemeName;
  style?: StyleProp<ViewStyle>;
};

export const SupportSettingsSection = memo(function SupportSettingsSection({
  onContactUsPress,
  onRateAppPress,
  headerTitle = SETTINGS_STRINGS.SUPPORT,
  contactUsLabel = SETTINGS_STRINGS.CONTACT_US,
  rateAppLabel = SETTINGS_STRINGS.RATE_APP,
  theme,
  style,
}: SupportSettingsSectionProps) {
  if (!onContactUsPress && !onRateAppPress) return null;
  return (
    <SettingsSection header={{ title: headerTitle, theme }} style={style}>
      {onRateAppPress && <SettingsRow icon={Star} title={rateAppLabel} onPress={onRateAppPress} theme={theme} />}
      {onContactUsPress && <SettingsRow icon={Phone} title={contactUsLabel} onPress={onContactUsPress} theme={theme} />}
    </SettingsSection>
  );
});
SupportSettingsSection.displayName = 'SupportSettingsSection';
