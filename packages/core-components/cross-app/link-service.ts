import { LinkReply } from '@corvane/contract/app-config';
import { read } from '@corvane/contract/read';

export type LinkService = { baseURL: string; publicKey: string };

/** Asks the short-link service for the link that led to this installation. */
export async function fetchJoturlParams({ baseURL, publicKey }: LinkService) {
  const { __sec__ } = buildSecuredQuery(publicKey);
  const response = await fetch(`${baseURL}/.well-known/dla?__sec__=${__sec__}&__pk__=${publicKey}`);
  if (!response.ok) throw new Error(`The link service answered ${response.status}`);
  return read(LinkReply, await response.json());
}

/** Names the hour of the question, so that the service can refuse one that somebody has copied. */
export const buildSecuredQuery = (publicKey: string) => ({ __sec__: `${publicKey}${getGmtDateTimeHour()}` });

/** "2026122407" */
export const getGmtDateTimeHour = () => new Date().toISOString().slice(0, 13).replace(/\D/g, '');
