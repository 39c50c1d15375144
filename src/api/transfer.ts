import { readText } from '@corvane/platform/read-text';

import { type ApiRequestError, toRequestError } from './request-types';

const TIME_OUT = 30000;
/** Of a reply that isn't JSON. It may be a whole web page, and callers take it apart and store it. */
const LONGEST_TEXT = 1000;

export type Fetch = (address: string, init: RequestInit) => Promise<Response>;

type Transfer = { method: string; address: string; headers: Record<string, string | undefined>; body: unknown };

/** A path that is only a query goes straight behind the base; any other is joined to it by exactly one slash. */
export const joinAddress = (base: string, path: string) =>
  path.startsWith('?') ? base + path : `${base.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;

/** One exchange with a server: its status and parsed body, or a null status and the reason why none came. */
export async function transfer(library: Fetch, { method, address, headers, body }: Transfer): Promise<ApiRequestError> {
  const timeOut = new AbortController();
  const timer = setTimeout(() => timeOut.abort(), TIME_OUT);
  try {
    const content = encodeBody(body);
    const reply = await library(address, {
      method,
      headers: onlyGiven({ ...content.headers, ...headers }),
      body: content.body,
      signal: timeOut.signal,
    });
    return { status: reply.status, data: parseBody(await readText(reply)) };
  } catch (error) {
    return timeOut.signal.aborted ? { status: null, data: `no reply within ${TIME_OUT} ms` } : toRequestError(error);
  } finally {
    clearTimeout(timer);
  }
}

function encodeBody(body: unknown): { headers?: Record<string, string>; body?: string | FormData } {
  if (body === undefined) return {};
  // The type of a form is left to fetch, which alone knows where its parts are cut.
  if (typeof body === 'string' || body instanceof FormData) return { body };
  return { headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body) };
}

const onlyGiven = (headers: Record<string, string | undefined>) =>
  Object.fromEntries(Object.entries(headers).filter((entry): entry is [string, string] => entry[1] !== undefined));

function parseBody(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text.slice(0, LONGEST_TEXT);
  }
}
