export const STREAK_TEXTS = {
  'bv.OldUsersProgressiveOnboardingPage': {
    readingGoal: {
      title: 'Reading Goal',
      subtitle:
        'Reach your daily goal by reading. Come back daily to keep your streak going.\n\nSee if you can complete the 30-day challenge — rewards are waiting!',
    },
    streakFreeze: {
      title: 'Streak Freezes',
      subtitle:
        'If you lose your streak, no worries!\n\nWe freeze your streak when lost if you have Streak Freezes available!\n\nFreezes are awarded weekly.',
    },
  },
  'bv.StreakProgressiveOnboardingPage': {
    dedication: {
      row1: { title: 'Streak Start' },
      row2: {
        title: '7-Day Streak',
        text1: 'Unlocks ',
        text2: 'Flame',
        text3: ' Profile Badge',
      },
      row3: {
        title: '14-Day Streak',
        text1: 'Unlocks ',
        text2: 'Wildfire',
        text3: ' App Icon',
      },
      row4: {
        title: '30-Day Streak',
        text1: 'Unlocks ',
        text2: 'Eternal Flame',
        text3: ' App Icon',
      },
    },
  },
  /** Of a list of parts, every second one is emphasised. */
  'bv.ProgressiveTooltipsDrawer': {
    tooltips: {
      'streak-challenge': {
        title: 'Streak Milestones',
        subtitle: [
          'Streak milestones earn you ',
          'exclusive rewards. ',
          'Losing your streak resets the challenge and your rewards.\n\nYou also get',
          ' extra hearts ',
          'upon reaching a milestone.',
        ],
      },
      'weekly-leaderboard': { title: 'Weekly Leaderboard' },
      'streak-freezes': {
        title: 'Streak Freezes',
        subtitle: [
          'Freezes are used to ',
          'recover your lost streak.\n\n',
          'When you have more than the number of days you missed, they will be ',
          'automatically used',
          ' to restore your streak.\n\nYou can have up to 5 freezes at a time.',
        ],
      },
      'longest-streak': { title: 'Longest Streak' },
      'user-stats': {
        title: 'Activity Stats',
        subtitle: ['Here you can find someone’s both ', 'reading', ' and ', 'publishing', ' stats. '],
      },
      'name-badges': {
        title: 'Name Badges',
        subtitle: ['Badges appear next to people’s names, depending on their status & achievements.'],
      },
      'reading-style': {
        title: 'Discover Your Reading Style',
        subtitle: [
          'It takes ',
          '5 days ',
          'of activity to start your trends & unlock stats on your profile. We will notify you when you can:',
        ],
      },
      'feed-labels': {
        title: 'Feed Labels',
        subtitle: [
          'These labels inform you on why the algorithm has decided to show you a particular piece of content.\n\nDepending on the label, content can be picked because:',
        ],
      },
      'topic-stats': { title: 'Your Topic Stats' },
    } as Partial<Record<string, { title: string; subtitle?: readonly string[] }>>,
    weeklyScore: (score: string) => [
      'Compete with your friends in the weekly streak leaderboard. Your score this week is ',
      `${score}.\n\n`,
      'The competition resets every ',
      'Monday.',
    ],
    longestIsCurrent: (longest: string) => ['Your longest streak is ', longest, ' long. Your current is your longest.'],
    longestWasEarlier: (longest: string, current: string) => [
      'Your longest streak was ',
      longest,
      ' long. Your current is ',
      current,
      ' long. ',
    ],
    friendsLeaderboard: 'FRIENDS LEADERBOARD',
    weeklyFreezes: ['You get ', '2 freezes', ' / week & through streak challenges.'],
    stats: {
      seeHowMany: 'See how many:',
      reading: {
        title: 'Reading Stats',
        lines: ['Ideas they saved.', 'Days their longest streak has.', 'Ideas they read.'],
        labels: ['saved', 'max streak', 'read'],
      },
      publishing: {
        title: 'Publishing Stats',
        lines: [
          'Times their ideas have been read.',
          'Ideas they have published.',
          'Times their ideas have been saved.',
        ],
        labels: ['reads', 'published', 'saves'],
      },
    },
    badges: {
      flame: { title: 'Flame badge', subtitle: 'Unlocked when reaching a 14-day streak' },
      wildfire: { title: 'Wildfire badge', subtitle: 'Unlocked when reaching a 30-day streak' },
      unlocksIn: (days: string) => `You will unlock this in ${days}`,
    },
  },
  'bv.StreakWidgetDrawerPage': {
    title: 'Streak Widget',
    description:
      'The streak widget lets you take a quick glance at your learning progress. Never miss a day by adding this to your home screen.',
    subtitle: 'How to add the widget to your home screen',
    subtext: 'To add the widget, follow these steps:',
    steps: [
      'Go to your phone’s home screen (exit the app).',
      'Find the Home Screen page where you want to add the widget, then touch and hold the Home Screen background until the apps begin to jiggle.',
      'Tap Edit at the top of the screen, then tap Add Widget to open the widget gallery.',
      'Scroll or search for Corvane, tap on it, then swipe through the size options.',
      'When you see the size you want, tap Add Widget.',
      'While the apps are still jiggling, move the widget where you want it on the screen, then tap Done.',
    ] as readonly string[],
  },
};
