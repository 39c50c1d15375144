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

test('what is new leads on, and leaves after its last card', async ({ page, startFrom }) => {
  await startFrom('whats-new');
  await page.goto('/');
  await expect(page.getByText('New in Corvane')).toBeVisible();
  await expectAccessible(page);
  await press(page, 'See in action'); // turns to another tab beneath
  for (let card = 0; card < 3; card += 1) {
    await page.waitForTimeout(700); // the cards move
    await press(page, 'Continue');
  }
  await expect(page.getByTestId('bv.InAppAnnouncementsPage')).toHaveCount(0);
  await expect(page.getByRole('tab', { name: 'Battle', selected: true })).toBeVisible();
});

test('every other prompt is accessible', async ({ page, server, startFrom }) => {
  test.slow();
  await startFrom('reader');
  for (const [pageName, props, text] of [
    ['bv.AllowToTrackPage', undefined, 'Continue'],
    ['bv.AppIconPage', undefined, 'The classic version'],
    ['bv.CreationFeedbackDrawer', undefined, 'Report a bug'],
    ['bv.TrustPilotReviewAlertPage', undefined, 'Maybe next time'],
    ['bv.UserFeedbackAlert', { type: 'pro' }, 'No, thanks'],
    ['bv.WebViewPage', { sourceUrl: `${server.address}/terms-of-service/` }, '0.0'],
  ] as const) {
    await page.goto('/');
    await openPage(page, pageName, props as never);
    await expect(page.getByText(text).filter({ visible: true }).last()).toBeInViewport({ ratio: 1 });
    await expectAccessible(page);
  }
});
