import assert from 'node:assert/strict';
import { test } from 'node:test';

import { createApp } from '../app.ts';
import { connectTestControls } from './client.ts';
import { startServer } from './harness.ts';

test('requests are delayed, refused and cut as told, then answered as ever', async (context) => {
  const app = await createApp({ testing: true, tell: () => {} });
  context.after(() => app.close());
  const address = await app.listen({ port: 0 });
  const controls = connectTestControls(address);
  const { id, access_token } = await controls.startFrom('new-user');
  const headers = { Authorization: `Bearer ${access_token}`, 'Content-Type': 'application/json' };
  const rename = (first_name: string) =>
    fetch(`${address}/v1/user/${id}/`, { method: 'PATCH', headers, body: JSON.stringify({ first_name }) });
  const readName = async () => (await (await fetch(`${address}/v1/current/`, { headers })).json()).first_name;

  await controls.disturb({ path: '/user/', status: 503, body: { error: 'later' } });
  assert.deepEqual([(await rename('Refused')).status, await readName()], [503, '']);
  await controls.disturb({ path: '/user/', cut: 'request' });
  await assert.rejects(rename('Cut'));
  assert.equal(await readName(), '');
  await controls.disturb({ path: '/user/', cut: 'reply' });
  await assert.rejects(rename('Lost'));
  assert.equal(await readName(), 'Lost');
  const start = performance.now();
  await controls.disturb({ path: '/user/', delay: 100 });
  assert.equal((await rename('Late')).status, 200);
  assert.ok(performance.now() - start >= 99);
  const seen = await controls.seenRequests();
  assert.deepEqual(
    seen.filter(({ method }) => method === 'PATCH').map(({ status }) => status),
    [503, 200, 200],
  );
});

test('a changed time lasts until the next start', async (context) => {
  const { call } = await startServer(context, 'new-user', '2027-03-01T10:00:00Z');
  const readJoined = async (token?: string) => (await call('GET', '/v1/current/', undefined, token)).body.date_joined;
  assert.match(await readJoined(), /^2027-03-01/);
  const { access_token } = (await call('POST', '/testing/state', { name: 'new-user' })).body;
  assert.ok(Math.abs(Date.parse(await readJoined(access_token)) - Date.now()) < 60_000);
});

test('a test sees which kind of click was sent, and no secret', async (context) => {
  const { call } = await startServer(context, 'notifications');
  await call('POST', '/v1/notification/7/click/?push_notification');
  await call('POST', '/v1/notification/multicast/click/?push_notification', { multicast_group_id: 'g1' });
  await call('PATCH', '/v1/tztoken/phone/', { device_notifications_enabled: true });
  await call('POST', '/v1/otp_auth/?email=a@corvane.example&token=secret');
  const seen: Record<string, unknown>[] = (await call('GET', '/testing/requests')).body;
  const query = { push_notification: '' };
  assert.deepEqual(
    seen.map(({ path, query, body }) => [path, query, body]),
    [
      ['/v1/notification/7/click/', query, undefined],
      ['/v1/notification/multicast/click/', query, { multicast_group_id: 'g1' }],
      ['/v1/tztoken/phone/', undefined, { device_notifications_enabled: true }],
      ['/v1/otp_auth/', undefined, undefined],
    ],
  );
  const { body } = await call('GET', '/v1/tztoken/phone/preferences/');
  assert.equal(body.device_notifications_enabled, true);
});

test('the short-link service answers what a test has told it, until the next start', async (context) => {
  const { call } = await startServer(context, 'reader');
  const resolve = async () => {
    const reply = await call('POST', '/services/api/v1/short_links/resolve', { url: 'https://go.example/x' }, '');
    return [reply.status, reply.body.url];
  };
  const tell = (reply: object) => call('PUT', '/testing/services', { 'short-link': reply });
  const url = 'https://corvane.example/story/14';
  await tell({ url });
  assert.deepEqual(await resolve(), [200, url]);
  await tell({ status: 503 });
  assert.deepEqual(await resolve(), [503, undefined]);
  await call('POST', '/testing/state', { name: 'reader' });
  assert.deepEqual(await resolve(), [200, undefined]);
});

test('people who start the server get none of this', async (context) => {
  const app = await createApp({ tell: () => {} });
  context.after(() => app.close());
  const reply = await app.inject({ method: 'POST', url: '/testing/state', payload: { name: 'reader' } });
  assert.equal(reply.statusCode, 404);
});
