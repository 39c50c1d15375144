import type { IllustrationSlide } from '@corvane/contract/slide';
import type { RiveFile } from '@corvane/platform/rive';
import type { RiveEvent, RiveHandle } from '@corvane/platform/rive-types';
import { type Ref, useEffect, useState } from 'react';

import { RiveWrapper } from '@/ui/rive/rive-wrapper';

import { useSlidesSceneContext } from '../slides-scene-context';
import { IMAGE_SLIDE_ILLUSTRATION_TOP_POSITION } from './illustration-layout';

type SlideAnimationProps = {
  slide: IllustrationSlide;
  riveRef: Ref<RiveHandle | null>;
  onRiveEvent: (event: RiveEvent) => void;
};

/** The slide's animation, or its picture where there is none to play. Until it is there, its colour. */
export function SlideAnimation({ slide, ...riveProps }: SlideAnimationProps) {
  const { file, isLoading } = useAnimationFile(slide.animation_url);
  return (
    <RiveWrapper
      {...riveProps}
      riveFile={file}
      imageUrl={isLoading ? undefined : slide.image_url}
      backgroundColorHex={slide.image_color}
      containerStyle={{ marginTop: IMAGE_SLIDE_ILLUSTRATION_TOP_POSITION }}
    />
  );
}

function useAnimationFile(address?: string) {
  const { slideAnimations } = useSlidesSceneContext();
  const [animation, setAnimation] = useState<{ file?: RiveFile; isLoading: boolean }>({ isLoading: Boolean(address) });
  useEffect(() => {
    if (!address) return undefined;
    let isWanted = true;
    slideAnimations.load(address).then(
      (file) => isWanted && setAnimation({ file, isLoading: false }),
      () => isWanted && setAnimation({ isLoading: false }),
    );
    return () => {
      isWanted = false;
    };
  }, [address, slideAnimations]);
  return animation;
}
