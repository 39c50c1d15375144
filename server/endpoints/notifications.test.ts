import assert from 'node:assert/strict';
import { test } from 'node:test';

import { startServer } from '../testing/harness.ts';

test('notifications come in pages, and a deleted or clicked one stays so', async (context) => {
  const { app, call } = await startServer(context, 'notifications');
  const readPage = async (offset: number) => (await call('GET', `/v1/notification/user/?offset=${offset}`)).body;
  const countUnread = async () => (await call('GET', '/v1/notification/user/new/')).body.count;
  const pages = [await readPage(0), await readPage(20), await readPage(40)];
  assert.deepEqual(
    pages.map(({ notifications, meta }) => [notifications.length, meta.next !== null]),
    [
      [20, true],
      [20, true],
      [5, false],
    ],
  );
  const [{ notifications }] = pages;
  const ages = notifications.map(({ created_at }: { created_at: string }) => created_at);
  assert.deepEqual(ages, [...ages].sort().reverse());
  for (const { avatar_url } of notifications)
    if (avatar_url) assert.equal((await app.inject(new URL(avatar_url).pathname)).statusCode, 200, avatar_url);

  const unread = await countUnread();
  await call('POST', `/v1/notification/${notifications[0].id}/click/?push_notification`);
  await call('DELETE', `/v1/notification/${notifications[1].id}/`);
  assert.deepEqual([await countUnread(), (await readPage(0)).meta.total_count], [unread - 2, 44]);
  assert.equal((await readPage(0)).notifications[0].was_clicked, true);
});
