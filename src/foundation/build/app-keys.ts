import { LINK_HOSTS } from '@corvane/core-components/cross-app/link-hosts';
import { SISTER_STATIC_ADDRESS, STATIC_ADDRESS } from '@corvane/core-components/cross-app/static-addresses';
import { getDevelopmentServerAddress } from '@corvane/platform/development-server';

import { WEB_DOMAIN } from '@/texts/web-domain';

/**
 * Everything about the app's servers and outside services that a build decides. A variable that a build leaves out or
 * empty takes the value for development, where all addresses lead to the development server and no service has a key.
 * `.env.example` describes each. The bundler replaces only variables that are written out in full.
 */
const server = process.env.EXPO_PUBLIC_SERVER_ADDRESS || getDevelopmentServerAddress();
const shortLinkServiceHost = process.env.EXPO_PUBLIC_SHORT_LINK_SERVICE_HOST;
const sisterWebDomain = process.env.EXPO_PUBLIC_SISTER_WEB_DOMAIN || 'brenvik.example';
const apiToken = process.env.EXPO_PUBLIC_API_TOKEN || 'developmentAnonymousToken00001';
const oauthClientId = 'developmentCorvaneClientIdentifier000001';

export const APP_KEYS = {
  API_V2: process.env.EXPO_PUBLIC_API_V2 || `${server}/v1/`,
  API_TOKEN: apiToken,
  OAUTH_URL: process.env.EXPO_PUBLIC_OAUTH_URL || `${server}/o/token`,
  OAUTH_CLIENT_ID: process.env.EXPO_PUBLIC_OAUTH_CLIENT_ID || oauthClientId,
  API_V1_STAGING1: process.env.EXPO_PUBLIC_API_V1_STAGING1 || `${server}/v1/`,
  API_TOKEN_STAGING1: apiToken,
  OAUTH_URL_STAGING1: process.env.EXPO_PUBLIC_OAUTH_URL_STAGING1 || `${server}/o/token`,
  OAUTH_CLIENT_ID_STAGING1: process.env.EXPO_PUBLIC_OAUTH_CLIENT_ID_STAGING1 || oauthClientId,
  API_V2_STAGING2: process.env.EXPO_PUBLIC_API_V2_STAGING2 || `${server}/api/v2/`,
  API_TOKEN_STAGING2: process.env.EXPO_PUBLIC_API_TOKEN_STAGING2 || 'developmentAnonymousToken00002',
  OAUTH_URL_STAGING2: process.env.EXPO_PUBLIC_OAUTH_URL_STAGING2 || `${server}/o/token`,
  OAUTH_CLIENT_ID_STAGING2: process.env.EXPO_PUBLIC_OAUTH_CLIENT_ID_STAGING2 || oauthClientId,

  AMPLITUDE_KEY_PROD: process.env.EXPO_PUBLIC_AMPLITUDE_KEY_PROD || '',
  APPSFLYER_DEV_KEY: process.env.EXPO_PUBLIC_APPSFLYER_DEV_KEY || '',
  APPLE_APP_ID: process.env.EXPO_PUBLIC_APPLE_APP_ID || '0000000000',
  JOT_URL_PUBLIC_KEY: process.env.EXPO_PUBLIC_JOT_URL_PUBLIC_KEY || '',
  CRASH_REPORTS_ADDRESS: process.env.EXPO_PUBLIC_CRASH_REPORTS_ADDRESS || '',
  GOOGLE_PACKAGE_NAME: 'vad.oriduzezuded',
  TOS_LINK: process.env.EXPO_PUBLIC_TOS_LINK || `${server}/terms-of-service/`,
  PRIVACY_LINK: process.env.EXPO_PUBLIC_PRIVACY_LINK || `${server}/privacy-policy/`,
  SUPPORT_EMAIL: process.env.EXPO_PUBLIC_SUPPORT_EMAIL || `support@${WEB_DOMAIN}`,
  TWITTER_CONNECTION_URL: `https://${sisterWebDomain}/ctw`,
  REDUX_VERSION: 618,
};

const webClientId = process.env.EXPO_PUBLIC_WEB_CLIENT_ID;
const iosClientId = process.env.EXPO_PUBLIC_IOS_CLIENT_ID;

/** Which providers of sign-ins the build can ask. */
export const PROVIDER_KEYS = {
  apple: Boolean(process.env.EXPO_PUBLIC_API_V2), // the development server can't check its tokens
  google: webClientId && iosClientId ? { webClientId, iosClientId } : undefined,
  facebook: Boolean(process.env.EXPO_PUBLIC_FACEBOOK_APP_ID && process.env.EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN),
};

export const APP_HOSTS = {
  webDomain: WEB_DOMAIN,
  /** Where the outside short-link service answers for this product, and of its sign-in links. */
  shortLinkServiceHost: LINK_HOSTS.corvane,
  shortLinkServiceAddress: shortLinkServiceHost ? `https://${shortLinkServiceHost}` : `${server}/services`,
  /** Where it tells what a short link stands for. */
  shortLinkApi: process.env.EXPO_PUBLIC_SHORT_LINK_API || `${server}/services/api/v1`,
  shortLinkDomain: process.env.EXPO_PUBLIC_SHORT_LINK_DOMAIN || 'go.corvane.example',
  /** Of links that the short-link service makes for campaigns. Sign-in links have the host above: they aren't resolved. */
  dynamicLinkHost: process.env.EXPO_PUBLIC_DYNAMIC_LINK_HOST || 'open.corvane.example',
  /** Of the sister app Brenvik. */
  sisterWebDomain,
  /** Both without a closing slash. */
  staticAddress: STATIC_ADDRESS,
  sisterStaticAddress: SISTER_STATIC_ADDRESS,
  /** Remote configuration. */
  servicesAddress: process.env.EXPO_PUBLIC_SERVICES_ADDRESS || `${server}/services`,
  /** Accounts of this e-mail domain count as developers. */
  staffEmailDomain: process.env.EXPO_PUBLIC_STAFF_EMAIL_DOMAIN || 'staff.corvane.example',
};

/** Pages of outside services to which the app's questions lead. The reader's address follows "#email=". */
export const FEEDBACK_PAGES = {
  review: process.env.EXPO_PUBLIC_REVIEW_PAGE || `https://reviews.example/evaluate/${WEB_DOMAIN}`,
  improve: process.env.EXPO_PUBLIC_IMPROVE_FORM || 'https://forms.example/improve',
  pro: process.env.EXPO_PUBLIC_PRO_FORM || 'https://forms.example/pro#email=',
  highUsage: process.env.EXPO_PUBLIC_HIGH_USAGE_FORM || 'https://forms.example/high-usage#email=',
  publisher: process.env.EXPO_PUBLIC_PUBLISHER_FORM || 'https://forms.example/publisher#email=',
  /** Of the member of the product team who asks. */
  teamPhoto: process.env.EXPO_PUBLIC_TEAM_PHOTO || `${APP_HOSTS.staticAddress}/images/team-member.webp`,
};
