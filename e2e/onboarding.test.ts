import { readFile } from 'node:fs/promises';

import type { Story } from '@corvane/contract/story';
import type { Page } from '@playwright/test';

import { expectAccessible } from './support/accessibility.ts';
import { leaveWelcome, press } from './support/pages.ts';
import { signInByCode } from './support/sign-in.ts';
import { expect, test } from './support/test.ts';

test.describe.configure({ timeout: 120_000 });

const readFunnel = (page: Page) => page.evaluate(() => localStorage.getItem('corvane.default:onboarding_step'));

/** Answers a step, and goes on. Each is scanned as it is shown. */
async function answer(page: Page, title: string, ...answers: string[]) {
  await expect(page.getByRole('heading', { name: title }).filter({ visible: true })).toHaveCount(1);
  await page.waitForTimeout(500); // it moves in
  await expectAccessible(page);
  for (const name of answers) await page.getByRole('radio', { name }).or(page.getByRole('checkbox', { name })).click();
  await press(page, 'CONTINUE');
}

/** The button takes no press right after its step has changed: it might be a double tap. */
async function pressWhenReady(page: Page, button: string) {
  await expect(page.getByRole('button', { name: button }).filter({ visible: true })).toHaveCount(1);
  await page.waitForTimeout(500);
  await press(page, button);
}

test('from the sign-up to the first story, with a reload on the way', async ({ page, server, startFrom }) => {
  await startFrom('reader', { as: 'newcomer' });
  await page.goto('/');
  await leaveWelcome(page);
  await signInByCode(page, server, 'newcomer@corvane.example');

  await answer(page, 'Welcome!');
  await answer(page, 'What’s your main focus here?', 'Discover new ideas');
  await answer(page, 'What is your age?', '25 - 34');
  await answer(page, 'What topics are you interested in?', 'Medieval History', 'Ancient Egypt');
  await answer(page, 'Great picks!');
  await answer(page, 'Interactive & Engaging');
  await answer(page, 'Fun & Rewarding');
  await expect(page.getByRole('heading', { name: 'History time, when?' })).toBeVisible();
  const hour = page.getByRole('slider');
  await page.waitForTimeout(500); // it moves in
  await hour.press('ArrowRight');
  await expect.poll(() => readFunnel(page)).toMatch(/notificationHour\W+4/); // 6 AM is the first
  await page.reload();
  await expect(hour).toHaveAttribute('aria-valuetext', /10/);
  await answer(page, 'History time, when?');
  await answer(page, 'This is just the start');
  await answer(page, 'Discover your historical Corvane');
  await answer(page, 'What would make you most proud?', 'Helping others through a crisis');
  await answer(page, 'When facing a challenge, what', 'Leading a team or group');
  await answer(page, 'What motivates you most?', 'Making the world a better place');
  await expect(page.getByRole('heading', { name: 'Hold on a sec...' })).toBeVisible();
  await expectAccessible(page);

  await expect(page.getByRole('heading', { name: 'The Inspiring Guide' })).toBeVisible({ timeout: 20_000 });
  await expectAccessible(page);
  await press(page, 'CHOOSE');
  await press(page, 'CONTINUE');
  await answer(page, 'How did you hear about us?', 'From a friend');

  await expect(page.getByTestId('bv.StoryPage')).toBeVisible();
  await expect(page.getByTestId('bv.OnboardingPage')).toHaveCount(0);
  expect(await readFunnel(page)).toBeNull();
  const bodies = (await server.seenRequests()).flatMap(({ body }) => body ?? []);
  expect(bodies).toEqual(
    expect.arrayContaining([
      { daily_notification_time: 10 },
      { hashtags: ['medieval-history', 'byzantine-empire', 'ancient-egypt'] },
      { hdyhau_answer: 'From a friend' },
      { did_onboarding: true },
    ]),
  );
});

/** Whichever guide comes first, the reader has to decide once in the story. */
async function findChoice() {
  const people = ['bessie-coleman', 'diogenes', 'harriet-tubman'];
  const answers = people.map(async (person) => {
    const { chapters }: Story = JSON.parse(await readFile(`server/content/stories/${person}/story.json`, 'utf8'));
    const slides = chapters.flatMap((chapter) => chapter.slides ?? []);
    return slides.flatMap((slide) => (slide.type === 'binary-choice' ? slide.data.answers[0].title : []));
  });
  return new RegExp((await Promise.all(answers)).flat().map(RegExp.escape).join('|'));
}

test.describe('with the demo on, after a sign-up from elsewhere', () => {
  const SAVED = { currentStepIndex: 5, selectedValues: { storyQuestion1: 'helping-others' } };

  test.beforeEach(async ({ page, startFrom }) => {
    await startFrom('new-user');
    const memory = {
      ab_demo_story_mock: '2',
      onboarding_trigger_location: 'library',
      onboarding_step: JSON.stringify(SAVED),
    };
    await page.addInitScript((entries) => {
      for (const [key, value] of Object.entries(entries)) {
        localStorage.setItem(`corvane.default:${key}`, JSON.stringify(value));
      }
    }, memory);
    await page.goto('/');
    await expect(page.getByRole('heading', { name: 'Inspiring Leader' })).toBeVisible();
    await pressWhenReady(page, 'CHOOSE');
    await pressWhenReady(page, 'CONTINUE');
  });

  test('the guide’s short story leads to its lesson, and then to the hour', async ({ page, server }) => {
    // The button of the story. The page’s own is out of reach meanwhile.
    const goOn = page.getByRole('button', { name: 'CONTINUE' }).and(page.locator(':not([inert] *)'));
    const lesson = page.getByRole('heading', { name: 'Moral of the story' });
    const choice = page.getByRole('button', { name: await findChoice() });
    await expect(async () => {
      if (await choice.isVisible()) await choice.press('Enter', { timeout: 1000 });
      if (!(await lesson.isVisible())) await goOn.click({ timeout: 1000 });
      await expect(lesson).toBeVisible({ timeout: 700 });
    }).toPass({ timeout: 90_000 });
    await goOn.click();
    await answer(page, 'You did great!');
    await page.getByRole('slider').press('ArrowLeft');
    await answer(page, 'History time, when?');

    await expect(page.getByTestId('bv.StoryPage')).toBeVisible();
    const readBodies = async () => (await server.seenRequests()).flatMap(({ body }) => body ?? []);
    await expect.poll(readBodies).toContainEqual({ daily_notification_time: 8 }); // the page opens without waiting for it
    expect(await readFunnel(page)).toBeNull();
  });

  test('who skips the short story hears where to find it', async ({ page }) => {
    await press(page, 'Skip');
    await press(page, 'Skip');
    await answer(page, 'Stories from History');
    await answer(page, 'History time, when?');
    await expect(page.getByTestId('bv.StoryPage')).toBeVisible();
  });
});
