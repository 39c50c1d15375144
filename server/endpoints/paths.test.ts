import type { PathReply } from '@corvane/contract/path';
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { startServer } from '../testing/harness.ts';

const PATH = '/v1/path/701/';

test('a path leads from its opening film through every story to its end', async (context) => {
  const { call } = await startServer(context, 'reader');
  const readPath = async (): Promise<PathReply['path']> => (await call('GET', `${PATH}?expanded`)).body.path;
  const { stories, cutscenes, my_progress: untouched } = await readPath();
  assert.equal(untouched.started, false);
  assert.ok(
    stories.every(({ chapters }) => chapters.every(({ slides, quizzes }) => slides?.length && quizzes?.length)),
  );

  const walked: string[] = [];
  const nextTask = async () => {
    const { next_path_task: task } = (await readPath()).my_progress;
    return `${task?.type}: ${task?.title}`;
  };
  const walk = async (address: string, body?: object) => {
    walked.push(await nextTask());
    assert.equal((await call('POST', address, body)).status, 200);
  };
  await walk(`${PATH}start/`);
  for (const { id, chapters } of stories) {
    for (const chapter of chapters) {
      const address = `/v1/chapter/${chapter.id}/progress/`;
      await walk(address, { slide: chapter.total_slides - 1, path_id: 701 });
      await walk(address, { finish_quiz: true, path_id: 701 });
    }
    await walk(`/v1/story/${id}/boss_battle/result/`, { has_won: true, path_id: 701 });
  }
  assert.equal((await readPath()).my_progress.completed, false, 'only the last film ends it');
  await walk(`${PATH}end/`);

  const expected = stories.flatMap(({ title, chapters }) => [
    ...chapters.flatMap(() => [`slides: ${title}`, `quiz: ${title}`]),
    `boss_battle: ${title}`,
  ]);
  const ending = `cutscene: ${cutscenes.at(-1)?.title}`;
  assert.deepEqual(walked, [`cutscene: ${cutscenes[0].title}`, ...expected, ending]);
  assert.equal(await nextTask(), ending, 'a finished path keeps its last task');
  assert.partialDeepStrictEqual((await readPath()).my_progress, {
    started: true,
    completed: true,
    completed_stories: stories.length,
  });
});

test('paths are for accounts', async (context) => {
  const { call } = await startServer(context, 'reader');
  const anonymous = 'developmentAnonymousToken00001';
  assert.equal((await call('GET', PATH, undefined, anonymous)).status, 403);
  assert.equal((await call('POST', `${PATH}start/`, undefined, anonymous)).status, 403);
  assert.equal((await call('POST', '/v1/path/9/end/')).status, 404);
});
