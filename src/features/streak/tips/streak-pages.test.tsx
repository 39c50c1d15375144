import { act, fireEvent, screen } from '@testing-library/react';

import {
  navigateToOldUsersProgressiveOnboardingPage,
  navigateToProgressiveTooltipsDrawer,
} from '@/navigation/page-openers';
import { getPlainPages, go, openHome, wait } from '@/testing/open-pages';
import { WithStore } from '@/testing/with-store';

import { OldUsersProgressiveOnboardingPage } from './old-users-progressive-onboarding-page';
import { ProgressiveTooltipsDrawer } from './progressive-tooltips-drawer';

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/testing/bottom-sheet'));

const tap = (name: string) => fireEvent.click(screen.getAllByRole('button', { name }).at(-1) ?? document.body);
const tapTwice = (name: string) => act(async () => [name, name].forEach(tap));

let closed: number;
const onPageClose = () => void closed++;

beforeEach(async () => {
  jest.useFakeTimers();
  closed = 0;
  await openHome({
    'bv.OldUsersProgressiveOnboardingPage': (props: object) => (
      <WithStore>
        <OldUsersProgressiveOnboardingPage {...props} />
      </WithStore>
    ),
    'bv.ProgressiveTooltipsDrawer': (props: Parameters<typeof ProgressiveTooltipsDrawer>[0]) => (
      <WithStore>
        <ProgressiveTooltipsDrawer {...props} />
      </WithStore>
    ),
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
