import assert from 'node:assert/strict';
import { test } from 'node:test';

import { startServer } from '../testing/harness.ts';

type Server = Awaited<ReturnType<typeof startServer>>;

const ANONYMOUS = 'developmentAnonymousToken00001';
const [FIRST, SECOND, OF_ENDED_VOTE] = [6011, 6012, 6021];

const vote = async ({ call }: Server, choice: number, token?: string) =>
  (await call('POST', '/v1/upcoming_story_vote/vote/', { upcoming_story_vote_choice_id: choice }, token)).status;

/** The counts of the first two candidates, and the reader's own vote. */
async function look({ call }: Server, token?: string) {
  const { body } = await call('GET', '/v1/upcoming_story_vote/601/', undefined, token);
  const [first, second] = body.upcoming_story_vote.choices;
  return [first.votes, second.votes, body.my_vote?.upcoming_story_vote_choice_id];
}

test('a reader has one vote, which the app counts itself while the vote runs', async (context) => {
  const server = await startServer(context, 'reader');
  const [first, second] = await look(server);
  assert.deepEqual([await vote(server, OF_ENDED_VOTE), await vote(server, 1)], [400, 404]);
  assert.deepEqual(
    [await vote(server, SECOND), await vote(server, FIRST), await vote(server, SECOND)],
    [200, 400, 400],
  );
  assert.deepEqual(await look(server), [first, second, SECOND]);
  assert.deepEqual(await look(server, ANONYMOUS), [first, second + 1, undefined]);
});

test('votes without an account all count, until the next start', async (context) => {
  const server = await startServer(context, 'reader');
  const [first, second] = await look(server);
  assert.deepEqual([await vote(server, FIRST, ANONYMOUS), await vote(server, FIRST, ANONYMOUS)], [200, 200]);
  assert.deepEqual(await look(server, ANONYMOUS), [first + 2, second, undefined]);
  const { access_token } = (await server.call('POST', '/testing/state', { name: 'voted' })).body;
  assert.deepEqual(await look(server, access_token), [first, second, FIRST]);
});
