import { act, fireEvent, render, screen } from '@testing-library/react';

import {
  navigateToOldUsersProgressiveOnboardingPage,
  navigateToProgressiveTooltipsDrawer,
} from '@/navigation/page-openers';
import { pass } from '@/testing/clock-and-chance';
import { getPlainPages, go, openHome, wait } from '@/testing/open-pages';
import { fakeServer } from '@/testing/fake-server';
import { renderWithStore } from '@/testing/with-store';

import { OldUsersProgressiveOnboardingPage } from './old-users-progressive-onboarding-page';
import { ProgressiveTooltipUserLeaderboard } from './progressive-tooltip-user-leaderboard';
import { ProgressiveTooltipsDrawer } from './progressive-tooltips-drawer';
import { StreakProgressiveOnboardingDedicationSceneContent } from './streak-progressive-onboarding-dedication-scene-content';

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/testing/bottom-sheet'));

const tap = (name: string) => fireEvent.click(screen.getAllByRole('button', { name }).at(-1) ?? document.body);
const tapTwice = (name: string) => act(async () => [name, name].forEach(tap));

let closed: number;
const onPageClose = () => void closed++;

beforeEach(async () => {
  jest.useFakeTimers();
  closed = 0;
  await openHome({
    'bv.OldUsersProgressiveOnboardingPage': OldUsersProgressiveOnboardingPage,
    'bv.ProgressiveTooltipsDrawer': ProgressiveTooltipsDrawer,
  });
});
afterEach(() => jest.useRealTimers());

test('a double tap explains the freezes too, and ends the page once', async () => {
  await go(() => navigateToOldUsersProgressiveOnboardingPage({ onPageClose }));
  expect(screen.getByText('Reading Goal')).toBeTruthy();
  await tapTwice('CONTINUE');
  await wait(1000);
  expect(screen.getByText('Streak Freezes')).toBeTruthy();
  await tapTwice('CONTINUE');
  await wait(1000);
  expect([closed, getPlainPages()]).toEqual([1, ['Home']]);
  expect(screen.queryByText('Streak Freezes')).toBeNull();
});

test.each(['CONTINUE', 'Close'])('a drawer that is left by "%s" is gone once', async (button) => {
  const props = { contentProps: { type: 'streak-challenge' } } as const;
  await go(() => navigateToProgressiveTooltipsDrawer({ props, onPageClose }));
  expect(screen.getByText('7-Day Streak')).toBeTruthy();
  await tapTwice(button);
  await wait(2000);
  expect([closed, getPlainPages()]).toEqual([1, ['Home']]);
  expect(screen.queryByText('Streak Milestones')).toBeNull();
});

test('the milestones light up in turn, from the start of a streak on', async () => {
  render(<StreakProgressiveOnboardingDedicationSceneContent />);
  const colors = () =>
    ['Streak Start', '7-Day Streak', '30-Day Streak'].map((title) => screen.getByText(title).style.color);
  const [dim] = colors();
  expect(colors()).toEqual([dim, dim, dim]);
  await pass(3000);
  const [lit] = colors();
  expect(colors()).toEqual([lit, lit, dim]);
  await pass(3000);
  expect(colors()).toEqual([lit, lit, lit]);
  expect(lit).not.toBe(dim);
});

test.each([
  ['a reader', true, 1],
  ['somebody without an account', false, 0],
])('the board of friends of %s', async (_who, isLoggedIn, requests) => {
  const server = fakeServer({});
  renderWithStore(<ProgressiveTooltipUserLeaderboard type="weekly-streak" />, { isLoggedIn });
  await pass(100);
  expect(server.count('GET /v1/user/leaderboard/streak/')).toBe(requests);
});
