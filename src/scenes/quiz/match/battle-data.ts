import type { Character } from '@corvane/contract/character';
import type { Quiz } from '@corvane/contract/quiz';

export type BattleBotDifficulty = {
  /** From 0 to 1. */
  correct_answer_chance?: number;
  response_time_seconds_min: number;
  response_time_seconds_max: number;
};

/** One multiplayer battle, as the server starts it. */
export type BattleData = {
  opponent: { username: string; chosen_character?: Character | null; difficulty: BattleBotDifficulty };
  quizzes: Quiz[];
};
