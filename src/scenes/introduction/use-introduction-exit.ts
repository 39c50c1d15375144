import type { Chapter } from '@corvane/contract/story';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

import { Analytics, Events } from '@/foundation/reports/analytics';
import { showFailureToast } from '@/foundation/show-failure-toast';

import type { ChapterIntroductionSceneProps } from '@/scenes/shared/scene-props';
import { useTimers } from '@/ui/use-timers';

const CLOUDS_MS = 1000;
const FAILSAFE_MS = 5000;

type ExitOptions = Pick<ChapterIntroductionSceneProps, 'navigation'> & { currentChapter: Chapter };

/** Several ways lead out of the introduction; the first one counts. */
export function useIntroductionExit({ navigation, currentChapter }: ExitOptions) {
  const { later } = useTimers();
  const hasLeft = useRef(false);
  /** From 0, when the clouds are gone, to 1. */
  const introCloudsSv = useSharedValue(0);
  useEffect(() => introCloudsSv.set(withDelay(500, withTiming(1, { duration: CLOUDS_MS }))), [introCloudsSv]);

  function leave(step: () => void) {
    if (hasLeft.current) return;
    hasLeft.current = true;
    step();
  }
  const goBack = () => leave(navigation.goBack);
  const skip = () => leave(navigation.moveToNextScene);

  function startChapter() {
    introCloudsSv.set(withTiming(0, { duration: CLOUDS_MS }));
    later(skip, CLOUDS_MS);
  }

  const giveUpWaiting = useEffectEvent(() => {
    const { id, title, introduction, slides = [] } = currentChapter;
    if (id >= 0) return;
    const properties = {
      chapterId: id,
      chapterTitle: title,
      textsLength: introduction?.texts.length ?? 0,
      slidesLength: slides.length,
    };
    Analytics.logEvent(Events.story.chapterIntroFailsafe, properties, ['amplitude']);
    showFailureToast();
    goBack();
  });
  useEffect(() => {
    const timer = setTimeout(() => giveUpWaiting(), FAILSAFE_MS);
    return () => clearTimeout(timer);
  }, []);

  return { introCloudsSv, goBack, skip, startChapter };
}
