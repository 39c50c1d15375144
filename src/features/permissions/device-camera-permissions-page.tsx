import { StyleSheet, View } from 'react-native';

import { CameraPermissionsSvg, CloseSvg, RoundedCheckSvg } from '@/artwork/drawings';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { IconButton } from '@/ui/buttons/icon-button';
import { CorvaneChip } from '@/ui/corvane-chip';
import { CorvaneText } from '@/ui/corvane-text';
import { DialogTitle } from '@/ui/dialog';
import { useStyles } from '@/ui/use-styles';

import { PermissionCard, type PermissionPageProps } from '@/ui/templates/permission-card';

const TEXTS = PAGES_STRINGS['bv.DeviceCameraPermissionsPage'];
const DEVICE_CAMERA_PERMISSIONS_ICON_SIZE = 76;
const BADGE_SIZE = 57;
const BADGE_OVERLAP = 20;

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.DeviceCameraPermissionsPage': PermissionPageProps;
  }
}

/** Says what the camera is for, and leads to the setting that allows it. */
export function DeviceCameraPermissionsPage(props: PermissionPageProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { text } = commonColor[colorScheme];
  const chip = { backgroundColor: text.primary, borderColor: text.primary, textColor: text.inverted };
  return (
    <PermissionCard {...props}>
      {({ openSettings, close }) => (
        <View style={styles.content}>
          <IconButton accessibilityLabel={ACTIONS_STRINGS.close} onPress={close} style={styles.cross}>
            <CloseSvg width={24} height={24} fill={text.primary} />
          </IconButton>
          <View style={styles.picture}>
            <CameraPermissionsSvg
              width={DEVICE_CAMERA_PERMISSIONS_ICON_SIZE}
              height={DEVICE_CAMERA_PERMISSIONS_ICON_SIZE}
              viewBox="0 0 76 72"
              fill={text.disabled}
            />
            <View style={styles.badge}>
              <RoundedCheckSvg width={BADGE_SIZE} height={BADGE_SIZE} />
            </View>
          </View>
          <DialogTitle type="heading-24-semi-bold" style={styles.title}>
            {TEXTS.title}
          </DialogTitle>
          <CorvaneText type="body-16-regular" style={styles.description}>
            {TEXTS.description}
          </CorvaneText>
          <CorvaneChip title={TEXTS.openSettings} state="active" activeColors={chip} onPress={openSettings} />
        </View>
      )}
    </PermissionCard>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  const overhang = BADGE_SIZE - BADGE_OVERLAP;
  return StyleSheet.create({
    content: { alignItems: 'center', gap: spacing.m },
    cross: { alignSelf: 'flex-end' },
    picture: { marginBottom: overhang },
    badge: { position: 'absolute', right: -overhang, bottom: -overhang },
    title: { textAlign: 'center', color: text.primary },
    description: { textAlign: 'center', color: text.secondary },
  });
};
