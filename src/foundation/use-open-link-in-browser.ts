import { openInAppBrowser } from '@corvane/platform/in-app-browser';

import { COMMON_STRINGS } from '@/texts/common-strings';

import { APP_HOSTS } from './build/app-keys';
import { TOASTS_CONTROLLER } from './toasts-controller';
import { upward } from './upward-calls';
import { validateUrl } from './texts/validate-url';

const OWN_HOSTS = [
  APP_HOSTS.webDomain,
  APP_HOSTS.shortLinkServiceHost,
  APP_HOSTS.shortLinkDomain,
  APP_HOSTS.dynamicLinkHost,
];

export const useOpenLinkInBrowser = () => ({ openLinkInAppBrowser });

/** The product's own pages open in the app's web view, all others in the in-app browser. */
export async function openLinkInAppBrowser(address: string, onClose?: () => void) {
  if (!validateUrl(address)) {
    TOASTS_CONTROLLER.showToast({ type: 'error-toast', errorText: COMMON_STRINGS.error.invalidUrl });
    return;
  }
  const sourceUrl = lowerCaseScheme(address);
  if (isOwnAddress(sourceUrl)) return openWebView(sourceUrl, onClose);
  try {
    await openInAppBrowser(sourceUrl);
  } catch {
    return openWebView(sourceUrl, onClose);
  }
  onClose?.();
}

function lowerCaseScheme(address: string) {
  const [scheme, rest, ...others] = address.split('://');
  return others.length === 0 ? `${scheme.toLowerCase()}://${rest}` : address;
}

/** The host is what stands between a user's at sign and the port; a look at the text alone could be deceived. */
export function isOwnAddress(address: string) {
  const host = /^[a-z]+:\/\/(?:[^@/?#]*@)?([^:/?#]+)/.exec(address)?.[1].toLowerCase().replace(/\.$/, '');
  return OWN_HOSTS.some((own) => host === own || host?.endsWith(`.${own}`));
}

/** A refusal, as after a second press, needs no answer: the page is open already. */
const openWebView = (sourceUrl: string, onPageClose?: () => void) =>
  upward('navigate')('bv.WebViewPage', { pageType: 'modal', props: { sourceUrl }, onPageClose }).catch(() => undefined);
