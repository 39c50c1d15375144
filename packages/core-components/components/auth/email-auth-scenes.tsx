/*
 * Shows the scene that the sign-in state names, the address or the code, and wires its events to
 * the methods of `auth`. State comes down as props and actions go back up as calls, so nothing
 * about the sign-in is kept here. While the code scene is up, the hardware back button leads to
 * the address as well.
 */
import { addHardwareBackListener } from '@corvane/platform/hardware-back';
import { useEffect, useEffectEvent } from 'react';

import { CodeVerificationScene } from './code-verification-scene';
import { EmailInputScene } from './email-input-scene';
import type { useEmailAuth } from './use-email-auth';

type EmailAuthScenesProps = { auth: ReturnType<typeof useEmailAuth>; onClose: () => void; isModal?: boolean };

/** Each presentation gets scenes of its own, or the next person would find the last one's address. */
export function EmailAuthScenes({ auth, onClose, isModal }: EmailAuthScenesProps) {
  const { presentation, scene, email, error, isLoading, isVerifying, isResending, emailSentTimestamp } = auth.state;
  const hasAddressBelow = scene === 'code-verification';
  // Asked before the sheet's own, which would close it.
  const goBack = useEffectEvent(() => {
    // A running verification or resend holds the person on the code scene. The press is still
    // reported as handled, so it does not go on to close the sheet.
    if (!isVerifying && !isResending) auth.goBack();
    return true;
  });
  // On the address scene nothing is registered, and back is left to whoever else listens. The
  // listener's return value serves as the effect's cleanup. As an effect event, `goBack` sees the
  // latest flags without being a dependency.
  useEffect(() => (hasAddressBelow ? addHardwareBackListener(() => goBack()) : undefined), [hasAddressBelow]);

  return scene === 'email-input' ? (
    <EmailInputScene
      key={presentation}
      initialEmail={email}
      isLoading={isLoading}
      error={error}
      onContinue={(address) => void auth.sendCode(address)}
      onClose={onClose}
      isModal={isModal}
    />
  ) : (
    <CodeVerificationScene
      key={presentation}
      email={email}
      error={error}
      isVerifying={isVerifying}
      isResending={isResending}
      emailSentTimestamp={emailSentTimestamp}
      onCodeComplete={(code) => void auth.verifyCode(code)}
      onResend={() => void auth.resendCode()}
      onBack={auth.goBack}
      isModal={isModal}
    />
  );
}
