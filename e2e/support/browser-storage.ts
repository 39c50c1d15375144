import type { StartedReader } from '../../server/testing/client.ts';

/** Who opens the app: the reader, signed in before; somebody who chose to go on without an account; somebody new. */
export type Visitor = 'reader' | 'guest' | 'newcomer';

/** What a browser has kept of the visitor, in the form in which the app's key-value stores read it. */
export function createStorageState(address: string, reader: StartedReader, visitor: Visitor = 'reader') {
  const entries: Record<Visitor, Record<string, string>> = {
    reader: { 'tokens:auth_token': reader.access_token, 'tokens:refresh_auth_token': reader.refresh_token },
    guest: { 'named-contexts:nsi-object': JSON.stringify({ hasSkippedWelcome: true }) },
    newcomer: {},
  };
  const localStorage = Object.entries(entries[visitor]).map(([key, value]) => ({
    name: `corvane.${key}`,
    value: JSON.stringify(value),
  }));
  return { cookies: [], origins: [{ origin: address, localStorage }] };
}
