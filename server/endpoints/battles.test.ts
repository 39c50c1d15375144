import assert from 'node:assert/strict';
import { test } from 'node:test';

import { startServer } from '../testing/harness.ts';

type Question = { id: number };

test('a battle asks ten questions, others each time, against readers of all kinds', async (context) => {
  const { call } = await startServer(context, 'reader');
  const battles = await Promise.all(
    Array.from({ length: 60 }, async () => (await call('POST', '/v1/mp/start_battle/', { topic: 'britain' })).body),
  );
  const ids = battles.map(({ quizzes }) => quizzes.map(({ id }: Question) => id));
  for (const list of ids) assert.equal(new Set(list).size, 10);
  assert.ok(new Set(ids.flat()).size > 10);
  const chances = battles.map(({ opponent }) => opponent.difficulty.correct_answer_chance);
  assert.ok(Math.min(...chances) <= 0.5 && Math.max(...chances) >= 0.8);
  const characters = battles.map(({ opponent }) => opponent.chosen_character?.name);
  assert.ok(characters.includes(undefined) && characters.some(Boolean));

  const story = (await call('GET', '/v1/story/14/boss_battle/quiz/')).body;
  assert.equal(new Set(story.quizzes.map(({ id }: Question) => id)).size, 10);
  assert.equal((await call('POST', '/v1/mp/start_battle/', { topic: 'atlantis' })).status, 400);
});

test('a finished battle reaches the day’s goal, won or lost, and leaves the count of wins to the app', async (context) => {
  const { call } = await startServer(context, 'reader');
  const look = async () => {
    const { goal_reached_today, multiplayer_data } = (await call('GET', '/v1/current/?updated')).body;
    return [goal_reached_today, multiplayer_data.britain];
  };
  assert.deepEqual(await look(), [false, 0]);
  assert.equal((await call('POST', '/v1/mp/finish_battle/', { has_won: false })).status, 200);
  await call('POST', '/v1/mp/finish_battle/', { has_won: true });
  assert.deepEqual(await look(), [true, 0]);
});

test('short battles ask three questions', async (context) => {
  const { call } = await startServer(context, 'short-battles');
  const battle = (await call('POST', '/v1/mp/start_battle/', { topic: 'britain' })).body;
  const story = (await call('GET', '/v1/story/14/boss_battle/quiz/')).body;
  assert.deepEqual([battle.quizzes.length, battle.opponent.username, story.quizzes.length], [3, 'mei', 3]);
});
