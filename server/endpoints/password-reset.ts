import { ResetLinkReply } from '@corvane/contract/account';
import { Type } from '@corvane/contract/schema';

import { changePassword, findAccountByEmail } from '../model/accounts.ts';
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
      const isValid = redeemResetLink(world, Number(uid), token);
      if (isValid) await changePassword(world, Number(uid), body.new_password);
      return describe(isValid);
    },
  );
};
