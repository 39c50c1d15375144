import LogOut from 'lucide-react-native/icons/log-out';
import UserX from 'lucide-react-native/icons/user-x';
import { memo, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useSemanticColors } from '../../../hooks/use-theme';
import { SETTINGS_STRINGS } from '../../../strings/settings-strings';
import type { ThemeName } from '../../../tokens/palettes';
import { spacing } from '../../../tokens/spacing';
import { ConfirmationModal } from '../../alerts/confirmation-modal';
import { SettingsRow } from './settings-row';
import { SettingsSection } from './settings-section';

export type AccountManagementSectionProps = {
  onLogoutPress: () => void;
  onDeleteAccountPress: () => void;
  showLogoutConfirmation?: boolean;
  showDeleteConfirmation?: boolean;
  deleteAccountWarning?: string;
  logoutConfirmationMessage?: string;
  logoutLabel?: string;
  deleteAccountLabel?: string;
  /** A card for each row. */
  separateSections?: boolean;
  destructiveDeleteAccount?: boolean;
  /** Over its card, where each row has one. */
  logoutHeaderTitle?: string;
  deleteHeaderTitle?: string;
  theme?: ThemeName;
  /** For the first card. */
  style?: StyleProp<ViewStyle>;
};

/** The ways out: for now, or for good. */
export const AccountManagementSection = memo(function AccountManagementSection({
  onLogoutPress,
  onDeleteAccountPress,
  showLogoutConfirmation = false,
  showDeleteConfirmation = true,
  deleteAccountWarning = SETTINGS_STRINGS.DELETE_ACCOUNT_WARNING,
  logoutConfirmationMessage = SETTINGS_STRINGS.LOGOUT_CONFIRMATION,
  logoutLabel = SETTINGS_STRINGS.LOG_OUT,
  deleteAccountLabel = SETTINGS_STRINGS.DELETE_ACCOUNT,
  separateSections = false,
  destructiveDeleteAccount = false,
  logoutHeaderTitle,
  deleteHeaderTitle,
  theme,
  style,
}: AccountManagementSectionProps) {
  const colors = useSemanticColors(theme);
  const logout = useConfirmation(onLogoutPress);
  const deletion = useConfirmation(onDeleteAccountPress);

  const logoutRow = (
    <SettingsRow
      icon={LogOut}
      title={logoutLabel}
      onPress={showLogoutConfirmation ? logout.ask : onLogoutPress}
      theme={theme}
    />
  );
  const deleteRow = (
    <SettingsRow
      icon={UserX}
      title={deleteAccountLabel}
      onPress={showDeleteConfirmation ? deletion.ask : onDeleteAccountPress}
      color={destructiveDeleteAccount ? colors.destructive.text : undefined}
      theme={theme}
    />
  );
  const headerOf = (title?: string) => (title ? { title, theme } : undefined);

  return (
    <>
      {separateSections ? (
        <View style={{ gap: spacing['spacing-24'] }}>
          <SettingsSection header={headerOf(logoutHeaderTitle)} style={style}>
            {logoutRow}
          </SettingsSection>
          <SettingsSection header={headerOf(deleteHeaderTitle)}>{deleteRow}</SettingsSection>
        </View>
      ) : (
        <SettingsSection style={style}>
          {logoutRow}
          {deleteRow}
        </SettingsSection>
      )}
      <ConfirmationModal
        {...logout.modalProps}
        description={logoutConfirmationMessage}
        primaryLabel={logoutLabel}
        theme={theme}
      />
      <ConfirmationModal
        {...deletion.modalProps}
        description={deleteAccountWarning}
        primaryLabel={deleteAccountLabel}
        primaryVariant="destructive"
        theme={theme}
      />
    </>
  );
});
AccountManagementSection.displayName = 'AccountManagementSection';

/** The button can still be pressed while the question fades out, but acts only once. */
function useConfirmation(action: () => void) {
  const [visible, setVisible] = useState(false);
  const isAsking = useRef(false);
  function show(isShown: boolean) {
    isAsking.current = isShown;
    setVisible(isShown);
  }
  return {
    ask: () => show(true),
    modalProps: {
      visible,
      onPrimaryPress() {
        if (!isAsking.current) return;
        show(false);
        action();
      },
      onClose: () => show(false),
    },
  };
}
