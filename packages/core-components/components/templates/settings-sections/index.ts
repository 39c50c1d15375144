export { AccountManagementSection } from './account-management-section';
export { AppVersionSection } from './app-version-section';
export { LegalSettingsSection } from './legal-settings-section';
export { SettingsSection } from './settings-section';
export { SupportSettingsSection } from './support-settings-section';
