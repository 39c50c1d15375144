import { APP_HOSTS } from '@/foundation/build/app-keys';

const BARE_DOMAIN = new RegExp(`^(https?://)${APP_HOSTS.webDomain.replaceAll('.', '\\.')}(?=[/?#]|$)`, 'i');

/** The phone would hand a link to the bare domain back to the app. */
export const toBrowserSafeUrl = (url: string) =>
  url.replace(BARE_DOMAIN, (_match, scheme: string) => `${scheme}www.${APP_HOSTS.webDomain.toLowerCase()}`);
