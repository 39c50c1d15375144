import type { ComponentType } from 'react';

import { ScenePage } from '@/scenes/scene-page';
import { type DemoStoryScene, useDemoStoryContext } from './demo-story-context';
import { type DemoStoryPageProps, DemoStoryProvider } from './demo-story-provider';
import { LessonScene } from './ending/lesson-scene';
import { SlideFinishScene } from './ending/slide-finish-scene';
import { SlidesSceneWrapper } from './slides/slides-scene-wrapper';

/** A taste of the app: one chapter of a story, and what it teaches. It fills the place that its owner gives it. */
export const DemoStoryPageWrapper = (props: DemoStoryPageProps) => (
  <DemoStoryProvider {...props}>
    <DemoStoryPage />
  </DemoStoryProvider>
);

const SCENES: Record<DemoStoryScene, ComponentType> = {
  slides: SlidesSceneWrapper,
  'slides-finish': SlideFinishScene,
  lesson: LessonScene,
};

function DemoStoryPage() {
  const { currentScene, soundSettingsHudRef } = useDemoStoryContext();
  const Scene = SCENES[currentScene.scene];
  return (
    <ScenePage {...{ currentScene, soundSettingsHudRef }}>
      <Scene />
    </ScenePage>
  );
}
