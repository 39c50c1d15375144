import type { RiveHandle } from '@corvane/platform/rive-types';
import { type RefObject, useState } from 'react';

import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { AppVibrations } from '@/foundation/device/app-vibrations';
import { useLatest } from '@/ui/use-latest';

import { describeChapter } from '@/scenes/shared/describe-chapter';
import type { SceneFlowProps, ScoreboardHandle } from './boss-battle-quizzes-scene-context';
import type { MatchReactions } from './match-engine';
import { SECONDS_PER_QUESTION } from './match-state';

type Players = {
  progressBarRef: RefObject<ScoreboardHandle | null>;
  correctRiveRef: RefObject<RiveHandle | null>;
  wrongRiveRef: RefObject<RiveHandle | null>;
};

/** What the app makes of the events of a match: sounds, vibrations, animations, results and analytics. */
export function useMatchReactions(props: SceneFlowProps, players: Players): MatchReactions {
  const latest = useLatest(props);
  const [reactions] = useState<MatchReactions>(() => ({
    onUserAnswered({ quiz, answer, isCorrect, readableCorrectAnswer }, { points, streak, secondsLeft }) {
      const { bossBattleData, storyData, multiplayerData } = latest.current;
      const isMultiplayer = Boolean(multiplayerData?.isFromBattleScene);
      bossBattleData.updateBossBattleResults({
        ...(isCorrect && {
          playerScore: points.total,
          correctAnswerPoints: points.correct,
          speedPoints: points.speed,
          streakPoints: points.streak,
        }),
        quiz: { ...quiz, isCorrect, userAnswer: answer, readableCorrectAnswer: readableCorrectAnswer || answer },
      });
      const { story } = storyData;
      Analytics.logEvent(
        isMultiplayer ? Events.battle.matchAnswerQuestion : Events.story.bossBattleQuiz,
        {
          ...(isMultiplayer ? { topic: multiplayerData?.selectedTopic } : describeChapter({ story })),
          quizText: quiz.title,
          questionType: quiz.type,
          isCorrect,
          userAnswer: answer,
          responseTime: SECONDS_PER_QUESTION - secondsLeft,
          streakBonus: points.streak,
          speedBonus: points.speed,
          streak,
          earnedScore: points.total,
        },
        ['amplitude'],
      );
    },

    onVerdictShown(isCorrect, isFirstOfItsKind) {
      const player = (isCorrect ? players.correctRiveRef : players.wrongRiveRef).current;
      if (isCorrect) AppVibrations.triggerNotificationSuccessVibration();
      player?.reset();
      // The scene plays it by itself when it first shows it.
      if (!isFirstOfItsKind) player?.play();
    },

    onUserFlash(isCorrect, question) {
      const scoreboard = players.progressBarRef.current;
      if (isCorrect) scoreboard?.startProgressSuccessAnimation();
      else scoreboard?.startProgressErrorAnimation({ quizId: question.id });
    },

    onOpponentAnswered({ isCorrect, points, streak, scoreBefore }) {
      const { bossBattleData, multiplayerData } = latest.current;
      bossBattleData.updateBossBattleResults({
        opponentScore: points.total,
        opponentCorrectAnswerPoints: points.correct,
        opponentSpeedPoints: points.speed,
        opponentStreakPoints: points.streak,
      });
      const sounds = SoundsAndSoundtracks.getInstance();
      void (isCorrect ? sounds.playOpponentQuizCorrectSound() : sounds.playQuizWrongSound());
      if (multiplayerData?.isFromBattleScene) {
        Analytics.logEvent(
          Events.battle.matchBotAnswerQuestion,
          {
            streak,
            streakBonus: points.streak,
            speedBonus: points.speed,
            earnedScore: isCorrect ? points.total : scoreBefore,
          },
          ['amplitude'],
        );
      }
      players.progressBarRef.current?.startOpponentProgressAnimation(isCorrect);
    },

    onTimeOut(question) {
      void SoundsAndSoundtracks.getInstance().playQuizTimeUpSound();
      players.progressBarRef.current?.startProgressErrorAnimation({ quizId: question.id });
    },
  }));
  return reactions;
}
