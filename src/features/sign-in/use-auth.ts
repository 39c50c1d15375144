import { dismissKeyboard } from '@corvane/platform/keyboard';

import { type ApiRequestError, toRequestError } from '@/api/request-types';
import { login, loginOtpAuth, signUp } from '@/api/sign-in-calls';
import { setStorageValue } from '@/foundation/storage/storage';
import { validateEmail, validateSignUpPassword } from '@/foundation/texts/validators';
import { navigateToForgotPasswordPage } from '@/navigation/navigation';
import { SIGN_IN_MESSAGES, SIGN_IN_TEXTS } from '@/texts/pages/sign-in';

import { rememberTriedSignInLink } from '../links/sign-in-link';
import { type AcceptedSignIn, type Arrival, finishAuth } from './finish-auth';
import { reportSignIn } from './report-sign-in';

/** What led to a sign-in with a one-time token. */
export type OtpLinkType = 'otp_auth' | 'joturl' | 'install_referrer';

type AuthOptions = Arrival & { authType: 'sign-in' | 'sign-up'; setLoading: (isLoading: boolean) => void };

type PasswordSignIn = {
  userData: { email: string; password: string };
  onSuccess?: () => void;
  onFailure?: (message: string) => void;
};

type LinkSignIn = {
  email: string;
  token: string;
  linkType: OtpLinkType;
  onSuccess?: () => void;
  onFailure?: (message: string, status: number | null) => void;
};

/** The ways to sign in, for a page or a sheet that offers some of them. */
export function useAuth({ authType, setLoading, ...arrival }: AuthOptions) {
  const finish = (signIn: AcceptedSignIn) => finishAuth(signIn, arrival);

  function fail(report?: () => void) {
    dismissKeyboard();
    report?.();
    setLoading(false);
  }

  async function onLoginFunction({
    userData,
    existingUser = false,
    onSuccess,
    onFailure,
  }: PasswordSignIn & { existingUser?: boolean }) {
    const { email, password } = userData;
    if (!email || !password) return;
    setLoading(true);
    const reply = await login(email, password).catch(() => undefined);
    if (!reply) return fail(() => onFailure?.(PASSWORD_REFUSALS[authType]));
    reportSignIn({ method: 'email', email, isNew: false });
    onSuccess?.();
    finish({
      authenticateResponse: reply,
      credentials: userData,
      existingUser: authType === 'sign-in' || existingUser,
    });
  }

  async function onSignup(request: PasswordSignIn) {
    const { userData, onSuccess, onFailure } = request;
    const { email, password } = userData;
    if (!email || !password) return;
    if (!validateEmail(email)) return onFailure?.(SIGN_IN_MESSAGES.invalidEmail);
    if (!validateSignUpPassword(password)) return onFailure?.(SIGN_IN_MESSAGES.passwordLength);
    setLoading(true);
    try {
      await signUp(email, password);
    } catch (failure) {
      const { error } = Object(toRequestError(failure).data);
      if (error === 'User already exists') return onLoginFunction({ ...request, existingUser: true });
      const message = typeof error === 'string' ? error : SIGN_IN_TEXTS['bv.WelcomePage'].auth.error;
      return fail(() => onFailure?.(message));
    }
    reportSignIn({ method: 'email', email, isNew: true });
    onSuccess?.();
    return onLoginFunction(request);
  }

  async function onLoginOtpAuthFunction({ email, token, linkType, onSuccess, onFailure }: LinkSignIn) {
    if (!email || !token) return;
    setLoading(true);
    let reply;
    try {
      reply = await loginOtpAuth({ email, token });
    } catch (failure) {
      const error = toRequestError(failure);
      if (isVerdict(error)) void rememberTriedSignInLink({ email, token });
      return fail(() => onFailure?.(getApiRequestErrorMessage(error), error.status));
    }
    void rememberTriedSignInLink({ email, token });
    setStorageValue('opened_from_web_funnel', true);
    setStorageValue('did_signup_on_current_version', true);
    reportSignIn({ method: 'otp-auth', email, isNew: false });
    onSuccess?.();
    const credentials =
      linkType === 'otp_auth'
        ? { email: 'username', password: token }
        : { email: 'token', password: reply.access_token };
    finish({ authenticateResponse: reply, credentials, existingUser: true });
  }

  return {
    onLoginFunction,
    onSignup,
    onLoginOtpAuthFunction,
    onPressForgotPassword: () => void navigateToForgotPasswordPage(),
    finishAuth: finish,
  };
}

const PASSWORD_REFUSALS = {
  'sign-in': SIGN_IN_MESSAGES.wrongPassword,
  'sign-up': SIGN_IN_MESSAGES.existingAccount,
};

/** Not when the server is busy, or wants to be asked less often. */
const isVerdict = ({ status }: ApiRequestError) => status !== null && status < 500 && status !== 429;

export function getApiRequestErrorMessage({ status, data }: ApiRequestError) {
  const { error } = Object(data);
  if (error && typeof error === 'string') return error;
  if (data) return typeof data === 'string' ? data : JSON.stringify(data);
  return status === null ? 'Unknown error' : `HTTP ${status}`;
}
