import { useCallback, useState } from 'react';

import { AppVibrations } from '@/foundation/device/app-vibrations';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { setStorageValue } from '@/foundation/storage/storage';
import { useOnComponentUnmount } from '@/foundation/value-hooks';
import { useClosePage } from '@/ui/use-close-page';
import { useLatest } from '@/ui/use-latest';

import { type FeedbackSurveyConfig, MMKV_SURVEY_COMPLETED_KEY, type OptionsMap } from './feedback-survey-configs';
import { useSurvey } from './use-survey';

type SurveyOptions = {
  surveyConfigs: readonly [FeedbackSurveyConfig, FeedbackSurveyConfig];
  totalCompletedChapters: number;
  /** Runs once, however the survey is left. */
  onDrawerClose?: () => void;
};

/** Leads through the steps of the survey. Only a submission says anything of the answers. */
export function useMultiStepFeedbackSurvey({ surveyConfigs, totalCompletedChapters, onDrawerClose }: SurveyOptions) {
  const { closePage, leaveOnce } = useClosePage();
  const [currentSurveyIndex, setCurrentSurveyIndex] = useState(0);
  const onView = useCallback(
    () => Analytics.logEvent(Events.story.inAppFeedbackSurveyViewed, { totalCompletedChapters }, ['amplitude']),
    [totalCompletedChapters],
  );
  const answers = [useSurvey({ onView }), useSurvey()];
  const surveys = surveyConfigs.map((config, index) => ({ config, ...answers[index] }));

  const leaveAfter = (step: () => void) =>
    leaveOnce(() => {
      step();
      closePage();
      onDrawerClose?.();
    });

  function handleDismiss() {
    leaveAfter(() => {
      AppVibrations.triggerMediumVibration();
      const step = currentSurveyIndex + 1;
      Analytics.logEvent(Events.story.inAppFeedbackSurveyDismissed, { step, totalCompletedChapters }, ['amplitude']);
    });
  }
  // A browser's Back takes the page away without a word, and the chapter's end waits beneath.
  const latest = useLatest({ handleDismiss });
  useOnComponentUnmount(() => latest.current.handleDismiss());

  return {
    currentSurveyIndex,
    currentSurvey: surveyConfigs[currentSurveyIndex],
    surveys,
    handleDismiss,

    handleNext() {
      AppVibrations.triggerMediumVibration();
      setCurrentSurveyIndex(1);
    },

    handleSubmit() {
      leaveAfter(() => {
        setStorageValue(MMKV_SURVEY_COMPLETED_KEY, true);
        AppVibrations.triggerHeavyVibration();
        for (const { config, selections } of surveys) {
          const properties = buildEventProperties(selections, config.optionsMap, totalCompletedChapters);
          Analytics.logEvent(config.onButtonPressAnalyticsEvent, properties, ['amplitude']);
        }
      });
    },
  };
}

export function buildEventProperties(selections: string[], optionsMap: OptionsMap, totalCompletedChapters: number) {
  const keys = Object.keys(optionsMap);
  const selectedOptions = selections.flatMap((text) => keys.find((key) => optionsMap[key] === text) ?? []);
  return { selectedOptions, totalCompletedChapters };
}
