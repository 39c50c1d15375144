import type { CurrentUserReply } from '@corvane/contract/account';

import { getAuthToken } from '@/api/token-storage';
import { SESSION_ENDED, watchSession } from '@/api/session-number';
import { getCurrentProfileInfo, getCurrentProfileNotificationsInfo } from '@/api/user-calls';
import { getLocalDay, type LocalDay } from '@/foundation/device/local-day';
import { Analytics } from '@/foundation/reports/analytics';
import { VIEW_OBJECT_CONTROLLER } from '@/foundation/storage/view-object';
import { writeWidgetRecords } from '@/foundation/device/streak-widget';

import type { AppThunk } from '../app-thunk';
import { fetchUserProgress } from './fetch-user-progress';
import { FREEZE_CONTROLLER } from './freeze-controller';
import {
  fetchCurrentProfileInfoFulfilled,
  fetchCurrentProfileInfoPending,
  fetchCurrentProfileInfoRejected,
  fetchCurrentProfileNotificationsAction,
  updateMultiplayerDataAction,
} from './profile-actions';
import { normalizeProfile, normalizeProfileNotifications, type UserProfile } from './profile-normalisers';
import type { WhatsNew } from './profile-state';
import { maybeUpdateUserLocalize } from '../session/update-user-locale';
import { extractCurrentUser } from '../users/user-normalisers';

export type ProfileLoad = {
  onSuccess?: (result: { userId: number }) => void;
  onFailure?: () => void;
  /** Runs once the streak has been reloaded too. */
  onProgressSuccess?: (result: {
    userData: UserProfile;
    currentStreak: number;
    longestStreak: number;
    freezeOpportunityDays: number;
  }) => void;
  /** Counts as a new visit, here and on the server. */
  newSession?: boolean;
  /** Lets the notice about a frozen streak show once more in this run. */
  resetFreeze?: boolean;
};

/** Tells whether the load that counts a visit still belongs to this session; nothing when none is running. */
let isCountingVisit: (() => boolean) | undefined;

/** Loads the signed-in user's profile, and brings everything in step that depends on it. */
export const fetchCurrentProfileInfo =
  ({ onFailure, ...load }: ProfileLoad = {}): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(fetchCurrentProfileInfoPending());
    const isSameSession = watchSession();
    // A start that has to renew the token signs in once more while the first load still runs: that is one visit.
    const newSession = load.newSession === true && !isCountingVisit?.();
    if (newSession) isCountingVisit = isSameSession;
    const profileDay = getLocalDay();
    try {
      const reply = await getCurrentProfileInfo({ newSession });
      dispatch(takeProfile(reply, { ...load, newSession, profileDay }));
      void dispatch(fetchNotificationPreferences());
    } catch {
      if (isSameSession()) dispatch(fetchCurrentProfileInfoRejected());
      onFailure?.();
    } finally {
      if (isCountingVisit === isSameSession) isCountingVisit = undefined;
    }
  };

const takeProfile =
  (
    reply: CurrentUserReply,
    {
      newSession,
      onSuccess,
      onProgressSuccess,
      resetFreeze = false,
      profileDay,
    }: ProfileLoad & { profileDay: LocalDay },
  ): AppThunk =>
  (dispatch) => {
    const { profile, currentActionsData, multiplayerData } = normalizeProfile(reply);
    void writeWidgetRecords({ userData: { token: getAuthToken(), id: reply.id, email: reply.email } });
    const user = extractCurrentUser(reply);
    Analytics.configureUserOnPlatforms({
      profileCurrent: profile,
      platformsToConfigureUser: ['amplitude', 'crashlytics', 'sentry'],
    });
    maybeUpdateUserLocalize({
      userId: reply.id,
      prevLanguageTag: reply.language,
      prevCountryCode: reply.country_code,
    });

    const isSameSession = watchSession();
    onSuccess?.({ userId: profile.id });
    if (!isSameSession()) throw SESSION_ENDED;

    if (newSession) countSession();
    void dispatch(
      fetchUserProgress({
        onSuccess({ freezeOpportunityDays = 0, previousStreak = 0, currentStreak = 0, longestStreak = 0 }) {
          FREEZE_CONTROLLER.showFreeze({ freezeOpportunityDays, previousStreak, resetFreeze });
          onProgressSuccess?.({ userData: profile, currentStreak, longestStreak, freezeOpportunityDays });
        },
      }),
    );
    dispatch(
      fetchCurrentProfileInfoFulfilled({
        profile,
        currentActionsData,
        user,
        totalSessions: reply.total_sessions ?? 0,
        whatsNew: normalizeWhatsNew(reply.whats_new),
        profileDay,
      }),
    );
    dispatch(updateMultiplayerDataAction({ multiplayerData }));
  };

const fetchNotificationPreferences = (): AppThunk<Promise<void>> => async (dispatch) => {
  const isSameSession = watchSession();
  try {
    const reply = await getCurrentProfileNotificationsInfo();
    if (!isSameSession()) return;
    dispatch(fetchCurrentProfileNotificationsAction({ profileNotifications: normalizeProfileNotifications(reply) }));
  } catch {
    // The settings known so far stay.
  }
};

function countSession() {
  const today = new Date().toISOString().slice(0, 10);
  VIEW_OBJECT_CONTROLLER.changeObject((view) => ({
    ...view,
    session: {
      lastActiveDay: today,
      initialSessions: view.session.lastActiveDay === today ? view.session.initialSessions : view.totalSessions,
    },
    totalSessions: view.totalSessions + 1,
  }));
}

const normalizeWhatsNew = (reply: CurrentUserReply['whats_new']): WhatsNew | undefined =>
  reply
    ? {
        id: 'whats-new',
        title: reply.title,
        messages: reply.messages.map(({ title, description, image_url, route }) => ({
          title,
          description,
          imageUrl: image_url,
          ...(route && { deepLink: route }),
        })),
      }
    : undefined;
