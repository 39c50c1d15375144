import type { TestContext } from 'node:test';

import { createApp } from '../app.ts';
import { SAMPLE_READER } from '../model/sample-readers.ts';
import type { StateName } from './states.ts';

type Reply = { status: number; body: ReturnType<typeof JSON.parse> };
type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** A server in a named state, asked without a network, as the sample reader unless another token is given. */
export async function startServer(test: TestContext, state: StateName, now?: string) {
  const mails: string[] = [];
  const app = await createApp({ testing: true, tell: (line) => void mails.push(line) });
  test.after(() => app.close());
  let token = '';
  const call = async (method: Method, url: string, payload?: object, as = token): Promise<Reply> => {
    const headers = as ? { authorization: `Bearer ${as}` } : {};
    const { statusCode, body } = await app.inject({ method, url, payload, headers });
    return { status: statusCode, body: body ? JSON.parse(body) : undefined };
  };
  /** Signs in anew, since tokens run out. */
  const setTime = async (time: string) => {
    await call('PUT', '/testing/clock', { now: time });
    const { email: username, password } = SAMPLE_READER;
    const grant = { grant_type: 'password', client_id: 'app', username, password };
    token = (await call('POST', '/o/token', grant)).body.access_token;
  };
  const reader = (await call('POST', '/testing/state', { name: state, now })).body;
  token = reader.access_token;
  return { app, call, setTime, reader, mails };
}
