import { createReducer } from '@reduxjs/toolkit';

import * as actions from './profile-actions';
import { initialProfileState } from './profile-state';

const MOST_FREEZES = 5;

export const profileReducer = createReducer(initialProfileState, (builder) => {
  builder
    .addCase(actions.postLoginAction, (state) => {
      state.loggedIn = true;
    })
    // The device's push settings serve the next account too.
    .addCase(actions.postLogoutAction, ({ notificationsOn, timezone, notificationsToken }) => ({
      ...initialProfileState,
      notificationsOn,
      timezone,
      notificationsToken,
    }))
    .addCase(actions.fetchCurrentProfileInfoPending, (state) => {
      state.isFetching = true;
      state.isCurrentProfileInfoFetched = false;
    })
    .addCase(actions.fetchCurrentProfileInfoRejected, (state) => {
      state.isFetching = false;
    })
    .addCase(actions.fetchCurrentProfileInfoFulfilled, (state, { payload }) => ({
      ...state,
      ...payload.currentActionsData,
      currentUser: payload.profile,
      isCurrentProfileInfoFetched: true,
      isFetching: false,
      loggedIn: true,
      totalSessions: payload.totalSessions,
      whatsNew: payload.whatsNew,
      profileDay: payload.profileDay,
    }))
    .addCase(actions.dayEndedAction, ({ currentUser }) => {
      if (currentUser) currentUser.goalReachedToday = false;
    })
    .addCase(actions.fetchCurrentProfileNotificationsAction, (state, { payload }) => {
      Object.assign(state, payload.profileNotifications);
    })
    .addCase(actions.updateMultiplayerDataAction, (state, { payload }) => {
      state.multiplayerData = payload.multiplayerData;
    })
    .addCase(actions.fetchUserProgressPending, (state, { payload }) => {
      state.userProgress.requestStatus = payload.initialLoading ? 'initial-loading' : 'loading';
    })
    .addCase(actions.fetchUserProgressRejected, (state) => {
      state.userProgress.requestStatus = 'failure';
    })
    .addCase(actions.fetchUserProgressFulfilled, (state, { payload }) => {
      Object.assign(state.userProgress, payload, { requestStatus: 'success' });
    })
    .addCase(actions.updateNotificationsConfigAction, (state, { payload }) => {
      Object.assign(state, payload.notificationsConfig);
      // The main screen of an account still has to register a device that saved its settings without one.
      if (state.loggedIn && payload.notificationsConfig.notificationsToken)
        state.hasSentNotificationsTokenToServer = true;
    })
    .addCase(actions.updateNotificationsIdentifierFulfilled, (state, { payload }) => {
      const { notificationsToken, timezone = '' } = payload.notificationsConfig;
      Object.assign(state, { notificationsToken, timezone, hasSentNotificationsTokenToServer: true });
    })
    .addCase(actions.updateProfilePending, (state) => {
      state.isUpdating = true;
      delete state.updateProfileError;
    })
    .addCase(actions.updateProfileRejected, (state, { payload }) => {
      state.isUpdating = false;
      state.updateProfileError = payload.error;
    })
    .addCase(actions.updateProfileFulfilled, (state, { payload }) => {
      state.isUpdating = false;
      delete state.updateProfileError;
      if (state.currentUser) Object.assign(state.currentUser, payload.userProfile);
      if (payload.didOnboarding !== undefined) state.didOnboarding = payload.didOnboarding;
    })
    .addCase(actions.updateProfilePictureAction, (state, { payload }) => {
      if (state.currentUser) state.currentUser.photo = payload.url;
    })
    .addCase(actions.updateUserPreferencesPending, (state) => {
      state.isUpdating = true;
    })
    .addCase(actions.updateUserPreferencesRejected, (state) => {
      state.isUpdating = false;
    })
    .addCase(actions.updateUserPreferencesFulfilled, (state, { payload }) => {
      state.isUpdating = false;
      if (state.currentUser) Object.assign(state.currentUser.emailSubscribed, payload.userProfile.emailSubscribed);
    })
    .addCase(actions.updateOnboardingTooltipAction, (state, { payload }) => {
      state.showOnboardingTooltips = payload.onboardingTooltips;
    })
    .addCase(actions.updateCurrentUserUnverifiedPhoneNumberAction, (state, { payload }) => {
      state.unverifiedPhoneNumber = payload.unverifiedPhoneNumber;
    })
    .addCase(actions.updateCurrentUserPhoneNumberAction, (state, { payload }) => {
      state.phoneNumber = payload.phoneNumber;
    })
    .addCase(actions.deleteCurrentUserPhoneNumberAction, (state) => {
      delete state.phoneNumber;
    })
    .addCase(actions.updateCurrentUserHasCompletedProfileAction, (state) => {
      state.hasCompletedProfile = true;
    })
    .addCase(actions.updateFreezeCountAction, ({ userProgress }, { payload }) => {
      const count = (userProgress.totalFreezes ?? 0) + payload.addition;
      userProgress.totalFreezes = Math.min(MOST_FREEZES, Math.max(0, count));
    })
    .addCase(actions.freezeCompletedAction, ({ userProgress }) => {
      if (!userProgress.freezeOpportunityDays) return; // a fresh reply holds the restored streak already
      userProgress.freezeOpportunityDays = 0;
      userProgress.currentStreak = userProgress.previousStreak ?? userProgress.currentStreak;
    })
    .addCase(actions.updateCurrentUserStreakAction, ({ userProgress }, { payload }) => {
      userProgress.currentStreak = payload.newCurrentStreak || userProgress.currentStreak;
      userProgress.longestStreak = payload.newLongestStreak || userProgress.longestStreak;
    })
    .addCase(actions.updateUserShowRateModalFulfilled, (state, { payload }) => {
      state.showRate = payload.showRate;
    })
    .addCase(actions.deleteNotificationAction, (state, { payload }) => {
      state.notifications = state.notifications.filter(({ id }) => id !== payload.notificationId);
    });
});
