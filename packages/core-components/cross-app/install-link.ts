import { APP_METADATA, type AppCode, isKnownAppCode } from './app-metadata';

/** Where in an app a link was pressed, in that app's own words, such as "apps-tab". */
export type CrossAppLocation = string;

/** What an install link says of where its reader comes from. */
type InstallSource = {
  sourceApp: string;
  location: CrossAppLocation;
  /** Of an advertisement. */
  customAdId?: string;
  extraParams?: Record<string, string>;
};

export type InstallLink = InstallSource & { targetApp: AppCode };

export function buildCrossAppUrl({ targetApp, ...source }: InstallLink) {
  if (!isKnownAppCode(targetApp)) throw new Error(`[cross-app] No app is called "${String(targetApp)}".`);
  return `https://${APP_METADATA[targetApp].jotHost}/install?${buildCrossAppQuery(source)}`;
}

function buildCrossAppQuery({ sourceApp, location, customAdId, extraParams }: InstallSource) {
  const ad = customAdId ? { 'custom-ad-id': customAdId } : {};
  return Object.entries({ 'source-app': sourceApp, location, ...ad, ...extraParams })
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(value)}`)
    .join('&');
}
