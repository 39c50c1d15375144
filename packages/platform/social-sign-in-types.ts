/** Who has signed in with a provider. Without a token nobody can be sure of it. */
export type ProviderAnswer = { isCancelled: true } | { isCancelled: false; token?: string; email?: string };

export type SignInProviders = {
  apple: { signIn: () => Promise<ProviderAnswer> };
  google: {
    /** Once, before anything else is asked. */
    configure: () => void;
    signIn: () => Promise<ProviderAnswer>;
    /** Whether an account of the provider is signed in on this device. */
    hasUser: () => boolean;
    revokeAccess: () => Promise<unknown>;
    signOut: () => Promise<unknown>;
  };
  facebook: {
    openDialog: () => Promise<{ isCancelled: boolean }>;
    /** Of whoever signed in last. */
    getToken: () => Promise<string | undefined>;
    signOut: () => void;
  };
};

/** A provider without its part here is never loaded: some of their libraries can't bear that. */
export type ProviderKeys = {
  /** Apple's has no key, but needs a server that can check its tokens. */
  apple: boolean;
  google?: { webClientId: string; iosClientId: string };
  /** Its keys lie in the native part of the build. */
  facebook: boolean;
};
