import { readFileSync } from 'node:fs';

import type { Quiz } from '@corvane/contract/quiz';
import type { StoryReply } from '@corvane/contract/story';

import { expectAccessible } from './support/accessibility.ts';
import { MATCH, readRules } from './support/battles.ts';
import { openPage, press } from './support/pages.ts';
import { answerAll } from './support/quizzes.ts';
import { expect, type Server, test } from './support/test.ts';

const CLEOPATRA = 14;

const storyFile = new URL('../server/content/stories/cleopatra/story.json', import.meta.url);
const [, second]: { quizzes: Quiz[]; slides: object[] }[] = JSON.parse(readFileSync(storyFile, 'utf8')).chapters;
const SECOND_CHAPTER = 142;

async function callServer<Reply>(
  { address }: Server,
  { access_token }: { access_token: string },
  path: string,
  body?: object,
) {
  const reply = await fetch(`${address}/v1${path}`, {
    method: body ? 'POST' : 'GET',
    headers: { authorization: `Bearer ${access_token}`, 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  });
  expect(reply.status).toBe(200);
  return (await reply.json()) as Reply;
}

test('a finished story is rated, and the server holds one rating', async ({ page, server, startFrom }) => {
  test.setTimeout(90_000);
  const reader = await startFrom('battle-without-hero');
  await openPage(page, 'bv.StoryPage', { storyId: CLEOPATRA });
  await press(page, 'Start Battle');
  await readRules(page);
  await expect(page.getByRole('button', { name: 'Skip and win' })).toBeVisible(MATCH);
  await press(page, 'Skip and win');
  await press(page, 'Continue');

  const drawer = page.getByRole('dialog', { name: 'How was the story?' });
  await drawer.getByRole('radio', { name: '2 of 5' }).click();
  await drawer.getByRole('checkbox', { name: 'Rushed' }).click();
  await drawer.getByRole('checkbox', { name: 'Confusing' }).click();
  await drawer.getByRole('radio', { name: '4 of 5' }).click();
  await drawer.getByRole('textbox').fill('More maps, please');
  await expectAccessible(page);
  await press(page, 'SUBMIT');
  await expect(page.getByRole('img', { name: '4 of 5' })).toBeVisible();
  await press(page, 'CONTINUE');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  const ratings = (await server.seenRequests()).filter(({ path }) => path.endsWith('/rate/'));
  expect(ratings.map(({ body }) => body)).toEqual([
    { rating: 4, labels: ['confusing'], additional_comments: 'More maps, please' },
  ]);
  const { story } = await callServer<StoryReply>(server, reader, `/story/${CLEOPATRA}/`);
  expect(story.my_rating).toEqual({ rating: 4 });
});

test('the end of a chapter goes on after its survey, also when that is left by Back', async ({
  page,
  server,
  startFrom,
}) => {
  test.setTimeout(90_000);
  const reader = await startFrom('reader-mid-story');
  await callServer(server, reader, `/chapter/${SECOND_CHAPTER}/progress/`, { slide: second.slides.length - 1 });
  await openPage(page, 'bv.StoryPage', { storyId: CLEOPATRA });
  await press(page, 'CONTINUE STORY');
  await answerAll(page, second.quizzes);

  const survey = page.getByRole('dialog', { name: 'What do you enjoy the most in our app?' });
  await expect(survey.getByRole('button', { name: 'Next' })).toBeInViewport({ ratio: 1 });
  await expectAccessible(page);
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Go home' })).toBeVisible();
});
