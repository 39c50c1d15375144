import { freezeCompletedAction } from './profile-actions';
import { store } from '../store';

type FreezePageProps = {
  type: 'frozen' | 'completed';
  freezesLeft?: number;
  previousStreak?: number;
  daysLost: number;
};

/** There is no page about streak freezes, so asking for it is answered at once. */
const openFreezePage = (_props: FreezePageProps) => Promise.resolve();

/** Decides when to tell the user about days that a streak freeze covers. */
export const FREEZE_CONTROLLER = {
  /** The notice about a frozen streak is given once in a run. */
  shownToday: false,

  async showFreeze(frozen: { freezeOpportunityDays: number; previousStreak: number; resetFreeze: boolean }) {
    if (frozen.resetFreeze) FREEZE_CONTROLLER.shownToday = false;
    if (!frozen.freezeOpportunityDays || FREEZE_CONTROLLER.shownToday) return;
    await openFreezePage({
      type: 'frozen',
      freezesLeft: store.getState().profile.userProgress.totalFreezes,
      previousStreak: frozen.previousStreak,
      daysLost: frozen.freezeOpportunityDays,
    });
    FREEZE_CONTROLLER.shownToday = true;
  },

  /** The freeze has done its work: the streak from before the missed days is back. */
  async showCompleted({ freezeOpportunityDays }: { freezeOpportunityDays: number }) {
    if (!freezeOpportunityDays) return;
    const { totalFreezes = 0, previousStreak } = store.getState().profile.userProgress;
    await openFreezePage({
      type: 'completed',
      freezesLeft: Math.max(0, totalFreezes - freezeOpportunityDays),
      previousStreak,
      daysLost: freezeOpportunityDays,
    });
    store.dispatch(freezeCompletedAction());
  },
};
