export const HOME_TEXTS = {
  bossBattle: { label: 'UP NEXT', title: 'Boss Battle' },
  search: {
    open: 'Search stories',
    close: 'Close search',
    /** One of them invites to type. Each has a story, as those of the hint do. */
    names: [
      'Mansa Musa',
      'Murasaki Shikibu',
      'Joan of Arc',
      'Genghis Khan',
      'Harriet Tubman',
      'Sor Juana',
    ] as readonly string[],
    startTitle: 'Search for people\nwho shaped the world',
    startHint: 'Try names like Cleopatra, Michelangelo or Marie Curie.',
    searching: 'Searching...',
    loadingMore: 'Loading more...',
    notFoundTitle: 'No stories found',
    notFoundHint: 'Try searching for something else, or...',
  },
  streakCounter: (days: number) => `Streak: ${days} ${days === 1 ? 'day' : 'days'}`,
  heartsCounter: 'Hearts: unlimited',
};
