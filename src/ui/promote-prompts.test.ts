import { getServiceCalls } from '@corvane/platform/service-calls';
import { Image } from 'expo-image';

import { VIEW_OBJECT_CONTROLLER } from '@/foundation/storage/view-object';
import * as openers from '@/navigation/page-openers';
import { updateUserShowRateModalFulfilled } from '@/store/profile/profile-actions';
import { store } from '@/store/store';

import { onPromoteActionAskRate, onPromoteActionShowInviteModal } from './promote-prompts';
import { RateApp } from './rate-app';

jest.spyOn(Image, 'prefetch').mockResolvedValue(false);
const review = jest.spyOn(RateApp, 'showInAppReview').mockResolvedValue();
const openRatePage = jest.spyOn(openers, 'navigateToRateAppAlertPage').mockResolvedValue();
const openInvitation = jest.spyOn(openers, 'navigateToInviteFriendsAlertPage').mockResolvedValue();

type View = ReturnType<typeof VIEW_OBJECT_CONTROLLER.getObject>;
const NEW_RUN = { showedRateModalCurrentSession: false, showedInviteModalCurrentSession: false };

function startRun(totalSessions: number, modal: Partial<View['modal']> = {}) {
  VIEW_OBJECT_CONTROLLER.changeObject((view) => ({
    ...view,
    ...NEW_RUN,
    totalSessions,
    modal: { ...view.modal, ...modal },
  }));
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  store.dispatch(updateUserShowRateModalFulfilled({ showRate: true }));
});

test('a rating is asked for once in a run, and after ten more sessions on our own page', () => {
  const rate = { showedInAppReview: false, lastSessionShowed: 0, openedStore: false };
  const onPageClose = jest.fn();
  startRun(5, { rate });
  onPromoteActionAskRate('follow-user', onPageClose);
  onPromoteActionAskRate('follow-user', onPageClose);
  jest.runAllTimers();
  expect([review, openRatePage, onPageClose].map((mock) => mock.mock.calls.length)).toEqual([1, 0, 1]);

  startRun(14);
  onPromoteActionAskRate('follow-user');
  jest.runAllTimers();
  expect([review, openRatePage].map((mock) => mock.mock.calls.length)).toEqual([2, 0]);

  startRun(24);
  onPromoteActionAskRate('follow-user', onPageClose);
  jest.runAllTimers();
  expect(openRatePage).toHaveBeenCalledWith({ props: { type: 'rate', location: 'follow-user' }, onPageClose });
  expect(JSON.stringify(getServiceCalls('product-analytics'))).toContain('Show Custom Rate Modal');

  store.dispatch(updateUserShowRateModalFulfilled({ showRate: false }));
  startRun(50);
  onPromoteActionAskRate('follow-user');
  jest.runAllTimers();
  expect(review).toHaveBeenCalledTimes(2);
});

test('friends can be invited every third session, while that is switched on', async () => {
  const run = async (session: number, showInNextSession: boolean) => {
    const { invite } = VIEW_OBJECT_CONTROLLER.getObject().modal;
    startRun(session, { invite: { ...invite, showInNextSession } });
    onPromoteActionShowInviteModal();
    await jest.runAllTimersAsync();
    return openInvitation.mock.calls.length;
  };
  expect([await run(3, false), await run(3, true), await run(5, true), await run(6, true)]).toEqual([0, 1, 1, 2]);
});
