import { updateMultiplayerData, updateOnboardingTooltips } from '@/api/user-calls';
import { ONBOARDING_TOOLTIPS_MAPPER, ONBOARDING_TOOLTIPS_VALUE_MAPPER } from '@/foundation/onboarding-tooltips';

import type { AppDispatch, AppThunk } from '../app-thunk';
import { createQueue } from './create-queue';
import { updateMultiplayerDataAction, updateOnboardingTooltipAction } from './profile-actions';
import type { MultiplayerData, TooltipValues } from './profile-normalisers';
import { selectCurrentUserId } from './profile-selectors';

const inTooltipQueue = createQueue();
const inWinsQueue = createQueue();

async function sendTooltips(dispatch: AppDispatch, userId: number, onboardingTooltips: TooltipValues) {
  await updateOnboardingTooltips(userId, onboardingTooltips);
  dispatch(updateOnboardingTooltipAction({ onboardingTooltips }));
}

/** `key` is the snake-case name of one tooltip or flag. */
export const updateOnboardingTooltip =
  ({ key, value }: { key: string; value: unknown }): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    inTooltipQueue(async () => {
      const userId = selectCurrentUserId(getState());
      if (!userId) return;
      const current = getState().profile.showOnboardingTooltips;
      const tooltips = Object.fromEntries(
        Object.entries(ONBOARDING_TOOLTIPS_MAPPER).map(([rowKey, name]) => [
          name,
          rowKey === key ? value : current[name],
        ]),
      );
      await sendTooltips(dispatch, userId, tooltips).catch(() => undefined);
    });

type Callbacks = { onSuccess?: () => void; onFailure?: () => void; onFinally?: () => void };

const resetTooltips =
  (alreadyShown: TooltipValues, { userId, ...callbacks }: Callbacks & { userId?: number }): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    inTooltipQueue(async () => {
      const id = userId ?? selectCurrentUserId(getState());
      if (!id) return;
      try {
        await sendTooltips(dispatch, id, { ...ONBOARDING_TOOLTIPS_VALUE_MAPPER, ...alreadyShown });
        callbacks.onSuccess?.();
      } catch {
        callbacks.onFailure?.();
      }
      callbacks.onFinally?.();
    });

export const setProgressiveOnboardingTooltips = (options: Callbacks & { userId?: number } = {}) =>
  resetTooltips({ ideaActionBarTooltip: false, streakCalendarTooltip: false }, options);

export const setOnboardingTooltips = ({ onSuccess, onFailure }: Omit<Callbacks, 'onFinally'> = {}) =>
  resetTooltips({ firstReadingGoalReachedTooltip: false, sourceAuthorTooltipJtbd: false }, { onSuccess, onFailure });

/** `topicId` is written with hyphens, as in "ancient-rome". */
export const updateMultiplayerTopicWins =
  ({ topicId, wins }: { topicId: string; wins: number }): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    inWinsQueue(async () => {
      const userId = selectCurrentUserId(getState());
      if (!userId) return;
      const multiplayerData: Partial<MultiplayerData> = {
        ...getState().profile.multiplayerData,
        [topicId.replaceAll('-', '_')]: wins,
      };
      try {
        await updateMultiplayerData(userId, multiplayerData);
        dispatch(updateMultiplayerDataAction({ multiplayerData }));
      } catch {
        // The old count stays.
      }
    });
