import { Character } from './character.ts';
import { Quiz } from './quiz.ts';
import { type Static, Type } from './schema.ts';

/** What readers can battle about when no story brings them together. */
export const BattleTopic = {
  AncientRome: 'ancient-rome',
  Britain: 'britain',
  ColonialAmerica: 'colonial-america',
  UnitedStates: 'united-states',
} as const;
export type BattleTopic = (typeof BattleTopic)[keyof typeof BattleTopic];

export const StartBattleBody = Type.Object({
  topic: Type.Union(
    Type.Literal(BattleTopic.AncientRome),
    Type.Literal(BattleTopic.Britain),
    Type.Literal(BattleTopic.ColonialAmerica),
    Type.Literal(BattleTopic.UnitedStates),
  ),
});
export type StartBattleBody = Static<typeof StartBattleBody>;

/** How strongly the app plays the opponent. Without response times it thinks as long as each kind of question takes. */
export const BattleBotDifficulty = Type.Object({
  correct_answer_chance: Type.Optional(Type.Number({ minimum: 0, maximum: 1 })),
  response_time_seconds_min: Type.Number({ minimum: 0 }),
  response_time_seconds_max: Type.Number({ minimum: 0 }),
});
export type BattleBotDifficulty = Static<typeof BattleBotDifficulty>;

export const BattleOpponent = Type.Object({
  username: Type.Optional(Type.String()),
  chosen_character: Type.Optional(Type.Nullable(Character)),
  difficulty: BattleBotDifficulty,
});
export type BattleOpponent = Static<typeof BattleOpponent>;

/** One whole battle: both sides answer the same questions. */
export const BattleData = Type.Object({ opponent: BattleOpponent, quizzes: Type.Array(Quiz) });
export type BattleData = Static<typeof BattleData>;

export const FinishBattleBody = Type.Object({ has_won: Type.Boolean() });
export type FinishBattleBody = Static<typeof FinishBattleBody>;
