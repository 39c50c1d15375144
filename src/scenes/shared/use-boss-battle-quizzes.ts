import type { Quiz } from '@corvane/contract/quiz';
import { useEffect, useRef, useState } from 'react';

import { getBossBattleQuizzes } from '@/api/story-calls';
import { EMPTY_STORY } from '@/store/stories/story-selectors';

import type { StoryScene } from './story-scene';

/** The questions of a story's boss battle. Every way into its introduction asks for them again. */
export function useBossBattleQuizzes({ storyId, scene }: { storyId: number; scene: StoryScene }) {
  const [bossBattleQuizzes, setQuizzes] = useState<Quiz[]>([]);
  const requestNumber = useRef(0);

  const isStarting = scene === 'boss-battle-intro' && storyId !== EMPTY_STORY.id;
  useEffect(() => {
    if (!isStarting) return;
    const number = ++requestNumber.current;
    getBossBattleQuizzes({ storyId }).then(
      ({ quizzes }) => number === requestNumber.current && setQuizzes(quizzes),
      () => {}, // the battle keeps the questions that it has
    );
  }, [isStarting, storyId]);

  return bossBattleQuizzes;
}
