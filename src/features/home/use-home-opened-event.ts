import { useEffect, useEffectEvent, useRef } from 'react';

import { AdNetworkEvents } from '@/foundation/reports/ad-network-events';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { Appstack, AppsFlyer } from '@/store/session/attribution';
import { useAppSelector } from '@/store/hooks';
import { selectIsCurrentProfileInfoFetched } from '@/store/profile/profile-selectors';

export type MainScreenArrival = {
  rootType: 'normal' | 'nsi';
  /** The signed-in user has just finished the onboarding. */
  progressiveOnboardingEnabled?: boolean;
  /** The user without an account has just finished the setup. */
  openFromSetup?: boolean;
};

/** Reports once that the home tab was opened: for a signed-in user as soon as the profile is there. */
export function useHomeOpenedEvent({ rootType, progressiveOnboardingEnabled, openFromSetup }: MainScreenArrival) {
  const isCurrentProfileInfoFetched = useAppSelector(selectIsCurrentProfileInfoFetched);
  const isReady = rootType === 'nsi' || isCurrentProfileInfoFetched;
  const isReported = useRef(false);

  const report = useEffectEvent(() => {
    if (isReported.current) return;
    isReported.current = true;
    const { openHome, openHomeNewUser, openHomeNSINewUser } = Events.consumption;
    const isNew = rootType === 'nsi' ? openFromSetup : progressiveOnboardingEnabled;
    const newUserEvent = rootType === 'nsi' ? openHomeNSINewUser : openHomeNewUser;
    Analytics.logEvent(isNew ? newUserEvent : openHome, {}, ['amplitude', 'firebase']);
    if (!isNew) return;
    AppsFlyer.logTutorialCompletion();
    Appstack.logTutorialComplete();
    AdNetworkEvents.logTutorialCompletion();
  });
  useEffect(() => {
    if (isReady) report();
  }, [isReady]);
}
