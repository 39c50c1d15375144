import { VIEW_OBJECT_CONTROLLER, type ViewObject } from './view-object';

const { changeObject } = VIEW_OBJECT_CONTROLLER;

/** A rating and an invite prompt never show in one session. */
const PROMPT_SHOWN = { showedRateModalCurrentSession: true, showedInviteModalCurrentSession: true };

const changePrompt = <Name extends keyof ViewObject['modal']>(
  { modal }: ViewObject,
  name: Name,
  change: Partial<ViewObject['modal'][Name]>,
) => ({ ...modal, [name]: { ...modal[name], ...change } });

export const showRateModalAction = ({ showedInAppReview }: { showedInAppReview: boolean }) =>
  changeObject((view) => ({
    ...view,
    ...PROMPT_SHOWN,
    modal: changePrompt(view, 'rate', { showedInAppReview, lastSessionShowed: view.totalSessions }),
  }));

export const showInviteModalAction = () =>
  changeObject((view) => ({
    ...view,
    ...PROMPT_SHOWN,
    modal: changePrompt(view, 'invite', { showInNextSession: false, lastSessionShowed: view.totalSessions }),
  }));

export const updateRateOpenedStoreAction = () =>
  changeObject((view) => ({ ...view, modal: changePrompt(view, 'rate', { openedStore: true }) }));

export const showTrustPilotReviewAction = () =>
  changeObject((view) => ({ ...view, modal: changePrompt(view, 'trustpilot', { showedTrustpilotReview: true }) }));

export const resetAskForProUserFeedbackNextSessionAction = () =>
  changeObject((view) => ({ ...view, askForProUserFeedbackNextSession: false }));

/** Settings and what the user has seen outlive the logout. */
export const resetViewObjectPostLogoutAction = () =>
  changeObject((view) => ({
    ...view,
    totalSessions: 0,
    showedRateModalCurrentSession: false,
    showedInviteModalCurrentSession: false,
    modal: changePrompt(view, 'invite', { lastSessionShowed: 0 }),
  }));

export const updateIsInternetConnectionAction = ({ value }: { value: boolean }) =>
  changeObject((view) => ({ ...view, isInternetConnected: value }));

export const markSlideOrQuizTypeAsViewed = (group: keyof ViewObject['viewedSlideAndQuizTypes'], type: string) =>
  changeObject((view) => {
    const viewed = view.viewedSlideAndQuizTypes;
    return { ...view, viewedSlideAndQuizTypes: { ...viewed, [group]: { ...viewed[group], [type]: true } } };
  });
