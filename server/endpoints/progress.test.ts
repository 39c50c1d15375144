import assert from 'node:assert/strict';
import { test } from 'node:test';

import { startServer } from '../testing/harness.ts';

type Server = Awaited<ReturnType<typeof startServer>>;

/** Streak now, streak that a goal today would continue, freezes, today's goal, missed days that they can cover. */
async function look({ call }: Server) {
  const { body } = await call('GET', '/v1/user/progress/');
  const { goal_reached_today } = (await call('GET', '/v1/current/?updated')).body;
  const days: { progress: string }[] = body.daily_progress;
  const coverable = days.filter(({ progress }) => progress === 'freeze-opportunity').length;
  return [body.current_streak, body.previous_streak, body.total_freezes, goal_reached_today, coverable];
}

const finishChapter = ({ call }: Server) => call('POST', '/v1/chapter/141/progress/', { finish_quiz: true });

test('a finished chapter raises the streak once a day, and missed days end it', async (context) => {
  const server = await startServer(context, 'streak-6', '2027-03-02T10:00:00Z');
  assert.deepEqual(await look(server), [6, 6, 0, false, 0]);
  await finishChapter(server);
  await finishChapter(server);
  // The seventh day brings a freeze.
  assert.deepEqual(await look(server), [7, 7, 1, true, 0]);
  await server.setTime('2027-03-03T10:00:00Z');
  assert.deepEqual(await look(server), [7, 7, 1, false, 0]);
  await server.setTime('2027-03-04T10:00:00Z');
  assert.deepEqual(await look(server), [0, 7, 1, false, 1]);
  await server.setTime('2027-03-05T10:00:00Z');
  assert.deepEqual(await look(server), [0, 0, 1, false, 0]);
  // Monday brings two.
  await server.setTime('2027-03-08T10:00:00Z');
  assert.deepEqual(await look(server), [0, 0, 3, false, 0]);
});

test('the goal spends the freezes that save the streak', async (context) => {
  const server = await startServer(context, 'two-freezes', '2027-03-03T10:00:00Z');
  assert.deepEqual(await look(server), [0, 5, 2, false, 2]);
  await finishChapter(server);
  assert.deepEqual(await look(server), [6, 6, 0, true, 0]);
  const { body } = await server.call('GET', '/v1/user/progress/daily/?month=2027-03');
  assert.deepEqual(
    body.daily_progress.map((day: { progress: string }) => day.progress),
    ['frozen', 'frozen', 'today'],
  );
});

test('days are those of the phone, wherever it is', async (context) => {
  const LOS_ANGELES = 480;
  const TOKYO = -540;
  type Visit = [time: string, tz: number, streak: number];
  const journeys: Record<string, { start?: string; visits: Visit[]; freezesLeft: number }> = {
    'clock set back': {
      visits: [
        ['2026-10-23T21:30:00Z', -120, 1],
        ['2026-10-24T21:30:00Z', -120, 2],
        ['2026-10-25T22:30:00Z', -60, 3],
        ['2026-10-26T22:30:00Z', -60, 4],
      ],
      freezesLeft: 2, // a Monday's
    },
    'evening, morning, evening': {
      visits: [
        ['2027-03-02T01:30:00Z', LOS_ANGELES, 1],
        ['2027-03-02T17:00:00Z', LOS_ANGELES, 2],
        ['2027-03-04T01:30:00Z', LOS_ANGELES, 3],
      ],
      freezesLeft: 0,
    },
    'flight west': {
      visits: [
        ['2026-03-09T03:00:00Z', TOKYO, 1],
        ['2026-03-10T03:00:00Z', TOKYO, 2],
        ['2026-03-10T04:00:00Z', LOS_ANGELES, 2],
        ['2026-03-11T04:00:00Z', LOS_ANGELES, 2],
        ['2026-03-12T04:00:00Z', LOS_ANGELES, 3],
      ],
      freezesLeft: 0,
    },
    'flight east': {
      start: '2026-03-08T12:00:00Z',
      visits: [
        ['2026-03-10T04:00:00Z', LOS_ANGELES, 1],
        ['2026-03-11T04:00:00Z', LOS_ANGELES, 2],
        ['2026-03-11T23:00:00Z', TOKYO, 3],
      ],
      freezesLeft: 1, // one covers the 11th, on which it was never evening
    },
  };
  for (const [name, { visits, start = visits[0][0], freezesLeft }] of Object.entries(journeys)) {
    const server = await startServer(context, 'reader', start);
    const streaks: Visit[] = [];
    for (const [time, tz] of visits) {
      await server.setTime(time);
      await server.call('GET', `/v1/current/?tz=${tz}`);
      await finishChapter(server);
      const { goal_reached_today } = (await server.call('GET', `/v1/current/?tz=${tz}`)).body;
      assert.ok(goal_reached_today, `${name}, ${time}`);
      const { body } = await server.call('GET', '/v1/user/progress/');
      streaks.push([time, tz, body.current_streak]);
      if (streaks.length === visits.length) assert.equal(body.total_freezes, freezesLeft, name);
    }
    assert.deepEqual(streaks, visits, name);
  }
});

test('the weekly board counts back to the last missed day, whether or not today is reached', async (context) => {
  const server = await startServer(context, 'reader', '2027-03-01T10:00:00Z'); // a Monday
  const scores: number[] = [];
  for (const [day, isReached] of [true, false, true, true, false].entries()) {
    await server.setTime(`2027-03-0${day + 1}T10:00:00Z`);
    if (isReached) await finishChapter(server);
    const { body } = await server.call('GET', '/v1/user/leaderboard/streak/?type=weekly');
    const row = body.leaderboard.find((entry: { user: { id: number } }) => entry.user.id === server.reader.id);
    scores.push(row.streak);
  }
  assert.deepEqual(scores, [1, 1, 1, 2, 2]);
});
