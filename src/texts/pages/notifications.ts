export const NOTIFICATION_TEXTS = {
  'bv.NotificationsPermissionsAlert': {
    titleBold: 'Never',
    title: 'miss a beat.',
    subtitle: 'Enable notifications to get the best stories. No spam. Get notified when:',
    primaryButton: 'Continue',
    secondaryButton: 'Later',
    steps: [
      'It’s your favorite time of the day to learn.',
      'New stories with historical figures were published.',
      'Something important to you happened.',
    ] as readonly string[],
  },
  'bv.AllowNotificationsPage': {
    titleStart: 'Never',
    titleEnd: 'miss a beat.',
    subtitle: 'Enable notifications to get the best content. No spam. Get notified when:',
    notification1: 'It’s your favourite time of the day to read.',
    notification2: 'New ideas were published by someone you follow.',
    notification3: 'Something important to you happened.',
  },
  'bv.NotificationsConfigPage': {
    title: 'Notifications',
    timeDaily: {
      description: { start: 'You get new content at', end: 'daily.' },
    },
  },
  'bv.NotificationsPage': { title: 'Notifications', viewTopic: 'View Topic' },
  'bv.HourPickerDrawer': { hour: 'Hour of the day' },
};
