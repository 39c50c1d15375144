import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ContactsIcon, PhotoIcon, SettingsIcon, SettingsNotificationIcon, ToggleIcon } from '@/artwork/drawings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { SecondaryButton } from '@/ui/buttons/secondary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { DialogTitle } from '@/ui/dialog';
import { useCloseIfForgotten } from '@/ui/use-close-if-forgotten';
import { useStyles } from '@/ui/use-styles';

import { PermissionCard, type PermissionPageProps } from '@/ui/templates/permission-card';

const TEXTS = PAGES_STRINGS['bv.DevicePermissionsPage'];
const ICONS = { notifications: SettingsNotificationIcon, contacts: ContactsIcon, gallery: PhotoIcon };
const ICON_SIZE = { width: 30, height: 30 };

type PermissionType = keyof typeof ICONS;
type DevicePermissionsPageProps = PermissionPageProps & { type: PermissionType };

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.DevicePermissionsPage': DevicePermissionsPageProps;
  }
}

/** How to give a permission that the system won't ask for again. */
export function DevicePermissionsPage({ type, ...cardProps }: DevicePermissionsPageProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const texts = getIOSPermissionText(type);
  useCloseIfForgotten(texts);
  if (!texts) return null;
  const { title, step1, step2, step3 } = texts;
  return (
    <PermissionCard {...cardProps} closesByBackdrop>
      {({ openSettings, close }) => (
        <>
          <DialogTitle type="heading-18-semi-bold" style={styles.title}>
            {title}
          </DialogTitle>
          <Step icon={<SettingsIcon {...ICON_SIZE} />} text={step1} />
          <Step icon={getIOSPermissionIcon(type)} text={step2} />
          <Step icon={<ToggleIcon {...ICON_SIZE} />} text={step3} />
          <View style={styles.buttons}>
            <PrimaryButton text={TEXTS.goToSettings} widthType="auto" onPress={openSettings} />
            <SecondaryButton text={TEXTS.close} colorScheme={colorScheme} onPress={close} />
          </View>
        </>
      )}
    </PermissionCard>
  );
}

// An address can name any type.
const isKnown = (type: PermissionType) => Object.hasOwn(ICONS, type);

const getIOSPermissionText = (type: PermissionType) => (isKnown(type) ? TEXTS[type] : undefined);

function getIOSPermissionIcon(type: PermissionType) {
  const Icon = isKnown(type) ? ICONS[type] : undefined;
  return Icon && <Icon {...ICON_SIZE} />;
}

function Step({ icon, text }: { icon: ReactNode; text: string }) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={styles.step}>
      {icon}
      <CorvaneText type="body-16-semi-bold" style={styles.text}>
        {text}
      </CorvaneText>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    title: { marginBottom: spacing.m, color: text.primary },
    step: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, marginBottom: spacing.s },
    text: { flex: 1, color: text.secondary },
    buttons: { gap: spacing.m, marginTop: spacing.m },
  });
};
