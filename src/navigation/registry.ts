import { GalleryPage } from '@/features/gallery/gallery-page';
import { ChapterUnavailableDrawerPage } from '@/features/home/chapter-unavailable-drawer-page';
import { RootPage, RootPageNSI } from '@/features/main-screen/root-page';
import { createPlaceholderPage } from '@/features/placeholder/placeholder-page';
import { DeleteConfirmationDrawerPage } from '@/ui/templates/delete-confirmation-drawer-page';
import { InAppFeedbackSurveyDrawer } from '@/features/story/stand-ins/in-app-feedback-survey-drawer';
import { StoryPageWrapper } from '@/features/story/story-page';
import { ForceUpdateAppPage } from '@/features/updates/force-update-app-page';
import { OtaUpdatePage } from '@/features/updates/ota-update-page';
import { WelcomePage } from '@/features/welcome/welcome-page';
import type { PageName } from '@/foundation/page-names';
import { AlertPage } from '@/ui/templates/alert/alert-page';
import { ConfirmationDrawer } from '@/ui/templates/confirmation-drawer';
import { FullImagePage } from '@/ui/templates/full-image/full-image-page';
import { FullLessonTextAlert } from '@/ui/templates/full-lesson-text-alert';
import { FullScreenLoadingPage } from '@/ui/templates/full-screen-loading-page';
import { InformativeDrawerPage } from '@/ui/templates/informative-drawer-page';
import { OptionsPickerDrawer } from '@/ui/templates/options-picker/options-picker-drawer';
import { PickImagePage } from '@/ui/templates/pick-image/pick-image-page';

import { MUTEX_PAGES } from './page-stack/mutex-pages';
import type { PageRegistry } from './registry-slot';
import type { PageComponent } from './route-screen';

type Loaders = Record<PageName, () => PageComponent>;

/**
 * Ties every page name to the component that draws it. Each entry loads its page at its first lookup, or the first
 * route would load them all.
 */
export const PAGE_TO_COMPONENT_MAPPER = loadAtFirstLookup({
  // The pages that links can open, in the order in which a link is matched against them
  'bv.RootPage': () => RootPage,
  'bv.RootPageNSI': () => RootPageNSI,
  'bv.UserPage': () => createPlaceholderPage('bv.UserPage'),
  'bv.SettingsPage': () => createPlaceholderPage('bv.SettingsPage'),
  'bv.StoryPage': () => StoryPageWrapper,
  'bv.VoteNextStoryPage': () => createPlaceholderPage('bv.VoteNextStoryPage'),
  'bv.VoteNextStoryWinnerPage': () => createPlaceholderPage('bv.VoteNextStoryWinnerPage'),
  'bv.PathPage': () => createPlaceholderPage('bv.PathPage'),
  'bv.InformativeDrawerPage': () => InformativeDrawerPage,

  'bv.FullScreenLoadingPage': () => FullScreenLoadingPage,
  'bv.PickImagePage': () => PickImagePage,
  'bv.FullImagePage': () => FullImagePage,
  'bv.AlertPage': () => AlertPage,
  'bv.ConfirmationDrawer': () => ConfirmationDrawer,
  'bv.OptionsPickerDrawer': () => OptionsPickerDrawer,
  'bv.FullLessonTextAlert': () => FullLessonTextAlert,
  'bv.ChapterUnavailableDrawerPage': () => ChapterUnavailableDrawerPage,
  'bv.PathNodePage': () => createPlaceholderPage('bv.PathNodePage'),
  'bv.VideoPage': () => createPlaceholderPage('bv.VideoPage'),
  'bv.MultiplayerBattlePage': () => createPlaceholderPage('bv.MultiplayerBattlePage'),
  'bv.BossBattleAlertPage': () => createPlaceholderPage('bv.BossBattleAlertPage'),
  'bv.WelcomePage': () => WelcomePage,
  'bv.AuthPage': () => createPlaceholderPage('bv.AuthPage'),
  'bv.OtpAuthLoadingPage': () => createPlaceholderPage('bv.OtpAuthLoadingPage'),
  'bv.ForgotPasswordPage': () => createPlaceholderPage('bv.ForgotPasswordPage'),
  'bv.ChangePasswordPage': () => createPlaceholderPage('bv.ChangePasswordPage'),
  'bv.ChangePasswordInAppPage': () => createPlaceholderPage('bv.ChangePasswordInAppPage'),
  'bv.EmailSubscriptionPage': () => createPlaceholderPage('bv.EmailSubscriptionPage'),
  'bv.EditPersonalInfoPage': () => createPlaceholderPage('bv.EditPersonalInfoPage'),
  'bv.PhoneNumberPage': () => createPlaceholderPage('bv.PhoneNumberPage'),
  'bv.AddPhoneNumberPage': () => createPlaceholderPage('bv.AddPhoneNumberPage'),
  'bv.RemovePhoneNumberPage': () => createPlaceholderPage('bv.RemovePhoneNumberPage'),
  'bv.PersonalInfoPage': () => createPlaceholderPage('bv.PersonalInfoPage'),
  'bv.DeleteAccountPage': () => createPlaceholderPage('bv.DeleteAccountPage'),
  'bv.PreferencesPage': () => createPlaceholderPage('bv.PreferencesPage'),
  'bv.DeleteConfirmationDrawerPage': () => DeleteConfirmationDrawerPage,
  'bv.NSIAlertPage': () => createPlaceholderPage('bv.NSIAlertPage'),
  'bv.ChangeAppIconAlert': () => createPlaceholderPage('bv.ChangeAppIconAlert'),
  'bv.OnboardingPage': () => createPlaceholderPage('bv.OnboardingPage'),
  'bv.SetupWebFunnelUsersPage': () => createPlaceholderPage('bv.SetupWebFunnelUsersPage'),
  'bv.SetupMascotNSIPage': () => createPlaceholderPage('bv.SetupMascotNSIPage'),
  'bv.ProgressiveTooltipsDrawer': () => createPlaceholderPage('bv.ProgressiveTooltipsDrawer'),
  'bv.OldUsersProgressiveOnboardingPage': () => createPlaceholderPage('bv.OldUsersProgressiveOnboardingPage'),
  'bv.UserFriendsPage': () => createPlaceholderPage('bv.UserFriendsPage'),
  'bv.InviteFriendsAlertPage': () => createPlaceholderPage('bv.InviteFriendsAlertPage'),
  'bv.ReportDrawer': () => createPlaceholderPage('bv.ReportDrawer'),
  'bv.ReportInputDrawer': () => createPlaceholderPage('bv.ReportInputDrawer'),
  'bv.CharacterPage': () => createPlaceholderPage('bv.CharacterPage'),
  'bv.CollectionPage': () => createPlaceholderPage('bv.CollectionPage'),
  'bv.AllStoriesPage': () => createPlaceholderPage('bv.AllStoriesPage'),
  'bv.InAppAnnouncementsPage': () => createPlaceholderPage('bv.InAppAnnouncementsPage'),
  'bv.AllowToTrackPage': () => createPlaceholderPage('bv.AllowToTrackPage'),
  'bv.AllowNotificationsPage': () => createPlaceholderPage('bv.AllowNotificationsPage'),
  'bv.SystemPermissionsPage': () => createPlaceholderPage('bv.SystemPermissionsPage'),
  'bv.RateAppAlertPage': () => createPlaceholderPage('bv.RateAppAlertPage'),
  'bv.TrustPilotReviewAlertPage': () => createPlaceholderPage('bv.TrustPilotReviewAlertPage'),
  'bv.NotificationsPage': () => createPlaceholderPage('bv.NotificationsPage'),
  'bv.NotificationsConfigPage': () => createPlaceholderPage('bv.NotificationsConfigPage'),
  'bv.DevicePermissionsPage': () => createPlaceholderPage('bv.DevicePermissionsPage'),
  'bv.DeviceCameraPermissionsPage': () => createPlaceholderPage('bv.DeviceCameraPermissionsPage'),
  'bv.WebViewPage': () => createPlaceholderPage('bv.WebViewPage'),
  'bv.ForceUpdateAppPage': () => ForceUpdateAppPage,
  'bv.OtaUpdatePage': () => OtaUpdatePage,
  'bv.NotificationsPermissionsAlert': () => createPlaceholderPage('bv.NotificationsPermissionsAlert'),
  'bv.HourPickerDrawer': () => createPlaceholderPage('bv.HourPickerDrawer'),
  'bv.UserFeedbackAlert': () => createPlaceholderPage('bv.UserFeedbackAlert'),
  'bv.CreationFeedbackDrawer': () => createPlaceholderPage('bv.CreationFeedbackDrawer'),
  'bv.RateStoryDrawer': () => createPlaceholderPage('bv.RateStoryDrawer'),
  'bv.InAppFeedbackSurveyDrawer': () => InAppFeedbackSurveyDrawer,
  'bv.StreakWidgetDrawerPage': () => createPlaceholderPage('bv.StreakWidgetDrawerPage'),
  'bv.AppIconPage': () => createPlaceholderPage('bv.AppIconPage'),
  'bv.SolvexaDiscoveryPage': () => createPlaceholderPage('bv.SolvexaDiscoveryPage'),
  'bv.CrossAppRecommendationPage': () => createPlaceholderPage('bv.CrossAppRecommendationPage'),
  'bv.ScreenTemplateSeparatorTopbarPage': () => createPlaceholderPage('bv.ScreenTemplateSeparatorTopbarPage'),
  'bv.ScreenTemplateBackgroundTopbarPage': () => createPlaceholderPage('bv.ScreenTemplateBackgroundTopbarPage'),
  'bv.AlertTemplateAlertPage': () => createPlaceholderPage('bv.AlertTemplateAlertPage'),
  'bv.DrawerTemplateDrawerPage': () => createPlaceholderPage('bv.DrawerTemplateDrawerPage'),
  'bv.DeveloperMenuOptionsPage': () => createPlaceholderPage('bv.DeveloperMenuOptionsPage'),
  'bv.DeveloperMenuPage': () => createPlaceholderPage('bv.DeveloperMenuPage'),
  'bv.DeveloperMenuPathNodeAssetsPage': () => createPlaceholderPage('bv.DeveloperMenuPathNodeAssetsPage'),
  'bv.DeveloperMenuCelebrationsPage': () => createPlaceholderPage('bv.DeveloperMenuCelebrationsPage'),
  'bv.DeveloperMenuTestPage': () => createPlaceholderPage('bv.DeveloperMenuTestPage'),
  'bv.DeveloperMenuTemplatesPage': () => createPlaceholderPage('bv.DeveloperMenuTemplatesPage'),
  'bv.DeveloperMenuHapticsPage': () => createPlaceholderPage('bv.DeveloperMenuHapticsPage'),
  'bv.DeveloperMenuSurveyTestingPage': () => createPlaceholderPage('bv.DeveloperMenuSurveyTestingPage'),
  'bv.TestChapterFinishScenePage': () => createPlaceholderPage('bv.TestChapterFinishScenePage'),
  'bv.DeveloperMenuTypographyPage': () => createPlaceholderPage('bv.DeveloperMenuTypographyPage'),
  'bv.DeveloperMenuComponentsPage': () => GalleryPage,
  'bv.DeveloperMenuShadowPage': () => createPlaceholderPage('bv.DeveloperMenuShadowPage'),
  'bv.DeveloperMenuColorsPage': () => createPlaceholderPage('bv.DeveloperMenuColorsPage'),
  'bv.DeveloperMenuIndicatorsPage': () => createPlaceholderPage('bv.DeveloperMenuIndicatorsPage'),
  'bv.DeveloperMenuExperimentsPage': () => createPlaceholderPage('bv.DeveloperMenuExperimentsPage'),
  'bv.DeveloperMenuAllPathsPage': () => createPlaceholderPage('bv.DeveloperMenuAllPathsPage'),
  'bv.DeveloperMenuRemoteConfigPage': () => createPlaceholderPage('bv.DeveloperMenuRemoteConfigPage'),
  'bv.DeveloperMenuEnvironmentApiPage': () => createPlaceholderPage('bv.DeveloperMenuEnvironmentApiPage'),
  'bv.DeveloperMenuTodayWeatherPage': () => createPlaceholderPage('bv.DeveloperMenuTodayWeatherPage'),
  'bv.DeveloperMenuPlaygroundPage': () => createPlaceholderPage('bv.DeveloperMenuPlaygroundPage'),
  'bv.DeveloperMenuCrossAppInteractionsPage': () => createPlaceholderPage('bv.DeveloperMenuCrossAppInteractionsPage'),
  'bv.DeveloperMenuQuizTilesPage': () => createPlaceholderPage('bv.DeveloperMenuQuizTilesPage'),
  'bv.DeveloperMenuQuizTrueFalsePage': () => createPlaceholderPage('bv.DeveloperMenuQuizTrueFalsePage'),
  'bv.DeveloperMenuTooltipsPage': () => createPlaceholderPage('bv.DeveloperMenuTooltipsPage'),
  'bv.DeveloperMenuSnackbarsPage': () => createPlaceholderPage('bv.DeveloperMenuSnackbarsPage'),
  'bv.DeveloperMenuStoryChapterPage': () => createPlaceholderPage('bv.DeveloperMenuStoryChapterPage'),
  'bv.DeveloperMenuUnlockCharacterPage': () => createPlaceholderPage('bv.DeveloperMenuUnlockCharacterPage'),
  'bv.DeveloperMenuBossBattlePage': () => createPlaceholderPage('bv.DeveloperMenuBossBattlePage'),
  'bv.DeveloperMenuVoteNextStoryWinnerPage': () => createPlaceholderPage('bv.DeveloperMenuVoteNextStoryWinnerPage'),
  'bv.DeveloperMenuRivePage': () => createPlaceholderPage('bv.DeveloperMenuRivePage'),
  'bv.DeveloperMenuRiveAssetsPage': () => createPlaceholderPage('bv.DeveloperMenuRiveAssetsPage'),

  'bv.OnboardingMutexPage': () => MUTEX_PAGES['bv.OnboardingMutexPage'],
  'bv.JourneyOnboardingMutexPage': () => MUTEX_PAGES['bv.JourneyOnboardingMutexPage'],
  'bv.UpdateSnackbarFakePage': () => MUTEX_PAGES['bv.UpdateSnackbarFakePage'],
});

function loadAtFirstLookup(loaders: Loaders): PageRegistry {
  const pages = {} as Record<PageName, PageComponent>;
  for (const [pageName, load] of Object.entries(loaders)) {
    let page: PageComponent | undefined;
    Object.defineProperty(pages, pageName, { enumerable: true, get: () => (page ??= load()) });
  }
  return pages;
}
