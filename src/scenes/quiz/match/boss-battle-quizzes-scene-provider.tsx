/*
 * Creates one match when the scene mounts and keeps React in step with it: the quizzes and battle
 * data go in through `setContent`, and the match's state comes back through a subscription. The
 * state is then published with the timer controls, the story data and the exit in one wide
 * context, while the answer callback and the question count also go into a narrow one. Unmounting
 * closes the match, which cancels its pending timers.
 */
import type { RiveHandle } from '@corvane/platform/rive-types';
import { type ReactNode, useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';

import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { useLatest } from '@/ui/use-latest';

import { getQuizComponent } from '../get-quiz-component';
import {
  BossBattleQuizzesSceneContext,
  MatchAnswersContext,
  type SceneFlowProps,
  type ScoreboardHandle,
} from './boss-battle-quizzes-scene-context';
import { createMatch } from './match-engine';
import { getMaxPossibleScore } from './match-scoring';
import { useExitBattle } from './use-exit-battle';
import { useMatchInstructions } from './use-match-instructions';
import { useMatchReactions } from './use-match-reactions';

/** Runs the timed match of a story's boss battle or a multiplayer battle. It draws nothing. */
export function BossBattleQuizzesSceneProvider({ children, ...props }: SceneFlowProps & { children: ReactNode }) {
  const { navigation, storyData, bossBattleData, multiplayerData, pathData } = props;
  const { bossBattleQuizzes, updateBossBattleResults } = bossBattleData;
  const { isFromBattleScene = false, battleData } = multiplayerData ?? {};

  const progressBarRef = useRef<ScoreboardHandle>(null);
  const correctRiveRef = useRef<RiveHandle>(null);
  const wrongRiveRef = useRef<RiveHandle>(null);
  const reactions = useMatchReactions(props, { progressBarRef, correctRiveRef, wrongRiveRef });
  // The initializer's result is kept across renders, so the match goes on calling the reactions it
  // got when it was created.
  const [match] = useState(() => createMatch(reactions));
  const state = useSyncExternalStore(match.subscribe, match.getState);

  const numberOfContents = bossBattleQuizzes.length;
  const maxPossibleScore = getMaxPossibleScore(numberOfContents);
  const componentsArray = useMemo(
    () => bossBattleQuizzes.map((quiz) => getQuizComponent(quiz, 'bossBattle')),
    [bossBattleQuizzes],
  );

  const latestData = useLatest(bossBattleData);
  // Declared before the effect that records `maxPossibleScore`: effects run in their order, and a
  // reset after that one could wipe the maximum.
  useEffect(() => {
    // The record may still hold the points of a match that was left.
    latestData.current.resetBossBattleResults?.();
    return () => {
      match.close();
      void SoundsAndSoundtracks.getInstance().stopStorySoundtrack();
    };
  }, [match, latestData]);
  useEffect(
    () => match.setContent({ questions: bossBattleQuizzes, battleData, isMultiplayer: isFromBattleScene }),
    [match, bossBattleQuizzes, battleData, isFromBattleScene],
  );
  useEffect(() => {
    if (numberOfContents) latestData.current.updateBossBattleResults({ maxPossibleScore });
  }, [numberOfContents, maxPossibleScore, latestData]);
  const instructions = useMatchInstructions(match, numberOfContents);
  const exitBattle = useExitBattle(match, { ...props, numberOfContents });

  const { onUserAnswer } = match;
  // The match hands out the same `onUserAnswer` throughout, so this object changes only with the
  // question count, and a component that reads just this context needn't render again at each
  // tick.
  const answers = useMemo(() => ({ numberOfContents, onUserAnswer }), [numberOfContents, onUserAnswer]);
  // Later entries win: `pathData` may override `isFromPath`, while `isFromBattleScene` comes after
  // `multiplayerData` so that a missing flag reads as false.
  const value = {
    ...state,
    ...instructions,
    ...answers,
    ...navigation,
    ...storyData,
    isFromPath: false,
    ...pathData,
    ...multiplayerData,
    isFromBattleScene,
    componentsArray,
    maxPossibleScore,
    progressBarRef,
    correctRiveRef,
    wrongRiveRef,
    startTimer: match.startTimer,
    stopTimer: match.stopTimer,
    resetTimer: match.resetTimer,
    forceQuizCompletion: match.forceQuizCompletion,
    exitBattle,
    updateBossBattleResults,
    bossBattleQuizzes,
  };
  return (
    <MatchAnswersContext value={answers}>
      <BossBattleQuizzesSceneContext value={value}>{children}</BossBattleQuizzesSceneContext>
    </MatchAnswersContext>
  );
}
