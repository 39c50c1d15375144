import { memo, useState } from 'react';
import { View } from 'react-native';

import { useStyles } from '../../hooks/use-styles';
import { AUTH_STRINGS } from '../../strings/auth-strings';
import { GLOBAL_STRINGS } from '../../strings/global-strings';
import { isValidOTC } from '../../utilities/validators';
import { ElevatedButton } from '../buttons/elevated-button';
import { BackButton } from '../buttons/icon-buttons';
import { CoreText } from '../core-text';
import { BottomSheetOpenScreenTemplate } from '../templates/bottom-sheet-open-screen-template';
import { CodeInputSection } from './code-input-section';
import { createCodeVerificationSceneStyles } from './code-verification-styles';
import { ResendSection } from './resend-section';

type CodeVerificationSceneProps = {
  email: string;
  error?: string;
  isVerifying?: boolean;
  isResending?: boolean;
  /** When the last code went out, in milliseconds since the epoch; 0 when none did. */
  emailSentTimestamp: number;
  /** Seconds between two codes. */
  resendCooldown?: number;
  onCodeChange?: (code: string) => void;
  /** Continue was pressed: the sixth digit alone submits nothing. */
  onCodeComplete: (code: string) => void;
  onResend: () => void;
  onBack: () => void;
  /** Puts Continue at the lower edge. */
  isModal?: boolean;
};

/** Takes the six digits that were sent by e-mail. */
export const CodeVerificationScene = memo(function CodeVerificationScene({
  email,
  error,
  isVerifying = false,
  isResending = false,
  emailSentTimestamp,
  resendCooldown = 30,
  onCodeChange,
  onCodeComplete,
  onResend,
  onBack,
  isModal = false,
}: CodeVerificationSceneProps) {
  const { styles, theme } = useStyles(createCodeVerificationSceneStyles);
  const [code, setCode] = useState('');
  const [resendCount, setResendCount] = useState(0);
  const isBusy = isVerifying || isResending;

  const continueButton = {
    label: isVerifying ? AUTH_STRINGS.VERIFYING : GLOBAL_STRINGS.CONTINUE,
    onPress: () => onCodeComplete(code),
    disabled: isBusy || !isValidOTC(code),
  };
  function changeCode(newCode: string) {
    setCode(newCode);
    onCodeChange?.(newCode);
  }
  function resend() {
    setResendCount(resendCount + 1);
    setCode('');
    onResend();
  }

  return (
    <BottomSheetOpenScreenTemplate
      dynamicHeight
      title={AUTH_STRINGS.CODE_VERIFICATION_TITLE}
      theme={theme}
      leftButton={<BackButton variant="transparent" onPress={onBack} disabled={isBusy} />}
      primaryButton={isModal ? continueButton : undefined}
    >
      <View style={styles.content}>
        <View style={styles.descriptionBox}>
          <CoreText variant="body/16-regular" style={styles.description}>
            {AUTH_STRINGS.CODE_VERIFICATION_DESCRIPTION_PREFIX}
            <CoreText style={styles.bold}>{email}</CoreText>
            {AUTH_STRINGS.CODE_VERIFICATION_DESCRIPTION_MIDDLE}
            <CoreText style={styles.bold}>{AUTH_STRINGS.CODE_VERIFICATION_DESCRIPTION_BOLD_SIGN_IN}</CoreText>
            {AUTH_STRINGS.CODE_VERIFICATION_DESCRIPTION_SUFFIX}
          </CoreText>
        </View>
        <CodeInputSection error={error} disabled={isBusy} onCodeChange={changeCode} resetKey={resendCount} />
        <ResendSection
          emailSentTimestamp={emailSentTimestamp}
          resendCooldown={resendCooldown}
          isResending={isResending}
          isVerifying={isVerifying}
          onResend={resend}
        />
      </View>
      {!isModal && (
        <ElevatedButton isFullWidth theme={theme} onPress={continueButton.onPress} disabled={continueButton.disabled}>
          {continueButton.label}
        </ElevatedButton>
      )}
    </BottomSheetOpenScreenTemplate>
  );
});
CodeVerificationScene.displayName = 'CodeVerificationScene';
