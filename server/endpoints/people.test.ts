import assert from 'node:assert/strict';
import { test } from 'node:test';

import { startServer } from '../testing/harness.ts';

type Server = Awaited<ReturnType<typeof startServer>>;

const ANONYMOUS = 'developmentAnonymousToken00001';

const findId = async ({ call }: Server, username: string) =>
  (await call('GET', `/v1/user/profile/username/${username}/`)).body.id;

test('a report reaches the console, and needs a reason and an account', async (context) => {
  const server = await startServer(context, 'reader');
  const id = await findId(server, 'ines');
  const report = async (who: number, reason?: string, token?: string) =>
    (await server.call('POST', `/v1/user/report/${who}/`, { reason }, token)).status;
  const refused = [await report(id, ' \n'), await report(id), await report(9999, 'Spam')];
  assert.deepEqual([...refused, await report(id, 'Spam', ANONYMOUS)], [400, 400, 404, 403]);
  assert.deepEqual(server.mails, []);
  assert.equal(await report(id, 'Hate speech\nMail to you'), 200);
  assert.deepEqual(server.mails, [`Report by reader ${server.reader.id} of reader ${id}: "Hate speech\\nMail to you"`]);
  const seen = (await server.call('GET', '/testing/requests')).body;
  assert.deepEqual(seen.at(-1).body, { reason: 'Hate speech\nMail to you' });
});

test('people are found by the beginning of their username, unless one has blocked the other', async (context) => {
  const server = await startServer(context, 'many-followers');
  const search = async (text: string, as?: string) => {
    const url = `/v1/user/search/?q=${encodeURIComponent(text)}`;
    const { objects } = (await server.call('GET', url, undefined, as)).body;
    return objects.map(({ username }: { username: string }) => username);
  };
  assert.deepEqual(
    [await search('INE'), await search('nes'), await search('_'), await search('%')],
    [['ines'], [], [], []],
  );
  assert.deepEqual([(await search('')).length, (await search('follower')).length], [20, 20]);
  await server.call('POST', `/v1/user/block/${await findId(server, 'ines')}/`);
  const { token } = (await server.call('GET', '/v1/gauth/?id_token=development:ines@corvane.example')).body;
  assert.deepEqual([await search('ines'), await search('nora', token), await search('mei', token)], [[], [], ['mei']]);
  assert.equal((await server.call('GET', '/v1/user/search/?q=i', undefined, ANONYMOUS)).status, 403);
  const { meta } = (await server.call('GET', `/v1/user/${server.reader.id}/followers/`)).body;
  assert.equal(meta.total_count, 44); // without Ines
});

test('a block ends what was between two people, and keeps them apart until it is lifted', async (context) => {
  const server = await startServer(context, 'short-battles'); // Mei is the only other reader
  const { call, reader } = server;
  const mei = await findId(server, 'mei');
  const { token } = (await call('GET', '/v1/gauth/?id_token=development:mei@corvane.example')).body;
  const meet = async () => {
    await call('POST', `/v1/user/follow/${mei}/`);
    await call('POST', '/v1/user/add_followings/', { users: [reader.id] }, token);
    return look();
  };
  const look = async () => {
    const counts = ['followers', 'following'].map(
      async (list) => (await call('GET', `/v1/user/${mei}/${list}/`)).body.meta.total_count,
    );
    const battles = [undefined, token].map(
      async (as) => (await call('POST', '/v1/mp/start_battle/', { topic: 'britain' }, as)).status,
    );
    return Promise.all([...counts, ...battles]);
  };
  assert.deepEqual(await meet(), [1, 1, 200, 200]);
  await call('POST', `/v1/user/block/${mei}/`);
  assert.deepEqual(await look(), [0, 0, 404, 404]);
  assert.deepEqual(await meet(), [0, 0, 404, 404]);
  await call('DELETE', `/v1/user/block/${mei}/`);
  assert.deepEqual(await meet(), [1, 1, 200, 200]);
});
