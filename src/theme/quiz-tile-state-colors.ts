export const QUIZ_TILE_STATE_COLORS = {
  correct: '#55AA71',
  incorrect: '#E24646',
  selectedBorder: '#FFFFFF',
  selectedGradient: ['#EF9452', '#F76359'] as const,
};
