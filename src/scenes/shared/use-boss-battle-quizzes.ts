import type { Quiz } from '@corvane/contract/quiz';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { getBossBattleQuizzes } from '@/api/story-calls';
import { showFailureToast } from '@/foundation/show-failure-toast';

import { getKnownQuizzes } from '../quiz/playable-quizzes';
import type { StoryScene } from './story-scene';

type BattleQuizzesOptions = {
  storyId: number;
  scene: StoryScene;
  /** Another try gets the same questions. They are asked for anew without this. */
  isAskedOnce?: boolean;
  /** The way out of a battle that has no questions. */
  goBack: () => void;
};

/** The questions of a story's boss battle. They are on their way while it is introduced. */
export function useBossBattleQuizzes({ storyId, scene, isAskedOnce = false, goBack }: BattleQuizzesOptions) {
  const [bossBattleQuizzes, setQuizzes] = useState<Quiz[]>([]);
  const requestNumber = useRef(0);

  const take = useEffectEvent((quizzes: Quiz[]) => {
    const knownQuizzes = getKnownQuizzes(quizzes);
    const isPlaying = bossBattleQuizzes.length > 0 && scene !== 'boss-battle-intro';
    if (knownQuizzes.length > 0) {
      if (!isPlaying) setQuizzes(knownQuizzes);
    } else if (bossBattleQuizzes.length === 0 && WAITING.includes(scene)) {
      showFailureToast();
      goBack();
    }
  });
  const ask = useEffectEvent(() => {
    if (isAskedOnce && bossBattleQuizzes.length > 0) return;
    const number = ++requestNumber.current;
    const answer = (quizzes: Quiz[]) => number === requestNumber.current && take(quizzes);
    getBossBattleQuizzes({ storyId }).then(
      ({ quizzes }) => answer(quizzes),
      () => answer([]),
    );
  });

  const isStarting = scene === 'boss-battle-intro';
  useEffect(() => {
    if (isStarting) ask();
  }, [isStarting, storyId]);
  useEffect(() => () => void requestNumber.current++, []);

  return bossBattleQuizzes;
}

const WAITING: StoryScene[] = ['boss-battle-intro', 'boss-battle'];
