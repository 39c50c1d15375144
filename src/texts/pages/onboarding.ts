export const ONBOARDING_TEXTS = {
  'bv.SetupWithLikesPage': {
    notSure: "I'm not sure, skip",
    personalizedHi: {
      title: 'Welcome!',
      description: 'Discover a new way to experience history. Let’s start by tailoring your experience.',
    },
    mainFocus: {
      title: 'What’s your main focus here?',
      subtitle: 'Choose the goal that matters most to you.',
    },
    age: {
      title: 'What is your age?',
      description: "We'll tweak our recommendations to show more content that we think you'll like.",
      options: {
        'Less than 18': 'Less than 18',
        '18 - 24': '18 - 24',
        '25 - 34': '25 - 34',
        '35 - 44': '35 - 44',
        '45 - 54': '45 - 54',
        '55+': '55+',
      },
    },
    chooseTopics: {
      title: 'What topics are you interested in?',
      subtitleV2: 'Pick at least 3 and we’ll kickstart your journey in Corvane.',
    },
    topicsSelected: {
      title: 'Great picks!',
      subtitle: 'Corvane is designed to help you focus through visual learning.',
    },
    benefitInteractive: {
      title: 'Interactive & Engaging',
      subtitle: 'Corvane gives you a sense of involvement that makes knowledge stick.',
    },
    benefitFun: {
      title: 'Fun & Rewarding',
      subtitle: 'Dynamic quizzes keep the experience gratifying and help you progress.',
    },
    benefitUncovering: {
      title: 'This is just the start',
      subtitle1: 'Uncovering history is just the beginning. With Corvane, you can ',
      subtitle2: 'understand ',
      subtitle3: 'it and ',
      subtitle4: 'learn ',
      subtitle5: 'from it.',
    },
    benefitCorvane: {
      title: 'Discover your\nhistorical Corvane',
      subtitle: 'Answer 3 quick questions to find the perfect historical figure to start with.',
      footerMascotText:
        'From ancient warriors to modern visionaries,\nfind the historical figures that inspire you most.',
    },
    chooseCorvane: {
      subtext: 'Your ideal corvane is...',
      subtextDemo: 'Your journey begins as an…',
      subtitle: 'These 3 figures fit your profile. Swipe and pick one to start with.',
    },
    SearchingForContentScene: {
      row2: 'Hold on a sec...',
      row4: 'We’re finding the best corvane for you...',
      demoStorySubtitle: 'We’re finding the best story for you...',
      row5: 'We’re tailoring the best experience for you...',
    },
    skipDemoStoryAlert: {
      title: 'Not a good time?',
      descriptionStart: 'Feel free to skip the story of ',
      descriptionEnd: "You'll find it later on your homepage.",
    },
    demoStoryFinish: {
      title: 'You did it!',
      subtitle:
        'Corvane helps you learn by turning stories into lessons. Let’s see what valuable knowledge you’ve unlocked!',
    },
    lesson: { title: 'Moral of the story', tapHint: 'Tap to reveal the lesson', flipCard: 'Turn the card' },
    benefitStories: { title: 'You did great!', subtitle: 'That was just one of the many stories in Corvane.' },
    storiesFromHistory: {
      title: 'Stories from History',
      subtitleStart: 'The story of ',
      subtitleEnd: ' is waiting for you on the homepage, along with many other stories!',
    },
    surveyComing: {
      title: 'How did you hear about us?',
      description: 'This will help us better understand you.',
      otherPlaceholder: 'Other: Write here',
    },
    notificationsHourPicker: {
      title: 'History time, when?',
      subtitle: 'New stories are coming out every week. Keep notifications on for updates!',
      hour: 'Hour of the daily reminder',
    },
  },
  // The server receives these three titles with the answers, as the questions of the recommendation.
  'bv.OnboardingPage': {
    storyQuestion1: { title: 'What would make you most proud?' },
    storyQuestion2: { title: "When facing a challenge, what's your first instinct?" },
    storyQuestion3: { title: 'What motivates you most?' },
    loadingDemoStory: 'Loading demo story...',
  },
  'bv.SetupWebFunnelUsersPage': {
    welcomeToCorvane: { title: 'Welcome to' },
    historicalFigures: {
      title: 'Historical characters matching your interests are here',
      subtitle: { start: 'Weekly updates with over 50+', end: 'historical figures whose lives to discover' },
    },
    chooseCorvane: {
      subtext: 'Your matching archetype is...',
      title: 'The Explorer',
      subtitle: 'These historical figures fit your profile.\nSwipe and pick one to start with.',
    },
  },
};
