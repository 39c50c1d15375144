import { setTimeout as wait } from 'node:timers/promises';

import { type Static, Type } from '@corvane/contract/schema';

import type { App } from '../endpoints/app-type.ts';
import { findAccountByEmail } from '../model/accounts.ts';
import { findMail } from '../model/login-mails.ts';
import { orNotFound, Refusal } from '../model/refusal.ts';
import { findResetLink } from '../model/reset-links.ts';
import { type ServiceReplies, setService } from '../model/services.ts';
import type { World } from '../model/world.ts';
import { isStateName, startFrom } from './states.ts';

/** What happens to the next requests that match. */
export const Disturbance = Type.Object({
  method: Type.Optional(Type.String()),
  path: Type.String({ description: 'a part of the path, such as "/home"' }),
  times: Type.Optional(Type.Integer({ minimum: 1, description: '1 unless said' })),
  delay: Type.Optional(Type.Integer({ minimum: 0, description: 'milliseconds' })),
  status: Type.Optional(Type.Integer({ description: 'refused with this status' })),
  body: Type.Optional(Type.Unknown()),
  cut: Type.Optional(Type.Union(Type.Literal('request'), Type.Literal('reply'))),
});
export type Disturbance = Static<typeof Disturbance>;

export type SeenRequest = { method: string; path: string; status: number; query?: unknown; body?: unknown };

/** What is read, and what readers say, of themselves or others. Other queries and bodies hold passwords and tokens. */
const TELLABLE = /\/(chapter|story|hashtag|report|upcoming_story_vote|notification|tztoken)\/|\/user\/\d+\/$/;

/** Turns the clock by an offset, so that time still runs. */
export function createClock() {
  let offset = 0;
  return {
    now: () => new Date(Date.now() + offset),
    /** The real time without one. */
    set: (time?: string) => void (offset = time === undefined ? 0 : Date.parse(time) - Date.now()),
  };
}

export function addTestControls(app: App, world: World, clock: ReturnType<typeof createClock>) {
  let disturbances: Disturbance[] = [];
  let seen: SeenRequest[] = [];
  const cutReplies = new WeakSet<object>();
  const pathOf = (url: string) => url.split('?')[0];
  const isControl = (url: string) => url.startsWith('/testing/');
  const closing = new AbortController();
  app.addHook('preClose', async () => closing.abort());

  app.addHook('onRequest', async (request, reply) => {
    const path = pathOf(request.url);
    if (isControl(path) || request.method === 'OPTIONS') return;
    const match = disturbances.find(
      (candidate) => path.includes(candidate.path) && (candidate.method ?? request.method) === request.method,
    );
    if (!match) return;
    match.times = (match.times ?? 1) - 1;
    if (match.times === 0) disturbances = disturbances.filter((other) => other !== match);
    if (match.delay) await wait(match.delay, null, { signal: closing.signal }).catch(() => {});
    if (match.cut === 'reply') cutReplies.add(request);
    if (match.cut === 'request' || closing.signal.aborted) {
      reply.hijack();
      request.raw.socket.destroy();
    } else if (match.status) return reply.code(match.status).send(match.body ?? { error: 'Refused by a test.' });
  });
  app.addHook('onSend', async (request, reply, payload) => {
    const { method, body, query } = request;
    const path = pathOf(request.url);
    const told = { ...(body ? { body } : {}), ...(request.url.includes('?') ? { query } : {}) };
    const isApi = path.startsWith('/v1/') || path.startsWith('/o/');
    if (isApi) seen.push({ method, path, status: reply.statusCode, ...(TELLABLE.test(path) ? told : {}) });
    if (!cutReplies.has(request)) return payload;
    reply.hijack();
    request.raw.socket.destroy();
  });

  const State = Type.Object({ name: Type.String(), now: Type.Optional(Type.String()) });
  app.post('/testing/state', { schema: { body: State } }, ({ body: { name, now } }) => {
    if (!isStateName(name)) throw new Refusal(404, `There is no state "${name}".`);
    disturbances = [];
    seen = [];
    clock.set(now);
    return startFrom(world, name);
  });
  const Time = Type.Object({ now: Type.String() });
  app.put('/testing/clock', { schema: { body: Time } }, ({ body }) => {
    clock.set(body.now);
    return { now: clock.now() };
  });
  app.post('/testing/disturb', { schema: { body: Disturbance } }, ({ body }) => {
    disturbances.push(body);
    return {};
  });
  app.put('/testing/services', ({ body }) => {
    const replies: Partial<ServiceReplies> = Object(body);
    if (replies['app-config']) setService(world, 'app-config', replies['app-config']);
    if (replies['remote-config']) setService(world, 'remote-config', replies['remote-config']);
    if (replies.link) setService(world, 'link', replies.link);
    if (replies['short-link']) setService(world, 'short-link', replies['short-link']);
    if (replies.update) setService(world, 'update', replies.update);
    return {};
  });
  app.get('/testing/mail', { schema: { querystring: Type.Object({ email: Type.String() }) } }, ({ query }) => {
    const { code, link_token } = orNotFound(findMail(world, query.email));
    return { code, token: link_token };
  });
  app.get('/testing/reset-link', { schema: { querystring: Type.Object({ email: Type.String() }) } }, ({ query }) => {
    const { id } = orNotFound(findAccountByEmail(world, query.email));
    return { uid: String(id), token: orNotFound(findResetLink(world, id)).token };
  });
  app.get('/testing/requests', () => seen);
}
