import type { ReactNode } from 'react';

import { Events } from '@/foundation/reports/analytics';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { ImageWrapper } from '@/ui/images/image-wrapper';

const { step1, step2 } = PAGES_STRINGS['bv.InAppFeedbackSurveyDrawer'];

export const STEP1_OPTIONS_MAP = step1.options;
export const STEP2_OPTIONS_MAP = step2.options;

/** Absent until a survey has been submitted on the device. */
export const MMKV_SURVEY_COMPLETED_KEY = 'is_in_app_feedback_survey_completed';

/** What analytics calls an option, and what the reader sees of it. */
export type OptionsMap = Readonly<Record<string, string>>;

export type FeedbackSurveyConfig = {
  id: string;
  optionsMap: OptionsMap;
  strings: { title: string; subtitle: string };
  buttonText: string;
  mascotComponent: ReactNode;
  /** Logged with the answers when the whole survey is submitted. */
  onButtonPressAnalyticsEvent: string;
};

export const FEEDBACK_SURVEY_CONFIGS: readonly [FeedbackSurveyConfig, FeedbackSurveyConfig] = [
  {
    id: 'what-enjoyed',
    optionsMap: STEP1_OPTIONS_MAP,
    strings: step1,
    buttonText: ACTIONS_STRINGS.next,
    mascotComponent: (
      <ImageWrapper
        source={require('../../../../assets/assets/mascot/mascot-phone.webp')}
        contentFit="contain"
        style={{ width: 90, height: 130 }}
      />
    ),
    onButtonPressAnalyticsEvent: Events.story.inAppFeedbackSurveyWhatEnjoyedSubmitted,
  },
  {
    id: 'what-needs-improvement',
    optionsMap: STEP2_OPTIONS_MAP,
    strings: step2,
    buttonText: ACTIONS_STRINGS.submit,
    mascotComponent: (
      <ImageWrapper
        source={require('../../../../assets/assets/mascot/mascot-think.webp')}
        contentFit="contain"
        style={{ width: 100, height: 100 }}
      />
    ),
    onButtonPressAnalyticsEvent: Events.story.inAppFeedbackSurveyWhatNeedsImprovementSubmitted,
  },
];
