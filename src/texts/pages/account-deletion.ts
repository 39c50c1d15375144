export const ACCOUNT_DELETION_TEXTS = {
  'bv.DeleteAccountPage': {
    title: 'Delete Account',
    headerText: 'We’re really sorry to see you go.',
    firstParagraph: {
      title: 'What this means',
      content:
        'This action is irreversible. Deleting your account will remove all your personal data from our systems. Your progress will be permanently deleted.',
    },
    secondParagraph: {
      title: 'Help us understand',
      content:
        'Tell us why you want to delete your account. It helps us create a better Corvane in the future. Thanks! 🙏',
    },
    textInputPlaceholder: 'Tell us what didn’t work...',
    readyText: 'Delete my account',
    deleteConfirmationText: 'Are you sure you want to delete your account? This action cannot be undone.',
    deleteConfirmationButton: 'Yes, delete my account',
    deleteCancelButton: 'No, go back',
    accountDeletedTitle: 'Account deleted.',
    accountDeletedDescription:
      'We’re sad to see you go. 😢 You can continue exploring Corvane without an account. Feel free to start a new one whenever you’re ready. 🙏',
    accountDeletedContinue: 'Continue',
  },
  'bv.DeleteConfirmationDrawerPage': { deleteQuestion: 'Are you sure?', delete: 'Delete' },
};
