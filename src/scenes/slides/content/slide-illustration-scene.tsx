import type { IllustrationSlide } from '@corvane/contract/slide';
import type { RiveHandle } from '@corvane/platform/rive-types';
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { RiveStateName, RiveTrigger } from '@/ui/rive/rive-constants';

import { PROGRESS_BAR_CONTAINER_HEIGHT } from '@/scenes/shared/scene-layout';
import { useSlidesSceneContext } from '../slides-scene-context';
import { ContentSlideLayout } from './content-slide-layout';
import { SlideAnimation } from './slide-animation';
import { useContentSlide } from './use-content-slide';

/** A picture that moves with the texts below it. */
export function SlideIllustrationScene({ slide }: { slide: IllustrationSlide }) {
  const { playsExit } = useSlidesSceneContext().pace;
  const riveRef = useRef<RiveHandle>(null);
  const [riveStateName, setRiveStateName] = useState<string>();

  function step(trigger: string) {
    setRiveStateName(undefined);
    riveRef.current?.triggerInput(trigger);
  }
  const state = useContentSlide(slide, {
    stepForward: () => step(RiveTrigger.TRIGGER_NEXT),
    stepBack: () => step(RiveTrigger.TRIGGER_PREV),
    playExit() {
      // One that is still on its way to the last content, or can't play, has no end to show.
      const canPlay = playsExit && riveStateName === `content_${slide.data.contents.length - 1}`;
      if (canPlay) riveRef.current?.triggerInput(RiveTrigger.TRIGGER_NEXT);
      return canPlay;
    },
    getRiveStateName: () => riveStateName,
  });

  function onRiveEvent({ name }: { name: string }) {
    setRiveStateName(name);
    if (name === RiveStateName.EXIT_ANIMATION) state.sheetRef.current?.collapse();
    if (name === RiveStateName.EXIT_STATE) state.moveOn();
    // An animation that is still beginning misses a step of a quick reader.
    const shownIndex = Number(/^content_(\d+)$/.exec(name)?.[1] ?? state.index);
    if (shownIndex < state.index) riveRef.current?.triggerInput(RiveTrigger.TRIGGER_NEXT);
    if (shownIndex > state.index) riveRef.current?.triggerInput(RiveTrigger.TRIGGER_PREV);
  }

  return (
    <ContentSlideLayout state={state} riveStateName={riveStateName}>
      <SlideAnimation {...{ slide, riveRef, onRiveEvent }} />
      <LinearGradient colors={['rgba(0, 0, 0, 0.75)', 'rgba(0, 0, 0, 0)']} style={styles.topShade} />
    </ContentSlideLayout>
  );
}

const styles = StyleSheet.create({
  // White buttons lie on it, whatever the sky is like.
  topShade: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: 1.5 * PROGRESS_BAR_CONTAINER_HEIGHT,
    pointerEvents: 'none',
  },
});
