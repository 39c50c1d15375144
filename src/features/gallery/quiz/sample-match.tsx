import type { BattleData } from '@corvane/contract/battle';

import { EMPTY_CHAPTER } from '@/foundation/placeholder-content';
import { BossBattleQuizzesSceneWrapper } from '@/scenes/battle/boss-battle-quizzes-scene';
import { EMPTY_STORY } from '@/store/stories/story-selectors';

import { SAMPLE_QUIZZES } from './sample-quizzes';

const BATTLE: BattleData = {
  opponent: {
    username: 'Rival',
    difficulty: { correct_answer_chance: 0.7, response_time_seconds_min: 4, response_time_seconds_max: 8 },
  },
  quizzes: SAMPLE_QUIZZES,
};

/** A match of ten questions. It counts nowhere. */
export const SampleMatch = ({ onClose }: { onClose: () => void }) => (
  <BossBattleQuizzesSceneWrapper
    navigation={{ moveToNextScene: onClose, closePage: onClose }}
    storyData={{ story: EMPTY_STORY, currentChapter: EMPTY_CHAPTER }}
    bossBattleData={{ bossBattleQuizzes: SAMPLE_QUIZZES, updateBossBattleResults: () => {} }}
    // Only a multiplayer match can be left without a report to the server.
    multiplayerData={{ isFromBattleScene: true, battleData: BATTLE }}
  />
);
