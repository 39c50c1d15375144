import type { Slide } from '@corvane/contract/slide';
import { type ReactNode, useEffect, useState } from 'react';

import { useSceneAudio, useScenePlaybackLocation } from '@/audio/scene/scene-audio-context';

import type { SlidesSceneProps } from '@/scenes/shared/scene-props';
import { EMPTY_SLIDES_SCENE, SlidesSceneContext } from './slides-scene-context';
import { useSlideMoves } from './use-slide-moves';
import { useSlidePrefetch } from './use-slide-prefetch';

const NO_SLIDES: Slide[] = [];

/** Leads the reader through one chapter's slides, content by content. */
export function SlidesSceneProvider({ children, ...props }: SlidesSceneProps & { children: ReactNode }) {
  const { story, currentChapter } = props.storyData;
  const moves = useSlideMoves(props);
  const slideAnimations = useSlidePrefetch(currentChapter.slides ?? NO_SLIDES, moves.currentSlideIndex);
  const isCurrentSlideVideo = moves.currentSlide?.type === 'video';
  const videoState = useVideoState(isCurrentSlideVideo);

  const audio = useSceneAudio();
  const { currentSlideIndex } = moves;
  useEffect(() => {
    audio.onContentChanged({ hasOwnAudio: isCurrentSlideVideo });
  }, [audio, currentSlideIndex, isCurrentSlideVideo]);

  useScenePlaybackLocation((location) => {
    if (location === 'background') moves.slideHandleRef.current?.stopAutoAdvance();
  });

  const value = {
    ...EMPTY_SLIDES_SCENE,
    ...moves,
    ...videoState,
    story,
    currentChapter,
    slideAnimations,
    isCurrentSlideVideo,
    isFromPath: props.pathData.isFromPath,
    showSoundSettings: props.soundControls.showSoundSettings,
    closePage: props.navigation.closePage,
  };
  return <SlidesSceneContext value={value}>{children}</SlidesSceneContext>;
}

/** Shared by a video and the bar above it, and forgotten at the next slide that is none. */
function useVideoState(isVideo: boolean) {
  const [wasVideo, setWasVideo] = useState(isVideo);
  const [isVideoPaused, setIsVideoPaused] = useState(false);
  const [isVideoMuted, setIsVideoMuted] = useState(false);
  if (wasVideo !== isVideo) {
    setWasVideo(isVideo);
    setIsVideoPaused(false);
    setIsVideoMuted(false);
  }
  return { isVideoPaused, setIsVideoPaused, isVideoMuted, toggleVideoMute: () => setIsVideoMuted((muted) => !muted) };
}
