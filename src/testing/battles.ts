import type { BattleData } from '@corvane/contract/battle';

import { createQuiz } from './stories';

/** As the server starts it. */
export const MOCK_BATTLE_RESPONSE: BattleData = {
  opponent: {
    username: 'rival',
    difficulty: { correct_answer_chance: 0.7, response_time_seconds_min: 4, response_time_seconds_max: 8 },
  },
  quizzes: [createQuiz(1, 'A?'), createQuiz(2, 'B?'), createQuiz(3, 'C?')],
};
