import { API_CONTROLLER } from '@/api/api-controller';
import { resetGenericPassword } from '@/api/credential-store';
import { endSession } from '@/api/session-number';
import { clearStorageOnLogout as clearTokenMock } from '@/api/token-storage';
import { updateOnboardingTooltips } from '@/api/user-calls';
import { Analytics } from '@/foundation/reports/analytics';
import { crashReports } from '@/foundation/reports/crash-reporting';
import { Events } from '@/foundation/reports/events';
import { NSI_NOTIFICATIONS_CONTROLLER, resetNSIObject } from '@/foundation/storage/nsi-object';
import { clearStorageOnLogout, setStorageValue } from '@/foundation/storage/storage';
import { ensureGoogleSignInConfigured } from '@/foundation/device/google-sign-in-setup';
import { signInProviders } from '@/foundation/device/social-sign-in';
import { writeWidgetRecords } from '@/foundation/device/streak-widget';
import { resetViewObjectPostLogoutAction } from '@/foundation/storage/view-object-actions';

import type { AppThunk } from '../app-thunk';
import { SETUP_STORY_PICK_CONTROLLER } from '../onboarding/setup-story-pick-controller';
import { postLogoutAction } from '../profile/profile-actions';

/**
 * Ends the session and clears what belongs to the user. Every step runs, whatever becomes of the others, and none
 * waits: whoever signs in next must find it all done.
 */
export const logout =
  (onDone?: () => void): AppThunk =>
  (dispatch, getState) => {
    const { currentUser, showOnboardingTooltips } = getState().profile;
    const steps: (() => unknown)[] = [
      () => currentUser?.id && updateOnboardingTooltips(currentUser.id, { ...showOnboardingTooltips }).catch(ignore),
      // The request above still belongs to this session, so that an expired token starts no renewal.
      endSession,
      resetNSIObject,
      NSI_NOTIFICATIONS_CONTROLLER.cancelNSINotifications,
      () => setStorageValue('nsi_progressive_onboarding_step', undefined),
      () => setStorageValue('progressive_onboarding_step', undefined),
      SETUP_STORY_PICK_CONTROLLER.resetSetupStoryPick,
      clearTokenMock,
      clearStorageOnLogout,
      resetGenericPassword,
      API_CONTROLLER.deleteAuthToken,
      API_CONTROLLER.deleteRefreshToken,
      signInProviders.facebook.signOut,
      () => writeWidgetRecords({ userData: {}, streakWidgetData: {} }),
      signOutOfGoogle,
      resetViewObjectPostLogoutAction,
      () => dispatch(postLogoutAction()),
      () => onDone?.(),
    ];
    for (const step of steps) void attempt(step);
  };

async function attempt(step: () => unknown) {
  try {
    await step();
  } catch (error) {
    crashReports.captureException(error);
  }
}

async function signOutOfGoogle() {
  const { google } = signInProviders;
  try {
    if (!google.hasUser()) return;
    ensureGoogleSignInConfigured();
    await google.revokeAccess();
    await google.signOut();
  } catch {
    Analytics.logEvent(Events.stability.failedLogout, { type: 'google' }, ['amplitude']);
  }
}

const ignore = () => undefined;
