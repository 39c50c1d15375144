import { useState } from 'react';

import { changeAppIcon } from '@/foundation/device/change-app-icon';
import { DEVELOPER_MENU_MOCKS } from '@/foundation/developer-menu-mocks';
import { APP_ICONS } from '@/foundation/enumerations';
import { overlayController } from '@/foundation/controller-slots';
import { logMeasurements } from '@/foundation/reports/performance-marks';
import * as pages from '@/navigation/page-openers';
import { store } from '@/store/store';
import { setOnboardingTooltips } from '@/store/profile/profile-map-thunks';
import { PAGES_STRINGS } from '@/texts/pages-strings';

import type { DeveloperMenuItem } from './kit/developer-menu-item';
import { askToClearStorage, askToCrash, mockOtaUpdate, sendTestException } from './tools/app-tools';
import { changeAccountToken, changeTotalActiveDays, invalidateToken } from './tools/account-tools';
import { SAMPLE_RECOMMENDATION } from './tools/sample-recommendation';
import { showUserDetails } from './tools/user-details';

const TEXTS = PAGES_STRINGS['bv.DeveloperMenuPage'];

export const useDeveloperMenu = () => ({ developerItems: useState(listItems)[0] });

const listItems = (): DeveloperMenuItem[] => [
  { title: 'A Playground Page', emoji: '🎮', action: () => void pages.navigateToDeveloperMenuPlaygroundPage() },
  {
    title: TEXTS.analytics,
    subtitle: 'Enable and disable analytics display',
    emoji: '📊',
    action: switchAnalyticsAlerts,
  },
  {
    title: 'Apps Tab',
    subtitle: 'Browse and open Quillotta ecosystem apps via JotURL',
    emoji: '🪐',
    action: () => void pages.navigateToDeveloperMenuCrossAppInteractionsPage(),
  },
  { title: 'Boss Battle', emoji: '👑', action: () => void pages.navigateToDeveloperMenuBossBattlePage() },
  {
    title: TEXTS.celebrations,
    subtitle: 'Achievements, Streak and Challenges Celebrations',
    emoji: '🥳',
    action: () => void pages.navigateToDeveloperMenuCelebrationsPage(),
  },
  { title: TEXTS.token, emoji: '☠️', action: changeAccountToken },
  { title: TEXTS.totalActiveDays, emoji: '📅', action: changeTotalActiveDays },
  {
    title: 'Clear MMKV Storage',
    subtitle: 'Wipes auth tokens, experiment mocks, flags — kill & restart after',
    emoji: '🧹',
    action: askToClearStorage,
  },
  { title: TEXTS.colors, emoji: '🌈', action: () => void pages.navigateToDeveloperMenuColorsPage() },
  { title: TEXTS.components, emoji: '❤️🩹', action: () => void pages.navigateToDeveloperMenuComponentsPage() },
  {
    title: 'Cross-App Recommendation',
    subtitle: 'Preview the cross-app promo (mock: Brenvik)',
    emoji: '🌉',
    action: () => void pages.navigateToCrossAppRecommendationPage({ props: { recommendation: SAMPLE_RECOMMENDATION } }),
  },
  { title: TEXTS.environmentApi, emoji: '📡', action: () => void pages.navigateToDeveloperMenuEnvironmentApiPage() },
  { title: TEXTS.haptics, emoji: '🎊', action: () => void pages.navigateToDeveloperMenuHapticsPage() },
  { title: TEXTS.testIndicators, emoji: '⭐', action: () => void pages.navigateToDeveloperMenuIndicatorsPage() },
  { title: TEXTS.experiments.title, emoji: '🧪', action: () => void pages.navigateToDeveloperExperimentsPage() },
  {
    title: 'Mock OTA Update on Next Launch',
    subtitle: 'Simulates an update of the scripts. Kill the app and start it again to see it.',
    emoji: '📦',
    action: mockOtaUpdate,
  },
  { title: TEXTS.storyChapter, emoji: '🚬🧑🏻🦲', action: () => void pages.navigateToDeveloperMenuStoryChapterPage() },
  { title: 'Quiz Tiles Test', emoji: '🎯', action: () => void pages.navigateToDeveloperMenuQuizTilesPage() },
  { title: TEXTS.rive, emoji: '🎮', action: () => void pages.navigateToDeveloperMenuRivePage() },
  {
    title: 'Sentry',
    subtitle: 'Crash simulation & test exceptions',
    emoji: '🐛',
    action: () => openOptions(CRASH_REPORT_ITEMS),
  },
  { title: TEXTS.shadow, emoji: '🌓', action: () => void pages.navigateToDeveloperMenuShadowPage() },
  { title: TEXTS.showRemoteConfig, emoji: '🗄️', action: () => void pages.navigateToDeveloperMenuRemoteConfigPage() },
  { title: TEXTS.userDetails, emoji: '👤', action: showUserDetails },
  {
    title: 'Survey Testing',
    subtitle: 'Test feedback survey timing & mock completed chapters',
    emoji: '📝',
    action: () => void pages.navigateToDeveloperMenuSurveyTestingPage(),
  },
  { title: TEXTS.templates, emoji: '📘', action: () => void pages.navigateToDeveloperMenuTemplatesPage() },
  { title: TEXTS.pages, emoji: '📘', action: () => void pages.navigateToDeveloperMenuAlertsAndDrawersPage() },
  { title: TEXTS.paths, emoji: '🚏', action: () => void pages.navigateToDeveloperMenuAllPathsPage() },
  { title: TEXTS.icon, emoji: '👻', action: () => openOptions(ICON_ITEMS) },
  { title: TEXTS.snackbarsAndToasts, emoji: '🍿', action: () => void pages.navigateToDeveloperSnackbarsPage() },
  { title: TEXTS.todayWeather, emoji: '🌞', action: () => void pages.navigateToDeveloperMenuTodayWeatherPage() },
  { title: TEXTS.tooltips, emoji: '🔴', action: () => openOptions(TOOLTIP_ITEMS) },
  { title: TEXTS.typography, emoji: '🔤', action: () => void pages.navigateToDeveloperMenuTypographyPage() },

  { title: TEXTS.invalidateToken, emoji: '⚠️', disableExpanded: true, action: () => void invalidateToken() },
  { title: TEXTS.logPerformance, emoji: '📈', disableExpanded: true, action: logMeasurements },
  {
    title: TEXTS.onboarding,
    subtitle: 'Refactored onboarding',
    emoji: '🔍',
    disableExpanded: true,
    action: () => void pages.navigateToOnboardingPage(),
  },
  {
    title: TEXTS.onboardingNSI,
    subtitle: 'Test the NSI (non-signed-in) onboarding',
    emoji: '🧭',
    disableExpanded: true,
    action: () => void pages.navigateToSetupMascotNSIPage(),
  },
  {
    title: TEXTS.onboardingWebFunnel,
    subtitle: 'Test the web funnel onboarding',
    emoji: '⚙️',
    disableExpanded: true,
    action: () => void pages.navigateToSetupWebFunnelUsersPage(),
  },
];

const openOptions = (items: DeveloperMenuItem[]) => void pages.navigateToDeveloperOptionsMenuPage({ props: { items } });

const CRASH_REPORT_ITEMS: DeveloperMenuItem[] = [
  {
    title: 'Simulate Native Crash',
    subtitle: 'Triggers a native crash (app will close)',
    action: askToCrash,
  },
  {
    title: 'Send Test Exception',
    subtitle: 'Captures a test exception without crashing',
    action: sendTestException,
  },
];

const ICON_ITEMS: DeveloperMenuItem[] = APP_ICONS.map((icon) => ({
  title: `Change icon ${icon}`,
  action: () => void changeAppIcon(icon),
}));

const TOOLTIP_ITEMS: DeveloperMenuItem[] = [
  {
    title: 'Reset tooltips',
    subtitle: 'restart app after',
    action: () => void store.dispatch(setOnboardingTooltips()),
  },
  { title: 'Display tooltips', action: () => void pages.navigateToDeveloperTooltipsPage() },
];

function switchAnalyticsAlerts() {
  const isEnabled = !DEVELOPER_MENU_MOCKS.enableAnalyticsAlerts;
  DEVELOPER_MENU_MOCKS.enableAnalyticsAlerts = isEnabled;
  overlayController?.showToast({
    type: 'success-toast',
    successText: `Alerts for analytics are ${isEnabled ? 'enabled' : 'disabled'}`,
  });
}
