import type { Page } from '@playwright/test';

import type { PageName } from '@/foundation/page-names';

import { pageNameToPath } from '../src/navigation/page-name-to-path.ts';
import { openPage, press } from './support/pages.ts';
import { expect, test } from './support/test.ts';

/** What a row does: it opens a page, says something, or shows nothing. */
type Outcome = PageName | { says: string | RegExp } | undefined;

const MENU: Record<string, Outcome> = {
  'A Playground Page': 'bv.DeveloperMenuPlaygroundPage',
  'Apps Tab': 'bv.DeveloperMenuCrossAppInteractionsPage',
  'Boss Battle': 'bv.DeveloperMenuBossBattlePage',
  Celebrations: 'bv.DeveloperMenuCelebrationsPage',
  'Change Account Token': 'bv.EditPersonalInfoPage',
  'Change Total Active Days': 'bv.EditPersonalInfoPage',
  'Clear MMKV Storage': { says: 'Clear MMKV?' },
  Colors: 'bv.DeveloperMenuColorsPage',
  Components: 'bv.DeveloperMenuComponentsPage',
  'Cross-App Recommendation': 'bv.CrossAppRecommendationPage',
  'Environment API': 'bv.DeveloperMenuEnvironmentApiPage',
  Haptics: 'bv.DeveloperMenuHapticsPage',
  Indicators: 'bv.DeveloperMenuIndicatorsPage',
  'Manage experiments': 'bv.DeveloperMenuExperimentsPage',
  'Mock OTA Update on Next Launch': { says: 'Mock OTA armed' },
  'Navigate to a story / chapter': 'bv.DeveloperMenuStoryChapterPage',
  'Quiz Tiles Test': 'bv.DeveloperMenuQuizTilesPage',
  Rive: 'bv.DeveloperMenuRivePage',
  Sentry: 'bv.DeveloperMenuOptionsPage',
  Shadow: 'bv.DeveloperMenuShadowPage',
  'Show Remote Config': 'bv.DeveloperMenuRemoteConfigPage',
  'Show user details': { says: 'User info' },
  'Survey Testing': 'bv.DeveloperMenuSurveyTestingPage',
  Templates: 'bv.DeveloperMenuTemplatesPage',
  'Test Pages': 'bv.DeveloperMenuTestPage',
  'Test all paths': 'bv.DeveloperMenuAllPathsPage',
  'Test icon': 'bv.DeveloperMenuOptionsPage',
  'Test snackbars and toasts': 'bv.DeveloperMenuSnackbarsPage',
  'Today Weather': 'bv.DeveloperMenuTodayWeatherPage',
  Tooltips: 'bv.DeveloperMenuOptionsPage',
  Typography: 'bv.DeveloperMenuTypographyPage',
  'Invalidate token': { says: 'Successfully invalidate auth token' },
  'Log Performance Metrics': undefined,
  Onboarding: 'bv.OnboardingPage',
  'Onboarding NSI': 'bv.SetupMascotNSIPage',
  'Onboarding Web Funnel': 'bv.SetupWebFunnelUsersPage',
  'Alerts for analytics': { says: 'Alerts for analytics are enabled' },
};

const TEST_PAGES: Record<string, Outcome> = {
  "In-App Announcements (What's New)": 'bv.InAppAnnouncementsPage',
  'Pro User Feedback Alert': 'bv.UserFeedbackAlert',
  'Publisher User Feedback Alert': 'bv.UserFeedbackAlert',
  'High Usage User Feedback Alert': 'bv.UserFeedbackAlert',
  'Allow To Track Page': 'bv.AllowToTrackPage',
  'Allow Notifications Page': 'bv.AllowNotificationsPage',
  'Test Custom Rate App Alert': undefined, // It has nothing to rate in a build for tests.
  'Notifications Page': 'bv.NotificationsPage',
  'Search Page': undefined,
  'Show Alert Modal': 'bv.AlertPage',
  'Show NSI Alert Modal': 'bv.NSIAlertPage',
  'Show Invite Friends Drawer': 'bv.InviteFriendsAlertPage',
  'Show Informative Drawer Modal': 'bv.InformativeDrawerPage',
  'Hour Picker': 'bv.HourPickerDrawer',
  'Pick Image Modal': 'bv.PickImagePage',
  'Delete Confirmation': 'bv.DeleteConfirmationDrawerPage',
  Report: 'bv.ReportDrawer',
  'Options Picker': 'bv.OptionsPickerDrawer',
  'First Streak Reached Page': undefined,
  'Rate a story drawer': 'bv.RateStoryDrawer',
  'Quiz True/False Test': 'bv.DeveloperMenuQuizTrueFalsePage',
  'Path Node Assets Page': 'bv.DeveloperMenuPathNodeAssetsPage',
  'Show Permissions Modal': 'bv.DevicePermissionsPage',
};

/** These rows of the menu have lists of their own. */
const OPTIONS: Record<string, Record<string, Outcome>> = {
  Sentry: {
    'Simulate Native Crash': { says: 'Simulate Crash' },
    'Send Test Exception': { says: /^Test exception sent to Sentry \(event: .+\)$/ },
  },
  'Test icon': { 'Change icon retro': undefined, 'Change icon default': undefined },
  Tooltips: { 'Reset tooltips': undefined, 'Display tooltips': 'bv.DeveloperMenuTooltipsPage' },
};

const LISTS: [PageName, Record<string, Outcome>][] = [
  ['bv.DeveloperMenuPage', MENU],
  ['bv.DeveloperMenuTestPage', TEST_PAGES],
  [
    'bv.DeveloperMenuTemplatesPage',
    {
      'Screen Template Separator Topbar Screen': 'bv.ScreenTemplateSeparatorTopbarPage',
      'Screen Template Background Topbar Modal': 'bv.ScreenTemplateBackgroundTopbarPage',
      'Alert Template': 'bv.AlertTemplateAlertPage',
      'Drawer Template': 'bv.DrawerTemplateDrawerPage',
    },
  ],
  [
    'bv.DeveloperMenuCelebrationsPage',
    {
      'See Freeze Page (frozen)': undefined,
      'Trigger Character Unlocked scene': 'bv.DeveloperMenuUnlockCharacterPage',
      'Trigger Vote Next Story Winner scene': 'bv.DeveloperMenuVoteNextStoryWinnerPage',
      'Enqueue achieve 7-Day Streak': undefined,
      'Consume all': undefined,
    },
  ],
  ['bv.DeveloperMenuRivePage', { 'Rive - Refferenced Assets': 'bv.DeveloperMenuRiveAssetsPage' }],
  ['bv.DeveloperMenuTodayWeatherPage', { 'to noon': { says: 'Restart the app to see the changes' } }],
];

for (const [list, rows] of LISTS) {
  test(`each row of ${list} does what it says, and leads back`, async ({ page, startFrom }) => {
    test.setTimeout(120_000);
    const complaints: string[] = [];
    page.on('pageerror', ({ message }) => complaints.push(message));
    page.on('console', (message) => message.type() === 'error' && complaints.push(message.text()));
    await startFrom('staff');
    await openPage(page, list);
    await walk(page, rows);
    for (const [title, options] of Object.entries(list === 'bv.DeveloperMenuPage' ? OPTIONS : {})) {
      await openByRow(page, title, 'bv.DeveloperMenuOptionsPage');
      await walk(page, options);
      await page.goBack();
    }
    expect(complaints).toEqual([]);
  });
}

async function walk(page: Page, rows: Record<string, Outcome>) {
  const address = page.url();
  for (const [title, outcome] of Object.entries(rows)) {
    await test.step(title, async () => {
      if (typeof outcome === 'string') await openByRow(page, title, outcome);
      else await findRow(page, title).click();
      if (typeof outcome === 'object') {
        await expect(page.getByText(outcome.says, { exact: true }).last()).toBeVisible();
      }
      await leave(page, address);
    });
  }
}

const openByRow = (page: Page, title: string, pageName: PageName) =>
  expect(async () => {
    await findRow(page, title).click(); // in vain while the same page was open a moment ago
    await expect(page).toHaveURL(new RegExp(`${pageNameToPath(pageName)}\\b`), { timeout: 1000 });
  }).toPass();

/** Its emoji belongs to its name. */
const findRow = (page: Page, title: string) =>
  page.getByRole('button', { name: new RegExp(`^(\\S+ )?${RegExp.escape(title)}$`) }).filter({ visible: true });

/** By the browser's Back, or the button of a dialog. */
async function leave(page: Page, address: string) {
  const dialog = page.getByRole('alertdialog');
  if (await dialog.isVisible()) await dialog.getByRole('button').first().click();
  while (page.url() !== address) {
    const left = page.url();
    await page.goBack();
    await expect(page).not.toHaveURL(left);
  }
}

test("a story left in its second chapter comes to its battle, also after the server's refusal", async ({
  page,
  server,
  startFrom,
}) => {
  await startFrom('staff');
  await openPage(page, 'bv.DeveloperMenuBossBattlePage');
  await press(page, 'Select a story');
  await press(page, 'Cleopatra');
  await server.disturb({ path: '/progress', status: 503 });
  await press(page, 'Go');
  await expect(page.getByText('Failed to prepare boss battle. Please try again.')).toBeVisible();
  await press(page, 'OK');
  await press(page, 'Go');
  await press(page, 'START BATTLE');
  await expect(page.getByTestId('match-clock')).toBeVisible();
});
