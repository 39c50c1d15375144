import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import { SETUP_NSI_SCENES } from '@/foundation/constants';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storage';
import {
  navigateToOnboardingPage,
  navigateToSetupMascotNSIPage,
  navigateToSetupWebFunnelUsersPage,
} from '@/navigation/navigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getOnboardingStateMMKV } from '@/store/onboarding/stored-funnel';
import { updateUserProfile } from '@/store/profile/account-thunks';
import {
  selectIsCurrentProfileInfoFetched,
  selectLoggedState,
  selectProfileProperty,
  selectUserProfileData,
} from '@/store/profile/profile-selectors';
import { openChosenStory } from '@/ui/onboarding/open-chosen-story';

/**
 * Opens what a signed-in reader has still to go through, or the story of the guide just chosen. It decides once for
 * each main screen, and only while that is in front: a profile that comes late must not cover the page in use.
 */
export function useShowSetupOnHome() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isLoggedIn = useAppSelector(selectLoggedState);
  const isFetched = useAppSelector(selectIsCurrentProfileInfoFetched);
  const didOnboarding = useAppSelector(selectProfileProperty('didOnboarding'));
  const { id } = useAppSelector(selectUserProfileData);
  const hasDecided = useRef(false);

  const decide = useEffectEvent(() => {
    const savedOnboarding = getOnboardingStateMMKV();
    const initialScene = findSavedScene();
    const isFromWebFunnel = getStorageValue('opened_from_web_funnel') === true;
    // It speaks of this account only. Until the server knows better, the next start still has to ask for it.
    const forgetWebFunnel = () => setStorageValue('opened_from_web_funnel', undefined);

    if (didOnboarding) {
      forgetWebFunnel();
      if (savedOnboarding) {
        void navigateToOnboardingPage({ props: { onboardingType: savedOnboarding.onboardingType } });
      } else if (initialScene) void navigateToSetupMascotNSIPage({ props: { initialScene } });
      else openChosenStory();
      return;
    }
    // At once: whoever leaves half-way goes on there at the next start, and isn't sent back to the beginning.
    void dispatch(updateUserProfile({ userProfile: { id }, didOnboarding: true, onSuccess: forgetWebFunnel }));
    if (initialScene) void navigateToSetupMascotNSIPage({ props: { initialScene } });
    else if (isFromWebFunnel) void navigateToSetupWebFunnelUsersPage();
    else void navigateToOnboardingPage();
  });

  useEffect(() => {
    if (!isLoggedIn || !isFetched || !isFocused || hasDecided.current) return;
    hasDecided.current = true;
    decide();
  }, [isLoggedIn, isFetched, isFocused]);
}

const DELAY_MS = 100;

/** Goes on with the setup that somebody without an account has left half-way. */
export function useShowSetupNSIOnHome() {
  useEffect(() => {
    const initialScene = findSavedScene();
    if (!initialScene) return undefined;
    const timer = setTimeout(() => void navigateToSetupMascotNSIPage({ props: { initialScene } }), DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
}

function findSavedScene() {
  const saved = getStorageValue('nsi_progressive_onboarding_step');
  return SETUP_NSI_SCENES.find((scene) => scene === saved);
}
