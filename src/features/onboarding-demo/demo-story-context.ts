import type { Chapter, Story } from '@corvane/contract/story';
import { createContext, type RefObject, use } from 'react';

import type { SoundSettingsHudHandle } from '@/audio/settings/sound-settings-hud';
import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';
import { EMPTY_CHAPTER } from '@/foundation/placeholder-content';
import type { DemoLesson } from '@/store/onboarding/demo-lessons';
import { EMPTY_STORY } from '@/store/stories/story-selectors';

/** In their order. */
export const DEMO_STORY_SCENES = ['slides', 'slides-finish', 'lesson'] as const;
export type DemoStoryScene = (typeof DEMO_STORY_SCENES)[number];

export type DemoStoryContextValue = {
  story: Story;
  currentChapter: Chapter;
  currentScene: { index: number; scene: DemoStoryScene };
  lessonData?: DemoLesson;
  soundSettingsHudRef: RefObject<SoundSettingsHudHandle | null>;
  /** Ends the sound and the page; `true` when the story was skipped. */
  closePage: (skipped?: boolean) => void;
  moveToNextScene: () => void;
  /** For a question above the page. The soundtrack plays on. */
  pauseNarration: () => void;
  resumeNarration: () => void;
  showSoundSettings: () => void;
  prefetchQuizPhotos: () => void;
};

export const DemoStoryContext = createContext<DemoStoryContextValue>({
  story: EMPTY_STORY,
  currentChapter: EMPTY_CHAPTER,
  currentScene: { index: 0, scene: 'slides' },
  soundSettingsHudRef: { current: null },
  closePage: EMPTY_FUNCTION,
  moveToNextScene: EMPTY_FUNCTION,
  pauseNarration: EMPTY_FUNCTION,
  resumeNarration: EMPTY_FUNCTION,
  showSoundSettings: EMPTY_FUNCTION,
  prefetchQuizPhotos: EMPTY_FUNCTION,
});

export const useDemoStoryContext = () => use(DemoStoryContext);
