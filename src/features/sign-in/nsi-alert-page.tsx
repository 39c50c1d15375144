import { StyleSheet, View } from 'react-native';

import { HoldPhoneIllustrationDark, HoldPhoneIllustrationLight } from '@/artwork/drawings';
import { navigateToAuthPage } from '@/navigation/navigation';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { DialogTitle } from '@/ui/dialog';
import { AlertButtons } from '@/ui/templates/alert/alert-buttons';
import { AlertTemplate } from '@/ui/templates/alert/alert-template';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

type NSIAlertPageProps = { onLoginPress?: () => void; onRegisterPress?: () => void; onClosePress?: () => void };

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.NSIAlertPage': NSIAlertPageProps;
  }
}

const { title, subtitle } = PAGES_STRINGS['bv.NSIAlertPage'];

/** Invites somebody without an account to sign in or to make one. */
export function NSIAlertPage({ onLoginPress, onRegisterPress, onClosePress }: NSIAlertPageProps) {
  const { colorScheme } = useStyles();
  const page = useClosePage();
  const { primary, secondary } = commonColor[colorScheme].text;
  const Illustration = colorScheme === 'light' ? HoldPhoneIllustrationLight : HoldPhoneIllustrationDark;

  const openSignInAfter = (callback?: () => void) => () => {
    callback?.();
    void navigateToAuthPage({ props: { enableCloseButton: true, locationAnalytics: 'nsi-alert-page' } });
  };
  return (
    <AlertTemplate
      onClosePress={onClosePress}
      leaveOnce={page.leaveOnce}
      header={
        <DialogTitle type="heading-20-semi-bold" style={{ textAlign: 'center', color: primary }}>
          {title}
        </DialogTitle>
      }
      footer={
        <AlertButtons
          {...page}
          colorScheme={colorScheme}
          actionButtonText={COMMON_STRINGS.signIn}
          onActionPress={openSignInAfter(onLoginPress)}
          cancelButtonText={COMMON_STRINGS.signUp}
          onCancelPress={openSignInAfter(onRegisterPress)}
        />
      }
    >
      <View style={styles.body}>
        <Illustration height={100} />
        <CorvaneText type="heading-16-regular" style={{ textAlign: 'center', color: secondary }}>
          {subtitle}
        </CorvaneText>
      </View>
    </AlertTemplate>
  );
}

const styles = StyleSheet.create({ body: { alignItems: 'center', gap: spacing.m } });
