export const SAVED_CONTENT_TEXTS = {
  'bv.IdeaQualityDrawer': {
    imageModal: {
      title: 'Pick an Image',
      // The picker tells its sections apart by these two headers, so they must differ.
      resultsHeader: 'Results',
      recommendedHeader: 'Recommended Images',
      searchLabel: 'Search pictures',
      searchCredit: 'powered by Unsplash',
      photoLibrary: 'Photo library',
      picture: (number: number) => `Picture ${number}`,
      pickError: 'Unable to pick an image',
      noImageText: 'You can search for images or choose from your gallery.',
    },
  },
  'bv.FullScreenLoadingPage': {
    bookvikInvite: {
      loadingMessage: 'Adding 📚 Dadoz Arevo...',
      successMessage: 'All done! 🙌',
      errorMessage: 'Something went wrong',
    },
  },
  'bv.SourcePage': {
    menuOptions: {
      reorder: 'Reorder your ideas',
      send: 'Send to Editors for Featuring',
      editIdeas: 'Edit',
      editTopics: 'Edit Topics',
      showCreatedIdeas: 'Show published ideas',
      addToReadLater: 'Add to Read Later',
      removeFromReadLater: 'Remove from Read Later',
      saveAll: { saveAll: 'Save all ideas', removeAll: 'Remove from stash', moveAll: 'Move from stash' },
    },
  },
};
