import type { UnknownAction } from '@reduxjs/toolkit';

import { markTopicForAnimation } from './battle-slice';
import { updatePath } from './paths/paths-slice';
import { selectAllPaths, selectPathById } from './paths/path-selectors';
import * as profile from './profile/profile-actions';
import { selectCurrentUserStreaks, selectProfileProperties, selectUserProfileData } from './profile/profile-selectors';
import { rehydrateAction } from './persistence/rehydrate-action';
import { rootReducer, type StoreState } from './store-state';
import * as stories from './stories/stories-slice';
import { EMPTY_STORY, selectAllStories, selectFewStories, selectStoryById } from './stories/story-selectors';
import * as users from './users/users-slice';

const after = (...actions: UnknownAction[]): StoreState =>
  actions.reduce<StoreState>(rootReducer, rootReducer(undefined, { type: '' }));

const chapter = { id: 5, order: 0, title: '', image_url: '', total_slides: 4 };
const story = (id: number, fields = {}) => ({
  ...EMPTY_STORY,
  my_progress: undefined,
  id,
  chapters: [chapter],
  ...fields,
});
const stored = (id: number, fields = {}) => stories.fetchStoryAction({ story: story(id, fields) });
const slide = (slideIndex: number) => stories.completeChapterSlideAction({ storyId: 1, chapterId: 5, slideIndex });
const progressOf = (state: StoreState) => selectStoryById(1)(state).my_progress?.chapters?.[5];

describe('stories', () => {
  test('a slide report moves the chapter, and its last slide completes the slides for good', () => {
    expect(progressOf(after(stored(1), slide(3), slide(1)))).toMatchObject({ last_slide: 1, completed_slides: true });
    expect(progressOf(after(stored(1), slide(1)))).toMatchObject({ completed_slides: false, completed: false });
    const quiz = stories.completeChapterQuizAction({ storyId: 1, chapterId: 5 });
    expect(progressOf(after(stored(1), slide(1), quiz))).toMatchObject({ completed: true, completed_slides: false });
  });

  test('a reply overlays the stored story, but its progress always wins', () => {
    const state = after(stored(1, { soundtrack_url: 'kept' }), slide(1), stored(1, { title: 'New' }));
    expect(selectStoryById(1)(state)).toMatchObject({ title: 'New', soundtrack_url: 'kept' });
    expect(selectStoryById(1)(state).my_progress).toBeUndefined();
  });

  test('a chapter keeps its slides when the feed sends it without them', () => {
    const state = after(stored(1, { chapters: [{ ...chapter, slides: [{ id: 1, type: 'video' }] }] }), stored(1));
    expect(selectStoryById(1)(state).chapters[0].slides).toHaveLength(1);
  });

  test('lists come by ascending id and keep their identity until a story changes', () => {
    const state = after(stored(12), stored(3), stored(40), stored(7));
    expect(selectFewStories(state).map(({ id }) => id)).toEqual([3, 7, 12]);
    expect(selectAllStories(after())).toEqual([]);
    expect(selectAllStories(rootReducer(state, profile.postLoginAction()))).toBe(selectAllStories(state));
  });

  test('what is not stored has a stand-in, and a report for it changes nothing', () => {
    const state = after(slide(1), stored(2));
    expect([selectStoryById(0)(state), selectStoryById(1)(state)]).toEqual([EMPTY_STORY, EMPTY_STORY]);
    expect(selectPathById(9)(state)).toMatchObject({ id: -1 });
  });
});

describe('profile', () => {
  const freezes = (...additions: number[]) =>
    after(...additions.map((addition) => profile.updateFreezeCountAction({ addition }))).profile.userProgress
      .totalFreezes;

  test('a user holds from none to five streak freezes', () => {
    expect([freezes(2), freezes(4, 3), freezes(1, -3)]).toEqual([2, 5, 0]);
  });

  test('a completed freeze brings the streak back', () => {
    const progress = { dailyProgress: [], longestStreak: 9, freezeOpportunityDays: 2, currentStreak: 0 };
    const complete = (previousStreak?: number) =>
      after(profile.fetchUserProgressFulfilled({ ...progress, previousStreak }), profile.freezeCompletedAction());
    expect(complete(8).profile.userProgress).toMatchObject({ currentStreak: 8, freezeOpportunityDays: 0 });
    expect(complete().profile.userProgress).toMatchObject({ currentStreak: 0, freezeOpportunityDays: 0 });
    // Today's goal was counted by then, and with it the missed days.
    const restored = { ...progress, freezeOpportunityDays: 0, previousStreak: 12, currentStreak: 13 };
    const late = after(profile.fetchUserProgressFulfilled(restored), profile.freezeCompletedAction());
    expect(late.profile.userProgress).toMatchObject(restored);
  });

  test.each([
    ['without an account', [], { notificationsToken: 'phone' }, false],
    ['without an address to send to', [profile.postLoginAction()], { notificationsTime: 20 }, false],
    ['with both', [profile.postLoginAction()], { notificationsToken: 'phone' }, true],
  ])('saved reminder settings %s: is the device registered?', (_case, before, notificationsConfig, isRegistered) => {
    const saved = after(...before, profile.updateNotificationsConfigAction({ notificationsConfig }));
    const state = rootReducer(saved, profile.postLoginAction());
    expect(Boolean(state.profile.hasSentNotificationsTokenToServer)).toBe(isRegistered);
  });

  test('busy flags end with their request, with or without a user', () => {
    const emailSubscribed = { daily: false };
    const state = after(
      profile.updateUserPreferencesPending(),
      profile.updateUserPreferencesFulfilled({ userProfile: { emailSubscribed } }),
    );
    expect(state.profile.isUpdating).toBe(false);
  });

  test('derived records stay the same until one of their fields changes', () => {
    const selectSwitches = selectProfileProperties(['loggedIn', 'isFetching']);
    const state = after();
    const later = rootReducer(state, profile.updateMultiplayerDataAction({ multiplayerData: { britain: 1 } }));
    expect(selectSwitches(state)).toEqual({ loggedIn: false, isFetching: false });
    expect(selectSwitches(later)).toBe(selectSwitches(state));
    expect(selectCurrentUserStreaks(later)).toBe(selectCurrentUserStreaks(state));
    expect(selectUserProfileData(state)).toMatchObject({ id: -1, username: '', photo: '', goalReachedToday: false });
  });
});

describe('users', () => {
  const ada = { id: 7, username: 'ada', firstName: '', lastName: '', photo: '', storiesCompleted: 0 };
  const user = { ...ada, chaptersCompleted: 0, earnedCharacters: 0 };

  test('a fetched user replaces its own fields only', () => {
    const state = after(
      profile.updateProfileFulfilled({ userProfile: { id: 7, startAppVersion: 3, photoBlurhash: 'old' } }),
      users.fetchUserPending({ userId: 7 }),
      users.fetchUserFulfilled({ userId: 7, user: { ...user, photoBlurhash: undefined }, username: 'ADA' }),
    );
    expect(state.users.local[7]).toEqual({ ...user, startAppVersion: 3, requestStatus: 'success' });
    expect(state.users.localByUsername).toEqual({ ada: user, ADA: { ...user, requestStatus: 'success' } });
  });

  test('after a restart whoever was known still is, and no request seems to be running', () => {
    const known = { ...user, requestStatus: 'success' as const };
    const stored = { local: { 7: { ...user, requestStatus: 'loading' as const }, 8: known }, currentUserId: 7 };
    const state = after(rehydrateAction({ users: stored }));
    expect(state.users).toEqual({ local: { 7: user, 8: known }, localByUsername: {}, currentUserId: 7 });
  });

  test.each([
    ['after no reply', false, 'success'],
    ['after a no', true, 'failure'],
  ])('a failed refresh of a known user, %s', (_case, isRefused, requestStatus) => {
    const state = after(
      users.fetchUserFulfilled({ userId: 7, user, username: 'ada' }),
      users.fetchUserRejected({ userId: 7, isRefused }),
      users.fetchUserRejected({ username: 'ada', isRefused }),
      users.fetchUserRejected({ userId: 8, isRefused }),
    );
    expect(state.users.local).toEqual({ 7: { ...user, requestStatus }, 8: { requestStatus: 'failure' } });
    expect(state.users.localByUsername).toEqual({ ada: { ...user, requestStatus } });
  });
});

test('a win animation starts from the count before the first win', () => {
  const win = (previousWinsCount: number) => markTopicForAnimation({ topicId: 'britain', previousWinsCount });
  expect(after(win(2), win(3)).battle.topicsPreviousWinsCount).toEqual({ britain: 2 });
});

test('a sign-out empties every slice but for the push settings of the device', () => {
  const notificationsConfig = {
    notificationsOn: true,
    notificationsToken: 'push',
    timezone: '-60',
    notificationsTime: 8,
  };
  const state = after(
    stored(1),
    updatePath({ pathId: 1, path: { title: 'Rome' } }),
    markTopicForAnimation({ topicId: 'britain' }),
    profile.updateNotificationsConfigAction({ notificationsConfig }),
    profile.postLoginAction(),
    profile.postLogoutAction(),
  );
  const kept = { notificationsOn: true, notificationsToken: 'push', timezone: '-60' };
  expect(state).toEqual({ ...after(), profile: { ...after().profile, ...kept } });
  expect(selectAllPaths(state)).toEqual([]);
});
