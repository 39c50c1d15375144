import { fetchJoturlParams as fetchLinkBehindInstall } from '@corvane/core-components/cross-app/link-service';
import { getInstallReferrer } from '@corvane/platform/install-referrer';

import { Analytics } from '@/foundation/reports/analytics';
import { APP_HOSTS, APP_KEYS } from '@/foundation/build/app-keys';
import { Events } from '@/foundation/reports/events';
import type { PageName } from '@/foundation/page-names';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storage';
import { withTimeLimit } from '@/foundation/with-time-limit';

import { crossAppReceiver } from '../links/cross-app-receiver';
import { readSignInLink, wasSignInLinkTried } from '../links/sign-in-link';
import type { OtpLinkType } from '../sign-in/use-auth';

const TIME_LIMIT_MS = 5000;
const LINK_LIFETIME_S = 3600;

export type SignInRoute = {
  screen: Extract<PageName, 'bv.OtpAuthLoadingPage'>;
  params: { email: string; token: string; linkType: OtpLinkType };
};

export type LinkCheckResult = { initialRoute?: SignInRoute; skipped?: true; error?: string };

let finishFirstCheck = () => {};

/** Resolves when the first check has finished, whatever it found: the splash waits for it. */
export const jotUrlComplete = new Promise<void>((resolve) => {
  finishFirstCheck = resolve;
});

/** For a start that asks for no link. */
export const skipJotUrlLogin = () => finishFirstCheck();

/** Looks once per installation for a link that signs the user in: at the link service, then in the install referrer. */
export async function checkJotUrlLogin(): Promise<LinkCheckResult> {
  try {
    const result = await checkLinkService();
    return result.initialRoute ? result : await checkInstallReferrer();
  } finally {
    finishFirstCheck();
  }
}

export const fetchJoturlParams = () =>
  fetchLinkBehindInstall({ baseURL: APP_HOSTS.shortLinkServiceAddress, publicKey: APP_KEYS.JOT_URL_PUBLIC_KEY });

export const isJoturlLinkExpired = (created?: number) =>
  Boolean(created) && Math.floor(Date.now() / 1000) - Number(created) > LINK_LIFETIME_S;

async function checkLinkService(): Promise<LinkCheckResult> {
  if (getStorageValue('is_joturl_enabled') === false) return { skipped: true };
  setStorageValue('is_joturl_enabled', false);

  try {
    const { tl: link, created } = await withTimeLimit(fetchJoturlParams(), TIME_LIMIT_MS, 'JotURL timeout');
    if (link && !isJoturlLinkExpired(created)) {
      logLinkOpened();
      await crossAppReceiver.handleInstallAttribution(link);
      const initialRoute = await buildSignInRoute(link, 'joturl');
      if (initialRoute) return { initialRoute };
    }
    setStorageValue('is_joturl_failed', true);
    return { skipped: true };
  } catch (error) {
    setStorageValue('is_joturl_failed', true);
    return { error: messageOf(error) };
  }
}

async function checkInstallReferrer(): Promise<LinkCheckResult> {
  if (getStorageValue('install_referrer_processed')) return { skipped: true };
  setStorageValue('install_referrer_processed', true);

  try {
    const referrer = await withTimeLimit(getInstallReferrer(), TIME_LIMIT_MS, 'Install referrer timeout');
    if (!referrer) return { skipped: true };
    await crossAppReceiver.handleInstallAttribution(referrer);
    const initialRoute = await buildSignInRoute(referrer, 'install_referrer');
    if (!initialRoute) return { skipped: true };
    logLinkOpened();
    return { initialRoute };
  } catch (error) {
    return { error: messageOf(error) };
  }
}

async function buildSignInRoute(link: string, linkType: OtpLinkType): Promise<SignInRoute | undefined> {
  const signInLink = readSignInLink(link);
  if (!signInLink || (await wasSignInLinkTried(signInLink))) return undefined;
  return { screen: 'bv.OtpAuthLoadingPage', params: { ...signInLink, linkType } };
}

const logLinkOpened = () => Analytics.logEvent(Events.consumption.openJoturlLink, {}, ['amplitude']);

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));
