export const CREATION_FEEDBACK_DRAWER_STRINGS = {
  title: 'Feedback to share?',
  description: 'You are invited to share any suggestions or issues you may have.',
  placeholder: {
    bug: 'Tell us about the issue you have encountered.',
    suggestion: 'Share your idea for a new feature or improvement.',
    feedback: 'Tell us about your experience or suggestions.',
  },
  submitButtonTitle: { bug: 'Send report', suggestion: 'Send suggestion', feedback: 'Send feedback' },
  successMessage: 'Successfully Submited',
};

export const FEEDBACK_TEXTS = {
  'bv.RateAppAlertPage': {
    content: {
      rate: { title1: 'Enjoying Corvane?', description: 'How would you rate our platform?' },
      improve: {
        title: 'How can we improve?',
        description: 'If you wish, it would only take 30 seconds to share some of your feedback.',
      },
      rateToStore: { title: 'Thank you!', description: 'How about rating us on the store, too?' },
    },
    buttons: {
      rate: { secondary: 'Maybe next time' },
      improve: { primary: 'I want to help', secondary: 'No, thanks' },
      rateToStore: { primary: 'Ok, sure!', secondary: 'No, thanks' },
    },
  },
  'bv.TrustPilotReviewPage': {
    rateModal: {
      title1: 'How are you enjoying',
      title2: 'Corvane so far?',
      description: 'Tap a star to rate your experience.',
    },
    title: 'Help the next history lover',
    section1: {
      subtitle: 'A quick, honest review helps others \ndecide if ',
      subtitleBold: 'Corvane is the right way to learn history.',
    },
    buttons: {
      shareExperience: { primary: 'Share your experience', site: 'on', secondary: 'Maybe later' },
    },
  },
  // The keys of the options are what analytics reports.
  'bv.InAppFeedbackSurveyDrawer': {
    step1: {
      title: 'What do you enjoy the most in our app?',
      subtitle: 'Let us know what stood out for you.',
      options: {
        quizzesHandsOn: 'Quizzes make the experience more hands-on',
        gameWhileEducational: 'App feels like a game while being educational',
        storiesEngaging: 'Stories are engaging',
        charactersVividDetails: 'Stories present characters in vivid details',
        learnNewInformation: 'The app helps me learn new information',
      },
    },
    step2: {
      title: 'What did we get wrong so far?',
      subtitle: 'The things you liked least about Corvane.',
      options: {
        tooManyBugs: 'Too many issues or bugs',
        storiesTooShort: 'Stories are too short',
        lackHistoricalDetails: 'Stories lack enough historical details',
        animationsDistracting: 'Animations are distracting',
        musicDoesNotFit: 'Background music does not fit the story',
      },
    },
  },
  'bv.UserFeedbackAlert': { helpButton: 'I want to help', noButton: 'No, thanks' },
  'bv.CreationFeedbackDrawer': CREATION_FEEDBACK_DRAWER_STRINGS,
};
