export const RATE_SHEET_STRINGS = {
  step1Title: 'How was it?',
  step1Subtitle: 'Your feedback helps us make better content.',
  step2Title: 'How was it?',
  step2Subtitle: 'Your feedback helps us make better content.',
  lowRatingPrompt: "It wasn't too great, it felt...",
  mediumRatingPrompt: 'Cool, what did you think of it?',
  highRatingPrompt: 'Great to hear, what do you think of it?',
  otherThoughtsLabel: 'Anything else worth sharing?',
  otherThoughtsPlaceholder: 'Share your thoughts...',
  submit: 'SUBMIT',
  step3Title: 'Thanks for the feedback',
  step3LowSubtitle: "We'll use it to make better content.",
  step3HighSubtitle: 'We are always eager to improve your experience.',
  step3Continue: 'CONTINUE',
  lowTags: ['Rushed', 'Overwhelming', 'Lacking details', 'Confusing', 'Poorly written', 'Badly drawn'],
  mediumTags: [
    'Interesting',
    'Captivating',
    'Easy to follow',
    'Confusing',
    'Lacking details',
    'Badly drawn',
    'Decent',
    'Adequate',
    'Straightforward',
  ],
  highTags: ['Captivating', 'Detailed', 'Clear', 'Polished', 'Easy to follow', 'Immersive'],
};

/** Each takes the place of its default. The tags are read only once. */
export type RateSheetStrings = Partial<typeof RATE_SHEET_STRINGS>;
