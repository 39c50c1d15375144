import { Analytics, Events } from '@/foundation/reports/analytics';
import { navigateToDeleteConfirmationDrawerPage } from '@/navigation/page-openers';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { useLatest } from '@/ui/use-latest';

import { type ChapterPlace, describeChapter } from './describe-chapter';

const { storyCloseConfirmationText, quizzCloseConfirmationText } = PAGES_STRINGS['bv.StoryPage'];

const EXITS = {
  slides: {
    event: Events.story.exitSlides,
    question: { confirmDeleteText: ACTIONS_STRINGS.exitChapter, description: storyCloseConfirmationText },
  },
  quizzes: {
    event: Events.story.exitQuiz,
    question: { confirmDeleteText: ACTIONS_STRINGS.exitQuizz, description: quizzCloseConfirmationText },
  },
};

type ExitOptions = Pick<ChapterPlace, 'story' | 'currentChapter'> & {
  scene: keyof typeof EXITS;
  /** How far the reader is in the scene. */
  position: { slideIndex: number } | { quizIndex: number };
  closePage: () => void;
};

/** The way out in the middle of a chapter. */
export function useExitChapter(options: ExitOptions) {
  const latest = useLatest(options);
  const { event, question } = EXITS[options.scene];

  function exit() {
    const { story, currentChapter, position, closePage } = latest.current;
    Analytics.logEvent(event, { ...describeChapter({ story, currentChapter }), ...position }, ['amplitude']);
    closePage();
  }

  const askToExit = () =>
    void navigateToDeleteConfirmationDrawerPage({ props: { ...question, onDelete: exit, disableTapOutside: true } });

  return { exit, askToExit };
}
