/*
 * Opens alerts, drawers, pickers and other pages directly, with sample props where a page needs
 * them. The hook builds the rows once and passes them the colour scheme and a timer function,
 * since listItems is a plain function and cannot call hooks itself. Most presses just navigate; a
 * few wait for a timer or an image, or look into the store first.
 */
import { showSystemAlert } from '@corvane/platform/system-alert';
import { useState } from 'react';

import { APP_HOSTS } from '@/foundation/build/app-keys';
import { INVITE_FRIENDS_DRAWER_IMAGE_URI } from '@/foundation/constants';
import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';
import { prefetchImage } from '@/foundation/image-functions';
import { navigateToPageAsRoot } from '@/navigation/navigation';
import * as pages from '@/navigation/page-openers';
import { store } from '@/store/store';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import type { ColorScheme } from '@/theme/common-color';
import { useStyles } from '@/ui/use-styles';
import { useTimers } from '@/ui/use-timers';

import { DeveloperListPage } from '../kit/developer-list-page';
import type { DeveloperMenuItem } from '../kit/developer-menu-item';

/**
 * Shared by the page title and by those rows whose titles are kept with the app's texts.
 */
const TEXTS = PAGES_STRINGS['bv.DeveloperMenuPage'];

/** Alerts, drawers, permission pages and pickers, without the ways that lead there. */
export const DeveloperMenuTestPagesPage = () => (
  <DeveloperListPage
    pageName="bv.DeveloperMenuTestPage"
    title={TEXTS.pages}
    items={useDeveloperMenuTestPages().developerItems}
    keyPrefix="developer-menu-alerts-and-drawers-"
    hasChevrons
    subtitles="hidden"
  />
);

/**
 * Both hooks must run on every render, even though their results are used only when the list is
 * first built.
 */
export function useDeveloperMenuTestPages() {
  const { colorScheme } = useStyles();
  const { later } = useTimers();
  // The rows keep the colour scheme and the timer function of the first render for as long as the
  // component is mounted.
  return { developerItems: useState(() => listItems(colorScheme, later))[0] };
}

/**
 * The delay is in milliseconds.
 */
type Later = (step: () => void, delay: number) => void;

/**
 * Rows appear in the order written here; nothing sorts them on the way to the page.
 */
const listItems = (colorScheme: ColorScheme, later: Later): DeveloperMenuItem[] => [
  {
    title: "In-App Announcements (What's New)",
    emoji: '📣',
    // The messages are the samples at the end, so no announcement has to come from a server.
    action: () =>
      void pages.navigateToInAppAnnouncementsPage({
        props: { title: MOCK_IN_APP_ANNOUNCEMENTS_TITLE, messages: MOCK_IN_APP_ANNOUNCEMENTS_MESSAGES },
      }),
  },
  {
    title: 'Pro User Feedback Alert',
    emoji: '🔴',
    // This row and the two after it open the same alert and differ only in the type they pass.
    action: () => void pages.navigateToUserFeedbackAlert({ props: { type: 'pro' } }),
  },
  {
    title: 'Publisher User Feedback Alert',
    emoji: '🔴',
    action: () => void pages.navigateToUserFeedbackAlert({ props: { type: 'publisher' } }),
  },
  {
    title: 'High Usage User Feedback Alert',
    emoji: '🔴',
    action: () => void pages.navigateToUserFeedbackAlert({ props: { type: 'high-usage' } }),
  },
  {
    title: 'Allow To Track Page',
    emoji: '🔴',
    // Takes the place of the system's tracking prompt: it shows nothing and calls onFinally at
    // once, so the page can go on as if the prompt had been answered. The default of an empty
    // object lets the page call it without arguments.
    action: () =>
      void pages.navigateToAllowToTrackPage({
        props: { onTriggerSystemModal: ({ onFinally }: { onFinally?: () => void } = {}) => onFinally?.() },
      }),
  },
  { title: 'Allow Notifications Page', emoji: '🟠', action: () => void pages.navigateToAllowNotificationsPage() },
  {
    title: 'Test Custom Rate App Alert',
    emoji: '🔴',
    action: () => void pages.navigateToRateAppAlertPage({ props: { type: 'rate', location: 'dev-menu-test' } }),
  },
  {
    title: 'Show Permissions Modal',
    emoji: '🔴',
    // Opens the permission page for three types, one second apart: gallery at once, contacts after
    // 1000 ms and notifications after 2000 ms. Both delays count from the press, not from the page
    // before.
    action() {
      openPermissions('gallery');
      later(() => openPermissions('contacts'), 1000);
      later(() => openPermissions('notifications'), 2000);
    },
  },
  { title: 'Notifications Page', emoji: '🟡', action: () => void pages.navigateToNotificationsPage() },
  { title: 'Search Page', emoji: '🟢', action: () => void pages.navigateToSearchPage() },
  {
    title: 'Show Alert Modal',
    emoji: '🔴',
    // All the texts are samples, and no login is tried. The secondary text is given too, so that
    // both buttons can be looked at.
    action: () =>
      void pages.navigateToAlertPage({
        props: {
          title: "Sorry, we couldn't log you in",
          description: "The username / email and password combination didn't match our records.",
          actionButtonText: 'Try again',
          secondaryActionText: 'Secondary',
        },
      }),
  },
  { title: 'Show NSI Alert Modal', emoji: '🔵', action: () => void pages.navigateToNSIAlertPage() },
  {
    title: 'Show Invite Friends Drawer',
    emoji: '🔴',
    // The image is fetched first, so that the drawer need not open with an empty picture.
    action: () =>
      prefetchImage({
        imageSource: INVITE_FRIENDS_DRAWER_IMAGE_URI,
        // The delay of 0 moves the navigation out of the prefetch callback into a later task.
        onFinally: () => later(() => void pages.navigateToInviteFriendsAlertPage(), 0),
      }),
  },
  {
    title: 'Show Informative Drawer Modal',
    emoji: '🔴',
    action: () =>
      void pages.navigateToInformativeDrawerPage({
        props: { title: 'Test', description: 'Whatever somebody should know stands here.' },
      }),
  },
  {
    title: 'Hour Picker',
    emoji: '🟢',
    // Starts at hour 1. Saving calls an empty function, so nothing is kept.
    action: () => void pages.navigateToHourPickerDrawer({ props: { initialHour: 1, onSavePress: EMPTY_FUNCTION } }),
  },
  {
    title: 'Pick Image Modal',
    emoji: '🟡',
    // Begins without images, and a picked one goes to an empty function.
    action: () =>
      void pages.navigateToPickImagePage({ props: { defaultImages: [], setSelectedImage: EMPTY_FUNCTION } }),
  },
  { title: 'Delete Confirmation', emoji: '🔵', action: () => void pages.navigateToDeleteConfirmationDrawerPage() },
  {
    title: 'Report',
    emoji: '🟣',
    // User 1 is a fixed sample for the report.
    action: () => void pages.navigateToReportDrawer({ props: { type: 'user', userId: 1 } }),
  },
  {
    title: 'Options Picker',
    emoji: '🔵',
    // The list of options is empty, so this shows the bare drawer. It is also the row that needs
    // the colour scheme.
    action: () => void pages.navigateToOptionsPickerDrawer({ props: { options: [], colorScheme } }),
  },
  {
    title: TEXTS.firstStreakReachedPage,
    emoji: '🟠',
    // Opens without props, so no streak has to be reached first.
    action: () => void pages.navigateToFirstStreakReachedPage(),
  },
  { title: TEXTS.rateStory, emoji: '🟡', action: rateAStory },
  { title: 'Quiz True/False Test', emoji: '✅', action: () => void pages.navigateToDeveloperMenuQuizTrueFalsePage() },
  { title: TEXTS.pathNodeAssets, emoji: '🎨', action: () => void pages.navigateToDeveloperMenuPathNodeAssetsPage() },
  {
    title: TEXTS.testForceUpdate,
    subtitle: 'Show force update screen as root',
    emoji: '🔄',
    // The page becomes the root instead of being put on top of this list. The subtitle of this row
    // is hidden here, but other screens that use the hook may show it.
    action: () => void navigateToPageAsRoot('bv.ForceUpdateAppPage'),
  },
];

/**
 * The type picks which permission the page asks about.
 */
const openPermissions = (type: 'gallery' | 'contacts' | 'notifications') =>
  void pages.navigateToDevicePermissionsPage({ props: { type } });

/** Of the stories that the app has loaded, the one with the lowest id. */
function rateAStory() {
  // Object.values returns a new array, so sorting it leaves the store untouched. With the ids 12,
  // 3 and 7 the story with id 3 is taken; with no stories the result is undefined.
  const [story] = Object.values(store.getState().stories.stories).sort((a, b) => a.id - b.id);
  // The drawer needs a whole story as its prop, hence the check before it opens.
  if (story) void pages.navigateToRateStoryDrawer({ props: { story } });
  else {
    // Tells the developer why no drawer came up.
    showSystemAlert({ title: 'No stories found', message: 'Please make sure you have at least one story loaded' });
  }
}

/**
 * Passed as a prop beside the messages.
 */
const MOCK_IN_APP_ANNOUNCEMENTS_TITLE = "What's New in Corvane";

/**
 * The second message has no deepLink, so the sample covers messages with a link and without one.
 * Image addresses are joined to the static host of the current build.
 */
const MOCK_IN_APP_ANNOUNCEMENTS_MESSAGES = [
  {
    title: 'New stories unlocked',
    description:
      'Fresh historical journeys are waiting for you. Dive into new chapters and make choices that shaped history.',
    imageUrl: `${APP_HOSTS.staticAddress}/stories/45/covers/1746706163.png`,
    deepLink: '/settings',
  },
  {
    title: 'Boss battles are here',
    description: 'Test your knowledge against epic historical figures in timed quiz battles.',
    imageUrl: `${APP_HOSTS.staticAddress}/stories/32/covers/1741957642.png`,
  },
  {
    title: 'Streak rewards improved',
    description: 'Keep your daily streak alive and earn bonus hearts to keep learning without interruptions.',
    imageUrl: `${APP_HOSTS.staticAddress}/stories/44/covers/1746632289.png`,
    deepLink: '/multiplayer_battle',
  },
];
