import { createAction, createReducer } from '@reduxjs/toolkit';

import { postLogoutAction } from './profile/profile-actions';

/** By topic id, such as "ancient-rome". */
export type BattleState = {
  /** Topics whose card still has to play its win animation. */
  topicsPendingAnimation: Record<string, true>;
  /** The win count from which that animation starts. */
  topicsPreviousWinsCount: Record<string, number>;
};

export const initialBattleState: BattleState = { topicsPendingAnimation: {}, topicsPreviousWinsCount: {} };

export const markTopicForAnimation = createAction<{ topicId: string; previousWinsCount?: number }>(
  'battle/markTopicForAnimation',
);
export const clearTopicAnimation = createAction<{ topicId: string }>('battle/clearTopicAnimation');
export const clearAllTopicAnimations = createAction('battle/clearAllTopicAnimations');

export const battleReducer = createReducer(initialBattleState, (builder) => {
  builder
    // After two wins in a row the animation starts from the count before the first.
    .addCase(markTopicForAnimation, (state, { payload: { topicId, previousWinsCount } }) => {
      state.topicsPendingAnimation[topicId] = true;
      if (previousWinsCount !== undefined) state.topicsPreviousWinsCount[topicId] ??= previousWinsCount;
    })
    .addCase(clearTopicAnimation, (state, { payload: { topicId } }) => {
      delete state.topicsPendingAnimation[topicId];
      delete state.topicsPreviousWinsCount[topicId];
    })
    .addCase(clearAllTopicAnimations, () => initialBattleState)
    .addCase(postLogoutAction, () => initialBattleState);
});

export const selectTopicsPendingAnimation = ({ battle }: { battle: BattleState }) => battle.topicsPendingAnimation;
export const selectTopicPendingAnimation = (topicId: string) => (state: { battle: BattleState }) =>
  selectTopicsPendingAnimation(state)[topicId] ?? false;

export const selectTopicsPreviousWinsCount = ({ battle }: { battle: BattleState }) => battle.topicsPreviousWinsCount;
export const selectTopicPreviousWinsCount = (topicId: string) => (state: { battle: BattleState }) =>
  selectTopicsPreviousWinsCount(state)[topicId] ?? 0;
