import { ResetLinkReply } from '@corvane/contract/account';
import { Type } from '@corvane/contract/schema';

import { changePassword, findAccount, findAccountByEmail, proveEmail } from '../model/accounts.ts';
import { hashPassword } from '../model/passwords.ts';
import { orNotFound } from '../model/refusal.ts';
import { isResetLinkValid, redeemResetLink, sendResetLink } from '../model/reset-links.ts';
import type { Endpoints } from './app-type.ts';

const Email = Type.Object({ email: Type.String() });
const Link = Type.Object({ uid: Type.String(), token: Type.String() });
const NewPassword = Type.Object({ new_password: Type.String({ minLength: 1 }) });

export const passwordResetEndpoints: Endpoints = (app, world) => {
  app.post('/user/forgot_password', { schema: { querystring: Email } }, ({ query }) => {
    const account = findAccountByEmail(world, query.email);
    // The reply is the same either way: strangers can't learn here who has an account.
    if (account) sendResetLink(world, account);
    return {};
  });

  const describe = (isValid: boolean) => ({ status: isValid ? 'ok' : 'error' });
  app.get(
    '/user/reset_password',
    { schema: { querystring: Link, response: { 200: ResetLinkReply } } },
    ({ query: { uid, token } }) => describe(isResetLinkValid(world, Number(uid), token)),
  );

  app.post(
    '/user/reset_password',
    { schema: { querystring: Link, body: NewPassword, response: { 200: ResetLinkReply } } },
    async ({ query: { uid, token }, body }) => {
      const hash = await hashPassword(body.new_password); // first: meanwhile the link may lose its power
      const isValid = redeemResetLink(world, Number(uid), token);
      if (isValid) {
        proveEmail(world, orNotFound(findAccount(world, Number(uid))));
        changePassword(world, Number(uid), hash);
      }
      return describe(isValid);
    },
  );
};
