import { snakeCaseToCamelCase } from './texts/text-functions';

type TooltipDefault = boolean | readonly never[];

/** A true one is still to be shown; whoever has shown it writes false. */
export const ONBOARDING_TOOLTIPS: readonly { key: string; default: TooltipDefault }[] = [
  { key: 'idea_action_bar_tooltip', default: true },
  { key: 'streak_calendar_tooltip', default: true },
  { key: 'first_reading_goal_reached_tooltip', default: true },
  { key: 'source_author_tooltip_jtbd', default: true },
  { key: 'achieve_question_answers', default: true },
  { key: 'progressive_saving_tooltip', default: true },
  { key: 'progressive_listening_tooltip', default: true },
  { key: 'gamification_second_streak_encouragement', default: true },
  { key: 'latest_pick_streak_challenge_streak', default: true },
  { key: 'journey_sections_tooltip', default: true },
  { key: 'journey_explore_tooltip', default: true },
  { key: 'journey_last_collection_tooltip', default: true },
  { key: 'journey_streak_calendar', default: true },
  { key: 'streak_progressive_onboarding', default: true },
  { key: 'boss_battle_onboarding', default: true },
  { key: 'introduce_profile_activation', default: true },
  { key: 'pioneer_achievement', default: true },
  { key: 'user_app_feedback', default: true },
  { key: 'onboarding_variable_test', default: [] },
  { key: 'viewed_create_tutorial', default: false },
];

/** The server and the profile write the keys in camel case. */
export const ONBOARDING_TOOLTIPS_MAPPER: Record<string, string> = Object.fromEntries(
  ONBOARDING_TOOLTIPS.map(({ key }) => [key, snakeCaseToCamelCase(key)]),
);

export const ONBOARDING_TOOLTIPS_VALUE_MAPPER: Record<string, TooltipDefault> = Object.fromEntries(
  ONBOARDING_TOOLTIPS.map(({ key, default: value }) => [snakeCaseToCamelCase(key), value]),
);
