export const LIBRARY_TEXTS = {
  notFoundHint: 'Try searching for something else',
  unlockedOn: 'Unlocked on ',
};
