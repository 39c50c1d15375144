import type { Slide } from '@corvane/contract/slide';
import { useEffect, useState } from 'react';

import { prefetchImage, prefetchImages } from '@/foundation/image-functions';

import { SlideAnimations } from './slide-animations';

/** Fetches the next slide's picture and animation while the reader is still on this one. */
export function useSlidePrefetch(slides: Slide[], slideIndex: number) {
  const [slideAnimations] = useState(() => new SlideAnimations());

  useEffect(() => {
    const images = slides.flatMap((slide) =>
      slide.type === 'recap' ? slide.data.items.flatMap(({ image_url }) => image_url || []) : [],
    );
    prefetchImages({ images });
  }, [slides]);

  useEffect(() => {
    const nextPicture = slides[slideIndex + 1]?.image_url;
    if (nextPicture) prefetchImage({ imageSource: nextPicture });
    // The slide before may still be fading out.
    const neighbours = slides.slice(Math.max(0, slideIndex - 1), slideIndex + 2);
    slideAnimations.hold(neighbours.flatMap((slide) => (slide.type === 'illustration' && slide.animation_url) || []));
  }, [slides, slideIndex, slideAnimations]);
  useEffect(() => () => slideAnimations.hold([]), [slideAnimations]);

  return slideAnimations;
}
