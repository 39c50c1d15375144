import type { Chapter, Slide, Story } from '@corvane/contract/story';
import { createContext, type RefObject, use } from 'react';

import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';
import { EMPTY_CHAPTER } from '@/foundation/placeholder-content';
import { EMPTY_STORY } from '@/store/stories/story-selectors';

import { SlideAnimations } from './slide-animations';

/** What a slide lets the scene around it do. Slides that wait for the reader in any case offer none. */
export type SlideHandle = {
  /** Told before the next content shows. */
  openNextSheet: () => void;
  /** Told before the content before shows again. */
  openPreviousSheet: () => void;
  /** What the slide's animation has reported last. */
  getRiveStateName: () => string | undefined;
  /** The narration of the step has ended. */
  startAutoAdvance: () => void;
  stopAutoAdvance: () => void;
};

/** What happens by itself, in milliseconds. */
export type SlidePace = {
  /** The reader looks at the picture first. */
  voiceDelay: number;
  /** From the end of the voice to the next content. */
  moveDelay: number;
  /** From the end of the last content's voice to its countdown, which the reader can see. */
  countdownDelay: number;
  /** An animation that has an end of its own plays it before its slide is left. */
  playsExit: boolean;
};

export type SlidesSceneContextValue = {
  story: Story;
  currentChapter: Chapter;
  currentSlide?: Slide;
  currentSlideIndex: number;
  /** Of the contents of the slide on screen. */
  currentContentIndex: number;
  /** Counts the contents of all slides. */
  currentProgressIndex: number;
  numberOfContents: number;
  isFromPath: boolean;
  /** Of the slide on screen, which fills it. */
  slideHandleRef: RefObject<SlideHandle | null>;
  /** To the next content, slide or scene. A repeated press is ignored unless the move is forced. */
  globalGoToNext: (force?: boolean) => void;
  globalGoToPrevious: () => void;
  /** Back to the learning path that the chapter was opened from. */
  globalGoToPath: () => void;
  /** This step waits for the reader then, also when its voice ends later. */
  stopCurrentAutoAdvance: () => void;
  /** Told when the reader has chosen one side of a binary choice. */
  onChoiceMade: () => void;
  pace: SlidePace;
  slideAnimations: SlideAnimations;
  /** Speaks the deep dive of the content on screen, in place of the content. */
  playDeepDive: () => void;
  /** Silence until the next step; returning to the app doesn't break it. */
  silenceNarration: () => void;
  isCurrentSlideVideo: boolean;
  isVideoPaused: boolean;
  setIsVideoPaused: (isPaused: boolean) => void;
  isVideoMuted: boolean;
  toggleVideoMute: () => void;
  showSoundSettings: () => void;
  closePage: () => void;
};

export const STORY_PACE: SlidePace = { voiceDelay: 1000, moveDelay: 2000, countdownDelay: 3000, playsExit: false };

export const EMPTY_SLIDES_SCENE: SlidesSceneContextValue = {
  story: EMPTY_STORY,
  currentChapter: EMPTY_CHAPTER,
  currentSlideIndex: 0,
  currentContentIndex: 0,
  currentProgressIndex: 0,
  numberOfContents: 0,
  isFromPath: false,
  slideHandleRef: { current: null },
  globalGoToNext: EMPTY_FUNCTION,
  globalGoToPrevious: EMPTY_FUNCTION,
  globalGoToPath: EMPTY_FUNCTION,
  stopCurrentAutoAdvance: EMPTY_FUNCTION,
  onChoiceMade: EMPTY_FUNCTION,
  pace: STORY_PACE,
  slideAnimations: new SlideAnimations(),
  playDeepDive: EMPTY_FUNCTION,
  silenceNarration: EMPTY_FUNCTION,
  isCurrentSlideVideo: false,
  isVideoPaused: false,
  setIsVideoPaused: EMPTY_FUNCTION,
  isVideoMuted: false,
  toggleVideoMute: EMPTY_FUNCTION,
  showSoundSettings: EMPTY_FUNCTION,
  closePage: EMPTY_FUNCTION,
};

export const SlidesSceneContext = createContext(EMPTY_SLIDES_SCENE);

/** What the slides scene shares with its slides and its progress bar. */
export const useSlidesSceneContext = () => use(SlidesSceneContext);
