export const MAIN_SCREEN_TEXTS = {
  'bv.RootPage': {
    tabs: { home: 'Home', highlights: 'Highlights', battle: 'Battle', profile: 'Profile' },
    notifications: { emptyListTitle: 'All caught up.\nClear screen ahead.' },
    hearts: { title: 'Hearts', infinite: 'Infinite Hearts', description: 'You have infinite hearts.' },
    streak: {
      title: 'Streak',
      previous: (title?: string) => (title ? `Back to ${title}` : 'Back'),
      challenge: (day: number) => `Thirty-day challenge, day ${day}`,
      next: (title?: string) => (title ? `On to ${title}` : 'On'),
      days: {
        today: 'today',
        open: 'goal still open',
        reached: 'goal reached',
        frozen: 'saved by a freeze',
        'freeze-opportunity': 'missed, a freeze can save it',
      },
    },
  },
  'bv.PathPage': {
    notice: 'Notice',
    comingSoon: 'Coming Soon...',
    comingSoonDescription: 'More stories are in the making.\nStay tuned to be the first to experience them!',
    lockedMessage: 'Complete previous chapters to unlock',
    unknown: 'Unknown',
    nodeTypes: {
      character_card: 'Description',
      tower: 'Chapter',
      quiz: 'Quiz',
      crown: 'Story Review',
      cutscene: 'Cutscene',
    },
    nodeStates: { locked: 'locked', unlocked: 'open', completed: 'completed' },
    returnToProgress: 'Return to current progress',
    upcomingCharactersTitle: 'More stories on the way',
    upcomingChractersDescription:
      'We’re actively writing the next stories in this path. Be the first to experience them and see how this chapter of history unfolds.',
    noUpcomingStories: 'No upcoming stories at the moment.',
    notifyMeSuccess: 'You’ll be notified when new stories are added',
  },
  'bv.VoteNextStoryPage': {
    subtitle1: 'Vote the next story',
    subtitle2: 'Current standings',
    subtitle3: 'Read more about the candidates',
    whoAreThey: 'Who are they?',
  },
  'bv.VoteNextStoryWinnerPage': { subtitle: 'Voting has ended!\nThe story will be revealed soon.' },
};
