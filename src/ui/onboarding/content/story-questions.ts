export type StoryQuestionAnswer = { type: string; text: string; icon: number };

// Stand-in: one picture for all, until the twelve icons are drawn.
const ICON: number = require('../../../../assets/images/profile-placeholder.webp');

export const STORY_QUESTION_1_ANSWERS: StoryQuestionAnswer[] = [
  { type: 'helping-others', text: 'Helping others through a crisis', icon: ICON },
  { type: 'brilliant-solution', text: 'Coming up with a brilliant solution', icon: ICON },
  { type: 'build-something-successful', text: 'Building something successful', icon: ICON },
  { type: 'stand-up-right', text: "Standing up for what's right", icon: ICON },
];

export const STORY_QUESTION_2_ANSWERS: StoryQuestionAnswer[] = [
  { type: 'leading-team', text: 'Leading a team or group', icon: ICON },
  { type: 'exploring-ideas', text: 'Exploring new ideas in a grand library', icon: ICON },
  { type: 'building-alliances', text: 'Building alliances at a royal court', icon: ICON },
  { type: 'training-warriors', text: 'Training with legendary warriors', icon: ICON },
];

export const STORY_QUESTION_3_ANSWERS: StoryQuestionAnswer[] = [
  { type: 'making-world-better', text: 'Making the world a better place', icon: ICON },
  { type: 'getting-bottom-of-problems', text: 'Getting to the bottom of problems', icon: ICON },
  { type: 'getting-things-done', text: 'Getting things done', icon: ICON },
  { type: 'fighting-for-beliefs', text: 'Fighting for what you believe in', icon: ICON },
];
