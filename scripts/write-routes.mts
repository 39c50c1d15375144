import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { pageNameToPath } from '../src/navigation/page-name-to-path.ts';

/**
 * Writes the route files of `src/routes`: every page lies in one group, and the group decides how it is presented.
 * Run it after a change of this table: npm run routes
 */
const GROUPS: { folder: string; layout?: string; pages: string[] }[] = [
  { folder: '(screens)', layout: 'ScreensGroupLayout', pages: [] },
  {
    folder: '(screens)/(content)',
    layout: 'ContentGroupLayout',
    pages: [
      'bv.AllStoriesPage',
      'bv.CharacterPage',
      'bv.CollectionPage',
      'bv.FullImagePage',
      'bv.MultiplayerBattlePage',
      'bv.VideoPage',
      'bv.VoteNextStoryPage',
      'bv.VoteNextStoryWinnerPage',
    ],
  },
  { folder: '(screens)/(creation)', layout: 'CreationGroupLayout', pages: ['bv.PickImagePage'] },
  {
    folder: '(screens)/(dev)',
    layout: 'DevGroupLayout',
    pages: [
      'bv.DeveloperMenuAllPathsPage',
      'bv.DeveloperMenuBossBattlePage',
      'bv.DeveloperMenuCelebrationsPage',
      'bv.DeveloperMenuColorsPage',
      'bv.DeveloperMenuComponentsPage',
      'bv.DeveloperMenuCrossAppInteractionsPage',
      'bv.DeveloperMenuEnvironmentApiPage',
      'bv.DeveloperMenuExperimentsPage',
      'bv.DeveloperMenuHapticsPage',
      'bv.DeveloperMenuIndicatorsPage',
      'bv.DeveloperMenuOptionsPage',
      'bv.DeveloperMenuPage',
      'bv.DeveloperMenuPathNodeAssetsPage',
      'bv.DeveloperMenuPlaygroundPage',
      'bv.DeveloperMenuQuizTilesPage',
      'bv.DeveloperMenuQuizTrueFalsePage',
      'bv.DeveloperMenuRemoteConfigPage',
      'bv.DeveloperMenuRiveAssetsPage',
      'bv.DeveloperMenuRivePage',
      'bv.DeveloperMenuShadowPage',
      'bv.DeveloperMenuSnackbarsPage',
      'bv.DeveloperMenuStoryChapterPage',
      'bv.DeveloperMenuSurveyTestingPage',
      'bv.DeveloperMenuTemplatesPage',
      'bv.DeveloperMenuTestPage',
      'bv.DeveloperMenuTodayWeatherPage',
      'bv.DeveloperMenuTooltipsPage',
      'bv.DeveloperMenuTypographyPage',
      'bv.DeveloperMenuUnlockCharacterPage',
      'bv.DeveloperMenuVoteNextStoryWinnerPage',
      'bv.ScreenTemplateBackgroundTopbarPage',
      'bv.ScreenTemplateSeparatorTopbarPage',
      'bv.TestChapterFinishScenePage',
    ],
  },
  { folder: '(screens)/(journeys)', layout: 'JourneysGroupLayout', pages: ['bv.PathPage'] },
  {
    folder: '(screens)/(misc)',
    layout: 'MiscGroupLayout',
    pages: [
      'bv.ForceUpdateAppPage',
      'bv.FullScreenLoadingPage',
      'bv.InAppAnnouncementsPage',
      'bv.OtaUpdatePage',
      'bv.RootPage',
      'bv.RootPageNSI',
      'bv.SolvexaDiscoveryPage',
      'bv.UpdateSnackbarFakePage',
      'bv.WelcomePage',
    ],
  },
  {
    folder: '(screens)/(profile)',
    layout: 'ProfileGroupLayout',
    pages: [
      'bv.AddPhoneNumberPage',
      'bv.AppIconPage',
      'bv.ChangePasswordInAppPage',
      'bv.ChangePasswordPage',
      'bv.DeleteAccountPage',
      'bv.EditPersonalInfoPage',
      'bv.EmailSubscriptionPage',
      'bv.NotificationsConfigPage',
      'bv.NotificationsPage',
      'bv.PersonalInfoPage',
      'bv.PhoneNumberPage',
      'bv.PreferencesPage',
      'bv.RemovePhoneNumberPage',
      'bv.SettingsPage',
    ],
  },
  { folder: '(screens)/(social)', layout: 'SocialGroupLayout', pages: ['bv.UserFriendsPage', 'bv.UserPage'] },
  { folder: '(overlays)', layout: 'OverlaysGroupLayout', pages: [] },
  {
    folder: '(overlays)/(alerts)',
    layout: 'AlertsGroupLayout',
    pages: [
      'bv.AlertPage',
      'bv.AlertTemplateAlertPage',
      'bv.BossBattleAlertPage',
      'bv.ChangeAppIconAlert',
      'bv.FullLessonTextAlert',
      'bv.InviteFriendsAlertPage',
      'bv.NotificationsPermissionsAlert',
      'bv.NSIAlertPage',
      'bv.RateAppAlertPage',
      'bv.TrustPilotReviewAlertPage',
      'bv.UserFeedbackAlert',
    ],
  },
  { folder: '(overlays)/(auth)', layout: 'AuthOverlayGroupLayout', pages: ['bv.ForgotPasswordPage'] },
  {
    folder: '(overlays)/(drawers)',
    pages: [
      'bv.ChapterUnavailableDrawerPage',
      'bv.ConfirmationDrawer',
      'bv.CreationFeedbackDrawer',
      'bv.DeleteConfirmationDrawerPage',
      'bv.DrawerTemplateDrawerPage',
      'bv.HourPickerDrawer',
      'bv.InAppFeedbackSurveyDrawer',
      'bv.InformativeDrawerPage',
      'bv.OptionsPickerDrawer',
      'bv.ProgressiveTooltipsDrawer',
      'bv.RateStoryDrawer',
      'bv.ReportDrawer',
      'bv.ReportInputDrawer',
      'bv.StreakWidgetDrawerPage',
      'bv.WebViewPage',
    ],
  },
  {
    folder: '(overlays)/(onboarding)',
    layout: 'OnboardingGroupLayout',
    pages: [
      'bv.AllowNotificationsPage',
      'bv.AllowToTrackPage',
      'bv.DeviceCameraPermissionsPage',
      'bv.DevicePermissionsPage',
      'bv.OldUsersProgressiveOnboardingPage',
      'bv.SystemPermissionsPage',
    ],
  },
  { folder: '(modals)', layout: 'ModalsGroupLayout', pages: ['bv.PathNodePage', 'bv.StoryPage'] },
  { folder: '(ads)', layout: 'AdsGroupLayout', pages: ['bv.CrossAppRecommendationPage'] },
  {
    folder: '(no-gesture)',
    layout: 'NoGestureGroupLayout',
    pages: [
      'bv.AuthPage',
      'bv.JourneyOnboardingMutexPage',
      'bv.OnboardingMutexPage',
      'bv.OnboardingPage',
      'bv.OtpAuthLoadingPage',
      'bv.SetupMascotNSIPage',
      'bv.SetupWebFunnelUsersPage',
    ],
  },
];

const routes = join(import.meta.dirname, '../src/routes');
const files = new Map<string, string>();

for (const { folder, layout, pages } of GROUPS) {
  if (layout) {
    files.set(`${folder}/_layout.tsx`, `export { ${layout} as default } from '@/navigation/group-layouts';\n`);
  }
  for (const page of pages) files.set(`${folder}${pageNameToPath(page)}.tsx`, pageRoute(page));
}

for (const folder of readdirSync(routes).filter((name) => name.startsWith('('))) {
  rmSync(join(routes, folder), { recursive: true });
}
for (const [path, text] of files) {
  mkdirSync(dirname(join(routes, path)), { recursive: true });
  writeFileSync(join(routes, path), text);
}
console.log(`${files.size} route files written`);

function pageRoute(page: string) {
  return `import { PAGE_TO_COMPONENT_MAPPER } from '@/navigation/registry';
import { createRouteScreen } from '@/navigation/route-screen';

export default createRouteScreen(PAGE_TO_COMPONENT_MAPPER['${page}']);
`;
}
