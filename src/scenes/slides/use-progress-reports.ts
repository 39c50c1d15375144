import { useEffect, useEffectEvent, useRef } from 'react';

import { Analytics, Events } from '@/foundation/reports/analytics';
import { completeChapterSlide } from '@/store/stories/chapter-thunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectLoggedState, selectTotalSessions } from '@/store/profile/profile-selectors';

import { describeChapter } from '@/scenes/shared/describe-chapter';
import type { SlidesSceneProps } from '@/scenes/shared/scene-props';
import { FRAME_MS } from './second-frame';

type ReportOptions = Pick<SlidesSceneProps, 'storyData' | 'pathData'> & { currentSlideIndex: number };

/** Tells the server how far a signed-in reader is: once for each slide that is left. */
export function useProgressReports({ storyData, pathData, currentSlideIndex }: ReportOptions) {
  const { story, currentChapter } = storyData;
  const { isFromPath, path } = pathData;
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(selectLoggedState);
  const isFirstSession = useAppSelector(selectTotalSessions) === 0;
  const pathLastSlideReported = useRef(false);
  const isLastSlide = currentSlideIndex === (currentChapter.slides?.length ?? 0) - 1;

  function report(isLastStep?: boolean) {
    if (!isLoggedIn) return;
    const place = { storyId: story.id, chapterId: currentChapter.id, slideIndex: currentSlideIndex };
    const completeSlide = () =>
      void dispatch(completeChapterSlide({ ...place, pathId: path?.id, isLastSlide: isLastStep }));
    setTimeout(completeSlide, FRAME_MS); // the next slide comes first
  }

  // A reader who came from a path may leave the last slide by going back to it.
  const reportArrival = useEffectEvent(() => {
    if (!isFromPath || !isLastSlide || pathLastSlideReported.current) return;
    pathLastSlideReported.current = true;
    report(false);
  });
  useEffect(() => reportArrival(), [currentSlideIndex]);

  return {
    reportSlideLeft() {
      if (isLoggedIn && isFirstSession) {
        const properties = {
          ...describeChapter(storyData),
          chapterTitle: currentChapter.title,
          slideIndex: currentSlideIndex,
          slideType: currentChapter.slides?.[currentSlideIndex]?.type,
        };
        Analytics.logEvent(Events.story.nextSlide, properties, ['amplitude']);
      }
      report();
    },

    reportLastStep() {
      if (!pathLastSlideReported.current) report(true);
    },
  };
}
