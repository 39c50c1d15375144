import { overlayController } from '@/foundation/controller-slots';
import type { SnackbarRequest, ToastRequest } from '@/foundation/overlay-requests';
import {
  navigateToAlertPage,
  navigateToConfirmationDrawer,
  navigateToFullImagePage,
  navigateToFullLessonTextAlert,
  navigateToFullScreenLoadingPage,
  navigateToOptionsPickerDrawer,
  navigateToPickImagePage,
  navigateToProgressiveTooltipsDrawer,
  navigateToUserFriendsPage,
} from '@/navigation/page-openers';
import { selectCurrentUserId } from '@/store/profile/profile-selectors';
import { store } from '@/store/store';

import { BROKEN_PICTURE, SAMPLE_PICTURE } from './sample-picture';

// The developer menu raises the others, and opens more pages.
const TOAST: ToastRequest = {
  type: 'warning-toast',
  warningText: 'The address of an account stays as it is, whatever happens to its name',
};
const SNACKBARS: SnackbarRequest[] = [{ type: 'first-read' }, { type: 'read-later' }];

const DESCRIPTION = 'What you have read so far stays where it is.';
const LONG_TEXT = Array.from(
  { length: 12 },
  (_, index) => `${index + 1}. The harbour lay open to the north wind, so the ships had to leave before the autumn.`,
).join('\n\n');

const doNothing = () => {};

const STREAK_TIPS = [
  'streak-challenge',
  'weekly-leaderboard',
  'streak-freezes',
  'longest-streak',
  'user-stats',
  'name-badges',
  'reading-style',
  'feed-labels',
  'topic-stats',
] as const;

/** By their names, the pages for any purpose and how to open them. */
export const SAMPLE_PAGES: Record<string, () => unknown> = {
  'Alert with a warning': () =>
    navigateToAlertPage({
      props: {
        title: 'Delete the account?',
        richDescription: [{ text: 'This is for ever.', type: 'body-16-semi-bold' }, { text: DESCRIPTION }],
        destructiveActionButtonText: 'Delete',
        cancelButtonText: 'Keep it',
      },
    }),
  'Long text': () => navigateToFullLessonTextAlert({ props: { text: LONG_TEXT } }),
  Confirmation: () =>
    navigateToConfirmationDrawer({
      props: { title: 'Start again?', description: DESCRIPTION, moreText: 'Ask me later', onConfirm: doNothing },
    }),
  Options: () =>
    navigateToOptionsPickerDrawer({
      props: {
        options: [
          { name: 'Share', onPress: doNothing },
          { name: 'Chapters', count: 7, image: SAMPLE_PICTURE, onPress: doNothing },
          { name: 'Nothing to press' },
        ],
      },
    }),
  Picture: () => navigateToFullImagePage({ props: { imageUrl: SAMPLE_PICTURE } }),
  'Round picture': () => navigateToFullImagePage({ props: { imageUrl: SAMPLE_PICTURE, showImageInCircle: true } }),
  Loading: () =>
    navigateToFullScreenLoadingPage({
      props: {
        messages: { loadingMessage: 'Adding the story...', successMessage: 'All done!' },
        onLoading: (onEnd) => onEnd({ status: 'success', onCloseDelay: 3000 }),
      },
    }),
  'Picture choice': () =>
    navigateToPickImagePage({
      props: { defaultImages: [SAMPLE_PICTURE, SAMPLE_PICTURE, BROKEN_PICTURE], setSelectedImage: doNothing },
    }),
  Friends: () => navigateToUserFriendsPage({ props: { userId: selectCurrentUserId(store.getState()) ?? 1 } }),
  ...Object.fromEntries(
    STREAK_TIPS.map((type) => [
      `Tip: ${type}`,
      () => navigateToProgressiveTooltipsDrawer({ props: { contentProps: { type } } }),
    ]),
  ),
};

/** By their names, what may lie over every page and how to raise it. */
export const SAMPLE_NOTICES: Record<string, () => unknown> = Object.fromEntries([
  [TOAST.type, () => overlayController?.showToast({ ...TOAST })],
  ...SNACKBARS.map((snackbar) => [snackbar.type, () => overlayController?.showSnackbar({ ...snackbar })]),
]);
