import type { Slide } from '@corvane/contract/slide';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SlidesSceneProps } from '@/scenes/shared/scene-props';
import { SlideFrame } from './slide-frame';
import { useSlidesSceneContext } from './slides-scene-context';
import { SlidesSceneProgressBar } from './slides-scene-progress-bar';
import { SlidesSceneProvider } from './slides-scene-provider';
import { useLightStatusBar } from './use-light-status-bar';
import { useSlideVisits } from './use-slide-visits';

/** The scene "slides" of a story or a path's node. */
export const SlidesSceneWrapper = (props: SlidesSceneProps) => (
  // Another chapter starts afresh.
  <SlidesSceneProvider key={props.storyData.currentChapter.id} {...props}>
    <SlidesScene>
      <SlidesSceneProgressBar />
    </SlidesScene>
  </SlidesSceneProvider>
);

/** The slide on screen, within any provider of `SlidesSceneContext`, beneath the bar that its child is. */
export function SlidesScene({ children }: { children: ReactNode }) {
  const scene = useSlidesSceneContext();
  const visits = useSlideVisits(scene);
  useLightStatusBar(DARK_AT_TOP.includes(scene.currentSlide?.type));
  return (
    <View style={styles.scene}>
      {children}
      {visits.map(({ number, context }) => (
        <SlideFrame key={number} context={context} isLeaving={context !== scene} />
      ))}
    </View>
  );
}

const DARK_AT_TOP: (Slide['type'] | undefined)[] = ['video', 'illustration-video', 'illustration'];

const styles = StyleSheet.create({ scene: { flex: 1, overflow: 'hidden' } });
