import type { OAuthTokenReply } from '@corvane/contract/account';

import { hashToken, randomToken } from './passwords.ts';
import type { World } from './world.ts';

const ACCESS_SECONDS = 3600;

type Session = { id: number; user_id: number; expires_at: number; replaces: number | null };

export function openSession(world: World, userId: number, replaces?: number): OAuthTokenReply {
  const access = randomToken();
  const refresh = randomToken();
  const expiresAt = world.now().getTime() + ACCESS_SECONDS * 1000;
  world.sql.run`insert into sessions (user_id, access, refresh, expires_at, replaces)
    values (${userId}, ${hashToken(access)}, ${hashToken(refresh)}, ${expiresAt}, ${replaces})`;
  return {
    access_token: access,
    refresh_token: refresh,
    expires_in: ACCESS_SECONDS,
    scope: 'read write',
    token_type: 'Bearer',
  };
}

/** Whose access token this is; nothing when it is foreign or has run out. */
export function findUserOfToken(world: World, access: string) {
  const session = world.sql.get<Session>`select * from sessions where access = ${hashToken(access)}`;
  if (!session || session.expires_at <= world.now().getTime()) return undefined;
  settle(world, session);
  return session.user_id;
}

/** Signs a user out everywhere but where this access token is held. */
export const endOtherSessions = ({ sql }: World, userId: number, access = '') =>
  sql.run`delete from sessions where user_id = ${userId} and access <> ${hashToken(access)}`;

/** The refreshed session lives on until its successor is used: the reply with the new tokens may get lost. */
export function renewSession(world: World, refresh: string) {
  const session = world.sql.get<Session>`select * from sessions where refresh = ${hashToken(refresh)}`;
  if (!session) return undefined;
  settle(world, session);
  return openSession(world, session.user_id, session.id);
}

function settle({ sql }: World, { id, replaces }: Session) {
  if (replaces === null) return;
  sql.together(() => {
    sql.run`delete from sessions where id = ${replaces} or (replaces = ${replaces} and id <> ${id})`;
    sql.run`update sessions set replaces = null where id = ${id}`;
  });
}
