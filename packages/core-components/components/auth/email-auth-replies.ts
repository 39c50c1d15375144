import { ApiError } from '../../client/api-errors';
import { AUTH_STRINGS } from '../../strings/auth-strings';
import type { UnifiedEmailAuthResult } from './email-auth-types';

type Body = Record<string, unknown>;

const isRecord = (value: unknown): value is Body =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const isSent = (reply: unknown) => isRecord(reply) && reply.success === true;

export const wasSentRecently = (error: unknown) =>
  error instanceof Error && error.message.includes('verification code was sent recently');

/** Nothing when the reply is no sign-in at all, such as the page of a hotel's network. */
export function readSignIn(email: string, reply: unknown): UnifiedEmailAuthResult | undefined {
  if (!isRecord(reply)) return undefined;
  // An account that was made earlier but never got through the onboarding counts as new.
  const isNew = reply.is_new_user === true || reply.did_onboarding === false;
  return { type: isNew ? 'signup' : 'login', email, authResponse: reply };
}

export function verifyErrorText(error: unknown) {
  const details = error instanceof ApiError && isRecord(error.details) ? error.details : {};
  if (details.error === 'The code has expired!') return AUTH_STRINGS.CODE_VERIFICATION_ERROR_EXPIRED;
  if (details.error === 'The code is invalid!') return AUTH_STRINGS.CODE_VERIFICATION_ERROR_INVALID;
  if (details.detail === 'Invalid or expired code') return AUTH_STRINGS.CODE_VERIFICATION_ERROR_INVALID_EXPIRED;
  return AUTH_STRINGS.CODE_VERIFICATION_ERROR_FAILED;
}
