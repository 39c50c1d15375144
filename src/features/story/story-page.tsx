import { ScenePage } from '@/scenes/scene-page';

import { useStoryContext } from './story-context';
import type { StoryPageProps } from './story-page-props';
import { StoryProvider } from './story-provider';
import { StorySceneView } from './story-scene-view';

export const StoryPageWrapper = (props: StoryPageProps) => (
  <StoryProvider {...props}>
    <StoryPage />
  </StoryProvider>
);

function StoryPage() {
  const { currentScene, soundSettingsHudRef } = useStoryContext();
  return (
    <ScenePage testID="bv.StoryPage" {...{ currentScene, soundSettingsHudRef }}>
      <StorySceneView />
    </ScenePage>
  );
}
