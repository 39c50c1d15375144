import { consumePendingSystemUrl, redirectSystemPath } from './pending-system-url';

test.each([
  ['corvane://story/12', 'corvane://story/12'],
  ['https://corvane.example/', 'https://corvane.example/'],
  ['corvane:///', undefined],
  ['corvane://', undefined],
  ['/', undefined],
])('the start with %s leaves the link %s, once', (path, link) => {
  expect(redirectSystemPath({ path, initial: true })).toBeNull();
  expect(consumePendingSystemUrl()).toBe(link);
  expect(consumePendingSystemUrl()).toBeUndefined();
});
