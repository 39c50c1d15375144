export const WELCOME_SLIDE_TITLES = [
  'Sharpen your mind through fun and discovery',
  'Learn history hands-free, wherever you are',
  'Explore the people and moments that changed history',
] as const;

/** What the campaign's picture says. */
export const SOLVEXA_WELCOME_TITLE = 'One myth, three lenses';
