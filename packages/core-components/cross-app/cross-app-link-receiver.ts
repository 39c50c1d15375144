import { extractT } from './read-link';

type SignInSource = 'install' | 'deepLink';
type SignInResult = { loggedIn: boolean; created: boolean };

type ReceiverOptions = {
  /** Signs in with another app's token. */
  performQTIDLogin: (
    token: string,
    options: { source: SignInSource },
  ) => Promise<{ success?: boolean; created?: boolean }>;
  /** Records which app led to this installation. */
  captureCrossAppInstall: (url: string) => void;
  logCrossAppOpen: (url: string) => void;
  /** For so long a repeated link or token is ignored; 0 turns that off. */
  deepLinkDedupeMs?: number | null;
};

export type CrossAppLinkReceiver = ReturnType<typeof createCrossAppLinkReceiver>;

/** Takes links that come from the maker's other apps. */
export function createCrossAppLinkReceiver({
  performQTIDLogin,
  captureCrossAppInstall,
  logCrossAppOpen,
  deepLinkDedupeMs,
}: ReceiverOptions) {
  const isNewLink = createRepeatGuard(deepLinkDedupeMs ?? 5000);
  const isNewToken = createRepeatGuard(deepLinkDedupeMs ?? 5000);

  async function signIn(url: string, source: SignInSource): Promise<SignInResult> {
    const token = extractT(url);
    if (!token || !isNewToken(token)) return { loggedIn: false, created: false };
    const { success, created } = await performQTIDLogin(token, { source });
    return { loggedIn: Boolean(success), created: Boolean(created) };
  }

  return {
    async handleInstallAttribution(url: string): Promise<SignInResult> {
      captureCrossAppInstall(url);
      return signIn(url, 'install');
    },
    async handleDeepLink(url: string): Promise<SignInResult> {
      if (!isNewLink(url)) return { loggedIn: false, created: false };
      logCrossAppOpen(url);
      return signIn(url, 'deepLink');
    },
  };
}

function createRepeatGuard(windowMs: number) {
  let last: { text: string; time: number } | undefined;
  return (text: string) => {
    const time = Date.now();
    if (windowMs > 0 && last?.text === text && time - last.time < windowMs) return false;
    last = { text, time };
    return true;
  };
}
