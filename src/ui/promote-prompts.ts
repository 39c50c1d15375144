import { updateUserShowRateModal } from '@/api/user-calls';
import { INVITE_FRIENDS_DRAWER_IMAGE_URI } from '@/foundation/constants';
import { prefetchImage } from '@/foundation/image-functions';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { getStorageValue } from '@/foundation/storage/storage';
import { VIEW_OBJECT_CONTROLLER } from '@/foundation/storage/view-object';
import { showInviteModalAction, showRateModalAction } from '@/foundation/storage/view-object-actions';
import { navigateToInviteFriendsAlertPage, navigateToRateAppAlertPage } from '@/navigation/page-openers';
import { store } from '@/store/store';

import { RateApp } from './rate-app';

const SESSIONS_UNTIL_CUSTOM_PAGE = 10;
const DEFAULT_INVITE_SESSIONS = 3;

/** After something that the reader enjoyed: asks for a rating, once in a run, as long as the server wants one. */
export function onPromoteActionAskRate(location: string, onPageClose?: () => void) {
  const { showedRateModalCurrentSession, totalSessions, modal } = VIEW_OBJECT_CONTROLLER.getObject();
  const { showedInAppReview, lastSessionShowed, openedStore } = modal.rate;
  const { showRate } = store.getState().profile;
  if (showedRateModalCurrentSession || !showRate || openedStore) {
    onPageClose?.();
    return;
  }
  showRateModalAction({ showedInAppReview: true });
  const isCustom = showedInAppReview && totalSessions >= lastSessionShowed + SESSIONS_UNTIL_CUSTOM_PAGE;
  setTimeout(() => {
    const { showCustomRateModal, askForRateInApp } = Events.release1450;
    Analytics.logEvent(isCustom ? showCustomRateModal : askForRateInApp, { location }, ['amplitude']);
    if (isCustom) void navigateToRateAppAlertPage({ props: { type: 'rate', location }, onPageClose });
    else void RateApp.showInAppReview({ onRateSuccess: forgetToAsk });
  }, 400);
}

/** The server wants no rating any more. The profile itself follows when it is loaded next. */
export function forgetToAsk() {
  const userId = store.getState().profile.currentUser?.id;
  if (userId) void updateUserShowRateModal(userId, false).catch(() => {});
}

/** Every few sessions, while invitations are switched on. */
export function onPromoteActionShowInviteModal() {
  const { showedInviteModalCurrentSession, totalSessions, modal } = VIEW_OBJECT_CONTROLLER.getObject();
  const { showInNextSession, lastSessionShowed } = modal.invite;
  const first = getStorageValue('first_show_invite_sessions') ?? DEFAULT_INVITE_SESSIONS;
  const interval = getStorageValue('show_invite_sessions') ?? DEFAULT_INVITE_SESSIONS;
  const isDue = totalSessions === first || totalSessions === lastSessionShowed + interval;
  if (!showInNextSession || showedInviteModalCurrentSession || !isDue) return;
  showInviteModalAction();
  setTimeout(() => {
    prefetchImage({
      imageSource: INVITE_FRIENDS_DRAWER_IMAGE_URI,
      onFinally: () => void navigateToInviteFriendsAlertPage(),
    });
  }, 3000);
}
