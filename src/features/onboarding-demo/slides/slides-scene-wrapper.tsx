import { SlidesScene } from '@/scenes/slides/slides-scene-wrapper';

import { DemoSlidesSceneProgressBar } from './demo-slides-scene-progress-bar';
import { DemoSlidesSceneProvider } from './demo-slides-scene-provider';

/** A story's slides, at the pace of the demo. */
export const SlidesSceneWrapper = () => (
  <DemoSlidesSceneProvider>
    <SlidesScene>
      <DemoSlidesSceneProgressBar />
    </SlidesScene>
  </DemoSlidesSceneProvider>
);
