import {
  BooksIllustration,
  DizzySetupV2Illustration,
  DocumentariesSetupV2Illustration,
  EducationIllustration,
  EntrepreneurshipIllustration,
  IllustrationDevelopReadingHabit,
  IllustrationOvercomeInformationOverload,
  IllustrationReplaceSocialMedia,
  MentalHealthIllustration,
  OvercomeInformationOverloadSetupV2,
  PodcastsSetupV2Illustration,
  YoutubeSvg,
} from '@/artwork/drawings';
import { APP_HOSTS } from '@/foundation/build/app-keys';

const pictureOf = (name: string) => `${APP_HOSTS.staticAddress}/images/setup/${name}.webp`;

export const SETUP_V2_SCENES = [
  'select-goal',
  'goal-selected',
  'choose-topics-v2',
  'source-of-information',
  'quiz-character-picker',
  'quiz-poll',
  'quiz-timeline-1',
  'quiz-timeline-2',
  'quiz-true-false-1',
  'quiz-true-false-2',
  'quiz-true-false-3',
  'quiz-completed',
  'notification-time-v2',
  'plan-loading',
  'survey-coming-v2',
] as const;

/** The scenes drawn on a gradient. */
export const SETUP_V2_GRADIENT_BACKGROUND_STEPS = ['goal-selected'] as const;

export const SETUP_V2_SELECT_GOAL_RESPONSES = ['knowledge', 'inspiration', 'habits'] as const;
export type SetupV2Goal = (typeof SETUP_V2_SELECT_GOAL_RESPONSES)[number];

export const SETUP_V2_SELECT_GOAL_RESPONSES_ICONS = {
  knowledge: IllustrationDevelopReadingHabit,
  inspiration: IllustrationReplaceSocialMedia,
  habits: IllustrationOvercomeInformationOverload,
} satisfies Record<SetupV2Goal, unknown>;

export const SETUP_V2_GOAL_SELECTED_IMAGE_URL = pictureOf('goal-selected');

export const SETUP_V2_CHOOSE_TOPICS_OPTIONS = [
  { title: 'Ancient World', slug: 'ancient-world', image_url: pictureOf('era-ancient-world') },
  { title: 'Middle Ages', slug: 'middle-ages', image_url: pictureOf('era-middle-ages') },
  { title: 'Renaissance', slug: 'renaissance', image_url: pictureOf('era-renaissance') },
  { title: 'Modern Times', slug: 'modern-times', image_url: pictureOf('era-modern-times') },
];

export const SETUP_V2_SOURCE_OF_INFORMATION_OPTIONS = [
  { name: 'Online Videos', icon: YoutubeSvg, slug: 'online-videos' },
  { name: 'History Courses', icon: OvercomeInformationOverloadSetupV2, slug: 'history-courses' },
  { name: 'Documentaries', icon: DocumentariesSetupV2Illustration, slug: 'documentaries' },
  { name: 'Books', icon: BooksIllustration, slug: 'books' },
  { name: 'Podcasts', icon: PodcastsSetupV2Illustration, slug: 'podcasts' },
];

export const SETUP_V2_CHARACTER_PICKER_OPTIONS = [
  { name: 'Cleopatra', imageUrl: pictureOf('person-cleopatra') },
  { name: 'Joan of Arc', imageUrl: pictureOf('person-joan-of-arc') },
  { name: 'Sherlock Holmes', imageUrl: pictureOf('person-sherlock-holmes') },
  { name: 'Don Quixote', imageUrl: pictureOf('person-don-quixote') },
];

/** To load before a scene needs them. */
export const SETUP_V2_IMAGES = [
  SETUP_V2_GOAL_SELECTED_IMAGE_URL,
  ...SETUP_V2_CHOOSE_TOPICS_OPTIONS.map(({ image_url }) => image_url),
  ...SETUP_V2_CHARACTER_PICKER_OPTIONS.map(({ imageUrl }) => imageUrl),
];

/** The shares are those of people said to agree. */
export const SETUP_V2_QUIZ_POLL_OPTIONS = [
  {
    label: 'Napoleon was a brilliant commander',
    icon: MentalHealthIllustration,
    slug: 'brilliant-commander',
    percentage: 43,
  },
  {
    label: 'Napoleon was out for power alone',
    icon: EntrepreneurshipIllustration,
    slug: 'out-for-power',
    percentage: 18,
  },
  {
    label: 'Napoleon’s laws and schools matter most',
    icon: EducationIllustration,
    slug: 'laws-and-schools',
    percentage: 23,
  },
  { label: 'I can’t make up my mind', icon: DizzySetupV2Illustration, slug: 'undecided', percentage: 17 },
];

export const SETUP_V2_QUIZ_TIMELINE_QUESTIONS = [
  {
    description: 'Did the Colosseum open before or after Vesuvius buried Pompeii?',
    reference_event_text: 'Vesuvius buries Pompeii', // 79
    compared_event_text: 'The Colosseum opens', // 80
    is_reference_event_first: true,
  },
  {
    description: 'Was there teaching at Oxford before or after the Aztecs founded Tenochtitlan?',
    reference_event_text: 'The Aztecs found Tenochtitlan', // 1325
    compared_event_text: 'The first lessons at Oxford', // by 1096
    is_reference_event_first: false,
  },
];

export const SETUP_V2_QUIZ_TRUE_OR_FALSE_QUESTIONS = [
  'Did Cleopatra live closer in time to the first Moon landing than to the building of the Great Pyramid?',
  'Did the Hundred Years’ War last exactly one hundred years?',
  'Did Joan of Arc help to end the siege of Orléans before she was twenty?',
];
