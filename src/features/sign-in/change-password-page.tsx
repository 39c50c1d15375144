import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { toRequestError } from '@/api/request-types';
import { getUserTokenValidation } from '@/api/user-calls';
import { overlayController } from '@/foundation/controller-slots';
import { useSetAdjustNothingAndroid } from '@/foundation/device/soft-input-hooks';
import { navigateToPageAsRoot } from '@/navigation/navigation';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText } from '@/ui/corvane-text';
import { LoadingIndicator } from '@/ui/loading-indicator';
import { ScreenTemplate } from '@/ui/screen-template';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

import { NewPasswordForm } from './new-password-form';

/** The two parts of a link that was sent by e-mail. */
type ChangePasswordPageProps = { uid?: string; token?: string };

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.ChangePasswordPage': ChangePasswordPageProps;
  }
}

const { changePasswordScreen, successScreen } = PAGES_STRINGS['bv.ForgotPasswordPage'].content;

/** Far enough for the line under the top bar to show. */
const scrollY = new Animated.Value(400);

/** Sets a new password for whoever has forgotten the old one. */
export function ChangePasswordPage({ uid, token }: ChangePasswordPageProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { closePage } = useClosePage();
  const [step, setStep] = useState<'loading' | 'invalid-link' | 'form' | 'success'>('loading');
  useSetAdjustNothingAndroid();

  useEffect(() => {
    void isLinkValid(uid, token).then((isValid) => setStep(isValid ? 'form' : 'invalid-link'));
  }, [uid, token]);

  return (
    <ScreenTemplate testID="bv.ChangePasswordPage" topbarProps={{ type: 'separator', scrollY, onClose: closePage }}>
      {step === 'loading' && (
        <View aria-hidden style={styles.loading}>
          <LoadingIndicator isLoading colorScheme={colorScheme} />
        </View>
      )}
      {step === 'form' && uid && token && (
        <NewPasswordForm
          uid={uid}
          token={token}
          onSuccess={() => setStep('success')}
          onInvalidLink={() => setStep('invalid-link')}
        />
      )}
      {step === 'invalid-link' && (
        <View role="alert" style={styles.result}>
          <CorvaneText type="heading-20-regular" style={[styles.centered, styles.error]}>
            {changePasswordScreen.invalidLink}
          </CorvaneText>
          <OpenApp />
        </View>
      )}
      {step === 'success' && (
        <View role="status" style={styles.result}>
          <CorvaneText type="heading-20-regular" role="heading" style={[styles.centered, styles.success]}>
            {successScreen.title}
          </CorvaneText>
          <CorvaneText type="body-16-regular" style={[styles.centered, styles.text]}>
            {successScreen.subtitle}
          </CorvaneText>
          <OpenApp />
        </View>
      )}
    </ScreenTemplate>
  );
}

/** A check that got no answer doesn't count: the link is checked again with the new password. */
async function isLinkValid(uid?: string, token?: string) {
  if (!uid || !token) return false;
  try {
    return (await getUserTokenValidation(uid, token)).status !== 'error';
  } catch (failure) {
    const { status } = toRequestError(failure);
    return status === null || status < 400 || status > 499;
  }
}

function OpenApp() {
  const { styles } = useStyles(createStyleSheet);
  return (
    <PressableScale accessibilityLabel={successScreen.openApp} onPress={openApp} containerStyle={styles.openApp}>
      <CorvaneText type="heading-20-regular" style={styles.openAppText}>
        {successScreen.openApp}
      </CorvaneText>
    </PressableScale>
  );
}

function openApp() {
  overlayController?.dismissOverlay();
  void navigateToPageAsRoot('bv.AuthPage', { enableSkipButton: true, locationAnalytics: 'welcome-page' });
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text, error } = commonColor[colorScheme];
  return StyleSheet.create({
    loading: { flex: 1, justifyContent: 'center' },
    result: { paddingTop: 50, paddingHorizontal: spacing.xl, gap: spacing.l },
    centered: { textAlign: 'center' },
    error: { color: error.text },
    success: { color: commonColor.light.success.primary },
    text: { color: text.primary },
    openApp: { alignSelf: 'center', marginTop: 30 },
    openAppText: { textTransform: 'uppercase', letterSpacing: 0.03, color: text.primary },
  });
};
