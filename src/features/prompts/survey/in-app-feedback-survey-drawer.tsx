import { BottomSheetScrollView } from '@gorhom/bottom-sheet';

import { useTotalCompletedChapters } from '@/scenes/shared/use-total-completed-chapters';
import { commonColor } from '@/theme/common-color';
import { DrawerTemplate } from '@/ui/templates/drawer/drawer-template';
import { useStyles } from '@/ui/use-styles';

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
  const { colorScheme } = useStyles();
  const totalCompletedChapters = useTotalCompletedChapters();
  const { currentSurveyIndex, currentSurvey, surveys, handleNext, handleSubmit, handleDismiss } =
    useMultiStepFeedbackSurvey({ surveyConfigs: FEEDBACK_SURVEY_CONFIGS, totalCompletedChapters, onDrawerClose });
  const { selections, toggleOption } = surveys[currentSurveyIndex];
  return (
    <DrawerTemplate
      onCloseOverride={handleDismiss}
      drawerContentDisabled={false}
      // The scroll view is the sheet's own content, and gives it its height. Each step begins at its top.
      disableAdjustContentToHeight
      bottomSheetProps={{
        enableDynamicSizing: true,
        backgroundStyle: { backgroundColor: commonColor[colorScheme].surfaces.surface },
      }}
    >
      <BottomSheetScrollView key={currentSurvey.id} showsVerticalScrollIndicator={false}>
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
        />
      </BottomSheetScrollView>
    </DrawerTemplate>
  );
}
