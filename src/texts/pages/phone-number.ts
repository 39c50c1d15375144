export const PHONE_NUMBER_TEXTS = {
  'bv.PhoneNumberPage': {
    title: 'Phone Number',
    label1: 'Current Number',
    label2: 'Settings',
    action1: 'Change Number',
    action2: 'Remove Number',
  },
  'bv.AddPhoneNumberPage': {
    add: {
      title: 'Add Phone Number',
      subtitle: 'Adding a phone number brings you a couple of benefits, such as:',
    },
    change: {
      title: 'Change Phone Number',
      subtitle1: 'If you want to change your number, we will send you a new verification code',
      subtitle2: 'Your old number will be removed from your account.',
    },
    smsCode: { title: 'Enter the verification code you received to confirm your new number.' },
    numberLabel: 'Phone Number',
    invalidNumber: 'Invalid phone number format',
    toastSuccess: 'Phone Number Added!',
  },
  'bv.CompleteProfilePage': {
    button: 'Continue',
    phoneNumber: { benefit1: 'Better protect your account.', benefit2: 'Find your friends on Brenvik.' },
  },
  'bv.RemovePhoneNumberPage': {
    title: 'Remove Phone Number',
    subtitle1: 'Your phone number is only visible to you.',
    subtitle2: 'By removing your phone number from you account, you will:',
    benefit1: 'Potentially lower the security of your account.',
    benefit2: 'No longer see your latest friends who joined Brenvik.',
    question: 'Are you sure?',
    cancel: 'Cancel',
    remove: 'Remove',
    successText: 'Phone Number Removed!',
    errorText: 'Something went wrong...',
  },
};
