export type UnifiedEmailAuthResult = {
  type: 'signup' | 'login';
  /** As it was typed. */
  email: string;
  /** The server's whole reply, with the tokens. */
  authResponse: Record<string, unknown>;
};

export type UnifiedEmailAuthAnalyticsCallbacks = {
  onCodeSent?: (email: string) => void;
  /** The code is a secret until the server has answered: never log it. */
  onCodeEntered?: (email: string, code: string) => void;
  onVerifySuccess?: (result: UnifiedEmailAuthResult) => void;
  onVerifyFailure?: (email: string, message: string) => void;
};

/** Each presentation ends with one of the first two at most, and only once. */
export type UnifiedEmailAuthOptions = {
  onSuccess?: (result: UnifiedEmailAuthResult) => void;
  onCancel?: () => void;
  analyticsCallbacks?: UnifiedEmailAuthAnalyticsCallbacks;
};

export type UnifiedEmailAuthHandle = {
  present: (options?: UnifiedEmailAuthOptions) => void;
  dismiss: () => void;
};
