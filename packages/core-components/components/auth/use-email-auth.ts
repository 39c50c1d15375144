import { dismissKeyboard } from '@corvane/platform/keyboard';
import { useEffect, useRef, useState } from 'react';

import { sendEmailVerificationCode, verifyEmailCode } from '../../client/sign-in-calls';
import { useCoreConfig } from '../../provider/core-context';
import { AUTH_STRINGS } from '../../strings/auth-strings';
import { timeout } from '../../utilities/timeout';
import { isSent, readSignIn, verifyErrorText, wasSentRecently } from './email-auth-replies';
import type { UnifiedEmailAuthOptions } from './email-auth-types';

type Task = 'isLoading' | 'isVerifying' | 'isResending';
type Answer = { reply: unknown; error?: undefined } | { reply?: undefined; error: unknown };

const start = {
  scene: 'email-input' as 'email-input' | 'code-verification',
  email: '',
  /** Device time of the last code that went out; 0 when none did. */
  emailSentTimestamp: 0,
  error: undefined as string | undefined,
  isLoading: false,
  isVerifying: false,
  isResending: false,
};

type EmailAuthOptions = {
  /** Closes the sheet, before the caller hears of the success. */
  onVerified?: () => void;
  /** Milliseconds for the keyboard to leave before the code scene comes. */
  sceneDelay?: number;
};

/** The sign-in by e-mail and code, without its sheet. */
export function useEmailAuth({ onVerified, sceneDelay = 0 }: EmailAuthOptions = {}) {
  const config = useCoreConfig();
  const [state, setState] = useState({ ...start, presentation: 0 });
  const change = (changes: Partial<typeof start>) => setState((before) => ({ ...before, ...changes }));

  /** From `present` to success or cancellation. An answer to an earlier one finds another here, or none. */
  const current = useRef<{ options: UnifiedEmailAuthOptions; isBusy: boolean }>(undefined);
  useEffect(
    () => () => {
      current.current = undefined;
    },
    [],
  );

  function end() {
    const options = current.current?.options;
    current.current = undefined;
    return options;
  }

  /** One call at a time. */
  async function ask(
    task: Task,
    call: () => Promise<unknown>,
    answer: (answer: Answer, options: UnifiedEmailAuthOptions) => void | Promise<void>,
    changes?: Partial<typeof start>,
  ) {
    const presentation = current.current;
    if (!presentation || presentation.isBusy) return;
    presentation.isBusy = true;
    change({ ...changes, [task]: true, error: undefined });
    const result: Answer = await call().then(
      (reply) => ({ reply }),
      (error: unknown) => ({ error }),
    );
    // The scene must first have taken back the last error, or it misses the same one coming again.
    await timeout(0);
    if (current.current !== presentation) return;
    await answer(result, presentation.options);
    presentation.isBusy = false;
  }

  async function showCodeScene(changes?: Partial<typeof start>) {
    const presentation = current.current;
    dismissKeyboard();
    if (sceneDelay > 0) await timeout(sceneDelay);
    if (current.current === presentation) change({ ...changes, isLoading: false, scene: 'code-verification' });
  }

  return {
    state,
    present(options: UnifiedEmailAuthOptions = {}) {
      current.current = { options, isBusy: false };
      setState(({ presentation }) => ({ ...start, presentation: presentation + 1 }));
    },
    /** The sheet has closed. */
    cancel() {
      const options = end();
      if (!options) return;
      dismissKeyboard();
      options.onCancel?.();
    },

    sendCode: (email: string) =>
      ask(
        'isLoading',
        () => sendEmailVerificationCode({ config, email }),
        async ({ reply, error }, { analyticsCallbacks }) => {
          if (isSent(reply)) {
            const emailSentTimestamp = Date.now();
            analyticsCallbacks?.onCodeSent?.(email);
            await showCodeScene({ emailSentTimestamp });
          } else if (wasSentRecently(error)) await showCodeScene();
          else change({ isLoading: false, error: AUTH_STRINGS.EMAIL_INPUT_ERROR_FAILED });
        },
        { email },
      ),

    resendCode: () =>
      ask(
        'isResending',
        () => sendEmailVerificationCode({ config, email: state.email }),
        ({ reply }, { analyticsCallbacks }) => {
          if (isSent(reply)) {
            change({ isResending: false, emailSentTimestamp: Date.now() });
            analyticsCallbacks?.onCodeSent?.(state.email);
          } else change({ isResending: false, error: AUTH_STRINGS.CODE_VERIFICATION_ERROR_FAILED });
        },
      ),

    verifyCode: (code: string) =>
      ask(
        'isVerifying',
        () => {
          current.current?.options.analyticsCallbacks?.onCodeEntered?.(state.email, code);
          dismissKeyboard();
          return verifyEmailCode({ config, email: state.email, code });
        },
        ({ reply, error }, { analyticsCallbacks, onSuccess }) => {
          const result = readSignIn(state.email, reply);
          if (!result) {
            const text = verifyErrorText(error);
            change({ isVerifying: false, error: text });
            analyticsCallbacks?.onVerifyFailure?.(state.email, text);
            return;
          }
          end();
          analyticsCallbacks?.onVerifySuccess?.(result);
          onVerified?.();
          onSuccess?.(result);
        },
      ),

    goBack() {
      dismissKeyboard();
      change({ scene: 'email-input', error: undefined });
    },
  };
}
