import type { RecommendationBody, RecommendationReply } from '@corvane/contract/onboarding';
import type { Story } from '@corvane/contract/story';

import { listContent } from './catalogue.ts';
import type { World } from './world.ts';

/** The stories of those whom an answer speaks for, and what it makes of the reader. */
const ANSWERS = new Map<string, { stories: number[]; title?: string }>([
  ['Helping others through a crisis', { stories: [32, 20], title: 'The Rescuer' }],
  ['Coming up with a brilliant solution', { stories: [22, 24], title: 'The Inventor' }],
  ['Building something successful', { stories: [21, 25], title: 'The Founder' }],
  ["Standing up for what's right", { stories: [45, 32], title: 'The Unbending' }],
  ['Leading a team or group', { stories: [18, 25] }],
  ['Exploring new ideas in a grand library', { stories: [23, 22] }],
  ['Building alliances at a royal court', { stories: [14, 30] }],
  ['Training with legendary warriors', { stories: [16, 15] }],
  ['Making the world a better place', { stories: [20, 21] }],
  ['Getting to the bottom of problems', { stories: [44, 22] }],
  ['Getting things done', { stories: [41, 15] }],
  ['Fighting for what you believe in', { stories: [32, 18] }],
]);

/** Whoever was asked nothing gets this many. */
const UNASKED = Array<undefined>(5).fill(undefined);

/** One guide for each answer. Where nobody fits, or the story isn't there, the next one of the library steps in. */
export function recommendGuides({ sql }: World, { answers }: RecommendationBody): RecommendationReply {
  const library = listContent(sql, 'story').filter(({ main_character }) => main_character);
  const known = answers.length > 0 ? answers.map(({ answer }) => ANSWERS.get(answer)) : UNASKED;
  const chosen = new Set<Story>();
  for (const answer of known) {
    const fitting = answer?.stories.flatMap((id) => library.filter((story) => story.id === id)) ?? [];
    const next = [...fitting, ...library].find((story) => !chosen.has(story));
    if (next) chosen.add(next);
  }
  return {
    recommended_characters: [...chosen].flatMap(({ id, main_character }) =>
      main_character ? [{ story_id: id, character: main_character }] : [],
    ),
    user_profile_title: known.find((answer) => answer?.title)?.title ?? '',
  };
}
