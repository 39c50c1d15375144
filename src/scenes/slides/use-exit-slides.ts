import { AppVibrations } from '@/foundation/device/app-vibrations';

import { useExitChapter } from '@/scenes/shared/use-exit-chapter';
import { useSlidesSceneContext } from './slides-scene-context';

/** The two ways out of a chapter. The slides that were read are reported already, so nothing is sent here. */
export function useExitSlides() {
  const context = useSlidesSceneContext();
  const position = { slideIndex: context.currentSlideIndex };
  const { exit, askToExit } = useExitChapter({ ...context, scene: 'slides', position });

  function onClosePress() {
    context.stopCurrentAutoAdvance();
    AppVibrations.triggerMediumVibration();
    askToExit();
  }

  return { closePageOverride: exit, onClosePress };
}
