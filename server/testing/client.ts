import type { ServiceReplies } from '../model/services.ts';
import type { Disturbance, SeenRequest } from './controls.ts';
import type { StateName } from './states.ts';

export type StartedReader = {
  id: number;
  email: string;
  password: string;
  access_token: string;
  refresh_token: string;
};

/** Drives a server that was started for tests. */
export function connectTestControls(address: string) {
  const call = async (method: string, path: string, body?: unknown) => {
    const reply = await fetch(`${address}/testing/${path}`, {
      method,
      headers: body === undefined ? {} : { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
    if (!reply.ok) throw new Error(`${method} /testing/${path}: ${await reply.text()}`);
    return reply.json();
  };
  return {
    /** Fresh data, in a named state, at the real time unless another is given. Nobody is signed in in the app yet. */
    startFrom: (name: StateName, now?: string): Promise<StartedReader> => call('POST', 'state', { name, now }),
    /** Time runs on from there, until the next start. */
    setTime: (now: string): Promise<unknown> => call('PUT', 'clock', { now }),
    /** Delays, refuses or cuts the next matching requests. */
    disturb: (disturbance: Disturbance): Promise<unknown> => call('POST', 'disturb', disturbance),
    /** What remote configuration, the two link services and the update service answer from now on. */
    setServices: (replies: Partial<ServiceReplies>): Promise<unknown> => call('PUT', 'services', replies),
    /** The latest sign-in code, and the token of the link beside it. */
    readMail: (email: string): Promise<{ code: string; token: string }> =>
      call('GET', `mail?email=${encodeURIComponent(email)}`),
    /** The latest link to a new password. */
    readResetLink: (email: string): Promise<{ uid: string; token: string }> =>
      call('GET', `reset-link?email=${encodeURIComponent(email)}`),
    /** Requests to the API since the state was set. */
    seenRequests: (): Promise<SeenRequest[]> => call('GET', 'requests'),
  };
}
