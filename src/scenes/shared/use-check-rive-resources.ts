import type { Chapter } from '@corvane/contract/story';
import { useEffect, useRef } from 'react';

import { checkResourceUrl } from '@/foundation/image-functions';
import { EMPTY_CHAPTER } from '@/foundation/placeholder-content';

import type { CheckedRiveResources } from './scene-props';

type ResourceOptions = { currentChapter?: Chapter; storyChaptersLength: number };

/** Finds out which animations of a chapter's slides can be reached. */
export function useCheckRiveResources({ currentChapter, storyChaptersLength }: ResourceOptions) {
  const checkedRiveResourcesRef = useRef<CheckedRiveResources>(new Map());
  const checkedChapterId = useRef<number>(undefined);

  useEffect(() => {
    if (!currentChapter || currentChapter.id === EMPTY_CHAPTER.id || storyChaptersLength === 0) return undefined;
    if (currentChapter.id === checkedChapterId.current) return undefined;
    let isWanted = true;
    void checkAnimations(currentChapter).then((resources) => {
      if (!isWanted) return;
      checkedRiveResourcesRef.current = resources;
      checkedChapterId.current = currentChapter.id;
    });
    return () => {
      isWanted = false;
    };
  }, [currentChapter, storyChaptersLength]);

  return { checkedRiveResourcesRef };
}

async function checkAnimations({ slides = [] }: Chapter) {
  const checks = slides.flatMap(({ id, type, animation_url }) =>
    type === 'illustration' && animation_url
      ? [checkResourceUrl(animation_url).then((isThere) => [id, isThere] as const)]
      : [],
  );
  return new Map(await Promise.all(checks));
}
