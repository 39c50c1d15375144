import { HOME_SECTION_OBJECTS } from '@corvane/contract/home';
import { findFault } from '@corvane/contract/read';
import { Type } from '@corvane/contract/schema';
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { createApp } from '../app.ts';
import { startServer } from '../testing/harness.ts';

type Server = Awaited<ReturnType<typeof startServer>>;

const readStory = async ({ call }: Server) => (await call('GET', '/v1/story/14/?expanded')).body.story;

const hasWayBackIn = async ({ call }: Server) => {
  const { sections } = (await call('GET', '/v1/home/')).body;
  return sections.some(({ id }: { id: string }) => id === 'dive-right-back-in');
};

test('progress shows from the first slide to the won battle', async (context) => {
  const server = await startServer(context, 'reader');
  const [chapter] = (await readStory(server)).chapters;
  const post = (body: object) => server.call('POST', `/v1/chapter/${chapter.id}/progress/`, body);
  assert.equal((await readStory(server)).my_progress, undefined);
  assert.equal(await hasWayBackIn(server), false);

  const last = chapter.total_slides - 1;
  const steps: [body: object, expected: object][] = [
    [{ slide: 0 }, { last_slide: 0, completed_slides: false, completed: false }],
    [{ slide: last }, { last_slide: last, completed_slides: true, completed: false }],
    [{ slide: 1 }, { last_slide: 1, completed_slides: true, completed: false }],
    [{ finish_quiz: true }, { last_slide: 1, completed_slides: true, completed: true }],
  ];
  for (const [body, expected] of steps) {
    assert.equal((await post(body)).status, 200);
    assert.partialDeepStrictEqual((await readStory(server)).my_progress.chapters[chapter.id], expected);
  }
  assert.equal(await hasWayBackIn(server), true);
  await server.call('POST', '/v1/story/14/boss_battle/result/', { has_won: true });
  assert.equal((await readStory(server)).my_progress.completed, true);
  assert.equal(await hasWayBackIn(server), false);
  const { earned } = (await server.call('GET', '/v1/user/progress/characters/')).body;
  assert.deepEqual(
    earned.map(({ id }: { id: number }) => id),
    [14],
  );

  assert.equal((await post({})).status, 400);
  assert.equal((await post({ slide: 'first' })).status, 400);
  assert.equal((await server.call('POST', '/v1/chapter/9/progress/', { slide: 1 })).status, 404);
});

test('the sample content keeps the contract, whole and in every section of the feed', async (context) => {
  const { call, mails } = await startServer(context, 'reader');
  assert.deepEqual(mails, [], 'faults in the content');
  const { sections } = (await call('GET', '/v1/home/')).body;
  for (const { id, type, objects } of sections) {
    const schema = Object.entries(HOME_SECTION_OBJECTS).find(([name]) => name === type)?.[1];
    if (schema) assert.equal(findFault(Type.Array(schema), objects), undefined, `section ${id}`);
  }
  assert.doesNotMatch(JSON.stringify(sections), /"(slides|quizzes)":/, 'the feed carries whole stories');
});

test('lists of stories leave slides and quizzes to the story itself', async (context) => {
  const { call } = await startServer(context, 'long-library');
  const { stories } = (await call('GET', '/v1/story/')).body;
  const { objects, meta } = (await call('GET', '/v1/story/search/?q=&limit=5&offset=50')).body;
  assert.deepEqual([stories.length, objects.length, typeof meta.next], [60, 5, 'string']);
  assert.doesNotMatch(JSON.stringify([stories, objects]), /"(slides|quizzes)":/);
  const { story } = (await call('GET', `/v1/story/${objects[0].id}/?expanded`)).body;
  assert.equal(story.chapters[0].slides.length, story.chapters[0].total_slides);
});

test('search finds every word anywhere, and pages', async (context) => {
  const { call } = await startServer(context, 'reader');
  const search = async (query: string) => (await call('GET', `/v1/story/search/?${query}`)).body;
  assert.equal((await search('q=ALEXANDRIA%20caesar')).objects[0].id, 14);
  assert.deepEqual((await search(`q=${encodeURIComponent("' or 1=1 --%")}`)).objects, []);
  const all = (await search('q=&limit=100')).objects.length;
  const first = await search('q=&limit=1');
  assert.equal(first.objects.length, 1);
  assert.equal(first.meta.next !== null, all > 1);
  assert.equal((await search(`q=&limit=1&offset=${all - 1}`)).meta.next, null);
});

test('a page that nobody can turn to is refused', async (context) => {
  const { call } = await startServer(context, 'reader');
  for (const page of ['limit=1&limit=2', 'offset=1e21', 'limit=many'])
    assert.equal((await call('GET', `/v1/story/search/?q=&${page}`)).status, 400, page);
});

test('a chapter is narrated, and its sound comes in ranges from the host that was asked', async (context) => {
  const { app, call } = await startServer(context, 'reader');
  const { url, marks } = (await call('GET', '/v1/tts/chapter/141/')).body;
  assert.ok(JSON.parse(marks).length > 0);
  assert.match(url, /^http:\/\/localhost:80\/media\/.+\.m4a$/);
  const range = { range: 'bytes=10-19', origin: 'http://elsewhere.example' };
  const part = await app.inject({ url: new URL(url).pathname, headers: range });
  assert.deepEqual([part.statusCode, part.rawPayload.length], [206, 10]);
  assert.match(String(part.headers['content-type']), /^audio\//);
  assert.equal(part.headers['access-control-allow-origin'], '*');
});

test('each film comes once, page by page, in an order that its seed keeps', async (context) => {
  const { call } = await startServer(context, 'reader');
  const readPages = async (seed = '') => {
    const first = (await call('GET', `/v1/highlight/?limit=10&offset=0${seed}`)).body;
    const rest = `&seed=${encodeURIComponent(first.meta.seed)}`;
    const second = (await call('GET', `/v1/highlight/?limit=10&offset=10${rest}`)).body;
    assert.ok(first.meta.next.endsWith(`?limit=10&offset=10${rest}`));
    assert.equal(second.meta.next, undefined);
    return [...first.highlights, ...second.highlights];
  };
  const films = await readPages();
  assert.equal(new Set(films.map(({ id }) => id)).size, 18);
  assert.equal(films.filter(({ video_url }) => video_url).length, 16);
  assert.deepEqual(await readPages('&seed=a b'), await readPages('&seed=a b'));
  assert.notDeepEqual(await readPages('&seed=a b'), await readPages('&seed=7'));
});

test('only the first chapter of Jason leads to a sister app', async (context) => {
  const { app, call } = await startServer(context, 'reader');
  const ask = (query: string) => call('GET', `/v1/recommendation/?${query}`);
  const { recommendation } = (await ask('story_id=142&chapter_id=1421')).body;
  assert.equal(recommendation.app, 'brenvik');
  assert.equal((await app.inject(new URL(recommendation.image).pathname)).statusCode, 200);
  assert.deepEqual(await ask('story_id=142&chapter_id=1422'), { status: 204, body: undefined });
});

test('people see the shared programme, tests only where they ask for it', async (context) => {
  for (const [testing, expected] of [
    [false, { operation_kivo_enabled: true }],
    [true, {}],
  ] as const) {
    const app = await createApp({ testing, tell: () => {} });
    context.after(() => app.close());
    assert.deepEqual((await app.inject('/services/remote-config')).json(), expected);
  }
});
