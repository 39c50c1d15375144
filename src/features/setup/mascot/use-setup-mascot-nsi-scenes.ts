import { useEffect, useEffectEvent, useRef } from 'react';

import { NotificationService } from '@/api/notification-service';
import { AppVibrations } from '@/foundation/device/app-vibrations';
import { isOverAndroid13 } from '@/foundation/device/device';
import { Analytics, Events } from '@/foundation/reports/analytics';
import {
  changeHasCompletedNSIOnboarding,
  changeSentInitialSetupData,
  NSI_OBJECT_CONTROLLER,
} from '@/foundation/storage/nsi-object';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storage';
import { navigationFinishOnboarding } from '@/navigation/navigation';
import type { AppThunk } from '@/store/app-thunk';
import { useAppDispatch } from '@/store/hooks';
import { switchRemindersOn } from '@/store/notifications/notification-thunks';
import { markAsOnboarded } from '@/store/onboarding/mark-as-onboarded';
import { clearOnboardingMMKV } from '@/store/onboarding/stored-funnel';
import { updateUserSetupGoals } from '@/store/profile/account-thunks';
import { selectCurrentUserId, selectLoggedState } from '@/store/profile/profile-selectors';
import { FEWEST_TOPICS } from '@/ui/onboarding/topic-selection';
import { useSceneOrder } from '@/ui/onboarding/use-scene-order';
import { useSystemQuestion } from '@/ui/use-system-question';

import type { SetupButtonState } from '../setup-footer-handle';
import { getReminderHour, SETUP_PERMISSION_LOCATION } from '../use-setup-dispatchers';
import { SETUP_MASCOT_NSI_SCENES, type SetupMascotScene, useSetupMascotContext } from './setup-mascot-context';
import { useSetupMascotNSIPageAnalytics } from './use-setup-mascot-nsi-page-analytics';

const GOALS_DELAY_MS = 500;

/** Leads through the scenes, forward only, and remembers the place for the next start of the app. */
export function useSetupMascotNSIScenes() {
  const context = useSetupMascotContext();
  const analytics = useSetupMascotNSIPageAnalytics();
  const dispatch = useAppDispatch();
  const { currentScene, moveTo, takePress } = useSceneOrder(() => findFirstScene(context.initialScene));
  const askSystem = useSystemQuestion();
  const hasEnded = useRef(false);
  const changeButton = (state: SetupButtonState) => context.footerRef.current?.changeButtonState(state);

  const prepareFooter = useEffectEvent(() => {
    const lacksTopics =
      currentScene === 'choose-topics-mascot' && context.selectedTopics.current.length < FEWEST_TOPICS;
    changeButton(lacksTopics ? 'disabled' : 'enabled');
  });
  useEffect(() => {
    prepareFooter();
    setTimeout(() => dispatch(sendSetupGoals()), GOALS_DELAY_MS); // even if the page is gone by then
  }, [dispatch]);

  useEffect(() => {
    // Whoever leaves the last scene comes back to the one before.
    if (currentScene !== 'survey-coming-mascot') setStorageValue('nsi_progressive_onboarding_step', currentScene);
  }, [currentScene]);

  async function setReminder() {
    analytics.onNotificationTimeQuestionSceneAnalytics({ hour: getReminderHour(context.selectedHourIndex) });
    context.updateBackgroundAnimatedColor({ reset: true });
    context.dispatchUpdateNotificationsTime();
    if (!isOverAndroid13()) return;
    await NotificationService.requestPermissions({ location: SETUP_PERMISSION_LOCATION });
    void dispatch(switchRemindersOn());
  }

  /** What Continue does on each scene. */
  const steps: Record<SetupMascotScene, () => void> = {
    'personalized-hi-mascot'() {
      moveTo('main-focus-mascot');
      changeButton('disabled');
      analytics.onPersonalizedHiSceneAnalytics();
    },
    'main-focus-mascot'() {
      moveTo('age-mascot');
      changeButton('disabled');
      analytics.onMainFocusSceneAnalytics({ mainFocus: context.selectedMainFocus.current });
    },
    'age-mascot'() {
      moveTo('choose-topics-mascot');
      changeButton('disabled');
      analytics.onAgeSceneAnalytics({ age: context.selectedAgeRef.current });
    },
    'choose-topics-mascot'() {
      const { selectedTopics, onSelectedTopicsChangesCount, footerRef } = context;
      analytics.onChooseTopicsSceneAnalytics({
        topics: selectedTopics.current,
        changesCount: onSelectedTopicsChangesCount.current,
      });
      moveTo('topics-selected-mascot');
      changeButton('enabled');
      footerRef.current?.changeGradientState('invisible');
    },
    'topics-selected-mascot'() {
      moveTo('benefit-interactive-mascot');
      analytics.onTopicsSelectedAnalytics();
    },
    'benefit-interactive-mascot'() {
      moveTo('benefit-fun-mascot');
      analytics.onBenefitInteractiveAnalytics();
    },
    'benefit-fun-mascot'() {
      moveTo('notification-time-question-mascot');
      analytics.onBenefitFunAnalytics();
    },
    'notification-time-question-mascot'() {
      askSystem(setReminder, () => {
        context.footerRef.current?.changeGradientState('visible');
        moveTo('benefit-uncovering-mascot');
      });
    },
    'benefit-uncovering-mascot'() {
      moveTo('survey-coming-mascot');
      changeButton('invisible');
      analytics.onBenefitUncoveringSceneAnalytics();
    },
    'survey-coming-mascot'() {
      if (hasEnded.current) return;
      hasEnded.current = true;
      const option = context.surveyAnswerRef.current;
      const otherAnswer = option === 'Other' ? context.surveyAnswerOtherRef.current : undefined;
      Analytics.logEvent(Events.payments.answerFindSurvey, { option, otherAnswer }, ['amplitude']);
      setStorageValue('nsi_progressive_onboarding_step', undefined);
      clearOnboardingMMKV();
      analytics.onSurveyComingSceneAnalytics();
      changeHasCompletedNSIOnboarding(true);
      dispatch(markAsOnboarded());
      navigationFinishOnboarding();
    },
  };

  return {
    currentScene,
    onNextPress() {
      if (!takePress()) return;
      AppVibrations.triggerMediumVibration();
      steps[currentScene]();
    },
    onSkipMainFocusScene() {
      if (!takePress()) return;
      moveTo('age-mascot');
      analytics.onSkipMainFocusSceneAnalytics();
      changeButton('disabled');
    },
  };
}

const findScene = (name: string | undefined) => SETUP_MASCOT_NSI_SCENES.find((scene) => scene === name);

/** A page that the browser has loaded anew goes on where it was. */
const findFirstScene = (initialScene: string | undefined) =>
  findScene(getStorageValue('nsi_progressive_onboarding_step')) ??
  findScene(initialScene) ??
  SETUP_MASCOT_NSI_SCENES[0];

const sendSetupGoals = (): AppThunk => (dispatch, getState) => {
  const { sentInitialSetupData, achievementGoals: goals } = NSI_OBJECT_CONTROLLER.getObject();
  if (sentInitialSetupData) return;
  const userId = selectCurrentUserId(getState());
  if (selectLoggedState(getState()) && userId) void dispatch(updateUserSetupGoals({ goals, userId }));
  changeSentInitialSetupData(true);
};
