export const PROFILE_TEXTS = {
  'bv.UserPage': {
    userNotFound: 'User not found!',
    stats: {
      chaptersDone: { singular: 'chapter done', plural: 'chapters done' },
      charactersUnlocked: { singular: 'character unlocked', plural: 'characters unlocked' },
      storiesDone: { singular: 'story done', plural: 'stories done' },
    },
    charactersList: {
      title: 'CHARACTERS',
      unlocked: 'unlocked',
      emptyList: {
        title: 'Finish stories to unlock characters!',
        subtitle: 'Showcase your progress with the characters you unlock. Finish stories & collect them all!',
      },
    },
    blockDrawer: {
      title: 'Block',
      description1: 'Blocking ',
      description2: ' means they will no longer be able to follow and contact you.',
    },
    unblockDrawer: {
      title: 'Unblock',
      description1: 'Unblocking ',
      description2: ' means they will be able to follow and contact you.',
    },
  },
  'bv.UserFriendsPage': {
    suggestedCard: {
      seeSuggested: 'See suggested brenvikers',
      description: 'Discover more brenvikers to follow based on your interests.',
    },
    empty: {
      currentUserFollowersTitle: "You don't have any followers.",
      currentUserFollowingTitle: 'You are not following anyone.',
      currentUserDescription: "When you do, they'll be listed here.",
      followersTitle: "doesn't have any followers",
      followingTitle: "isn't following anyone",
      description: "When they do, they'll be listed here.",
      suggestedTitle: 'No suggested users at the moment.',
      suggestedDescription: "When there are suggestions, they'll be listed here.",
    },
  },
  'bv.ReportDrawer': {
    whyReporting: 'Why are you reporting this?',
    reasons: [
      'It’s offensive or inappropriate',
      'Inaccurate or misleading information',
      'Nudity or sexual activity',
      'Hate speech',
    ],
    otherReason: 'Something else',
    send: 'Send report',
    sent: 'Report sent',
    placeholder: "Tell us what's wrong with this...",
    success:
      'Thank you for reporting! Our team will look into it as quickly as possible and take all the necessary actions.',
    errorTitle: 'Something went wrong',
    error: 'Your report failed to send. Please try again later.',
  },
  'bv.InviteFriendsAlertPage': {
    title: 'Invite Friends.',
    subtitle: 'Get Rewarded.',
    inviteFriends: 'Invite Friends',
    footerText: 'Help your friends discover great ideas. Get rewarded in the process.',
  },
};
