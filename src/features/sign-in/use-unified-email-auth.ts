import { read } from '@corvane/contract/read';
import { VerifyLoginCodeReply } from '@corvane/contract/sign-in';
import type {
  UnifiedEmailAuthAnalyticsCallbacks,
  UnifiedEmailAuthResult,
} from '@corvane/core-components/components/auth/email-auth-types';

import { reportBadReply } from '@/api/report-bad-reply';
import { Analytics, Events, uploadEventsAmplitude } from '@/foundation/reports/analytics';
import { TOASTS_CONTROLLER } from '@/foundation/toasts-controller';
import { COMMON_STRINGS } from '@/texts/common-strings';

import type { AcceptedSignIn } from './finish-auth';
import { reportSignIn } from './report-sign-in';

type UnifiedEmailAuthOptions = { finishAuth: (signIn: AcceptedSignIn) => void; onClose: () => void };

/** What follows a code that was sent by e-mail. */
export function useUnifiedEmailAuth({ finishAuth, onClose }: UnifiedEmailAuthOptions) {
  return {
    handleSuccess({ type, email, authResponse }: UnifiedEmailAuthResult) {
      const authenticateResponse = readTokens(authResponse);
      if (authenticateResponse) {
        const existingUser = type === 'login';
        reportSignIn({ method: 'unified-email-auth', email, isNew: !existingUser });
        finishAuth({ authenticateResponse, existingUser });
      } else {
        TOASTS_CONTROLLER.showToast({ type: 'error-toast', errorText: COMMON_STRINGS.somethingWentWrong });
      }
      onClose();
    },
    handleCancel: onClose,
    analyticsCallbacks,
  };
}

function readTokens(reply: unknown) {
  try {
    return read(VerifyLoginCodeReply, reply, reportBadReply);
  } catch (error) {
    reportBadReply(error instanceof Error ? error.message : String(error));
    return undefined;
  }
}

const log = (event: string, properties: Record<string, string>) =>
  Analytics.logEvent(event, properties, ['amplitude'], uploadEventsAmplitude);

const { configuration } = Events;

const analyticsCallbacks: UnifiedEmailAuthAnalyticsCallbacks = {
  onCodeSent: (email) => log(configuration.unifiedEmailAuthCodeSent, { email }),
  onCodeEntered: (email) => log(configuration.unifiedEmailAuthCodeEntered, { email }),
  onVerifySuccess: ({ email, type }) => log(configuration.unifiedEmailAuthVerifySuccess, { email, type }),
  onVerifyFailure: (email, error) => log(configuration.unifiedEmailAuthVerifyFailure, { email, error }),
};
