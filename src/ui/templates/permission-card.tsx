import { openAppSettings } from '@corvane/platform/open-address';
import type { ReactNode } from 'react';
import { Animated, Pressable, ScrollView, StyleSheet } from 'react-native';

import { screenHeight, screenWidth } from '@/foundation/constants';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { Dialog } from '../dialog';
import { useFadingPage } from './alert/use-fading-page';
import { useBackHandler } from '../use-back-handler';
import { useStyles } from '../use-styles';

export type PermissionPageProps = {
  /** Whoever returns from the settings then finds the page below. */
  closeWhenOpenSettings?: boolean;
  onPageClose?: () => void;
};

type PermissionCardProps = PermissionPageProps & {
  closesByBackdrop?: boolean;
  children: (steps: { openSettings: () => void; close: () => void }) => ReactNode;
};

/** The frame of a page that leads to the app's page in the phone's settings, where a refused permission can be given. */
export function PermissionCard({
  closeWhenOpenSettings = false,
  closesByBackdrop = false,
  children,
}: PermissionCardProps) {
  const { styles } = useStyles(createStyleSheet);
  const { fade, close } = useFadingPage();
  useBackHandler(() => {
    logPermissionModal('back');
    close();
  });

  function openSettings() {
    logPermissionModal('view-settings');
    void openAppSettings();
    if (closeWhenOpenSettings) close();
  }

  return (
    <Animated.View style={[styles.page, { opacity: fade }]}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        disabled={!closesByBackdrop}
        onPress={close}
        style={StyleSheet.absoluteFill}
      />
      <Dialog style={styles.card}>
        <ScrollView alwaysBounceVertical={false} style={styles.scroll} contentContainerStyle={styles.content}>
          {children({ openSettings, close })}
        </ScrollView>
      </Dialog>
    </Animated.View>
  );
}

const logPermissionModal = (event: string) =>
  Analytics.logEvent(Events.modals.permissionModal, { event }, ['amplitude']);

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: commonColor.modalBackground },
    card: {
      width: screenWidth - 46,
      maxHeight: screenHeight - 120,
      borderRadius: 10,
      backgroundColor: commonColor[colorScheme].surfaces.top,
      overflow: 'hidden',
    },
    scroll: { flexGrow: 0 },
    content: { padding: spacing.xl },
  });
