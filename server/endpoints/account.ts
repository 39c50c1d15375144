import { CurrentUserReply, PhotoReply, TimezoneOffset, UserPatchBody } from '@corvane/contract/account';
import { Type } from '@corvane/contract/schema';
import type { FastifyRequest } from 'fastify';

import { changeDetails, changePassword, edit } from '../model/accounts.ts';
import { visit } from '../model/goals.ts';
import { forgetMail } from '../model/login-mails.ts';
import { hashPassword } from '../model/passwords.ts';
import { describeReader } from '../model/people.ts';
import { makeProfilePhoto } from '../model/profile-photo.ts';
import { Refusal } from '../model/refusal.ts';
import type { World } from '../model/world.ts';
import type { Endpoints } from './app-type.ts';
import { readerOf, tokenOf } from './reader.ts';

const Id = Type.Object({ id: Type.Integer() });

export const accountEndpoints: Endpoints = (app, world) => {
  const Query = Type.Object({
    new_session: Type.Optional(Type.Boolean()),
    tz: Type.Optional(TimezoneOffset),
  });
  app.get('/current', { schema: { querystring: Query, response: { 200: CurrentUserReply } } }, (request) => {
    const account = readerOf(world, request);
    const { new_session, tz } = request.query;
    if (tz !== undefined) changeDetails(world, account, { timezone: String(tz) });
    visit(world, account);
    const { total_sessions } = account.details;
    if (new_session) changeDetails(world, account, { total_sessions: total_sessions + 1 });
    return describeReader(world, account);
  });

  app.patch('/user/:id', { schema: { params: Id, body: UserPatchBody } }, (request) => {
    edit(world, ownAccount(world, request, request.params.id), request.body);
    return {};
  });

  app.delete('/user/:id', { schema: { params: Id } }, (request) => {
    const { id, email, details } = ownAccount(world, request, request.params.id);
    world.sql.run`delete from users where id = ${id}`;
    // Only for the owner of the address: strangers could begin the count of wrong codes anew.
    if (details.has_proven_email) forgetMail(world, email);
    return {};
  });

  const Password = Type.Object({ password: Type.String({ minLength: 1 }) });
  app.post('/user/:id/change_password', { schema: { params: Id, body: Password } }, async (request) => {
    ownAccount(world, request, request.params.id); // who has none is refused at once
    const hash = await hashPassword(request.body.password);
    const { id } = ownAccount(world, request, request.params.id); // the session may have ended meanwhile
    changePassword(world, id, hash, tokenOf(request));
    return {};
  });

  app.post('/user/upload_photo', { schema: { response: { 200: PhotoReply } } }, async (request) => {
    readerOf(world, request); // who has none is refused at once
    const file = await request.file();
    if (!file) throw new Refusal(400, 'The picture is missing.');
    const photo = await makeProfilePhoto(await file.toBuffer());
    changeDetails(world, readerOf(world, request), { photo }); // it may have changed since the upload began
    return { photo };
  });
};

/** The app names user -1 as long as it doesn't know who is signed in. */
function ownAccount(world: World, request: FastifyRequest, id: number) {
  const account = readerOf(world, request);
  if (id !== account.id) throw new Refusal(404, 'This is not your account.');
  return account;
}
