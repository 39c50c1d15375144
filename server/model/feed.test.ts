import assert from 'node:assert/strict';
import { test } from 'node:test';

import { createAccount } from './accounts.ts';
import { importContent, putContent } from './catalogue.ts';
import { openDatabase } from './database.ts';
import { readHome, readVote } from './feed.ts';
import { finishQuizzes } from './reading.ts';
import type { World } from './world.ts';

const told = { subtitle: '', image_url: '', time_period: '', location: '', description_html: '' };
const pictures = { image_url: '', card_image_url: '', background_image_url: '', no_background_image_url: '' };
const upcoming = (id: number, name: string) => ({
  ...told,
  id,
  title: name,
  main_character: { id, name, short_description: '', name_image_url: '', ...pictures },
});

test('the feed shows votes and paths as they stand', async () => {
  const world: World = { sql: openDatabase(), now: () => new Date(), tell: assert.fail };
  const { sql } = world;
  importContent(sql, world.tell);
  const reader = await createAccount(world, { email: 'a@corvane.example' });

  putContent(sql, 'upcoming_story', 91, upcoming(91, 'Ada'));
  putContent(sql, 'upcoming_story', 92, upcoming(92, 'Zheng He'));
  const choices = [
    { id: 1, votes: 4, upcoming_story: 91 },
    { id: 2, votes: 4, upcoming_story: 92 },
  ];
  putContent(sql, 'vote', 8, { id: 8, status: 2, label: 'Who is next?', end_date: '', image_url: '', choices });
  const nodes = [{ id: 1, type: 'story' as const, order: 0, story_id: 14, cutscene_id: null }];
  const path = { id: 6, title: 'Crowns', location: '', time_period: '', illustration_url: null, cutscenes: [], nodes };
  putContent(sql, 'path', 6, path);
  putContent(sql, 'section', 98, { id: 'vote', type: 'upcoming-story-vote-results-small', objects: [8] }, 98);
  putContent(sql, 'section', 99, { id: 'paths', type: 'paths-large', objects: [6, 404] }, 99);

  sql.run`insert into votes values (${reader}, 8, 2)`;
  finishQuizzes(world, reader, 141);
  const lastSections = (userId?: number) => readHome(world, userId).sections.slice(-2);
  const [vote, paths] = lastSections(reader);
  assert.partialDeepStrictEqual(vote.objects, [{ id: 8, winner_character: { name: 'Zheng He' } }]);
  assert.equal(paths.objects?.length, 1);
  assert.partialDeepStrictEqual(paths.objects, [{ my_progress: { started: false, completed_chapters: 1 } }]);
  assert.partialDeepStrictEqual(lastSections()[1].objects, [{ my_progress: { completed_chapters: 0, stories: {} } }]);
  assert.deepEqual(readVote(world, 8, reader).my_vote, { upcoming_story_vote_choice_id: 2 });
  assert.equal(readVote(world, 8, undefined).my_vote, undefined);
});
