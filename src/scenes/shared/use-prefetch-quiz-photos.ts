import type { Chapter } from '@corvane/contract/story';
import { useCallback } from 'react';

import { prefetchImages } from '@/foundation/image-functions';

/** Lets a scene fetch the pictures of the quizzes that follow it. */
export function usePrefetchQuizPhotos({ currentChapter }: { currentChapter?: Chapter }) {
  const prefetchQuizPhotos = useCallback(
    () => prefetchImages({ images: listAnswerPhotos(currentChapter) }),
    [currentChapter],
  );
  return { prefetchQuizPhotos };
}

function listAnswerPhotos({ quizzes = [] }: Partial<Chapter> = {}) {
  const photos = quizzes.flatMap((quiz) =>
    quiz.type === 'character-picker' || quiz.type === 'multiple-choice'
      ? quiz.data.answers.flatMap(({ image_url }) => image_url || [])
      : [],
  );
  return [...new Set(photos)];
}
