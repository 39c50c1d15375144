import { type AppCode, isKnownAppCode } from './app-metadata';
import type { CrossAppLocation } from './install-link';

type CrossAppParams = { sourceApp: AppCode | null; location: CrossAppLocation | null; customAdId: string | null };

const AD_PREFIX = 'custom-ad-';

/** From which of the apps, and from where in it, an install link or an install referrer comes. */
export function parseCrossAppParams(url: string): CrossAppParams {
  const values = new Map(splitQuery(url).map(decodePair));
  const source = values.get('source-app');
  const sourceApp = isKnownAppCode(source) ? source : null;
  const location = values.get('location') ?? null;
  const customAdId = values.get('custom-ad-id') ?? null;
  if (customAdId || !location?.startsWith(AD_PREFIX)) return { sourceApp, location, customAdId };
  return { sourceApp, location: 'custom-ad', customAdId: location.slice(AD_PREFIX.length) || customAdId };
}

/** The token with which one app vouches for its user to another: the first "t" of the query. */
export function extractT(url: string): string | null {
  const token = splitQuery(url)
    .filter((piece) => piece.includes('='))
    .map(decodePair)
    .find(([key]) => key === 't');
  return token?.[1] || null;
}

export const hasQtidToken = (url: string) => extractT(url) !== null;

/** A text without "?" is a query as a whole. */
function splitQuery(url: string) {
  const query = url.slice(url.indexOf('?') + 1).split('#', 1)[0];
  return query.split('&').filter(Boolean);
}

/** Stays as it is where it can't be decoded. */
function decodePair(piece: string): [string, string] {
  const [key] = piece.split('=', 1);
  const value = piece.slice(key.length + 1);
  try {
    return [decodeURIComponent(key), decodeURIComponent(value)];
  } catch {
    return [key, value];
  }
}
