import { useEffect, useRef } from 'react';

import { watchSession } from '@/api/session-number';
import { AppVibrations } from '@/foundation/device/app-vibrations';
import { isOverAndroid13 } from '@/foundation/device/device';
import { getExperimentVariant } from '@/foundation/experiments/experiments';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { navigationFinishOnboarding } from '@/navigation/navigation';
import { markAsOnboarded } from '@/store/onboarding/mark-as-onboarded';
import { selectLoggedState } from '@/store/profile/profile-selectors';
import { store } from '@/store/store';
import { openChosenStory } from '@/ui/onboarding/open-chosen-story';
import { useSceneOrder } from '@/ui/onboarding/use-scene-order';
import { RateApp } from '@/ui/rate-app';
import { useClosePage } from '@/ui/use-close-page';
import { useSystemQuestion } from '@/ui/use-system-question';
import { useTimers } from '@/ui/use-timers';

import {
  SETUP_WEB_FUNNEL_SCENES,
  type SetupWebFunnelScene,
  useSetupWebFunnelContext,
} from './setup-web-funnel-context';

const PROFILE_LIMIT_MS = 3000;

/** Leads through the scenes, forward only, and then to the main screen. Nothing outside can hold it up for long. */
export function useSetupWebFunnelScenes() {
  const setup = useSetupWebFunnelContext();
  const { footerRef } = setup;
  const { isOpen, leaveOnce } = useClosePage();
  const { later } = useTimers();
  const { currentScene, moveTo, takePress } = useSceneOrder<SetupWebFunnelScene>(() => SETUP_WEB_FUNNEL_SCENES[0]);
  const askSystem = useSystemQuestion();
  const hasFinished = useRef(false);

  useEffect(() => {
    const isGuideChoice = currentScene === 'choose-corvane'; // has a button of its own
    footerRef.current?.changeButtonState(isGuideChoice ? 'invisible' : 'enabled');
    if (isGuideChoice) footerRef.current?.changeGradientState('invisible');
  }, [currentScene, footerRef]);

  const logContinue = () =>
    Analytics.logEvent(Events.onboarding.continueSetupWebFunnelPage, { currentScene }, ['amplitude']);

  /** For the scene that has just been left when the profile comes, fails or hangs. */
  function leaveFor(isSameSession: () => boolean) {
    if (!isOpen() || !isSameSession()) return;
    leaveOnce(() => {
      // What the main screen sent before the setup may have been lost.
      const { didOnboarding, loggedIn, isCurrentProfileInfoFetched } = store.getState().profile;
      if (!didOnboarding) store.dispatch(markAsOnboarded());
      navigationFinishOnboarding();
      // Without a profile the main screen would open the story only much later, over what is being read by then.
      if (loggedIn && !isCurrentProfileInfoFetched) openChosenStory();
    });
  }

  async function setReminder() {
    setup.dispatchUpdateNotificationsTime();
    setup.updateBackgroundAnimatedColor({ reset: true });
    if (!isOverAndroid13()) return;
    await new Promise<void>((onFinally) => void setup.requestNotificationsPermission({ onFinally }));
  }

  function finish() {
    if (hasFinished.current) return;
    const isSameSession = watchSession();
    const leave = () => leaveFor(isSameSession);
    askSystem(setReminder, () => {
      hasFinished.current = true;
      logContinue();
      if (!selectLoggedState(store.getState())) return leave();
      footerRef.current?.changeButtonState('disabled');
      later(leave, PROFILE_LIMIT_MS);
      // The profile is stored only after this call.
      setup.dispatchFetchCurrentProfileInfo({ onFetchProfileSuccess: () => later(leave, 0) });
    });
  }

  function askForReview(goOn: () => void) {
    if (getExperimentVariant('ask_in_app_rate_after_user_review_short_onboarding', true) !== true) return goOn();
    const properties = { location: 'web-funnel-choose-corvane-step' };
    Analytics.logEvent(Events.release1450.askForRateInApp, properties, ['amplitude']);
    void RateApp.showInAppReview({ callbackAfterRate: goOn });
  }

  return {
    currentScene,
    onNextPress() {
      if (currentScene === 'choose-corvane' || !takePress()) return;
      AppVibrations.triggerMediumVibration();
      if (currentScene === 'notification-time-question') return finish();
      logContinue();
      moveTo(currentScene === 'welcome-to-corvane' ? 'historical-figures' : 'choose-corvane');
    },
    /** For the choice of the guide alone. */
    onMoveToNextScene() {
      AppVibrations.triggerMediumVibration();
      logContinue();
      askForReview(() => moveTo('notification-time-question'));
    },
  };
}
