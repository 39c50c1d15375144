import { fetchJoturlParams, type LinkService } from './link-service';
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

type FirstStart = {
  joturl: LinkService;
  /** What the store remembers of the link to it. */
  getAndroidInstallReferrer?: () => Promise<string | null | undefined>;
  /** An older link of the link service counts as somebody else's. */
  joturlStaleThresholdSeconds?: number | null;
};

const NOT_SIGNED_IN: SignInResult = { loggedIn: false, created: false };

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
    if (!token || !isNewToken(token)) return NOT_SIGNED_IN;
    const { success, created } = await performQTIDLogin(token, { source });
    return { loggedIn: Boolean(success), created: Boolean(created) };
  }

  async function handleInstallAttribution(url: string): Promise<SignInResult> {
    captureCrossAppInstall(url);
    return signIn(url, 'install');
  }

  /** Nothing when the link service knows no link. */
  async function askLinkService({ joturl, joturlStaleThresholdSeconds }: FirstStart, referrer?: string | null) {
    const { tl: link, created } = await fetchJoturlParams(joturl);
    if (!link) return undefined;
    const age = Math.floor(Date.now() / 1000) - (created ?? Infinity);
    const isFresh = age <= (joturlStaleThresholdSeconds ?? 3600);
    // An app keeps the first source that it hears of.
    if (isFresh) captureCrossAppInstall(link);
    if (referrer) captureCrossAppInstall(referrer);
    const result = isFresh ? await signIn(link, 'install') : NOT_SIGNED_IN;
    return result.loggedIn || !referrer ? result : signIn(referrer, 'install');
  }

  return {
    handleInstallAttribution,
    /** For the first start after an installation. */
    async fetchAndHandleInstallAttribution(start: FirstStart): Promise<SignInResult> {
      const referrer = await start.getAndroidInstallReferrer?.().catch(() => null);
      const result = await askLinkService(start, referrer).catch(() => undefined);
      return result ?? (referrer ? handleInstallAttribution(referrer) : NOT_SIGNED_IN);
    },
    async handleDeepLink(url: string): Promise<SignInResult> {
      if (!isNewLink(url)) return NOT_SIGNED_IN;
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
