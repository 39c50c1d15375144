import { HISTORICAL_FIGURES } from '@/store/onboarding/historical-figures';
import type { GuideCandidates } from '@/store/onboarding/setup-story-pick-controller';

import { STORY_QUESTION_1_ANSWERS, STORY_QUESTION_2_ANSWERS, STORY_QUESTION_3_ANSWERS } from './story-questions';

const ADJECTIVES = ['Inspiring', 'Insightful', 'Practical', 'Visionary', 'Compassionate'];
const NOUNS = ['Leader', 'Guide', 'Champion', 'Mentor', 'Innovator'];

type StoryAnswers = { answer1: string; answer2: string; answer3: string };

/** A title and three guides for somebody's answers to the story questions; none for an answer that isn't known. */
export function generateCharacter({ answer1, answer2, answer3 }: StoryAnswers): GuideCandidates | undefined {
  const first = STORY_QUESTION_1_ANSWERS.findIndex(({ type }) => type === answer1);
  const second = STORY_QUESTION_2_ANSWERS.findIndex(({ type }) => type === answer2);
  const third = STORY_QUESTION_3_ANSWERS.findIndex(({ type }) => type === answer3);
  if ([first, second, third].includes(-1)) return undefined;
  const sum = first + second + third;
  // The steps keep the three apart, and pass over the people without a story.
  const places = [4 * first, 4 * second + 1, 4 * third + 2];
  return {
    name: `The ${ADJECTIVES[sum % ADJECTIVES.length]} ${NOUNS[(sum + 1) % NOUNS.length]}`,
    characters: places.map((place) => HISTORICAL_FIGURES[place % HISTORICAL_FIGURES.length]),
  };
}
