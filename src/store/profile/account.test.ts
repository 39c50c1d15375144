import { CURRENT_USER, fakeServer, PROGRESS, READER } from '@/testing/fake-server';
import { startApp, until } from '@/testing/start-app';

import { postLogoutAction } from './profile-actions';

async function signedIn(routes = {}) {
  const server = fakeServer({ ...READER, ...routes });
  const app = await startApp();
  await app.store.dispatch(app.session.login({ token: 'access-1' }));
  await until(() => app.profile().isCurrentProfileInfoFetched);
  const bodies = () =>
    server.requests.filter(({ method }) => method === 'PATCH').map(({ body }) => JSON.parse(body ?? ''));
  return { ...app, server, bodies };
}

test('updates of one map that overlap keep each other, and what another phone has saved', async () => {
  let wins: object | undefined;
  const { store, profile } = await signedIn({
    'GET /v1/current/': () => ({ body: { ...CURRENT_USER, multiplayer_data: wins } }),
    'PATCH /v1/user/7/': ({ body = '' }: { body?: string }) => {
      wins = JSON.parse(body).multiplayer_data ?? wins;
      return {};
    },
  });
  wins = { ancient_rome: 3, britain: 1, colonial_america: 0, united_states: 0 };
  const thunks = jest.requireActual<typeof import('./profile-map-thunks')>('./profile-map-thunks');
  await Promise.all([
    store.dispatch(thunks.updateOnboardingTooltip({ key: 'user_app_feedback', value: false })),
    store.dispatch(thunks.updateOnboardingTooltip({ key: 'pioneer_achievement', value: false })),
    store.dispatch(thunks.updateMultiplayerTopicWins({ topicId: 'colonial-america' })),
    store.dispatch(thunks.updateMultiplayerTopicWins({ topicId: 'britain' })),
  ]);
  expect(profile().showOnboardingTooltips).toMatchObject({
    userAppFeedback: false,
    pioneerAchievement: false,
    streakCalendarTooltip: true,
  });
  expect(profile().multiplayerData).toMatchObject({ colonial_america: 1, britain: 2, ancient_rome: 3 });
  store.dispatch(postLogoutAction());
  await store.dispatch(thunks.updateOnboardingTooltip({ key: 'user_app_feedback', value: true }));
  expect(profile().showOnboardingTooltips).toEqual({});
});

test('what still runs or waits at a sign-out does not reach the next account', async () => {
  let answer = () => {};
  const answered = new Promise<void>((resolve) => (answer = resolve));
  const { store, session, profile } = await signedIn();
  const { updateOnboardingTooltip } = jest.requireActual<typeof import('./profile-map-thunks')>('./profile-map-thunks');
  const server = fakeServer({
    ...READER,
    'PATCH /v1/user/7/': () => answered.then(() => ({})),
    'GET /v1/user/progress/': ({ headers }) =>
      headers.Authorization === 'Bearer access-1' ? answered.then(() => ({})) : { body: PROGRESS },
  });
  const late = [
    store.dispatch(session.fetchUserProgress()),
    store.dispatch(updateOnboardingTooltip({ key: 'user_app_feedback', value: false })),
    store.dispatch(updateOnboardingTooltip({ key: 'pioneer_achievement', value: false })),
  ];
  await until(() => server.count('PATCH /v1/user/7/') === 1);
  store.dispatch(session.logout());
  await store.dispatch(session.login({ token: 'access-2' }));
  await until(() => profile().userProgress.requestStatus === 'success');
  const { showOnboardingTooltips, userProgress } = profile();
  answer();
  await Promise.all(late);
  expect(profile()).toMatchObject({ showOnboardingTooltips, userProgress });
});

test('a refused profile edit tells why and leaves the profile as it was', async () => {
  const { store, profile, bodies } = await signedIn({
    'PATCH /v1/user/7/': () => ({ status: 400, body: { error: 'Username taken' } }),
  });
  const { updateUserProfile } = jest.requireActual<typeof import('./account-thunks')>('./account-thunks');
  const onFailure = jest.fn();
  await store.dispatch(updateUserProfile({ userProfile: { id: 7, username: 'eve' }, didOnboarding: true, onFailure }));
  expect(bodies().at(-1)).toEqual({ username: 'eve', did_onboarding: true });
  expect(onFailure.mock.calls).toEqual([['Username taken']]);
  expect(profile()).toMatchObject({
    isUpdating: false,
    updateProfileError: 'Username taken',
    currentUser: { username: CURRENT_USER.username },
  });
});

test('the device registers with its offset as a number and keeps it as text', async () => {
  const { store, profile, server } = await signedIn({ 'PUT /v1/tztoken/browser/': () => ({}) });
  const thunks = jest.requireActual<typeof import('../notifications/notification-thunks')>(
    '../notifications/notification-thunks',
  );
  await store.dispatch(thunks.updateNotificationsIdentifier());
  const offset = new Date().getTimezoneOffset();
  expect(server.requests.at(-1)?.body).toBe(JSON.stringify({ timezone: offset }));
  expect(profile()).toMatchObject({ notificationsToken: 'browser', timezone: String(offset) });
});

test('without push messages there is no device whose settings could be changed', async () => {
  const { store, server } = await signedIn();
  const { NotificationService } =
    jest.requireActual<typeof import('@/api/notification-service')>('@/api/notification-service');
  const { switchRemindersOn } = jest.requireActual<typeof import('../notifications/notification-thunks')>(
    '../notifications/notification-thunks',
  );
  jest.spyOn(NotificationService, 'getFirebaseToken').mockResolvedValue('');
  await store.dispatch(switchRemindersOn());
  expect(server.count('PATCH /v1/tztoken//')).toBe(0);
});
