export type StoryQuestionAnswer = { type: string; text: string; icon: number };

export const STORY_QUESTION_1_ANSWERS: StoryQuestionAnswer[] = [
  {
    type: 'helping-others',
    text: 'Helping others through a crisis',
    icon: require('../../../../assets/assets/setup/story-questions/people-icon.webp'),
  },
  {
    type: 'brilliant-solution',
    text: 'Coming up with a brilliant solution',
    icon: require('../../../../assets/assets/setup/story-questions/chat-bubble-icon.webp'),
  },
  {
    type: 'build-something-successful',
    text: 'Building something successful',
    icon: require('../../../../assets/assets/setup/story-questions/court-icon.webp'),
  },
  {
    type: 'stand-up-right',
    text: "Standing up for what's right",
    icon: require('../../../../assets/assets/setup/story-questions/swords-icon.webp'),
  },
];

export const STORY_QUESTION_2_ANSWERS: StoryQuestionAnswer[] = [
  {
    type: 'leading-team',
    text: 'Leading a team or group',
    icon: require('../../../../assets/assets/setup/story-questions/handshake-icon.webp'),
  },
  {
    type: 'exploring-ideas',
    text: 'Exploring new ideas in a grand library',
    icon: require('../../../../assets/assets/setup/story-questions/books-icon.webp'),
  },
  {
    type: 'building-alliances',
    text: 'Building alliances at a royal court',
    icon: require('../../../../assets/assets/setup/story-questions/crown-icon.webp'),
  },
  {
    type: 'training-warriors',
    text: 'Training with legendary warriors',
    icon: require('../../../../assets/assets/setup/story-questions/single-sword-icon.webp'),
  },
];

export const STORY_QUESTION_3_ANSWERS: StoryQuestionAnswer[] = [
  {
    type: 'making-world-better',
    text: 'Making the world a better place',
    icon: require('../../../../assets/assets/setup/story-questions/star-icon.webp'),
  },
  {
    type: 'getting-bottom-of-problems',
    text: 'Getting to the bottom of problems',
    icon: require('../../../../assets/assets/setup/story-questions/magic-globe-icon.webp'),
  },
  {
    type: 'getting-things-done',
    text: 'Getting things done',
    icon: require('../../../../assets/assets/setup/story-questions/balance-icon.webp'),
  },
  {
    type: 'fighting-for-beliefs',
    text: 'Fighting for what you believe in',
    icon: require('../../../../assets/assets/setup/story-questions/fist-icon.webp'),
  },
];
