import type { IllustrationSlide, IllustrationVideoSlide, Slide } from '@corvane/contract/slide';

/** The kinds that tell several contents one after the other. */
export type ContentSlide = IllustrationSlide | IllustrationVideoSlide;

export const hasContents = (slide?: Slide): slide is ContentSlide =>
  slide?.type === 'illustration' || slide?.type === 'illustration-video';

/** One for each content, and one for a slide of any other kind, known or not. */
export const countSteps = (slides: Slide[]) =>
  slides.reduce((count, slide) => count + (hasContents(slide) ? slide.data.contents.length : 1), 0);

/** A chapter may be opened at a slide that it lacks. */
export const clampSlideIndex = (index: number, slides: Slide[] = []) => Math.max(0, Math.min(index, slides.length - 1));
