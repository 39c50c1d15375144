import { useTotalCompletedChapters } from '@/scenes/shared/use-total-completed-chapters';

import { FEEDBACK_SURVEY_CONFIGS } from './feedback-survey-configs';
import { FeedbackSurveyStep } from './feedback-survey-step';
import { useMultiStepFeedbackSurvey } from './use-multi-step-feedback-survey';

type InAppFeedbackSurveyDrawerProps = { onDrawerClose?: () => void };

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.InAppFeedbackSurveyDrawer': InAppFeedbackSurveyDrawerProps;
  }
}

/** Asks what somebody likes and dislikes, while the end of a chapter waits beneath. */
export function InAppFeedbackSurveyDrawer({ onDrawerClose }: InAppFeedbackSurveyDrawerProps) {
  const totalCompletedChapters = useTotalCompletedChapters();
  const { currentSurveyIndex, currentSurvey, surveys, handleNext, handleSubmit, handleDismiss } =
    useMultiStepFeedbackSurvey({ surveyConfigs: FEEDBACK_SURVEY_CONFIGS, totalCompletedChapters, onDrawerClose });
  const { selections, toggleOption } = surveys[currentSurveyIndex];
  return (
    <FeedbackSurveyStep
      isFirst={currentSurveyIndex === 0}
      title={currentSurvey.strings.title}
      subtitle={currentSurvey.strings.subtitle}
      rightComponent={currentSurvey.mascotComponent}
      options={Object.values(currentSurvey.optionsMap)}
      selectedOptions={selections}
      onToggleOption={toggleOption}
      buttonText={currentSurvey.buttonText}
      onButtonPress={currentSurveyIndex === surveys.length - 1 ? handleSubmit : handleNext}
      onDismiss={handleDismiss}
    />
  );
}
