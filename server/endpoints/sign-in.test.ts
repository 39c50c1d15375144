import assert from 'node:assert/strict';
import { test } from 'node:test';

import { startServer } from '../testing/harness.ts';

const password = (username: string, word: string) => ({
  username,
  password: word,
  grant_type: 'password',
  client_id: 'app',
});
const refreshPath = (token: string) => `/o/token?client_id=app&grant_type=refresh_token&refresh_token=${token}`;

test('a new account signs in with its password, and only with that', async (context) => {
  const { call } = await startServer(context, 'reader');
  const account = { email: 'new@corvane.example', password: 'a+b&c', onboarding: true, username: 'queen' };
  assert.equal((await call('POST', '/v1/user/?version=mobile-100', account)).status, 200);
  const again = await call('POST', '/v1/user/?version=mobile-100', account);
  assert.deepEqual([again.status, again.body.error], [400, 'User already exists']);
  assert.equal((await call('POST', '/o/token/', password('new@corvane.example', 'other'))).status, 400);
  const { body } = await call('POST', '/o/token/', password('NEW@corvane.example', 'a+b&c'));
  const { email, username, start_app_version } = (await call('GET', '/v1/current/', undefined, body.access_token)).body;
  assert.deepEqual([email, username, start_app_version], ['new@corvane.example', 'new', 100]);
});

test('tokens run out and are renewed; the old refresh token works until the new pair is used', async (context) => {
  const { call, setTime, reader } = await startServer(context, 'reader');
  const status = async (token: string) => (await call('GET', '/v1/current/', undefined, token)).status;
  assert.equal(await status(reader.access_token), 200);
  await setTime(new Date(Date.now() + 2 * 3_600_000).toISOString());
  assert.equal(await status(reader.access_token), 401);
  const lost = await call('POST', refreshPath(reader.refresh_token), {}, '');
  const { body } = await call('POST', refreshPath(reader.refresh_token), {}, '');
  assert.equal(await status(body.access_token), 200);
  assert.equal(await status(lost.body.access_token), 401);
  assert.equal((await call('POST', refreshPath(reader.refresh_token), {}, '')).status, 400);
});

test('foreign tokens are refused, and nobody without an account reaches one', async (context) => {
  const { call, reader } = await startServer(context, 'reader');
  const anonymous = 'developmentAnonymousToken00001';
  const cases: [token: string, path: string, status: number][] = [
    ['foreign', '/v1/home/', 401],
    [reader.refresh_token, '/v1/home/', 401],
    [anonymous, '/v1/home/', 200],
    [anonymous, '/v1/current/', 403],
    [anonymous, '/v1/user/progress/', 403],
  ];
  for (const [token, path, status] of cases)
    assert.equal((await call('GET', path, undefined, token)).status, status, `${path} as ${token}`);
  assert.equal((await call('PATCH', '/v1/user/2/', { first_name: 'Eve' })).status, 404);
  await call('PATCH', `/v1/user/${reader.id}/`, { user_type: 'developer', freezes: 5, location: 'Delft' });
  const { user_type } = (await call('GET', '/v1/current/')).body;
  assert.equal(user_type, 'reader');
});

test('a code from a mail makes an account, once and in time', async (context) => {
  const { call, setTime, mails } = await startServer(context, 'reader');
  const email = 'mail@corvane.example';
  const sendCode = async () => {
    await call('POST', '/v1/user/send_login_code/', { email });
    return /code is (\d{6})/.exec(mails.at(-1) ?? '')?.[1];
  };
  const verify = async (code?: string) => (await call('POST', '/v1/user/verify_login_code/', { email, code })).body;
  const code = await sendCode();
  assert.match((await call('POST', '/v1/user/send_login_code/', { email })).body.error, /sent recently/);
  assert.equal((await verify('0')).error, 'The code is invalid!');
  assert.equal((await verify(code)).is_new_user, true);
  assert.equal((await verify(code)).error, 'The code is invalid!');
  const late = await sendCode();
  await setTime(new Date(Date.now() + 3_600_000).toISOString());
  assert.equal((await verify(late)).error, 'The code has expired!');
});

test('whoever proves an address gets its account, and whoever was in it before is out', async (context) => {
  const { call, mails } = await startServer(context, 'reader');
  const findInMail = async (email: string, pattern: RegExp) => {
    await call('POST', '/v1/user/send_login_code/', { email });
    return pattern.exec(mails.at(-1) ?? '')?.[1];
  };
  const proofs: Record<string, (email: string) => Promise<string>> = {
    async code(email) {
      const code = await findInMail(email, /code is (\d{6})/);
      return (await call('POST', '/v1/user/verify_login_code/', { email, code })).body.access_token;
    },
    async link(email) {
      const token = await findInMail(email, /token=(\S+)/);
      return (await call('POST', `/v1/otp_auth/?email=${email}&token=${token}`)).body.access_token;
    },
    provider: async (email) => (await call('GET', `/v1/gauth/?id_token=development:${email}`)).body.token,
  };
  const readId = async (token: string) => (await call('GET', '/v1/current/', undefined, token)).body.id;
  const signIn = (email: string, word: string) => call('POST', '/o/token/', password(email, word));

  for (const [way, prove] of Object.entries(proofs)) {
    const email = `${way}@corvane.example`;
    const { id } = (await call('POST', '/v1/user/', { email, password: 'stranger' })).body;
    const stranger = (await signIn(email, 'stranger')).body;
    // Passwords take a while, so these are still under way when the owner comes.
    const late = [
      signIn(email, 'stranger'),
      call('POST', `/v1/user/${id}/change_password/`, { password: 'other' }, stranger.access_token),
    ];
    assert.equal(await readId(await prove(email)), id, way);
    assert.equal(await readId(stranger.access_token), undefined, way);
    assert.equal((await call('POST', refreshPath(stranger.refresh_token), {}, '')).status, 400, way);
    const lateStatuses = (await Promise.all(late)).map(({ status }) => status);
    assert.deepEqual([...lateStatuses, (await signIn(email, 'stranger')).status], [400, 401, 400], way);

    // From then on the password is the owner's, until the address changes.
    const owner = await prove(email);
    await call('POST', `/v1/user/${id}/change_password/`, { password: 'owner' }, owner);
    await prove(email);
    assert.equal((await signIn(email, 'owner')).status, 200, way);
    await call('PATCH', `/v1/user/${id}/`, { email: `new-${email}` }, owner);
    assert.equal(await readId(await prove(`new-${email}`)), id, way);
    assert.equal((await signIn(`new-${email}`, 'owner')).status, 400, way);
  }
});

test('five wrong codes in an hour are all, however many mails are sent', async (context) => {
  const { call, setTime, mails } = await startServer(context, 'reader');
  const email = 'mail@corvane.example';
  const start = Date.now();
  const tryAfter = async (minutes: number, wrongCodes: number) => {
    await setTime(new Date(start + minutes * 60_000).toISOString());
    await call('POST', '/v1/user/send_login_code/', { email });
    const code = /code is (\d{6})/.exec(mails.at(-1) ?? '')?.[1];
    for (let wrong = 0; wrong < wrongCodes; wrong++)
      await call('POST', '/v1/user/verify_login_code/', { email, code: 'wrong' });
    return (await call('POST', '/v1/user/verify_login_code/', { email, code })).status;
  };
  assert.equal(await tryAfter(0, 5), 400);
  // Anyone can make an account with the address, and delete it.
  const { id } = (await call('POST', '/v1/user/', { email, password: 'stranger' })).body;
  const { access_token } = (await call('POST', '/o/token/', password(email, 'stranger'))).body;
  assert.equal((await call('DELETE', `/v1/user/${id}/`, undefined, access_token)).status, 200);
  assert.equal(await tryAfter(50, 0), 400);
  assert.equal(await tryAfter(61, 4), 200);
  assert.equal((await call('POST', '/v1/user/send_login_code/', { email: 'no address' })).status, 400);
});

test('after ten wrong passwords in an hour only a code, a link or a new password signs in', async (context) => {
  const { call, setTime, reader, mails } = await startServer(context, 'reader');
  const { email } = reader;
  const signIn = async (word: string) => (await call('POST', '/o/token/', password(email, word))).status;
  const guess = (times: number) => Promise.all(Array.from({ length: times }, () => signIn('guess')));
  await guess(9);
  assert.equal(await signIn(reader.password), 200);
  await guess(1);
  assert.equal(await signIn(reader.password), 400);
  await call('POST', '/v1/user/send_login_code/', { email });
  const code = /code is (\d{6})/.exec(mails.at(-1) ?? '')?.[1];
  assert.equal((await call('POST', '/v1/user/verify_login_code/', { email, code })).status, 200);
  assert.equal(await signIn(reader.password), 400);

  await setTime(new Date(Date.now() + 3_600_000).toISOString());
  assert.equal(await signIn(reader.password), 200);
  await guess(10);
  await call('POST', `/v1/user/forgot_password/?email=${email}`);
  const link = /uid=\d+&token=\S+/.exec(mails.at(-1) ?? '')?.[0];
  await call('POST', `/v1/user/reset_password/?${link}`, { new_password: 'other' }, '');
  assert.deepEqual([await signIn(reader.password), await signIn('other')], [400, 200]);
});

test('a reset link sets a password once, ends all sessions, and has nothing to do with sign-in codes', async (context) => {
  const { call, reader, mails } = await startServer(context, 'reader');
  const email = reader.email;
  await call('POST', `/v1/user/forgot_password/?email=${email}`);
  const [, query, token] = /change-password-page\?(uid=\d+&token=(\S+))/.exec(mails.at(-1) ?? '') ?? [];
  assert.equal((await call('POST', '/v1/user/send_login_code/', { email })).status, 200);
  assert.equal((await call('POST', `/v1/otp_auth/?email=${email}&token=${token}`)).status, 400);

  const reset = `/v1/user/reset_password/?${query}`;
  const setPassword = async () => (await call('POST', reset, { new_password: 'other' }, '')).body.status;
  assert.equal((await call('GET', reset)).body.status, 'ok');
  assert.deepEqual([await setPassword(), await setPassword()], ['ok', 'error']);
  assert.equal((await call('GET', reset)).body.status, 'error');
  assert.equal((await call('GET', '/v1/current/')).status, 401);
  assert.equal((await call('POST', '/o/token/', password(email, reader.password))).status, 400);
  assert.equal((await call('POST', '/o/token/', password(email, 'other'))).status, 200);
});

test('a mailbox gets one reset link in half a minute, and the first one goes on working', async (context) => {
  const { call, setTime, reader, mails } = await startServer(context, 'reader');
  const askTwice = async () => {
    for (let time = 0; time < 2; time++)
      assert.equal((await call('POST', `/v1/user/forgot_password/?email=${reader.email}`)).status, 200);
    return mails.length;
  };
  assert.equal(await askTwice(), 1);
  const link = /uid=\d+&token=\S+/.exec(mails[0])?.[0];
  assert.equal((await call('GET', `/v1/user/reset_password/?${link}`)).body.status, 'ok');
  await setTime(new Date(Date.now() + 30_000).toISOString());
  assert.equal(await askTwice(), 2);
});

test('a reset link ends with the password and with the address that it was for', async (context) => {
  const { call, reader, mails } = await startServer(context, 'reader');
  const sendLink = async (email: string) => {
    await call('POST', `/v1/user/forgot_password/?email=${email}`);
    return `/v1/user/reset_password/?${/(uid=\d+&token=\S+)/.exec(mails.at(-1) ?? '')?.[1]}`;
  };
  const first = await sendLink(reader.email);
  await call('POST', `/v1/user/${reader.id}/change_password/`, { password: 'other' });
  assert.equal((await call('GET', first)).body.status, 'error');

  const second = await sendLink(reader.email);
  const late = call('POST', second, { new_password: 'stranger' }); // it is still being made a hash
  await call('PATCH', `/v1/user/${reader.id}/`, { email: 'moved@corvane.example' });
  assert.equal((await late).body.status, 'error');

  // The next one proves the new address: a sign-in by provider leaves the password.
  await call('POST', await sendLink('moved@corvane.example'), { new_password: 'mine' });
  await call('GET', '/v1/gauth/?id_token=development:moved@corvane.example', undefined, '');
  assert.equal((await call('POST', '/o/token/', password('moved@corvane.example', 'mine'))).status, 200);
});
