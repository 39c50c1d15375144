import { type ReactNode, useEffect, useEffectEvent } from 'react';

import { SceneAudioContext } from '@/audio/scene/scene-audio-context';
import { useHideChapterQuizzesExperiment } from '@/foundation/experiments/experiments';
import { useAppSelector } from '@/store/hooks';
import { selectLoggedState } from '@/store/profile/profile-selectors';
import { EMPTY_STORY, selectStoryById, selectUpcomingStoryById } from '@/store/stories/story-selectors';

import { findNextChapter } from './current-chapter';
import { StoryContext, type StoryContextValue } from './story-context';
import type { StoryPageProps } from './story-page-props';
import { prefetchHero } from './prefetch-hero';
import { useBossBattleQuizzes } from '@/scenes/shared/use-boss-battle-quizzes';
import { useFetchStory } from '@/scenes/shared/use-fetch-story';
import { useSceneClosing } from '@/scenes/shared/use-scene-closing';
import { useSceneFlow } from '@/scenes/shared/use-scene-flow';
import { whileWanted } from '@/scenes/shared/while-wanted';
import { useFailureToast } from '@/ui/use-failure-toast';
import { useHideChapterQuizzesEffects } from './use-hide-chapter-quizzes-effects';
import { useContentView, useReportBattleStart, useReportQuizStart } from './use-scene-reports';
import { useStoryRun } from './use-story-run';

/** Plays one story: keeps its state and its sound, and shares them with the scenes. */
export function StoryProvider({ children, ...props }: StoryPageProps & { children: ReactNode }) {
  const { storyId, chapterId, initialSlideIndex, scene: sceneProp, isUpcomingStory = false } = props;
  const story = useAppSelector((isUpcomingStory ? selectUpcomingStoryById : selectStoryById)(storyId));
  const isLoggedIn = useAppSelector(selectLoggedState);
  const { shouldHideChapterQuizzes } = useHideChapterQuizzesExperiment();
  const {
    requestStatus,
    error: fetchError,
    isMissing: isGone,
    refetch: refetchStory,
  } = useFetchStory({
    initialStory: story,
    storyId: isUpcomingStory ? undefined : storyId,
    onRequestFail: props.onFetchStoryRequestFailure,
  });
  // The page of a story that is stored still has something to show.
  const isMissing = isGone && story.id === EMPTY_STORY.id;
  useFailureToast(fetchError && !isMissing && story.chapters.length === 0);

  const conditions = { story, isLoggedIn, shouldHideChapterQuizzes, initialSlideIndex };
  const { run, position } = useStoryRun({ scene: sceneProp, ...conditions });
  const { currentScene, previousScene, currentChapter, chapters } = position;
  const { scene } = currentScene;
  const nextChapter = findNextChapter(chapters, currentChapter);
  const isCurrentChapterTheLastOne = !nextChapter;

  const { controller, ...sceneFlow } = useSceneFlow({ story, ...position });
  const { shouldRateStoryRef, ...closing } = useSceneClosing({
    controller,
    story,
    onPageClose: props.onPageClose,
    returnToFirstScene: run.goBackToStoryInfo,
  });

  const openStory = useEffectEvent(() => {
    if (requestStatus !== 'success' || story.chapters.length === 0) return;
    run.openStory(chapterId);
    if (!chapterId) prefetchHero(story.main_character);
  });
  useEffect(() => openStory(), [requestStatus]);

  const bossBattleQuizzes = useBossBattleQuizzes({ storyId, scene, goBack: closing.goBack });
  useContentView({ story, requestStatus });
  useReportBattleStart({ story, scene });
  useReportQuizStart({ story, chapter: currentChapter, scene, previousScene });
  useHideChapterQuizzesEffects({ ...conditions, currentScene, currentChapter, isCurrentChapterTheLastOne });

  const value: StoryContextValue = {
    ...sceneFlow,
    ...whileWanted({ ...run.moves, ...closing }, () => run.getPosition().currentScene === currentScene),
    story,
    chapters,
    currentChapter,
    isCurrentChapterTheLastOne,
    nextChapter,
    fetchError,
    isMissing,
    refetchStory,
    requestStatus,
    currentScene,
    shouldRateStoryRef,
    bossBattleQuizzes,
    isFromOnboarding: props.isFromOnboarding ?? false,
  };
  return (
    <SceneAudioContext value={controller}>
      <StoryContext value={value}>{children}</StoryContext>
    </SceneAudioContext>
  );
}
