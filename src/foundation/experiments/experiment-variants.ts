export type ExperimentValue = string | number | boolean;

export type ExperimentDefinition = {
  /** Remote-configuration key, storage key of the value and stem of its mock's key. */
  name: string;
  /** Its type decides how stored, mocked and remote values are read. */
  defaultValue: ExperimentValue;
  values: readonly ExperimentValue[];
  /** An analytics event; the experiment counts only for users who have triggered it on this device. */
  activationEvent?: string;
};

export const EXPERIMENT_VARIANTS: readonly ExperimentDefinition[] = [
  { name: 'ads_mob_enabled', defaultValue: 0, values: [0, 1] },
  { name: 'is_fb_login_enabled', defaultValue: true, values: [true, false] },
  { name: 'welcome_page_variant', defaultValue: 0, values: [0, 1, 2, 3, 4] },
  { name: 'ab_mascot_onboarding', defaultValue: 0, values: [0, 1, 2] },
  { name: 'ab_all_stories_setup_picks', defaultValue: 0, values: [0, 1, 2] },
  { name: 'ab_demo_story', defaultValue: 0, values: [0, 1, 2] },
  { name: 'ab_highlights_scene', defaultValue: 0, values: [0, 1, 2] },
  { name: 'ask_in_app_rate_after_user_review_short_onboarding', defaultValue: true, values: [true, false] },
  { name: 'ab_hide_chapter_quizzes', defaultValue: 0, values: [0, 1, 2] },
  { name: 'crvmobile_trustpilot_review', defaultValue: false, values: [false, true] },
  { name: 'crvmobile_webp_images_enabled', defaultValue: false, values: [false, true] },
];

/** A developer's mock of these outlives a logout. */
export const MOCKED_PERSISTENT_EXPERIMENTS: readonly string[] = [
  'welcome_page_variant',
  'ab_mascot_onboarding',
  'ab_all_stories_setup_picks',
  'ab_demo_story',
  'ab_hide_chapter_quizzes',
  'crvmobile_trustpilot_review',
];

/** The storage entries that hold when an activation event was triggered. */
export const TRIGGER_ACTIVATION_EVENTS = EXPERIMENT_VARIANTS.flatMap(({ activationEvent }) =>
  activationEvent ? [{ key: activationEvent, type: 'string' as const }] : [],
);

export const getExperimentMockKey = (name: string) => `${name}_mock`;
