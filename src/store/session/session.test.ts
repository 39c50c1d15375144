import { CURRENT_USER, fakeServer, PROGRESS, READER, type Routes, TOKENS } from '@/testing/fake-server';
import { files, startApp, until } from '@/testing/start-app';

import { postLoginAction } from '../profile/profile-actions';
import { initialProfileState } from '../profile/profile-state';

beforeEach(() => {
  files.clear();
  localStorage.clear();
});

const signIn = { token: TOKENS.access_token, refreshToken: TOKENS.refresh_token };
const bearer = (token: string) => `Bearer ${token}`;

/** Refuses every access token but the renewed one. */
const refusingUntil = (accessToken: string, routes: Routes): Routes =>
  Object.fromEntries(
    Object.entries(routes).map(([name, reply]) => [
      name,
      (request) => (request.headers.Authorization === bearer(accessToken) ? reply(request) : { status: 401 }),
    ]),
  );

test('a sign-in outlives a restart; after a sign-out nothing of it is left', async () => {
  const server = fakeServer(READER);
  const first = await startApp();
  await first.store.dispatch(first.session.login({ ...signIn, credentials: { email: 'ada', password: 'secret' } }));
  await until(() => first.profile().userProgress.currentStreak === 3 && first.profile().notificationsOn);
  await first.save();

  const second = await startApp();
  expect(second.tokens.getAuthToken()).toBe('access-1');
  expect(second.profile()).toMatchObject({ loggedIn: true, isFetching: false, currentUser: { username: 'ada' } });

  const onDone = jest.fn();
  second.store.dispatch(second.session.logout(onDone));
  expect(onDone).toHaveBeenCalled();
  expect(server.requests.at(-1)).toMatchObject({
    name: 'PATCH /v1/user/7/',
    headers: { Authorization: bearer('access-1') },
  });
  await second.save();

  const third = await startApp();
  expect(third.tokens.getAuthToken() ?? third.tokens.getRefreshToken()).toBeUndefined();
  expect(third.profile()).toEqual({ ...initialProfileState, notificationsOn: true });
  expect(third.store.getState().users).toEqual({ local: {}, localByUsername: {} });
});

test('two refused requests renew the token once, and both are sent again', async () => {
  const server = fakeServer({
    ...refusingUntil('access-2', { ...READER, 'GET /v1/story/': () => ({ body: { stories: [] } }) }),
    'POST /o/token': () => ({ body: { ...TOKENS, access_token: 'access-2', refresh_token: 'refresh-2' } }),
  });
  const { tokens, client, profile } = await startApp();
  tokens.setAuthToken('access-1');
  tokens.setRefreshToken('refresh-1');
  await Promise.all([client.getRequest('/story/'), client.getRequest('/user/progress/')]);
  await until(() => profile().isCurrentProfileInfoFetched);
  expect(server.count('POST /o/token')).toBe(1);
  expect(server.count('GET /v1/current/')).toBe(1);
  expect(server.count('GET /v1/story/')).toBe(2);
  expect([tokens.getAuthToken(), tokens.getRefreshToken()]).toEqual(['access-2', 'refresh-2']);
});

test('a refusal that arrives after the renewal needs no other one', async () => {
  let refuse: (() => void) | undefined;
  const renewed = refusingUntil('access-2', { ...READER, 'GET /v1/story/': () => ({ body: { stories: [] } }) });
  const server = fakeServer({
    ...renewed,
    'GET /v1/story/': (request) =>
      refuse ? renewed['GET /v1/story/'](request) : new Promise((resolve) => (refuse = () => resolve({ status: 401 }))),
    'POST /o/token': () => ({ body: { ...TOKENS, access_token: 'access-2', refresh_token: 'refresh-2' } }),
  });
  const { tokens, client, profile } = await startApp();
  tokens.setAuthToken('access-1');
  tokens.setRefreshToken('refresh-1');
  const late = client.getRequest('/story/');
  await client.getRequest('/user/progress/');
  await until(() => profile().isCurrentProfileInfoFetched);
  await new Promise((resolve) => setTimeout(resolve, 10)); // the renewal is over for everyone who waited
  refuse?.();
  await expect(late).resolves.toMatchObject({ responseStatus: 200 });
  expect(server.count('POST /o/token')).toBe(1);
});

test.each([
  ['a refused renewal ends on the welcome page, signed out', 400, false],
  ['without an answer the user stays signed in', 503, true],
  ['nor does a busy server sign anyone out', 429, true],
])('%s', async (_rule, status, staysSignedIn) => {
  fakeServer({ 'GET /v1/story/': () => ({ status: 401 }), 'POST /o/token': () => ({ status, body: 'no' }) });
  const { store, tokens, client, profile, setRoot } = await startApp();
  tokens.setAuthToken('access-1');
  tokens.setRefreshToken('refresh-1');
  store.dispatch(postLoginAction());
  await expect(client.getRequest('/story/')).rejects.toEqual({ status, data: 'no' });
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(profile().loggedIn).toBe(staysSignedIn);
  expect(tokens.getAuthToken()).toBe(staysSignedIn ? 'access-1' : undefined);
  const welcome = { type: 'welcome-page', params: { props: { waitForRemoteConfig: true } } };
  expect(setRoot.mock.calls).toEqual(staysSignedIn ? [] : [[welcome]]);
});

test('a server that refuses even a fresh token is asked for no other one until the user comes back', async () => {
  const server = fakeServer({
    'GET /v1/current/': () => ({ status: 401 }),
    'GET /v1/story/': () => ({ status: 401 }),
    'POST /o/token': () => ({ body: { ...TOKENS, access_token: `access-${server.requests.length}` } }),
  });
  const { client, store, session, profile } = await startApp();
  const ask = async () => {
    await expect(client.getRequest('/story/')).rejects.toMatchObject({ status: 401 });
    await new Promise((resolve) => setTimeout(resolve, 50));
    return server.count('POST /o/token');
  };
  await store.dispatch(session.login(signIn));
  expect([await ask(), await ask()]).toEqual([1, 1]);
  expect(profile().loggedIn).toBe(true);

  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  for (const state of ['hidden', 'visible'] as const) {
    visibility.mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  }
  visibility.mockRestore();
  expect([await ask(), await ask()]).toEqual([2, 2]);
});

const renewInOtherTab = () => localStorage.setItem('corvane.tokens:refresh_auth_token', '"refresh-2"');

test.each<[string, () => object]>([
  ['is refused', () => (setTimeout(renewInOtherTab, 100), { status: 400 })],
  ['is answered late', () => (renewInOtherTab(), { body: { ...TOKENS, refresh_token: 'refresh-late' } })],
])('when another browser tab has renewed the token and this one %s, the page starts anew', async (_case, answer) => {
  const server = fakeServer({ 'GET /v1/story/': () => ({ status: 401 }), 'POST /o/token': answer });
  const { client, tokens, setRoot } = await startApp();
  const { updateService } = jest.requireActual('@corvane/platform/updates');
  const reload = jest.spyOn(updateService, 'reload').mockResolvedValue(undefined);
  tokens.setAuthToken('access-1');
  tokens.setRefreshToken('refresh-1');
  await expect(client.getRequest('/story/')).rejects.toMatchObject({ status: null });
  expect(reload).toHaveBeenCalledTimes(1);
  expect(tokens.getRefreshToken()).toBe('refresh-2');
  expect(server.count('GET /v1/story/')).toBe(1);
  expect(setRoot).not.toHaveBeenCalled();
});

test('a token that is only being tried has no effect on the session, nor the session on its answer', async () => {
  const server = fakeServer({ ...refusingUntil('access-1', READER), 'POST /o/token': () => ({ body: TOKENS }) });
  const { tokens, setRoot } = await startApp();
  const { getCurrentProfileInfo } = jest.requireActual<typeof import('@/api/user-calls')>('@/api/user-calls');
  tokens.setAuthToken('access-1');
  for (const refreshToken of ['', 'refresh-1']) {
    tokens.setRefreshToken(refreshToken);
    await expect(getCurrentProfileInfo({ token: 'tried' })).rejects.toMatchObject({ status: 401 });
  }
  expect(server.count('POST /o/token')).toBe(0);
  expect(setRoot).not.toHaveBeenCalled();
});

test('a start that has to renew the token is one visit', async () => {
  const server = fakeServer({
    ...refusingUntil('access-2', READER),
    'POST /o/token': () => ({ body: { ...TOKENS, access_token: 'access-2' } }),
  });
  const { store, session, profile } = await startApp();
  const { VIEW_OBJECT_CONTROLLER } = jest.requireActual('@/foundation/storage/view-object');
  const { totalSessions } = VIEW_OBJECT_CONTROLLER.getObject();
  await store.dispatch(session.login(signIn));
  await until(() => server.count('GET /v1/user/progress/') === 2 && profile().isCurrentProfileInfoFetched);
  const accepted = server.requests.filter(({ headers }) => headers.Authorization === bearer('access-2'));
  expect(accepted.filter(({ address }) => address.searchParams.has('new_session'))).toHaveLength(1);
  expect(VIEW_OBJECT_CONTROLLER.getObject().totalSessions).toBe(totalSessions + 1);
});

test('failures of an ended session leave the next one alone', async () => {
  const refusals: (() => void)[] = [];
  const refuseLater = () => new Promise<object>((resolve) => refusals.push(() => resolve({ status: 503 })));
  fakeServer({ 'GET /v1/current/': refuseLater, 'PATCH /v1/user/7/': refuseLater });
  const { store, session, profile } = await startApp();
  const account = jest.requireActual<typeof import('../profile/account-thunks')>('../profile/account-thunks');
  const begin = async () => {
    await store.dispatch(session.login(signIn));
    void store.dispatch(account.updateUserProfile({ userProfile: { id: 7 } }));
  };
  await begin();
  await until(() => refusals.length === 2);
  const late = refusals.splice(0);
  store.dispatch(session.logout());
  await begin();
  late.forEach((refuse) => refuse());
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(profile()).toMatchObject({ isFetching: true, isUpdating: true });
});

test.each([
  ['a profile', 'GET /v1/current/', { body: CURRENT_USER }],
  ['a renewed token', 'POST /o/token', { body: TOKENS }],
  ['a refusal', 'POST /o/token', { status: 400 }],
])('%s that comes after the sign-out changes nothing', async (_late, lateRoute, reply) => {
  let answerLate = () => {};
  const answered = new Promise<void>((resolve) => (answerLate = resolve));
  const server = fakeServer({
    'GET /v1/current/': () => ({ status: 401 }),
    'GET /v1/user/progress/': () => ({ body: PROGRESS }),
    [lateRoute]: () => answered.then(() => reply),
  });
  const { store, session, tokens, profile, setRoot } = await startApp();
  const onFailure = jest.fn();
  tokens.setAuthToken('access-1');
  tokens.setRefreshToken('refresh-1');
  const load = store.dispatch(session.fetchCurrentProfileInfo({ onFailure }));
  await until(() => server.count(lateRoute) === 1);
  store.dispatch(session.logout());
  answerLate();
  await load;
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect([profile().loggedIn, profile().currentUser]).toEqual([false, undefined]);
  expect(tokens.getAuthToken()).toBeUndefined();
  expect(setRoot).not.toHaveBeenCalled();
});

test('a sign-out completes when other steps fail, and at the next start when the app was stopped in it', async () => {
  fakeServer(READER);
  const { store, session, save, stopSaving, profile } = await startApp();
  await store.dispatch(session.login(signIn));
  await until(() => profile().isCurrentProfileInfoFetched);
  await save();
  stopSaving();
  const { secureStore } = jest.requireActual('@corvane/platform/secure-store');
  jest.spyOn(secureStore, 'remove').mockRejectedValue(new Error('refused'));
  const onDone = jest.fn();
  store.dispatch(session.logout(onDone));
  expect(onDone).toHaveBeenCalled();
  expect(profile().loggedIn).toBe(false);

  expect(files.get('profile')).toContain('"loggedIn":true');
  const next = await startApp();
  expect([next.profile().loggedIn, next.profile().currentUser]).toEqual([false, undefined]);
});

test('a store of version 617 hands over the view settings and the sign-in, and starts anew', async () => {
  fakeServer(READER);
  files.set('_persist', '{"version":617,"rehydrated":true}');
  files.set('view', '{"soundsVolume":0.9,"vibrationsOn":false}');
  files.set('profile', '{"loggedIn":true,"notificationsOn":true,"currentUser":{"id":7},"totalSessions":12}');
  files.set('battle', '{"topicsPendingAnimation":{"britain":true},"topicsPreviousWinsCount":{}}');
  localStorage.setItem('corvane.default:auth_token', '"old-token"');

  const { store, tokens, save, profile } = await startApp();
  const { VIEW_OBJECT_CONTROLLER } = jest.requireActual('@/foundation/storage/view-object');
  expect(VIEW_OBJECT_CONTROLLER.getObject()).toMatchObject({ soundsVolume: 0.9, vibrationsOn: false });
  expect(profile()).toMatchObject({ loggedIn: true, notificationsOn: true, currentUser: {} });
  expect(profile().totalSessions).toBeUndefined();
  expect(store.getState().battle.topicsPendingAnimation).toEqual({});
  expect(tokens.getAuthToken()).toBe('old-token');
  expect(localStorage.getItem('corvane.default:auth_token')).toBeNull();
  await save();
  expect(files.has('view')).toBe(false);
  expect(files.get('_persist')).toContain('618');
});
