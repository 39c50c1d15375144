import type { Slide } from '@corvane/contract/slide';
import type { ReactNode } from 'react';

import { useScenePlaybackLocation } from '@/audio/scene/scene-audio-context';

import {
  EMPTY_SLIDES_SCENE,
  SlidesSceneContext,
  type SlidesSceneContextValue,
} from '@/scenes/slides/slides-scene-context';
import { useSlidePrefetch } from '@/scenes/slides/use-slide-prefetch';
import { useDemoStoryContext } from '../demo-story-context';
import { DEMO_PACE, useDemoSlideMoves } from './use-demo-slide-moves';
import { useSlideEvents } from './use-slide-events';

const NO_SLIDES: Slide[] = [];

export function DemoSlidesSceneProvider({ children }: { children: ReactNode }) {
  const { story, currentChapter, closePage, showSoundSettings } = useDemoStoryContext();
  const moves = useDemoSlideMoves();
  const slideAnimations = useSlidePrefetch(currentChapter.slides ?? NO_SLIDES, moves.currentSlideIndex);
  useSlideEvents(moves.currentSlideIndex);
  useScenePlaybackLocation((location) => {
    if (location === 'background') moves.stopCurrentAutoAdvance();
  });

  const value: SlidesSceneContextValue = {
    ...EMPTY_SLIDES_SCENE,
    ...moves,
    story,
    currentChapter,
    slideAnimations,
    pace: DEMO_PACE,
    showSoundSettings,
    closePage,
  };
  return <SlidesSceneContext value={value}>{children}</SlidesSceneContext>;
}
