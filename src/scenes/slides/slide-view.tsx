import type { Slide } from '@corvane/contract/slide';
import { memo } from 'react';

import { SlideBinaryChoiceScene } from './binary-choice/slide-binary-choice-scene';
import { SlideIllustrationScene } from './content/slide-illustration-scene';
import { SlideIllustrationVideoScene } from './content/slide-illustration-video-scene';
import { SlidePollScene } from './poll/slide-poll-scene';
import { SlideRecapScene } from './recap/slide-recap-scene';
import { UnknownSlide } from './unknown-slide';
import { SlideVideoScene } from './video/slide-video-scene';

export const SlideView = memo(function SlideView({ slide }: { slide: Slide }) {
  switch (slide.type) {
    case 'illustration':
      return <SlideIllustrationScene slide={slide} />;
    case 'illustration-video':
      return <SlideIllustrationVideoScene slide={slide} />;
    case 'video':
      return <SlideVideoScene slide={slide} />;
    case 'binary-choice':
      return <SlideBinaryChoiceScene slide={slide} />;
    case 'poll':
      return <SlidePollScene slide={slide} />;
    case 'recap':
      return <SlideRecapScene slide={slide} />;
    default:
      return <UnknownSlide />;
  }
});
