import { hasAcknowledgedPathNotify, setPathNotifyAcknowledged } from './path-notify';

test('the wish to be told of coming stories outlives a restart, for that path alone', () => {
  expect(hasAcknowledgedPathNotify(3)).toBe(false);
  setPathNotifyAcknowledged(3);
  jest.resetModules();
  const restarted = jest.requireActual<typeof import('./path-notify')>('./path-notify');
  expect([3, 4].map(restarted.hasAcknowledgedPathNotify)).toEqual([true, false]);
});
