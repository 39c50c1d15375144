import { createDigest } from '@corvane/platform/digest';

import { getStorageValue, setStorageValue } from '@/foundation/storage/storage';
import { getUrlQueryParams } from '@/foundation/texts/url-query';

const SHORTEST_TOKEN = 6;
const KEPT_LINKS = 50;

export type SignInLink = { email: string; token: string };

/** What a link says to sign in with. A key without a value reads as "true". */
export function readSignInLink(link: string): SignInLink | undefined {
  const query = getUrlQueryParams(link);
  const email = query.email?.trim() ?? '';
  const token = query.token?.trim() ?? '';
  return email.includes('@') && token.length >= SHORTEST_TOKEN ? { email, token } : undefined;
}

/**
 * Whether the server has accepted or refused this link before, perhaps in an earlier run: the link that has signed a
 * new installation in arrives once more as the one that starts the app.
 */
export async function wasSignInLinkTried(link: SignInLink) {
  const digest = await digestOf(link);
  return digest !== undefined && getTriedLinks().includes(digest);
}

export async function rememberTriedSignInLink(link: SignInLink) {
  const digest = await digestOf(link);
  if (digest === undefined) return;
  const others = getTriedLinks().filter((other) => other !== digest);
  setStorageValue('tried_sign_in_links', [...others, digest].slice(-KEPT_LINKS).join(' '));
}

const getTriedLinks = () => getStorageValue('tried_sign_in_links')?.split(' ') ?? [];

const digestOf = ({ email, token }: SignInLink) => createDigest(`${email} ${token}`).catch(() => undefined);
