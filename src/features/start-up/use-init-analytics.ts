import { type UserPropertyChange, secondAnalytics } from '@corvane/platform/analytics-service';
import { useEffect, useRef } from 'react';
import { PixelRatio } from 'react-native';

import { productAnalytics } from '@/foundation/reports/product-analytics';
import { APP_VERSION } from '@/foundation/build/environment';
import { getLocalizeLocale } from '@/foundation/device/device-locale';
import { getCurrentBuildNumber } from '@/foundation/build/installed-build';
import { type RemoteConfigValues, useFetchRemoteConfig } from '@/foundation/experiments/remote-config';
import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/device/screen-sizes';
import { getFullname } from '@/foundation/utilities';
import { Appstack, AppsFlyer } from '@/store/session/attribution';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUserId, selectLoggedState } from '@/store/profile/profile-selectors';
import type { ProfileState } from '@/store/profile/profile-state';
import { store } from '@/store/store';

type ExperimentProperties = Record<string, string>;

type InitAnalyticsOptions = {
  onRemoteConfigFetchFinished?: (experiments?: ExperimentProperties) => void;
};

/** Fetches remote configuration and, once for each mounted page, tells the analytics services who the user is. */
export function useInitAnalytics({ onRemoteConfigFetchFinished }: InitAnalyticsOptions = {}) {
  const { fetchRemoteConfig } = useFetchRemoteConfig();
  const userId = useAppSelector(selectCurrentUserId);
  const isLoggedIn = useAppSelector(selectLoggedState);
  const isIdentified = useRef(false);

  useEffect(() => {
    if (isIdentified.current) return;
    if (userId === undefined || userId === -1) {
      fetchRemoteConfig({ onFetchFinally: () => onRemoteConfigFetchFinished?.() });
      return;
    }
    isIdentified.current = true;
    const { profile } = store.getState();
    fetchRemoteConfig({
      onFetchSuccess(values) {
        const experiments = getExperimentProperties(values);
        void productAnalytics.changeUserProperties(describeUser(profile, experiments)).catch(() => undefined);
        onRemoteConfigFetchFinished?.(experiments);
      },
      onFetchError: () => onRemoteConfigFetchFinished?.(),
    });
    identifyOnSecondService(profile);
    // oxlint-disable-next-line react/exhaustive-deps -- only another user starts this again
  }, [userId]);

  useEffect(() => AppsFlyer.init({ isLoggedIn }), [isLoggedIn]);
  useEffect(() => void Appstack.initAppstack(), []);
}

const getExperimentProperties = ({ experimentValues }: RemoteConfigValues): ExperimentProperties =>
  Object.fromEntries(experimentValues.map(({ type, value }) => [`AB_${type.toUpperCase()}`, String(value)]));

function identifyOnSecondService({ currentUser }: ProfileState) {
  const { id, email, username } = currentUser ?? {};
  secondAnalytics.setUser(email || undefined, {
    name: getFullname(currentUser ?? {}),
    email: email ?? '',
    userId: String(id),
    username: username ?? '',
  });
}

function describeUser(profile: ProfileState, experiments: ExperimentProperties): UserPropertyChange[] {
  const { currentUser, userProgress } = profile;
  const buildNumber = getCurrentBuildNumber() ?? '';
  const set = (key: string, value: string | number): UserPropertyChange => ({ operation: 'set', key, value });
  const setOnce = (key: string, value: string | number): UserPropertyChange => ({ operation: 'setOnce', key, value });

  return [
    set('total_active_days', profile.totalActiveDays ?? 1),
    set('total_sessions', profile.totalSessions ?? 0),
    set('created_at', profile.createdAt ?? ''),
    set('username', currentUser?.username ?? ''),
    set('chosen_character', currentUser?.chosenCharacter?.name ?? ''),
    set('mobile_version', APP_VERSION),
    set('mobile_build_number', buildNumber),
    set('current_streak', userProgress.currentStreak),
    set('longest_streak', userProgress.longestStreak),
    set('total_freezes', userProgress.totalFreezes ?? 0),
    setOnce('mobile_first_version', APP_VERSION),
    setOnce('mobile_first_build_number', buildNumber),
    set('pixel_ratio_font_scale', PixelRatio.getFontScale()),
    set('country_code', getLocalizeLocale().countryCode),
    set('screen_height', SCREEN_DIMENSIONS_CONTROLLER.height),
    ...Object.entries(experiments).map(([key, value]) => set(key, value)),
  ];
}
