import type { FastifyRequest } from 'fastify';

import { type Account, findAccount } from '../model/accounts.ts';
import { Refusal } from '../model/refusal.ts';
import { findUserOfToken } from '../model/sessions.ts';
import type { World } from '../model/world.ts';

/** What the app sends while nobody is signed in. It opens the content and nothing else. */
const ANONYMOUS_TOKENS = ['developmentAnonymousToken00001', 'developmentAnonymousToken00002'];

const readers = new WeakMap<FastifyRequest, number>();

/** 401 makes the app renew its tokens, or sign out: only a foreign or outdated token earns it. */
export function checkToken(world: World, request: FastifyRequest) {
  const token = tokenOf(request);
  const userId = findUserOfToken(world, token);
  if (userId !== undefined) readers.set(request, userId);
  else if (!ANONYMOUS_TOKENS.includes(token)) throw new Refusal(401, 'Please sign in.');
}

export const tokenOf = ({ headers }: FastifyRequest) => headers.authorization?.replace(/^Bearer /i, '') ?? '';

/** Nothing for somebody without an account. */
export const readerIdOf = (request: FastifyRequest) => readers.get(request);

export function readerOf(world: World, request: FastifyRequest): Account {
  checkToken(world, request); // again: the session may have ended while the body was on its way
  const account = findAccount(world, readers.get(request) ?? -1);
  if (!account) throw new Refusal(403, 'This needs an account.');
  return account;
}
