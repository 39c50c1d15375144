import type { Story } from '@corvane/contract/story';
import type BottomSheet from '@gorhom/bottom-sheet';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { showFailureToast } from '@/foundation/show-failure-toast';
import { markTopicForAnimation } from '@/store/battle-slice';
import { finishMultiplayerBattle } from '@/store/finish-multiplayer-battle';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateMultiplayerTopicWins } from '@/store/profile/profile-map-thunks';
import { selectLoggedState } from '@/store/profile/profile-selectors';
import { isCinematicOverhaul } from '@/store/stories/story-progress';
import { finishBossBattle } from '@/store/stories/story-thunks';
import { useClosePage } from '@/ui/use-close-page';

import type { MultiplayerData } from '../../quiz/match/boss-battle-quizzes-scene-context';
import { describeChapter } from '@/scenes/shared/describe-chapter';
import { FROM_HOME, type SceneNavigation, type ScenePathData } from '@/scenes/shared/flow-props';
import type { BossBattleData, SceneChange } from '@/scenes/shared/scene-props';
import { isBattleWon } from '../battle-sides';
import { getBossBattleMilestoneMessage, getRandomBossBattleResultTitle } from '../topics/battle-result-texts';
import { useTopicWins } from '../topics/use-topic-wins';

export type BossBattleResultsSceneProps = {
  navigation: Pick<SceneNavigation, 'closePage'> & { goBackToPreviousPage: () => void };
  storyData: { story: Story };
  bossBattleData: Pick<BossBattleData, 'bossBattleQuizzes' | 'bossBattleResults' | 'resetBossBattleResults'>;
  multiplayerData?: MultiplayerData;
  pathData?: ScenePathData;
  completionCallbacks: { markStoryReadyForRating: () => void };
  changeScene: (change: SceneChange) => void;
  pauseStorySoundtrack: () => void;
};

export const RESULT_FADE_IN_MS = 1000;

/** Reports the result of a battle, once, and leads on from it. */
export function useBossBattleResultsScene({
  navigation,
  storyData: { story },
  bossBattleData: { bossBattleResults, resetBossBattleResults },
  multiplayerData = {},
  pathData = FROM_HOME,
  completionCallbacks,
  changeScene,
  pauseStorySoundtrack,
}: BossBattleResultsSceneProps) {
  const { isFromBattleScene = false, selectedTopic } = multiplayerData;
  const { playerScore, opponentScore, quizzes } = bossBattleResults;
  const isBossBattleWon = isBattleWon(bossBattleResults);
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(selectLoggedState);
  const { getTopicWins, incrementTopicWins } = useTopicWins();
  const wonTopic = isFromBattleScene && isBossBattleWon ? selectedTopic : undefined;

  const [battleResultTitle] = useState(() =>
    getRandomBossBattleResultTitle(isBossBattleWon, playerScore, opponentScore),
  );
  const [milestoneMessage] = useState(
    () => wonTopic && getBossBattleMilestoneMessage(incrementTopicWins(wonTopic), wonTopic),
  );

  const report = useEffectEvent(() => {
    const outcome = {
      status: isBossBattleWon ? 'won' : 'lost',
      playerScore,
      opponentScore,
      totalCorrectAnswers: quizzes.filter(({ isCorrect }) => isCorrect).length,
    };
    let hasFailed = false;
    const onRequestFail = () => {
      // Without an account the server may always refuse.
      if (!isLoggedIn || hasFailed) return;
      hasFailed = true;
      showFailureToast();
    };
    if (isFromBattleScene) {
      const winStored = wonTopic && countWin(wonTopic, onRequestFail);
      void dispatch(finishMultiplayerBattle({ hasWon: isBossBattleWon, winStored, onRequestFail }));
      Analytics.logEvent(Events.battle.matchFinished, { topic: selectedTopic, ...outcome }, ['amplitude']);
      return;
    }
    Analytics.logEvent(
      Events.story.bossBattleResults,
      {
        ...describeChapter({ story, pathData }),
        ...outcome,
        ...(isCinematicOverhaul(story) && { type: 'cinematic-overhaul' }),
      },
      ['amplitude'],
    );
    if (!isBossBattleWon) return;
    completionCallbacks.markStoryReadyForRating();
    void dispatch(finishBossBattle({ storyId: story.id, hasWon: true, pathId: pathData.path?.id, onRequestFail }));
  });
  const playResultSound = useEffectEvent(() => {
    const sounds = SoundsAndSoundtracks.getInstance();
    void (isBossBattleWon ? sounds.playBossBattleVictorySound() : sounds.playBossBattleDefeatSound());
  });
  useEffect(() => {
    report();
    const timer = setTimeout(() => playResultSound(), RESULT_FADE_IN_MS);
    return () => clearTimeout(timer);
  }, []);

  function countWin(topicId: NonNullable<typeof selectedTopic>, onFailure: () => void) {
    const winStored = dispatch(updateMultiplayerTopicWins({ topicId, onFailure }));
    multiplayerData.triggerBattleSceneRefresh?.();
    dispatch(markTopicForAnimation({ topicId, previousWinsCount: getTopicWins(topicId) }));
    return winStored;
  }

  const bottomSheetRef = useRef<BottomSheet>(null);
  const [shouldRenderQuizReviewSheet, setShouldRenderQuizReviewSheet] = useState(false);
  const { leaveOnce } = useClosePage();

  return {
    isBossBattleWon,
    battleResultTitle,
    milestoneMessage,
    bottomSheetRef,
    shouldRenderQuizReviewSheet,

    onSeeQuizReviewPress() {
      setShouldRenderQuizReviewSheet(true); // it opens as it appears
      bottomSheetRef.current?.expand();
    },

    onMoveToNexSceneOverride: () =>
      leaveOnce(() => {
        pauseStorySoundtrack();
        if (isFromBattleScene) {
          multiplayerData.goBackToSearchOpponent?.();
          navigation.closePage();
        } else if (story.main_character) changeScene({ scene: 'unlock-character' });
        else navigation.closePage();
      }),

    onClosePageOverride: () =>
      leaveOnce(() => {
        multiplayerData.resetBattleSceneToTopics?.();
        if (pathData.isFromPath) navigation.goBackToPreviousPage();
        else navigation.closePage();
      }),

    onRetryBattlePress: () =>
      leaveOnce(() => {
        changeScene({ scene: 'boss-battle-intro' });
        resetBossBattleResults();
      }),
  };
}
