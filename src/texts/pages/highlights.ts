export const HIGHLIGHTS_TEXTS = {
  'bv.HighlightsScene': {
    loadError: 'Failed to load highlights',
    noHighlights: 'No highlights available yet.',
    videoLoadError: 'Failed to load video',
    openStory: 'Open the story',
  },
};
