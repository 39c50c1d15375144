import { refetchRemoteConfig, remoteConfig } from '@/foundation/experiments/remote-config';

import { forceRefresh } from './remote-config-page';

/** Answers each request when the test says so. */
function holdReplies() {
  const replies: ((values: object | undefined) => void)[] = [];
  globalThis.fetch = () =>
    new Promise((resolve, reject) => {
      replies.push((values) =>
        values ? resolve({ ok: true, json: async () => values } as Response) : reject(new Error('No connection')),
      );
    });
  return replies;
}

const OLD = { show_invite_sessions: 1 };
const NEW = { show_invite_sessions: 2 };

test.each([
  ['before', [0, 1]],
  ['after', [1, 0]],
])('an older fetch that answers %s a forced one changes nothing', async (_when, order) => {
  const replies = holdReplies();
  remoteConfig.setMinimumFetchInterval(0);
  const older = refetchRemoteConfig({});
  await Promise.resolve();
  const forced = forceRefresh();
  await Promise.resolve();
  for (const index of order) replies[index]([OLD, NEW][index]);
  expect((await forced)?.showInviteSessions).toBe(2);
  await older;
  expect(remoteConfig.getNumber('show_invite_sessions')).toBe(2);
});

test('a failed refresh says so, and the service rests again as long as before', async () => {
  const replies = holdReplies();
  const setInterval = jest.spyOn(remoteConfig, 'setMinimumFetchInterval');
  const forced = forceRefresh();
  replies[0](undefined);
  expect(await forced).toBeUndefined();
  expect(setInterval).toHaveBeenLastCalledWith(43_200_000);
});
