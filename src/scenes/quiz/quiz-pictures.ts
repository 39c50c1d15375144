export const QUIZ_PICTURES: Record<'trueButton' | 'falseButton' | 'celebration', number> = {
  trueButton: require('../../../assets/assets/quiz/true-button-option.webp'),
  falseButton: require('../../../assets/assets/quiz/false-button-option.webp'),
  celebration: require('../../../assets/assets/story-background-celebration.webp'),
};
