import { Type } from '@corvane/contract/schema';
import { LeaderboardReply, ReportBody, UserReply, UsersReply } from '@corvane/contract/social';

import { findAccount, findAccountByUsername } from '../model/accounts.ts';
import { follow, listFollowers, listFollowing, readLeaderboard, searchPeople } from '../model/friends.ts';
import { describePerson } from '../model/people.ts';
import { orNotFound, Refusal } from '../model/refusal.ts';
import type { Endpoints } from './app-type.ts';
import { readerIdOf, readerOf } from './reader.ts';

const Id = Type.Object({ id: Type.Integer() });
const Page = Type.Object({
  limit: Type.Optional(Type.Integer({ minimum: 1, maximum: 100 })),
  offset: Type.Optional(Type.Integer({ minimum: 0 })),
});

export const peopleEndpoints: Endpoints = (app, world) => {
  app.get('/user/profile/:id', { schema: { params: Id, response: { 200: UserReply } } }, (request) =>
    describePerson(world, orNotFound(findAccount(world, request.params.id)), readerIdOf(request)),
  );

  const Name = Type.Object({ name: Type.String() });
  app.get('/user/profile/username/:name', { schema: { params: Name, response: { 200: UserReply } } }, (request) =>
    describePerson(world, orNotFound(findAccountByUsername(world, request.params.name)), readerIdOf(request)),
  );

  const Search = Type.Object({ q: Type.String() });
  app.get('/user/search', { schema: { querystring: Search, response: { 200: UsersReply } } }, (request) =>
    searchPeople(world, readerOf(world, request).id, request.query.q),
  );

  const list = { schema: { params: Id, querystring: Page, response: { 200: UsersReply } } };
  app.get('/user/:id/followers', list, ({ params, query }) => listFollowers(world, params.id, query));
  app.get('/user/:id/following', list, ({ params, query }) => listFollowing(world, params.id, query));

  app.post('/user/follow/:id', { schema: { params: Id } }, (request) => {
    follow(world, readerOf(world, request).id, [request.params.id]);
    return {};
  });
  app.delete('/user/follow/:id', { schema: { params: Id } }, (request) => {
    const { id } = readerOf(world, request);
    world.sql.run`delete from follows where user_id = ${id} and followed_id = ${request.params.id}`;
    return {};
  });
  const Users = Type.Object({ users: Type.Array(Type.Integer()) });
  app.post('/user/add_followings', { schema: { body: Users } }, (request) => {
    follow(world, readerOf(world, request).id, request.body.users);
    return {};
  });

  app.post('/user/block/:id', { schema: { params: Id } }, (request) => {
    const { id } = readerOf(world, request);
    const blocked = orNotFound(findAccount(world, request.params.id)).id;
    world.sql.together(() => {
      world.sql.run`insert or ignore into blocks values (${id}, ${blocked})`;
      world.sql.run`delete from follows
        where (user_id = ${id} and followed_id = ${blocked}) or (user_id = ${blocked} and followed_id = ${id})`;
    });
    return {};
  });
  app.delete('/user/block/:id', { schema: { params: Id } }, (request) => {
    const { id } = readerOf(world, request);
    world.sql.run`delete from blocks where user_id = ${id} and blocked_id = ${request.params.id}`;
    return {};
  });

  app.post('/user/report/:id', { schema: { params: Id, body: ReportBody } }, (request) => {
    const reader = readerOf(world, request);
    const reported = orNotFound(findAccount(world, request.params.id));
    // Quoted, so that a stranger's line breaks forge no lines of the console.
    const reason = JSON.stringify(request.body.reason);
    world.tell(`Report by reader ${reader.id} of reader ${reported.id}: ${reason}`);
    return {};
  });

  const Kind = Type.Object({ type: Type.Optional(Type.String({ description: 'longest or weekly' })) });
  app.get(
    '/user/leaderboard/streak',
    { schema: { querystring: Kind, response: { 200: LeaderboardReply } } },
    (request) => readLeaderboard(world, readerOf(world, request), request.query.type),
  );

  app.post('/fb/connect', (request) => {
    readerOf(world, request);
    return {};
  });
  // No provider can be asked here.
  app.get('/fb/friends', () => {
    throw new Refusal(400, 'No account is connected.', { status: 400, error_message: 'No account is connected.' });
  });
};
