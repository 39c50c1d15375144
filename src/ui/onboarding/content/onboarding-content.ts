/** What the onboarding asks and shows before it knows anything of the reader. */
export { DEMO_LESSONS, type DemoLesson } from '@/store/onboarding/demo-lessons';
export {
  DEMO_STORIES,
  DEMO_STORY_CHARACTER_TO_STORY_MAP,
  DEMO_STORY_HISTORICAL_FIGURES,
} from '@/store/onboarding/demo-stories';
export { HISTORICAL_FIGURES } from '@/store/onboarding/historical-figures';
export { generateCharacter } from './generate-character';
export {
  AGE_OPTIONS,
  MAIN_FOCUS_OPTIONS,
  SELECTED_HOUR_INDEX_DEFAULT_BACKGROUND,
  SETUP_SCREEN_LIMIT,
  TITLE_ANIMATION,
} from './setup-constants';
export {
  STORY_QUESTION_1_ANSWERS,
  STORY_QUESTION_2_ANSWERS,
  STORY_QUESTION_3_ANSWERS,
  type StoryQuestionAnswer,
} from './story-questions';
