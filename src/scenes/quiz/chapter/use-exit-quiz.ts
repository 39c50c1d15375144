/*
 * Gives back a function that opens a confirmation drawer. Only when the reader confirms is the
 * exit logged, with the story, the chapter and the quiz position, and the page closed after that.
 */
import { Analytics, Events } from '@/foundation/reports/analytics';
import { navigateToDeleteConfirmationDrawerPage } from '@/navigation/page-openers';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { useLatest } from '@/ui/use-latest';

import { useQuizzesSceneContext } from './quizzes-scene-context';

/** Leaving loses the answers, so the reader is asked first. */
export function useExitQuiz() {
  // The confirmation comes some time after the render that opened the drawer, so the callback
  // reads the context at that moment through a ref.
  const latest = useLatest(useQuizzesSceneContext());

  function closePageOverride() {
    const { story, currentChapter, currentQuizIndex, closePage } = latest.current;
    const properties = {
      storyId: story.id,
      storyTitle: story.title,
      chapterOrder: currentChapter.order,
      chapterId: currentChapter.id,
      quizIndex: currentQuizIndex,
    };
    Analytics.logEvent(Events.story.exitQuiz, properties, ['amplitude']);
    closePage();
  }

  return () =>
    void navigateToDeleteConfirmationDrawerPage({
      props: {
        confirmDeleteText: ACTIONS_STRINGS.exitQuizz,
        description: PAGES_STRINGS['bv.StoryPage'].quizzCloseConfirmationText,
        onDelete: closePageOverride,
        disableTapOutside: true,
      },
    });
}
