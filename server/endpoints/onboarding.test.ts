import { GUIDES } from '@corvane/contract/onboarding';
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { startServer } from '../testing/harness.ts';

type Server = Awaited<ReturnType<typeof startServer>>;

const recommend = async ({ call }: Server, ...answers: string[]) => {
  const body = { answers: answers.map((answer) => ({ question: 'What motivates you most?', answer })) };
  const reply = await call('POST', '/v1/user/recommend_onboarding_characters/', body);
  const stories: number[] = reply.body.recommended_characters.map(({ story_id }: { story_id: number }) => story_id);
  return { stories, title: reply.body.user_profile_title, characters: reply.body.recommended_characters };
};

test('every guide on offer leads a story of the server, and has all pictures', async (context) => {
  const { app, call } = await startServer(context, 'reader');
  const offered = GUIDES.filter(({ pictures }) => pictures);
  assert.equal(offered.length, 13);
  for (const { storyId, id, name, pictures = '' } of offered) {
    const { main_character } = (await call('GET', `/v1/story/${storyId}/?expanded`)).body.story;
    assert.deepEqual([main_character.id, main_character.name], [id, name]);
    for (const kind of ['back', 'figure', 'name']) {
      const { statusCode, headers } = await app.inject(`/static/stories/${pictures.replace('*', kind)}`);
      assert.deepEqual([statusCode, headers['content-type']], [200, 'image/webp'], `${kind} of ${name}`);
    }
  }
});

test('answers decide who is recommended, always from the library and never twice', async (context) => {
  const server = await startServer(context, 'new-user');
  const fighter = ["Standing up for what's right", 'Leading a team or group', 'Fighting for what you believe in'];
  assert.partialDeepStrictEqual(await recommend(server, ...fighter), { stories: [45, 18, 32], title: 'The Unbending' });

  const unknown = await recommend(server, '', 'Getting things done', 'Getting things done');
  assert.equal(new Set(unknown.stories).size, 3);
  assert.equal(unknown.title, '');
  const unasked = await recommend(server);
  assert.equal(new Set(unasked.stories).size, 5);
  for (const { story_id, character } of unasked.characters)
    assert.equal((await server.call('GET', `/v1/story/${story_id}/`)).body.story.main_character.id, character.id);

  assert.equal((await server.call('POST', '/v1/user/recommend_onboarding_characters/', {})).status, 400);
});

test('each demo story has a voice on the static host, for all of its slides', async (context) => {
  const { app, call } = await startServer(context, 'new-user');
  for (const [storyId, person] of Object.entries({ 32: 'harriet-tubman', 44: 'diogenes', 45: 'bessie-coleman' })) {
    const reply = await app.inject(`/static/demo_story/${storyId}-${person}/${person}_narration_object.json`);
    const { url, marks }: { url: string; marks: { value: string }[] } = reply.json();
    assert.equal((await app.inject(new URL(url).pathname)).statusCode, 200);
    const { slides } = (await call('GET', `/v1/story/${storyId}/?expanded`)).body.story.chapters[0];
    assert.equal(slides.length, 4);
    for (const { id } of slides) assert.ok(marks.some(({ value }) => value.startsWith(`slide_${id}`)));
  }
  assert.equal((await app.inject('/static/demo_story/9-nobody/nobody_narration_object.json')).statusCode, 404);
});
