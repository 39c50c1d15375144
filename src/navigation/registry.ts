import type { ReactNode } from 'react';

import { BossBattleAlertPage } from '@/features/battle/boss-battle-alert-page';
import { MultiplayerBattlePageWrapper } from '@/features/battle/page/multiplayer-battle-page';
import { CrossAppRecommendationPage } from '@/features/cross-app/cross-app-recommendation-page';
import { SolvexaDiscoveryPage } from '@/features/cross-app/solvexa-discovery-page';
import { DeveloperMenuOptionsPage, DeveloperMenuPage } from '@/features/developer-menu/developer-menu-page';
import { DeveloperMenuCelebrationsPage } from '@/features/developer-menu/lists/celebrations-list';
import { DeveloperMenuEnvironmentApiPage } from '@/features/developer-menu/lists/environment-list';
import { DeveloperMenuExperimentsPage } from '@/features/developer-menu/lists/experiments-list';
import { DeveloperMenuRivePage } from '@/features/developer-menu/lists/rive-list';
import { DeveloperMenuTemplatesPage } from '@/features/developer-menu/lists/templates-list';
import { DeveloperMenuTestPagesPage } from '@/features/developer-menu/lists/test-pages-list';
import { DeveloperMenuTodayWeatherPage } from '@/features/developer-menu/lists/today-weather-list';
import { DeveloperMenuAllPathsPage } from '@/features/developer-menu/samples/all-paths-page';
import { DeveloperMenuColorsPage } from '@/features/developer-menu/samples/colors-page';
import { DeveloperMenuComponentsPage } from '@/features/developer-menu/samples/components-page';
import { DeveloperMenuHapticsPage } from '@/features/developer-menu/samples/haptics-page';
import { DeveloperMenuIndicatorsPage } from '@/features/developer-menu/samples/indicators-page';
import { DeveloperMenuPathNodeAssetsPage } from '@/features/developer-menu/samples/path-node-assets-page';
import { DeveloperMenuSnackbarsPage } from '@/features/developer-menu/samples/snackbars-page';
import {
  AlertTemplateAlertPage,
  DrawerTemplateDrawerPage,
  ScreenTemplateBackgroundTopbarPage,
  ScreenTemplateSeparatorTopbarPage,
} from '@/features/developer-menu/samples/template-pages';
import { DeveloperMenuTooltipsPage } from '@/features/developer-menu/samples/tooltips-page';
import { DeveloperMenuTypographyPage } from '@/features/developer-menu/samples/typography-page';
import { DeveloperMenuBossBattlePage } from '@/features/developer-menu/tools/boss-battle-page';
import { DeveloperMenuCrossAppInteractionsPage } from '@/features/developer-menu/tools/cross-app-interactions-page';
import {
  DeveloperMenuStoryChapterPage,
  DeveloperMenuUnlockCharacterPage,
  DeveloperMenuVoteNextStoryWinnerPage,
} from '@/features/developer-menu/tools/launch-pages';
import { DeveloperMenuPlaygroundPage } from '@/features/developer-menu/tools/playground-page';
import { DeveloperMenuQuizTilesPage } from '@/features/developer-menu/tools/quiz-tiles-page';
import { DeveloperMenuQuizTrueFalsePage } from '@/features/developer-menu/tools/quiz-true-false-page';
import { DeveloperMenuRemoteConfigPage } from '@/features/developer-menu/tools/remote-config-page';
import { DeveloperMenuRiveAssetsPage } from '@/features/developer-menu/tools/rive-assets-page';
import { DeveloperMenuShadowPage } from '@/features/developer-menu/tools/shadow-page';
import { DeveloperMenuSurveyTestingPage } from '@/features/developer-menu/tools/survey-testing-page';
import { TestChapterFinishScenePage } from '@/features/developer-menu/tools/test-chapter-finish-scene-page';
import { ChapterUnavailableDrawerPage } from '@/features/home/chapter-unavailable-drawer-page';
import { RootPage, RootPageNSI } from '@/features/main-screen/root-page';
import { NotificationsPage } from '@/features/notification-centre/notifications-page';
import { OnboardingPageWrapper } from '@/features/onboarding/onboarding-page';
import { VideoPage } from '@/features/path/cutscene/video-page';
import { PathNodePageWrapper } from '@/features/path/node-page/path-node-page';
import { PathPageGuarded } from '@/features/path/path-page';
import { AllowNotificationsPage } from '@/features/permissions/allow-notifications-page';
import { DeviceCameraPermissionsPage } from '@/features/permissions/device-camera-permissions-page';
import { DevicePermissionsPage } from '@/features/permissions/device-permissions-page';
import { NotificationsPermissionsAlert } from '@/features/permissions/notifications-permissions-alert';
import { SystemPermissionsPage } from '@/features/permissions/system-permissions-page';
import { AllowToTrackPage } from '@/features/prompts/allow-to-track-page';
import { CreationFeedbackDrawer } from '@/features/prompts/creation-feedback/creation-feedback-drawer';
import { InAppAnnouncementsPage } from '@/features/prompts/in-app-announcements-page';
import { RateAppAlertPage } from '@/features/prompts/rate-app/rate-app-alert-page';
import { TrustPilotReviewPage } from '@/features/prompts/rate-app/trust-pilot-review-page';
import { RateStoryDrawer } from '@/features/prompts/rate-story/rate-story-drawer';
import { InAppFeedbackSurveyDrawer } from '@/features/prompts/survey/in-app-feedback-survey-drawer';
import { UserFeedbackAlert } from '@/features/prompts/user-feedback-alert';
import { DeleteAccountPage } from '@/features/settings/account-deletion/delete-account-page';
import { AppIconPage } from '@/features/settings/app-icon-page';
import { ChangeAppIconAlert } from '@/features/settings/change-app-icon-alert';
import { ChangePasswordInAppPage } from '@/features/settings/change-password-in-app-page';
import { EmailSubscriptionPage } from '@/features/settings/email-subscription-page';
import { HourPickerDrawer } from '@/features/settings/notifications/hour-picker-drawer';
import { NotificationsConfigPage } from '@/features/settings/notifications/notifications-config-page';
import { EditPersonalInfoPage } from '@/features/settings/personal-info/edit-personal-info-page';
import { PersonalInfoPage } from '@/features/settings/personal-info/personal-info-page';
import { AddPhoneNumberPage } from '@/features/settings/phone-number/add-phone-number-page';
import { PhoneNumberPage } from '@/features/settings/phone-number/phone-number-page';
import { RemovePhoneNumberPage } from '@/features/settings/phone-number/remove-phone-number-page';
import { PreferencesPage } from '@/features/settings/preferences-page';
import { SettingsPage } from '@/features/settings/settings-page';
import { SetupMascotNSIPageWrapper } from '@/features/setup/mascot/setup-mascot-nsi-page';
import { SetupWebFunnelPageWrapper } from '@/features/setup/web/setup-web-funnel-page';
import { AuthPage } from '@/features/sign-in/auth-page';
import { ChangePasswordPage } from '@/features/sign-in/change-password-page';
import { ForgotPasswordPage } from '@/features/sign-in/forgot-password-page';
import { NSIAlertPage } from '@/features/sign-in/nsi-alert-page';
import { OtpAuthLoadingPage } from '@/features/sign-in/otp-auth-loading-page';
import { UserFriendsPage } from '@/features/social/friends/user-friends-page';
import { InviteFriendsAlertPage } from '@/features/social/invite-friends-alert-page';
import { ReportDrawer } from '@/features/social/report-drawer';
import { ReportInputDrawer } from '@/features/social/report-input-drawer';
import { UserPage } from '@/features/social/user-page';
import { AllStoriesPage } from '@/features/story-catalogue/all-stories-page';
import { CharacterPage } from '@/features/story-catalogue/character-page';
import { CollectionPage } from '@/features/story-catalogue/collection-page';
import { VoteNextStoryPage } from '@/features/story-catalogue/vote/vote-next-story-page';
import { VoteNextStoryWinnerPage } from '@/features/story-catalogue/vote/vote-next-story-winner-page';
import { StoryPageWrapper } from '@/features/story/story-page';
import { StreakWidgetDrawerPage } from '@/features/streak/panel/streak-widget-drawer-page';
import { OldUsersProgressiveOnboardingPage } from '@/features/streak/tips/old-users-progressive-onboarding-page';
import { ProgressiveTooltipsDrawer } from '@/features/streak/tips/progressive-tooltips-drawer';
import { ForceUpdateAppPage } from '@/features/updates/force-update-app-page';
import { OtaUpdatePage } from '@/features/updates/ota-update-page';
import { WebViewPage } from '@/features/web-view/web-view-page';
import { WelcomePage } from '@/features/welcome/welcome-page';
import { PAGE_NAMES, type PageName } from '@/foundation/page-names';
import { AlertPage } from '@/ui/templates/alert/alert-page';
import { ConfirmationDrawer } from '@/ui/templates/confirmation-drawer';
import { DeleteConfirmationDrawerPage } from '@/ui/templates/delete-confirmation-drawer-page';
import { FullImagePage } from '@/ui/templates/full-image/full-image-page';
import { FullLessonTextAlert } from '@/ui/templates/full-lesson-text-alert';
import { FullScreenLoadingPage } from '@/ui/templates/full-screen-loading-page';
import { InformativeDrawerPage } from '@/ui/templates/informative-drawer-page';
import { OptionsPickerDrawer } from '@/ui/templates/options-picker/options-picker-drawer';
import { PickImagePage } from '@/ui/templates/pick-image/pick-image-page';

import { forDevelopers } from './developers-only';
import type { PageProps } from './page-props';
import { MUTEX_PAGES } from './page-stack/mutex-pages';
import type { PageComponent } from './route-screen';

/** A page without an entry in `PageProps` can take no props. */
type Page<Name extends PageName> = (...props: Name extends keyof PageProps ? [PageProps[Name]] : []) => ReactNode;

type Loaders = { [Name in PageName]: () => Page<Name> };

/**
 * Ties every page name to the component that draws it. Each entry loads its page at its first lookup, or the first route
 * would load them all.
 */
export const PAGE_TO_COMPONENT_MAPPER = loadAtFirstLookup({
  'bv.AddPhoneNumberPage': () => AddPhoneNumberPage,
  'bv.AlertPage': () => AlertPage,
  'bv.AlertTemplateAlertPage': () => forDevelopers(AlertTemplateAlertPage),
  'bv.AllowNotificationsPage': () => AllowNotificationsPage,
  'bv.AllowToTrackPage': () => AllowToTrackPage,
  'bv.AllStoriesPage': () => AllStoriesPage,
  'bv.AppIconPage': () => AppIconPage,
  'bv.AuthPage': () => AuthPage,
  'bv.BossBattleAlertPage': () => BossBattleAlertPage,
  'bv.ChangeAppIconAlert': () => ChangeAppIconAlert,
  'bv.ChangePasswordInAppPage': () => ChangePasswordInAppPage,
  'bv.ChangePasswordPage': () => ChangePasswordPage,
  'bv.ChapterUnavailableDrawerPage': () => ChapterUnavailableDrawerPage,
  'bv.CharacterPage': () => CharacterPage,
  'bv.CollectionPage': () => CollectionPage,
  'bv.ConfirmationDrawer': () => ConfirmationDrawer,
  'bv.CreationFeedbackDrawer': () => CreationFeedbackDrawer,
  'bv.CrossAppRecommendationPage': () => CrossAppRecommendationPage,
  'bv.DeleteAccountPage': () => DeleteAccountPage,
  'bv.DeleteConfirmationDrawerPage': () => DeleteConfirmationDrawerPage,
  'bv.DeveloperMenuAllPathsPage': () => DeveloperMenuAllPathsPage,
  'bv.DeveloperMenuBossBattlePage': () => DeveloperMenuBossBattlePage,
  'bv.DeveloperMenuCelebrationsPage': () => DeveloperMenuCelebrationsPage,
  'bv.DeveloperMenuColorsPage': () => DeveloperMenuColorsPage,
  'bv.DeveloperMenuComponentsPage': () => DeveloperMenuComponentsPage,
  'bv.DeveloperMenuCrossAppInteractionsPage': () => DeveloperMenuCrossAppInteractionsPage,
  'bv.DeveloperMenuEnvironmentApiPage': () => DeveloperMenuEnvironmentApiPage,
  'bv.DeveloperMenuExperimentsPage': () => DeveloperMenuExperimentsPage,
  'bv.DeveloperMenuHapticsPage': () => DeveloperMenuHapticsPage,
  'bv.DeveloperMenuIndicatorsPage': () => DeveloperMenuIndicatorsPage,
  'bv.DeveloperMenuOptionsPage': () => DeveloperMenuOptionsPage,
  'bv.DeveloperMenuPage': () => DeveloperMenuPage,
  'bv.DeveloperMenuPathNodeAssetsPage': () => DeveloperMenuPathNodeAssetsPage,
  'bv.DeveloperMenuPlaygroundPage': () => DeveloperMenuPlaygroundPage,
  'bv.DeveloperMenuQuizTilesPage': () => DeveloperMenuQuizTilesPage,
  'bv.DeveloperMenuQuizTrueFalsePage': () => DeveloperMenuQuizTrueFalsePage,
  'bv.DeveloperMenuRemoteConfigPage': () => DeveloperMenuRemoteConfigPage,
  'bv.DeveloperMenuRiveAssetsPage': () => DeveloperMenuRiveAssetsPage,
  'bv.DeveloperMenuRivePage': () => DeveloperMenuRivePage,
  'bv.DeveloperMenuShadowPage': () => DeveloperMenuShadowPage,
  'bv.DeveloperMenuSnackbarsPage': () => DeveloperMenuSnackbarsPage,
  'bv.DeveloperMenuStoryChapterPage': () => DeveloperMenuStoryChapterPage,
  'bv.DeveloperMenuSurveyTestingPage': () => DeveloperMenuSurveyTestingPage,
  'bv.DeveloperMenuTemplatesPage': () => DeveloperMenuTemplatesPage,
  'bv.DeveloperMenuTestPage': () => DeveloperMenuTestPagesPage,
  'bv.DeveloperMenuTodayWeatherPage': () => DeveloperMenuTodayWeatherPage,
  'bv.DeveloperMenuTooltipsPage': () => DeveloperMenuTooltipsPage,
  'bv.DeveloperMenuTypographyPage': () => DeveloperMenuTypographyPage,
  'bv.DeveloperMenuUnlockCharacterPage': () => DeveloperMenuUnlockCharacterPage,
  'bv.DeveloperMenuVoteNextStoryWinnerPage': () => DeveloperMenuVoteNextStoryWinnerPage,
  'bv.DeviceCameraPermissionsPage': () => DeviceCameraPermissionsPage,
  'bv.DevicePermissionsPage': () => DevicePermissionsPage,
  'bv.DrawerTemplateDrawerPage': () => forDevelopers(DrawerTemplateDrawerPage),
  'bv.EditPersonalInfoPage': () => EditPersonalInfoPage,
  'bv.EmailSubscriptionPage': () => EmailSubscriptionPage,
  'bv.ForceUpdateAppPage': () => ForceUpdateAppPage,
  'bv.ForgotPasswordPage': () => ForgotPasswordPage,
  'bv.FullImagePage': () => FullImagePage,
  'bv.FullLessonTextAlert': () => FullLessonTextAlert,
  'bv.FullScreenLoadingPage': () => FullScreenLoadingPage,
  'bv.HourPickerDrawer': () => HourPickerDrawer,
  'bv.InAppAnnouncementsPage': () => InAppAnnouncementsPage,
  'bv.InAppFeedbackSurveyDrawer': () => InAppFeedbackSurveyDrawer,
  'bv.InformativeDrawerPage': () => InformativeDrawerPage,
  'bv.InviteFriendsAlertPage': () => InviteFriendsAlertPage,
  'bv.MultiplayerBattlePage': () => MultiplayerBattlePageWrapper,
  'bv.NotificationsConfigPage': () => NotificationsConfigPage,
  'bv.NotificationsPage': () => NotificationsPage,
  'bv.NotificationsPermissionsAlert': () => NotificationsPermissionsAlert,
  'bv.NSIAlertPage': () => NSIAlertPage,
  'bv.OldUsersProgressiveOnboardingPage': () => OldUsersProgressiveOnboardingPage,
  'bv.OnboardingPage': () => OnboardingPageWrapper,
  'bv.OptionsPickerDrawer': () => OptionsPickerDrawer,
  'bv.OtaUpdatePage': () => OtaUpdatePage,
  'bv.OtpAuthLoadingPage': () => OtpAuthLoadingPage,
  'bv.PathNodePage': () => PathNodePageWrapper,
  'bv.PathPage': () => PathPageGuarded,
  'bv.PersonalInfoPage': () => PersonalInfoPage,
  'bv.PhoneNumberPage': () => PhoneNumberPage,
  'bv.PickImagePage': () => PickImagePage,
  'bv.PreferencesPage': () => PreferencesPage,
  'bv.ProgressiveTooltipsDrawer': () => ProgressiveTooltipsDrawer,
  'bv.RateAppAlertPage': () => RateAppAlertPage,
  'bv.RateStoryDrawer': () => RateStoryDrawer,
  'bv.RemovePhoneNumberPage': () => RemovePhoneNumberPage,
  'bv.ReportDrawer': () => ReportDrawer,
  'bv.ReportInputDrawer': () => ReportInputDrawer,
  'bv.RootPage': () => RootPage,
  'bv.RootPageNSI': () => RootPageNSI,
  'bv.ScreenTemplateBackgroundTopbarPage': () => ScreenTemplateBackgroundTopbarPage,
  'bv.ScreenTemplateSeparatorTopbarPage': () => ScreenTemplateSeparatorTopbarPage,
  'bv.SettingsPage': () => SettingsPage,
  'bv.SetupMascotNSIPage': () => SetupMascotNSIPageWrapper,
  'bv.SetupWebFunnelUsersPage': () => SetupWebFunnelPageWrapper,
  'bv.SolvexaDiscoveryPage': () => SolvexaDiscoveryPage,
  'bv.StoryPage': () => StoryPageWrapper,
  'bv.StreakWidgetDrawerPage': () => StreakWidgetDrawerPage,
  'bv.SystemPermissionsPage': () => SystemPermissionsPage,
  'bv.TestChapterFinishScenePage': () => TestChapterFinishScenePage,
  'bv.TrustPilotReviewAlertPage': () => TrustPilotReviewPage,
  'bv.UserFeedbackAlert': () => UserFeedbackAlert,
  'bv.UserFriendsPage': () => UserFriendsPage,
  'bv.UserPage': () => UserPage,
  'bv.VideoPage': () => VideoPage,
  'bv.VoteNextStoryPage': () => VoteNextStoryPage,
  'bv.VoteNextStoryWinnerPage': () => VoteNextStoryWinnerPage,
  'bv.WebViewPage': () => WebViewPage,
  'bv.WelcomePage': () => WelcomePage,

  'bv.OnboardingMutexPage': () => MUTEX_PAGES['bv.OnboardingMutexPage'],
  'bv.JourneyOnboardingMutexPage': () => MUTEX_PAGES['bv.JourneyOnboardingMutexPage'],
  'bv.UpdateSnackbarFakePage': () => MUTEX_PAGES['bv.UpdateSnackbarFakePage'],
});

function loadAtFirstLookup(loaders: Loaders) {
  const pages = {} as Record<PageName, PageComponent>;
  for (const pageName of PAGE_NAMES) {
    let page: PageComponent | undefined;
    Object.defineProperty(pages, pageName, { enumerable: true, get: () => (page ??= loaders[pageName]()) });
  }
  return pages as Readonly<typeof pages>;
}
